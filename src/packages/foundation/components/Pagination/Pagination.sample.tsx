/*
 * Shows a row of four dots with the second one highlighted.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Pagination } from './Pagination';

export const SecondOfFour: Sample = () => <Pagination numberOfDots={4} activeDotIndex={1} />;
