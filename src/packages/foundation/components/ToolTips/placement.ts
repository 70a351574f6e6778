/** On which side of its target a step's card stands; AUTO takes the side with more room. */
export const Directions = Object.freeze({ UP: 'UP', DOWN: 'DOWN', AUTO: 'AUTO' });

export const POINTER_SIZE = 40;

export interface TourStep {
  /** The key of its target among the positions. */
  id: string;
  /** Shown as it stands. */
  content: string;
  direction?: keyof typeof Directions;
  /** Where along the target's width the pointer points, from 0 to 1. */
  horizontalPercentage?: number;
  /** How much of the pointer reaches into the target, from 0 to 1. */
  verticalPercentage?: number;
  onNext?: () => void;
  onBack?: () => void;
}

/** A target's box in the window. */
export interface TargetPosition {
  x: number;
  y: number;
  width: number;
  height: number;
  /** The step shows only once this is false. */
  isLoading?: boolean;
}

/** Where the card with its pointer goes. One that is not measured yet waits outside the window. */
export function placeCard(
  { direction, horizontalPercentage = 0.5, verticalPercentage = 0.5 }: TourStep,
  { x, y, width, height }: TargetPosition,
  cardHeight: number,
  windowHeight: number,
) {
  const isAbove =
    direction === Directions.UP ||
    (direction !== Directions.DOWN && y > windowHeight - (y + height));
  const reach = POINTER_SIZE * verticalPercentage;
  const top = isAbove ? y - cardHeight + reach : y + height - reach;
  return {
    isAbove,
    top: cardHeight === 0 ? 2 * windowHeight : top,
    pointerLeft: x + width * horizontalPercentage - POINTER_SIZE / 2,
  };
}
