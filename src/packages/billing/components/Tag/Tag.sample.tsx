/*
 * Draws one tag for each bill status, including "onHold" and "validated", whose badges have an
 * empty text.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Bill_Status } from '../../core/billStatus';
import { KrView } from '../KrView/KrView';
import { Tag } from './Tag';

export const States: Sample = () => (
  <KrView row style={{ flexWrap: 'wrap', gap: 8 }}>
    {Object.values(Bill_Status).map((status) => (
      <Tag key={status} status={status} />
    ))}
  </KrView>
);
