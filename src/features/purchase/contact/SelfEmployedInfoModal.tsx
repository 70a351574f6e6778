/*
 * Explains what being self-employed means here and, on its button, sets the flag in the store that
 * `SelfEmployedToggle` shows.
 */
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useAppDispatch } from '@/core/store/hooks';
import { setIsSelfEmployed } from '@/core/store/slices/tariffPurchase';
import { useThemeImages } from '@/core/theme';
import { Explanation } from '../shell/Explanation';

export default function SelfEmployedInfoModal({ closeModal }: ModalBodyProps) {
  const dispatch = useAppDispatch();
  return (
    <Explanation
      picture={useThemeImages().icProfileHi}
      title="self_employed_info_modal_sub_title"
      texts={['self_employed_info_modal_body_1', 'self_employed_info_modal_body_2']}
      buttonTitle="self_employed_info_modal_btn"
      onPress={() => {
        // This is the one place in the modal that sets the flag, so leaving it by another way does
        // not switch the toggle on.
        dispatch(setIsSelfEmployed(true));
        closeModal();
      }}
      testIDs={{
        picture: 'SelfEmployedModalIcon',
        title: 'SelfEmployedModalTitle',
        texts: ['SelfEmployedModalFirstBody', 'SelfEmployedModalSecondBody'],
        button: 'SelfEmployedModalButton',
      }}
    />
  );
}
