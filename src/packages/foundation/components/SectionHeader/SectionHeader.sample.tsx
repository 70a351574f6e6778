/*
 * Shows a section header with a subtitle and a text action whose presses are reported.
 */
import type { Sample } from '@/packages/foundation/sample';
import { SectionHeader } from './SectionHeader';

export const WithAction: Sample = ({ report }) => (
  <SectionHeader
    title="Add-ons"
    subtitle="More of what you like"
    rightText="shop_addons_see_all_categories"
    onRightSectionPress={report('onRightSectionPress')}
  />
);
