/*
 * Draws the spinner with its defaults, which already make it run.
 */
import type { Sample } from '@/packages/foundation/sample';
import { LoadingSpinner } from './LoadingSpinner';

export const Turning: Sample = () => <LoadingSpinner />;
