/*
 * Draws the body of the sheet on which a customer picks an extra and pays for it. Choices shows
 * payment types, amounts and the footer; NewCard shows the card form; paymentOptions.screen
 * decides between them. The selection, the current screen and the busy flag all come in as props,
 * and presses go out through callbacks, so the owner has to pass new props before anything
 * changes. While busy, Choices is unmounted but NewCard is only hidden under the wait view.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { LeftIconErrorMessage } from '@/packages/foundation/components/LeftIconErrorMessage/LeftIconErrorMessage';
import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import type { CardValues } from '@/packages/payment/components/PaymentCardForm/cardFormValidation';
import { PaymentCardForm } from '@/packages/payment/components/PaymentCardForm/PaymentCardForm';
import { quickActionCardFormProps } from '@/packages/payment/components/PaymentCardForm/quickActionCardFormProps';
import {
  PaymentFooter,
  type PaymentFooterProps,
} from '@/packages/payment/components/PaymentFooter/PaymentFooter';
import { PaymentScreenTypes } from '@/packages/payment/paymentTypes';
import { FrameworkTestKeys } from '../testKeys';
import { Loading, type LoadingProps } from './Loading';
import { OptionSection } from './OptionSection';
import {
  nothingSelected,
  type ExtrasOption,
  type PaymentOptions,
  type SelectedOptions,
} from './records';

/** What a host of the extras sheet sets; the texts are catalogue keys. */
export interface SelectorOptions
  extends
    Pick<LoadingProps, 'loadingMessage' | 'loadingMessageTextStyle' | 'loadingLottieViewStyle'>,
    Pick<
      PaymentFooterProps,
      | 'paymentCards'
      | 'defaultPayment'
      | 'onSelectDefaultCard'
      | 'isPaymentMethod'
      | 'renderCustomPaymentMethod'
      | 'btnsContainerStyle'
    > {
  /**
   * The owner's record of where the payment stands: screen selects the view, isCardListOpend goes
   * to the footer, and saveCardError to the card form.
   */
  paymentOptions: PaymentOptions;
  paymentTypeTitle?: string;
  paymentTypeTitleStyle?: StyleProp<TextStyle>;
  /**
   * Treated as an empty list when missing, which leaves the confirm button disabled.
   */
  paymentTypeOptions?: ExtrasOption[];
  paymentTypeSectionContainerStyle?: StyleProp<ViewStyle>;
  paymentAmountTitle?: string;
  paymentAmountTitleStyle?: StyleProp<TextStyle>;
  paymentAmountContainerStyle?: StyleProp<ViewStyle>;
  /** The picture beside "Edit". */
  paymentFooterIcon?: PictureOrKey;
  footerDescriptionStyle?: StyleProp<TextStyle>;
  confirmButtonType?: ButtonType;
  confirmButtonTitle?: string;
  /**
   * Gets the two chosen options themselves, not their positions, and is called only when both
   * exist.
   */
  handleConfirmButtonPress?: (paymentType: ExtrasOption, amount: ExtrasOption) => void;
  cancelButtonType?: ButtonType;
  cancelButtonTitle?: string;
  handleCancelButtonPress?: () => void;
  onPressOpenCardList?: () => void;
  onPressAddCard?: () => void;
  onPressSaveCard?: (card: CardValues) => void;
}

/**
 * Adds to the host's settings what the owner of the sheet works out for itself: the selection, the
 * amounts on offer, the footer text and the busy state.
 */
interface AddDataSelectorProps extends SelectorOptions {
  /** Its owner holds the choice, and is told of every press by the position counted from 0. */
  selectedOptions?: SelectedOptions;
  selectPaymentTypeOption?: (index: number) => void;
  selectPaymentAmountOption?: (index: number) => void;
  paymentAmountOptions?: ExtrasOption[];
  paymentFooterDescription?: string;
  /**
   * Shows the wait view on either screen.
   */
  isLoadingVisible?: boolean;
  /** Of the busy view. */
  modalHeight?: number;
}

/**
 * Turns the selected positions into options and lays out both sections and the footer. Without a
 * selection it starts from nothingSelected, and the payment method part of the footer is on unless
 * set to false.
 */
function Choices({
  paymentTypeOptions = [],
  paymentAmountOptions = [],
  selectedOptions: { paymentOption, paymentAmount } = nothingSelected,
  isPaymentMethod = true,
  ...props
}: AddDataSelectorProps) {
  const color = useTheme().colors.textColorThree;
  // Selected positions count from 1, while the presses reported to the owner count from 0.
  // Position 1 reads index 0; position 0 reads index -1, which is undefined, as is a position
  // beyond the end of the list. The owner therefore has to store the reported index plus one.
  const paymentType = paymentTypeOptions[paymentOption - 1];
  // A position left over from a longer list of amounts also gives undefined, which disables
  // confirming until an amount is picked again.
  const amount = paymentAmountOptions[paymentAmount - 1];
  // The amount section is keyed by the payment type, so picking another type mounts it afresh and
  // drops any state it held for the old list. Confirming takes both an option and an amount: the
  // button is disabled without them, and the press handler tests them again, which also lets the
  // compiler treat both as present.
  return (
    <>
      <OptionSection
        title={props.paymentTypeTitle}
        titleStyle={props.paymentTypeTitleStyle}
        options={paymentTypeOptions}
        position={paymentOption}
        onSelect={props.selectPaymentTypeOption}
        style={props.paymentTypeSectionContainerStyle}
        testIDs={{
          section: FrameworkTestKeys.PaymentTypeSecionContainer,
          title: FrameworkTestKeys.PaymentTypeTitle,
          row: FrameworkTestKeys.PaymentTypeOptionsContainer,
          list: FrameworkTestKeys.PaymentTypeOptionsContainer,
        }}
      />
      <OptionSection
        key={paymentOption}
        title={props.paymentAmountTitle}
        titleStyle={props.paymentAmountTitleStyle}
        options={paymentAmountOptions}
        position={paymentAmount}
        onSelect={props.selectPaymentAmountOption}
        style={props.paymentAmountContainerStyle}
        testIDs={{
          section: FrameworkTestKeys.PaymentAmountContainer,
          title: FrameworkTestKeys.PaymentAmountTitle,
          row: FrameworkTestKeys.PaymentAmountOptionsContainer,
          list: FrameworkTestKeys.PaymentAmountFlatList,
        }}
      />
      <PaymentFooter
        isPaymentMethod={isPaymentMethod}
        renderCustomPaymentMethod={props.renderCustomPaymentMethod}
        icon={props.paymentFooterIcon}
        paymentCards={props.paymentCards}
        defaultPayment={props.defaultPayment}
        isCardListOpend={props.paymentOptions.isCardListOpend}
        onOpenCardList={props.onPressOpenCardList}
        onSelectDefaultCard={props.onSelectDefaultCard}
        onAddCard={props.onPressAddCard}
        description={props.paymentFooterDescription}
        descriptionStyle={[styles.note, { color }, props.footerDescriptionStyle]}
        btnsContainerStyle={props.btnsContainerStyle}
        btnSuccessType={props.confirmButtonType}
        btnSuccessTitle={props.confirmButtonTitle}
        isBtnSuccessDisabled={!paymentType || !amount}
        onSuccessBtnPress={() =>
          paymentType && amount && props.handleConfirmButtonPress?.(paymentType, amount)
        }
        hasMoreBtns
        btnRejectType={props.cancelButtonType}
        btnRejectTitle={props.cancelButtonTitle}
        onRejectBtnPress={props.handleCancelButtonPress}
      />
    </>
  );
}

/**
 * The error of the last attempt to save is taken out of paymentOptions and drawn above the form;
 * without a description its message stands alone.
 */
function NewCard({ paymentOptions: { saveCardError }, ...props }: AddDataSelectorProps) {
  const color = useTheme().colors.textColor;
  // The quick action defaults are spread first, so the props written after them win.
  return (
    // Stays while the card is saved, so that a refusal costs nothing of what was typed.
    <View style={props.isLoadingVisible && styles.hidden}>
      {saveCardError && (
        <LeftIconErrorMessage
          errorTitle={saveCardError.message}
          errorMessage={saveCardError.description ?? ''}
          style={styles.refusal}
        />
      )}
      <PaymentCardForm
        {...quickActionCardFormProps}
        withHandleKeyboardOpen={false}
        onPressSaveCard={props.onPressSaveCard}
        contentContainerStyle={styles.form}
        secureTextStyle={[styles.secure, { color }]}
      />
    </View>
  );
}

/** The body of the extras sheet: the choices, the form for a new card, or the wait for the host. */
export const AddDataSelector = (props: AddDataSelectorProps) => (
  <View testID={FrameworkTestKeys.AddDataSelectorContainer}>
    {props.isLoadingVisible && (
      <Loading
        loadingMessage={props.loadingMessage}
        loadingMessageTextStyle={props.loadingMessageTextStyle}
        loadingLottieViewStyle={props.loadingLottieViewStyle}
        modalHeight={props.modalHeight}
      />
    )}
    {props.paymentOptions.screen === PaymentScreenTypes.ADD_PAYMENT_CARD ? (
      <NewCard {...props} />
    ) : (
      !props.isLoadingVisible && <Choices {...props} />
    )}
  </View>
);

/**
 * The hidden style takes the form out of the layout but leaves it mounted, so its fields keep
 * their state. The note's minimum height of 54 holds almost two lines of 28, so the buttons hardly
 * move when the description changes between one line and two.
 */
const styles = StyleSheet.create({
  note: { fontFamily: Fonts.type.KorimoLt, fontSize: 18, lineHeight: 28, minHeight: 54 },
  hidden: { display: 'none' },
  refusal: { marginHorizontal: 16, marginTop: 4 },
  form: { paddingHorizontal: 16, paddingTop: 10 },
  secure: { fontSize: 15 },
});
