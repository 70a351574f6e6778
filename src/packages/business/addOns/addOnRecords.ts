import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import type { Category } from '../shared/categoryFilter';

export interface AddOn {
  id?: string;
  name?: string;
  title?: string;
  description?: string;
  icon?: PictureOrKey;
  category?: Category[];
  users?: readonly unknown[];
  validFor?: { startDate?: string; endDate?: string };
  /** For a month. */
  price?: { value?: string | number; currency?: string; unitOfMeasure?: string };
}
