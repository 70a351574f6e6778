/*
 * Shows the badge with a bare number as its content.
 */
import type { Sample } from '@/packages/foundation/sample';
import { PointsBadge } from './PointsBadge';

export const Points: Sample = () => <PointsBadge content="50" />;
