/*
 * Wraps the payment flow in a bottom sheet and holds the state the two share. The options live
 * here because the flow, the back button and the recipient in the header all change them, and the
 * title is read from them. The host owns the visibility: the sheet asks to be hidden and waits for
 * the menu to report that it has gone. A change of visibility empties the options and remounts the
 * flow through its key.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Images } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { PaymentScreenTypes as Screens } from '../paymentTypes';
import type { Recipient } from '../records';
import { testIds } from '../testIds';
import type { PaymentOptions } from './flow/contract';
import { recipientChoice } from './flow/recipientSteps';
import { Payment } from './Payment';
import type { PaymentProps } from './paymentProps';

/**
 * The omitted three are supplied by the sheet itself, so a host cannot pass them.
 */
export interface PaymentQuickActionProps extends Omit<
  PaymentProps,
  'paymentOptions' | 'setPaymentOptions' | 'setWithCloseButton'
> {
  isVisible: boolean;
  /** Told when the sheet goes from shown to hidden. */
  onClose?: () => void;
  /**
   * Fills the placeholder of the default title, and counts as empty text when missing.
   */
  username?: string;
  QATitle?: string;
  QATitlePlaceholders?: (string | number)[];
  /** Titles the sheet for the top-up of another number, and names the recipient in its header. */
  withTopUpSomeOneElseTitle?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  isNotScrollable?: boolean;
  quickActionTitleAccessibilityLabel?: string;
  quickActionCloseIconAccessibilityLabel?: string;
  quickActionMainViewAccessibilityLabel?: string;
}

/**
 * The first match wins: the title for another recipient beats the two setup titles, and `QATitle`
 * is reached only when none of those flags is set. An empty `QATitle` falls through to the default
 * title.
 */
function titleOf(props: PaymentQuickActionProps) {
  if (props.withTopUpSomeOneElseTitle) return { title: 'top_up_someone_else_quick_action_title' };
  if (props.isAutoBillSetup) return { title: 'auto_bill_quick_action_title' };
  if (props.isAutoTopUpSetup) return { title: 'auto_top_up_quick_action_title' };
  return props.QATitle
    ? { title: props.QATitle, titlePlaceholders: props.QATitlePlaceholders }
    : { title: 'top_up_quick_action_main_title', titlePlaceholders: [props.username ?? ''] };
}

/**
 * Shows the name, else the phone number, else a general text. An empty name counts as missing too,
 * so a recipient known only by number is shown by that number. The accessibility label carries the
 * same text.
 */
function RecipientButton({ recipient, onPress }: { recipient?: Recipient; onPress: () => void }) {
  const name =
    recipient?.name ||
    recipient?.phone ||
    Translator.translate('top_up_someone_else_quick_action_subtitle');
  return (
    <Touchable
      role="button"
      aria-label={Translator.translate('top_up_someone_else_change_recipient', [name])}
      slop={10}
      onPress={onPress}
      style={styles.recipient}
      testID={testIds.TopUpSomeoneElseTitleContainer}
    >
      <KRText
        type="tertiary"
        numberOfLines={1}
        style={styles.name}
        testID={testIds.TopUpSomeoneElseTitle}
      >
        {name}
      </KRText>
      <Icon name={Images.ic_chevron_down_red} size={16} />
    </Touchable>
  );
}

/** `Payment` in a bottom sheet, with its title, its way back and its recipient. */
export function PaymentQuickAction(props: PaymentQuickActionProps) {
  // The first three would mean something else to the body.
  const {
    containerStyle,
    isAutoBillSetup: _bill,
    isAutoTopUpSetup: _topUp,
    isVisible,
    toggleModal,
    ...payment
  } = props;
  const [options, setOptions] = useState<PaymentOptions>({});
  const [withCloseButton, setWithCloseButton] = useState(true);
  // Merges into the latest options and keeps the keys it is not given. To clear a key, pass it as
  // undefined, as `goBack` does with the title.
  const change = (changed: PaymentOptions) => setOptions((held) => ({ ...held, ...changed }));

  // Compares the visibility during rendering, so React renders again with the new count and empty
  // options before it shows the result. A sheet that starts visible has count 0, goes to 1 when
  // hidden and to 2 when shown again.
  const [showing, setShowing] = useState({ isVisible, count: 0 });
  if (showing.isVisible !== isVisible) {
    setShowing({ isVisible, count: showing.count + 1 });
    setOptions({});
  }

  // An effect event reads the newest `onClose` without becoming a dependency, so a host that
  // passes a new function on every render does not trigger the effect.
  const tellClosed = useEffectEvent(() => props.onClose?.());
  useEffect(() => {
    // The count keeps a sheet that mounts hidden from reporting a close that never happened.
    if (!showing.isVisible && showing.count > 0) tellClosed();
  }, [showing]);

  // The flow starts over only once the sheet has left, or its first screen would flash up.
  const onHidden = useRef<() => void>(undefined);
  // Asks the host to hide the sheet and returns a promise that resolves when the menu calls
  // `onModalHide`. The resolver is stored before the request, so that even an immediate hide finds
  // it. If the host leaves the sheet open, the promise stays pending.
  const hide = () =>
    new Promise<void>((resolve) => {
      onHidden.current = resolve;
      if (toggleModal) toggleModal();
      else props.closeModal?.();
    });

  // From the contact list the way back leads to the choice of recipient, and from elsewhere to no
  // named screen, which leaves the flow to pick its own. In that second case the header shows the
  // recipient again, provided one has been chosen. Clearing the title brings back the one from
  // `titleOf`.
  function goBack() {
    const screen =
      options.screen === Screens.TOP_UP_SOMEONE_ELSE_CONTACT_LIST
        ? Screens.TOP_UP_SOMEONE_ELSE
        : undefined;
    change({
      screen,
      title: undefined,
      isBackButton: false,
      isTopupSomeoneElseTitleVisible: !screen && !!options.selectedTopupData,
    });
  }

  // A title set by the flow takes precedence over the sheet's own. Further down, the props after
  // `{...payment}` override the host's. `isPaymentMethod` and `withCustomTab` default to true only
  // when absent, so an explicit false is kept. `Payment` gets `hide` as its `toggleModal` and can
  // therefore wait until the sheet has gone.
  return (
    <QuickActionMenu
      isVisible={isVisible}
      toggleModal={toggleModal}
      closeModal={props.closeModal}
      onModalHide={() => onHidden.current?.()}
      type="secondary"
      {...(options.title ? { title: options.title } : titleOf(props))}
      withCloseButton={withCloseButton}
      isBackButton={options.isBackButton}
      onBackButtonPress={options.isBackButton ? goBack : undefined}
      renderCenterHeader={() =>
        props.withTopUpSomeOneElseTitle &&
        options.isTopupSomeoneElseTitleVisible && (
          <RecipientButton
            recipient={options.selectedTopupData}
            onPress={() => change({ ...recipientChoice, title: undefined })}
          />
        )
      }
      scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
      withKeyboardAvoid
      notScrollable={props.isNotScrollable}
      containerStyle={[styles.sheet, containerStyle]}
      contentContainerStyle={styles.content}
      TitleAccessibilityLabel={props.quickActionTitleAccessibilityLabel}
      closeIconAccessibilityLabel={props.quickActionCloseIconAccessibilityLabel}
      mainViewAccessibilityLabel={
        props.quickActionMainViewAccessibilityLabel ?? testIds.QuickActionMainView
      }
      testID={testIds.PaymentWrapperQAM}
    >
      <Payment
        key={showing.count}
        {...payment}
        isPaymentMethod={props.isPaymentMethod ?? true}
        withCustomTab={props.withCustomTab ?? true}
        withHandleKeyboardOpen={false}
        toggleModal={hide}
        paymentOptions={options}
        setPaymentOptions={setOptions}
        setWithCloseButton={setWithCloseButton}
      />
    </QuickActionMenu>
  );
}

/**
 * The name may shrink, so a long one is cut to a single line and leaves room for the chevron.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  content: { paddingBottom: 16 },
  recipient: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginHorizontal: 16,
  },
  name: { flexShrink: 1, fontSize: 16.6, lineHeight: 24 },
});
