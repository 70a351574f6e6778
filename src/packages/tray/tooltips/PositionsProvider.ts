import { Platform, StatusBar, type View } from 'react-native';

/** What a tooltip can point at. */
export const TooltipsIds = Object.freeze({ PIMO: 'PIMO', TRAY: 'TRAY', MAIN_CARDS: 'MAINCARDS' });

interface Position {
  x: number;
  y: number;
  width: number;
  height: number;
  isLoading?: boolean;
}

type Positions = Record<string, Partial<Position>>;

const fields = ['x', 'y', 'width', 'height', 'isLoading'] as const;

/** What lies between the top of the screen and the place that positions count from. */
export const getStatusBarHeight = (isAbsolute?: boolean) =>
  isAbsolute || Platform.OS === 'ios' ? 0 : (StatusBar.currentHeight ?? 0);

class PositionsRegister {
  positions: Positions = {};
  private subscribers: ((positions: Positions) => void)[] = [];

  subscribe(subscriber: (positions: Positions) => void) {
    this.subscribers.push(subscriber);
  }

  /** Records the frame of a view once it has been laid out. */
  measure({ id, ref, isAbsolute }: { id: string; ref?: View | null; isAbsolute?: boolean }) {
    if (!ref) return;
    setTimeout(() =>
      ref.measure((_left, _top, width, height, x, pageY) =>
        this.pushPosition({
          id,
          value: { x, y: pageY - getStatusBarHeight(isAbsolute), width, height },
        }),
      ),
    );
  }

  /** A target counts as loading until it is said not to. */
  pushPosition({ id, value }: { id: string; value: Partial<Position> }) {
    const known = this.positions[id];
    const merged = known ? { ...known, ...value } : { ...value, isLoading: true };
    if (known && fields.every((field) => known[field] === merged[field])) return;
    this.positions = { ...this.positions, [id]: merged };
    this.notifySubscribers();
  }

  notifySubscribers() {
    this.subscribers.forEach((subscriber) => subscriber(this.positions));
  }

  setLoading(id: string, isLoading: boolean) {
    this.pushPosition({ id, value: { isLoading } });
  }
}

/** Where on the screen the targets of tooltips are. */
export const PositionsProvider = new PositionsRegister();
