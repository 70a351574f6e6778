/** A mouse that has moved less is still clicking. */
const SLACK = 8;
/** How long a row goes on moving after a throw, in milliseconds at its last speed. */
const GLIDE = 150;
const LONGEST_GLIDE = 200;
/** A mouse that has rested this long before it lets go throws nothing. */
const HOLD = 50;
const SETTLING_TIME = 600;

interface Drag {
  row: HTMLElement;
  edge: 'scrollLeft' | 'scrollTop';
  place: 'clientX' | 'clientY';
  from: number;
  start: number;
  isMoving: boolean;
  last: { at: number; time: number; speed: number };
}

const canScroll = (overflow: string) => overflow === 'auto' || overflow === 'scroll';

/** What a mouse moves: a row that scrolls sideways, or a wheel, which rests on whole items. */
function findRow(target: EventTarget | null): Pick<Drag, 'row' | 'edge' | 'place'> | undefined {
  for (let row = target as HTMLElement | null; row; row = row.parentElement) {
    const { overflowX, overflowY, scrollSnapType } = getComputedStyle(row);
    if (canScroll(overflowX) && row.scrollWidth > row.clientWidth) {
      return { row, edge: 'scrollLeft', place: 'clientX' };
    }
    const isWheel = canScroll(overflowY) && scrollSnapType.startsWith('y');
    if (isWheel && row.scrollHeight > row.clientHeight) {
      return { row, edge: 'scrollTop', place: 'clientY' };
    }
  }
  return undefined;
}

/** While a row follows the mouse, and until it rests, the browser must not pull it to an item. */
const IS_LOOSE = 'data-loose';

/** Ends on the item nearest to where the throw leads, as the browser does it after a finger. */
function comeToRest({ row, edge, last }: Drag) {
  const here = row[edge];
  const isHeld = performance.now() - last.time > HOLD;
  const glide = isHeld ? 0 : Math.max(-LONGEST_GLIDE, Math.min(last.speed * GLIDE, LONGEST_GLIDE));
  row.removeAttribute(IS_LOOSE);
  row[edge] = here - glide;
  const end = row[edge];
  row.setAttribute(IS_LOOSE, '');
  row[edge] = here;
  row.scrollBy({ [edge === 'scrollLeft' ? 'left' : 'top']: end - here, behavior: 'smooth' });
  setTimeout(() => row.removeAttribute(IS_LOOSE), SETTLING_TIME);
}

/**
 * Lets a mouse move whatever a finger moves. Such a drag marks no text and presses nothing; a click
 * stays a click.
 */
export function letMouseDrag() {
  let drag: Drag | undefined;

  const prevent = (event: Event) => {
    if (drag) event.preventDefault();
  };
  const swallow = (event: Event) => {
    event.preventDefault();
    event.stopImmediatePropagation();
  };

  function begin(event: PointerEvent) {
    const isField = (event.target as Element).closest('input, textarea, [contenteditable]');
    const found = event.pointerType === 'mouse' && event.button === 0 && !isField;
    const row = found ? findRow(event.target) : undefined;
    if (!row) return;
    const at = event[row.place];
    const last = { at, time: event.timeStamp, speed: 0 };
    drag = { ...row, from: at, start: row.row[row.edge], isMoving: false, last };
  }

  function move(event: PointerEvent) {
    if (!drag) return;
    const at = event[drag.place];
    if (!drag.isMoving && Math.abs(at - drag.from) < SLACK) return;
    drag.isMoving = true;
    drag.row.setAttribute(IS_LOOSE, '');
    drag.row[drag.edge] = drag.start - (at - drag.from);
    const { last } = drag;
    const time = event.timeStamp;
    drag.last = { at, time, speed: (at - last.at) / Math.max(1, time - last.time) };
  }

  function end() {
    const ended = drag;
    drag = undefined;
    if (!ended?.isMoving) return;
    comeToRest(ended);
    window.addEventListener('click', swallow, true);
    setTimeout(() => window.removeEventListener('click', swallow, true));
  }

  const style = document.createElement('style');
  style.textContent = `[${IS_LOOSE}] { scroll-snap-type: none !important; }`;
  document.head.append(style);
  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('pointermove', move, true);
  window.addEventListener('pointerup', end, true);
  window.addEventListener('pointercancel', end, true);
  window.addEventListener('selectstart', prevent, true);
  window.addEventListener('dragstart', prevent, true);
}
