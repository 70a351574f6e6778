/*
 * Gathers the texts that pass one after another through a single field of the store, and lists
 * them in a modal. A new text opens the modal by itself while debugging is on. Closing puts an
 * empty text into the store, and that same path empties the list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { Modal } from '@/core/modals/Modal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectTealiumDebug, selectTealiumDebugModalData } from '@/core/store/selectors/tealium';
import { changeModalData } from '@/core/store/slices/tealium';
import { BiggerText } from '@/core/ui/KRGText/typography';
import { Spacer } from '@/core/ui/Spacer/Spacer';
import type { ModalContextValue } from './createModalProvider';

/** iOS shows no second modal while a first one is on its way out. */
const IOS_DELAY = 2000;

/** Shows developers what the app reports to the tag manager, as it does so. */
export function TealiumDebugModal({
  isModalVisible,
  openModal,
  closeModal,
}: ModalContextValue<string>) {
  const dispatch = useAppDispatch();
  const isDebugging = useAppSelector(selectTealiumDebug);
  const text = useAppSelector(selectTealiumDebugModalData);
  const [shown, setShown] = useState<{ last?: string; texts: string[] }>({ texts: [] });
  // Setting state while rendering makes React draw again at once, and the comparison with last
  // ends it after one round. The texts 'a' and then 'b' give ['a', 'b'], and an empty text gives
  // [].
  if (text !== shown.last) {
    setShown({ last: text, texts: text ? [...shown.texts, text] : [] });
  }

  const open = useEffectEvent(() => {
    // The empty text that closing leaves behind must not open the modal again.
    if (!text || !isDebugging) return;
    if (Platform.OS === 'ios') setTimeout(openModal, IOS_DELAY);
    else openModal();
  });
  // Only a new text sets this off. The effect event reads isDebugging as it is then, so switching
  // it on opens nothing for a text that is already there.
  useEffect(() => open(), [text]);

  const close = () => {
    closeModal();
    // Besides emptying the list, this lets the same text count as new when it is reported again.
    dispatch(changeModalData(''));
  };

  return (
    <Modal
      title="Tealium debug modal"
      withCloseButton
      notScrollable={false}
      scrollViewProps={{ tabIndex: 0 }}
      isVisible={isModalVisible}
      toggleModal={isModalVisible ? close : openModal}
    >
      {shown.texts.map((entry, index) => [
        <BiggerText key={index}>{entry}</BiggerText>,
        <Spacer key={`space-${index}`} height={20} />,
      ])}
    </Modal>
  );
}
