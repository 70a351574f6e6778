/*
 * Shows the row with round days and with boxes, reporting each selection.
 */
import type { Sample } from '@/packages/foundation/sample';
import { CircularItem } from './CircularItem';
import { HorizontalSelectionList } from './HorizontalSelectionList';

const days = Array.from({ length: 28 }, (_, index) => String(index + 1).padStart(2, '0'));

/**
 * Index 14 is the day '15'. In a row 375 points wide the first layout scrolls to (14 − 3) × 49 =
 * 539.
 */
export const Days: Sample = ({ report }) => (
  <HorizontalSelectionList
    title="Day of the month"
    options={days}
    customItem={<CircularItem />}
    initialSelectedIndex={14}
    withInitialScrollToIndex
    onSelectOption={report('onSelectOption')}
  />
);

export const Boxes: Sample = ({ report }) => (
  <HorizontalSelectionList
    options={[{ title: 'Weekly' }, { title: 'Monthly' }, { title: 'Credit', subTitle: 'when low' }]}
    initialSelectedIndex={1}
    onSelectOption={report('onSelectOption')}
  />
);
