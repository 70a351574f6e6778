/*
 * Draws the end of a dialog that has nothing to order: a picture, a bold title, a description and
 * a button that only calls onClose. The reason picks both texts from one table, and the type of
 * the reasons is taken from that table, so a new entry there is at once a valid reason.
 */
import { useThemeImages } from '@/core/theme/images';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { Illustrated, Paragraph } from '../Illustrated';

/** The catalogue keys of the title and the description. */
const reasons = {
  missing: ['subscription_missing_title', 'subscription_missing_description'],
  missingSim: ['my_sim_empty', 'my_sim_missing_description'],
  notOwn: ['line_not_own_title', 'line_not_own_description'],
  unfit: ['line_unfit_title', 'line_unfit_description'],
  unnamed: ['line_unnamed_title', 'line_unnamed_description'],
  suspended: ['subscription_is_suspended_title', 'subscription_is_suspended_description'],
  running: ['subscription_is_running_title', 'subscription_is_running_description'],
} as const;

export type Reason = keyof typeof reasons;

interface NothingToOrderProps {
  reason: Reason;
  onClose: () => void;
}

/** A link opens its modal for anybody, whatever subscription they have. */
export function NothingToOrder({ reason, onClose }: NothingToOrderProps) {
  const { icBraceletOn, icBraceletOff } = useThemeImages();
  // For 'unfit' this gives line_unfit_title and line_unfit_description. Only 'running' gets the
  // picture of the bracelet that is on.
  const [title, description] = reasons[reason];
  return (
    <>
      <Illustrated image={reason === 'running' ? icBraceletOn : icBraceletOff}>
        <Paragraph i18nKey={title} bold />
        <Paragraph i18nKey={description} />
      </Illustrated>
      <ModalPrimaryButton title="subscription_nothing_to_order_button" onPress={onClose} />
    </>
  );
}
