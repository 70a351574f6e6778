/*
 * Shows the self-employed flag of the store as a toggle and reports the matching customer segment
 * to analytics. The toggle keeps no state of its own: switching off writes to the store at once,
 * while switching on opens a modal and the toggle stays off until the flag changes there.
 */
import { View } from 'react-native';

import { useTrackView } from '@/core/analytics/useTrackView';
import { VisitorCustomerSegment } from '@/core/analytics/visitor';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSelfEmployedStatus } from '@/core/store/selectors/tariffPurchase';
import { setIsSelfEmployed } from '@/core/store/slices/tariffPurchase';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Translator } from '@/packages/foundation/services/translator';
import { layout } from '../shell/layout';

/**
 * An undefined status counts as a consumer, just like `false`.
 */
export const segmentOf = (isSelfEmployed?: boolean) =>
  isSelfEmployed ? VisitorCustomerSegment.BUSINESS : VisitorCustomerSegment.CONSUMER;

/** It goes on only through the modal that says what that means. */
export function SelfEmployedToggle() {
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  // The status may be unset, and the toggle needs a plain boolean.
  const isOn = Boolean(useAppSelector(getSelfEmployedStatus));
  const segment = segmentOf(isOn);
  // Page name and label are built from the same segment, so the two cannot disagree.
  useTrackView('Onboarding', {
    pageVirtual: `form:Step3:Choose a ${segment} account`,
    eventLabel: segment,
  });
  return (
    <View style={layout.row}>
      <Toggle
        selected={isOn}
        onChange={() =>
          isOn ? dispatch(setIsSelfEmployed(false)) : openModal(ModalEnum.SELF_EMPLOYED_INFO)
        }
        accessibilityLabel={Translator.translate('self_employed_toggle')}
        testID="selfEmployedToggle"
      />
      <KRGText
        i18nKey="self_employed_toggle"
        regular
        style={layout.fill}
        testKey="SelfEmployedToggleText"
      />
    </View>
  );
}
