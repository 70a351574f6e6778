import { Line } from './line';

/** iOS does not tell when it refuses a modal: its report that the modal shows just never comes. */
const REPORT_OVERDUE = 2000;
/** A modal that was unmounted reports nothing any more; this outlasts its way out. */
const WAY_OUT = 600;

/** While `clearing` it still shows, and waits for the modals inside it to leave. */
type Phase = 'away' | 'waiting' | 'coming' | 'shown' | 'clearing' | 'leaving';

interface PresentationState {
  phase: Phase;
  /** Counts its turns. */
  turn: number;
  /** Its last turn passed without it being shown. */
  wasRefused: boolean;
}

export const AWAY: PresentationState = { phase: 'away', turn: 0, wasRefused: false };

/** Leads one modal through its turns. iOS cannot be interrupted, so each step waits for the last. */
export class Presentation {
  /** The line of the modals inside this one. */
  readonly inner = new Line();

  private state = AWAY;
  private isWanted = false;
  private isUrgent = false;
  private isGivingWay = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly line: Line,
    private readonly onChange: (state: PresentationState) => void,
  ) {}

  want(isWanted: boolean, isUrgent = false) {
    this.isWanted = isWanted;
    this.isUrgent = isUrgent;
    this.advance();
  }

  begin() {
    this.enter('coming', { turn: this.state.turn + 1 });
    this.timer = setTimeout(() => this.end(true), REPORT_OVERDUE);
  }

  giveWay() {
    this.isGivingWay = true;
    this.advance();
  }

  reportShown() {
    if (this.state.phase !== 'coming') return;
    this.enter('shown', { wasRefused: false });
    this.advance();
  }

  reportDismissed() {
    if (this.state.phase === 'leaving') this.end();
  }

  reportUnmounted() {
    this.isWanted = false;
    const { phase } = this.state;
    if (phase === 'away' || phase === 'waiting') this.end();
    else this.leaveWithin(WAY_OUT);
  }

  private advance() {
    const { phase } = this.state;
    if (phase === 'away' && this.isWanted) {
      this.enter('waiting');
      this.line.join(this, this.isUrgent);
    } else if (phase === 'waiting' && !this.isWanted) {
      this.end();
    } else if (phase === 'shown' && (!this.isWanted || this.isGivingWay)) {
      // Told to leave with another modal over it, iOS would take that one away instead.
      this.enter('clearing');
      this.inner.whenFree(() => {
        if (this.state.phase === 'clearing') this.leaveWithin(REPORT_OVERDUE);
      });
    }
  }

  private leaveWithin(milliseconds: number) {
    this.enter('leaving');
    this.timer = setTimeout(() => this.end(), milliseconds);
  }

  /** One that is still wanted joins the line again. */
  private end(isRefused = false) {
    this.isGivingWay = false;
    this.enter('away', { wasRefused: isRefused && this.isWanted });
    this.line.leave(this);
    this.advance();
  }

  private enter(phase: Phase, more?: Partial<PresentationState>) {
    clearTimeout(this.timer);
    this.state = { ...this.state, ...more, phase };
    this.onChange(this.state);
  }
}
