/*
 * Draws the sheet for buying an extra and picks its body: the loading screen, the failure of the
 * offer, the result of a purchase, or the selector. The host's props say how the offer and the
 * purchase are going, while useProgress holds what only the sheet knows, namely the chosen
 * positions and whether a result is still owed. A press in the selector goes through selectType or
 * selectAmount into that state, which comes back down as the marked tiles and the amounts to show.
 * Confirming is left to the props that are spread into the selector, and the host's flags then
 * move the sheet on.
 */
import { useState } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import type { SheetType } from '@/packages/foundation/components/QuickActionMenu/SheetHeader';
import { StatusView } from '@/packages/foundation/components/StatusView/StatusView';
import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';
import { AddDataSelector, type SelectorOptions } from './AddDataSelector';
import { ExtraLoadingScreen } from './ExtraLoadingScreen';
import { nothingSelected, type ExtrasOption } from './records';
import { ResultModal } from './ResultModal';

/** How the loading of the offer itself goes; the texts are catalogue keys. */
export interface ExtrasOfferState {
  /**
   * Wins over an error: while this is true the failure screen is not shown.
   */
  isPlansExtrasLoading?: boolean;
  plansExtrasError?: { message?: string } | null;
  /**
   * The button of the failure screen appears only when primaryBtnTitle is given.
   */
  plansExtrasErrorScreenProps?: {
    title?: string;
    primaryBtnTitle?: string;
    onPrimaryBtnPress?: () => void;
  };
}

/** The texts are catalogue keys. */
export interface MyPlanExtrasModalProps extends SelectorOptions, ExtrasOfferState {
  /**
   * Missing counts as hidden.
   */
  isVisible?: boolean;
  /** Closes the sheet unless `closeModal` is given. */
  toggleModal?: () => void;
  closeModal?: () => void;
  type?: SheetType;
  title?: string;
  headerStyle?: StyleProp<ViewStyle>;
  onBackButtonPress?: () => void;

  /** Offered with the first payment type, and with any other. */
  paymentAmountFirstTypeOptions?: ExtrasOption[];
  paymentAmountSecondTypeOptions?: ExtrasOption[];
  paymentFooterFirstTypeDescription?: string;
  paymentFooterSecondTypeDescription?: string;

  /** The purchase runs; its result shows once this is false again. */
  isLoading?: boolean;
  /** Grows with each purchase, for a host that may answer before `isLoading` was ever drawn. */
  purchaseCount?: number;
  /**
   * Blocks closing just as a running purchase does, but by itself leads to no result screen.
   */
  saveCardIsLoading?: boolean;
  /** Turning true makes the sheet forget its choices and its result. */
  isResetData?: boolean;

  /**
   * Read once a result is due; missing counts as failed.
   */
  isLoadingSuccessful?: boolean;
  doneLoadingFailureIcon?: PictureSource;
  doneLoadingMainTitle?: string;
  doneLoadingMainTitleStyle?: StyleProp<TextStyle>;
  doneLoadingSubTitle?: string;
  doneLoadingSubtitlePlaceholders?: string[];
  doneLoadingSubTitleStyle?: StyleProp<TextStyle>;
  doneLoadingPrimaryButtonType?: ButtonType;
  doneLoadingPrimaryButtonText?: string;
  /** null makes the button try again. */
  doneLoadingPrimaryButtonAction?: (() => void) | null;
  withDoneLoadingSecondaryButton?: boolean;
  doneLoadingSecondaryButtonType?: ButtonType;
  doneLoadingSecondaryButtonText?: string;
  /** Without it the button goes back. */
  doneLoadingSecondaryButtonAction?: () => void;
  /** Without these, trying again and going back both lead to the choices. */
  onTryAgainPress?: (paymentType: ExtrasOption, amount: ExtrasOption) => void;
  /**
   * Comes second, after doneLoadingSecondaryButtonAction and before the plain return to the
   * choices.
   */
  onGoBackPress?: () => void;
}

/** What the customer chose, and whether a purchase has begun whose result is owed. */
function useProgress({
  isLoading = false,
  isResetData = false,
  purchaseCount,
}: MyPlanExtrasModalProps) {
  const [selected, setSelected] = useState(nothingSelected);
  // Starts from isLoading so that a sheet mounted in the middle of a purchase still shows its
  // result.
  const [isResultDue, setResultDue] = useState(isLoading);
  // The props of the last render, kept so that a change can be noticed while rendering. An effect
  // would first draw one frame with the old state.
  const [seen, setSeen] = useState({ isLoading, isResetData, purchaseCount });
  const isAnother = seen.purchaseCount !== purchaseCount;
  if (isAnother || seen.isLoading !== isLoading || seen.isResetData !== isResetData) {
    // Must be set whenever the condition holds, or the comparison would stay true and the
    // component would render without end.
    setSeen({ isLoading, isResetData, purchaseCount });
    // Only the step from false to true counts for isLoading. If a purchase starts and ends between
    // two renders, isLoading looks unchanged, and the new purchaseCount alone marks the result as
    // due.
    if (isAnother || (isLoading && !seen.isLoading)) setResultDue(true);
    // Stands after the line that makes a result due, so a reset arriving in the same render wins.
    // Acting only on the turn to true lets choices be made while the flag stays true.
    if (isResetData && !seen.isResetData) {
      setResultDue(false);
      setSelected(nothingSelected);
    }
  }
  return {
    selected,
    isResultDue,
    // Leaves the selection alone, so the customer finds the earlier choices still marked.
    backToChoices: () => setResultDue(false),
    selectType(index: number) {
      // Another type has other amounts, so the amount is dropped: index 1 gives paymentOption 2
      // and paymentAmount -1. Pressing the type that is already chosen keeps the amount.
      if (index + 1 !== selected.paymentOption)
        setSelected({ ...nothingSelected, paymentOption: index + 1 });
    },
    selectAmount: (index: number) => setSelected({ ...selected, paymentAmount: index + 1 }),
  };
}

function OfferFailure({
  plansExtrasError: error,
  plansExtrasErrorScreenProps: screen,
}: ExtrasOfferState) {
  const images = getThemeImages(useTheme().name);
  // On a window 800 high the failure fills at least 600, which gives the centred texts room.
  const minHeight = 0.75 * useWindowDimensions().height;
  return (
    <StatusView
      image={images.ic_warning_red}
      title={screen?.title}
      description={error?.message}
      primaryButtonProps={
        screen?.primaryBtnTitle
          ? { title: screen.primaryBtnTitle, onPress: () => screen.onPrimaryBtnPress?.() }
          : undefined
      }
      textStyles={{
        textContainer: styles.errorTexts,
        title: styles.errorTitle,
        description: styles.errorDescription,
      }}
      containerStyle={[styles.error, { minHeight }]}
    />
  );
}

/** The sheet in which more data, messages or minutes are bought. Its host does the buying. */
export function MyPlanExtrasModal(props: MyPlanExtrasModalProps) {
  // paymentOptions has to be given, since its title and isBackButton are read below without a
  // guard.
  const { paymentOptions, isLoadingSuccessful, isPlansExtrasLoading, onTryAgainPress } = props;
  const images = getThemeImages(useTheme().name);
  const modalHeight = 0.7 * useWindowDimensions().height;
  const { selected, isResultDue, backToChoices, selectType, selectAmount } = useProgress(props);
  const isBusy = !!(props.isLoading || props.saveCardIsLoading);
  // A due result waits until nothing is running, so the selector with its loading state stays in
  // view during the purchase.
  const isDone = isResultDue && !isBusy;
  // No cross while work runs, nor on a successful result, which is left by its buttons. A failed
  // result can be closed.
  const canClose = !isBusy && !(isDone && isLoadingSuccessful);
  const isFirstType = selected.paymentOption === 1;
  const amounts = isFirstType
    ? props.paymentAmountFirstTypeOptions
    : props.paymentAmountSecondTypeOptions;

  function tryAgain() {
    // Positions count from 1 and lists from 0. With no amount chosen the index is -1 - 1 = -2, the
    // lookup gives undefined, and the sheet returns to the choices instead of calling the host
    // with half a purchase.
    const paymentType = props.paymentTypeOptions?.[selected.paymentOption - 1];
    const amount = amounts?.[selected.paymentAmount - 1];
    if (onTryAgainPress && paymentType && amount) onTryAgainPress(paymentType, amount);
    else backToChoices();
  }

  function content() {
    // The order decides: loading hides an old error, and either of them hides a result.
    if (isPlansExtrasLoading) return <ExtraLoadingScreen />;
    if (props.plansExtrasError) return <OfferFailure {...props} />;
    if (isDone) {
      // null and undefined differ here: null means try again, while undefined is passed on and
      // leaves the button without effect.
      const { doneLoadingPrimaryButtonAction: primaryAction } = props;
      return (
        <ResultModal
          isLoadingSuccessful={isLoadingSuccessful}
          modalHeight={modalHeight}
          failureIcon={props.doneLoadingFailureIcon ?? images.ic_warning_red}
          mainTitle={props.doneLoadingMainTitle}
          mainTitleStyle={props.doneLoadingMainTitleStyle}
          subTitle={props.doneLoadingSubTitle}
          subTitlePLaceholders={props.doneLoadingSubtitlePlaceholders}
          subTitleStyle={props.doneLoadingSubTitleStyle}
          firstButtonType={props.doneLoadingPrimaryButtonType}
          firstButtonTitle={props.doneLoadingPrimaryButtonText}
          handleFirstButtonPress={primaryAction === null ? tryAgain : primaryAction}
          withSecondButton={props.withDoneLoadingSecondaryButton}
          secondButtonType={props.doneLoadingSecondaryButtonType ?? 'secondary'}
          secondButtonTitle={props.doneLoadingSecondaryButtonText}
          handleSecondButtonPress={
            props.doneLoadingSecondaryButtonAction ?? props.onGoBackPress ?? backToChoices
          }
        />
      );
    }
    // The spread comes first so that the values worked out here win over props of the same name.
    return (
      <AddDataSelector
        {...props}
        isLoadingVisible={isBusy}
        modalHeight={modalHeight}
        selectedOptions={selected}
        selectPaymentTypeOption={selectType}
        selectPaymentAmountOption={selectAmount}
        paymentAmountOptions={amounts}
        paymentFooterDescription={
          isFirstType
            ? props.paymentFooterFirstTypeDescription
            : props.paymentFooterSecondTypeDescription
        }
      />
    );
  }

  // While closing is barred, the back action goes to the host's handler even without a back
  // button. The handler of useMyPlanExtrasModal ignores it as long as work runs.
  return (
    <QuickActionMenu
      isVisible={!!props.isVisible}
      toggleModal={props.toggleModal}
      closeModal={props.closeModal}
      type={props.type}
      title={paymentOptions.title ?? props.title}
      headerStyle={props.headerStyle}
      isBackButton={paymentOptions.isBackButton}
      // Where there is nothing to go back to, the device's back action does what the cross does.
      onBackButtonPress={
        paymentOptions.isBackButton || !canClose ? props.onBackButtonPress : undefined
      }
      withCloseButton={canClose}
      withKeyboardAvoid
      notScrollable={isPlansExtrasLoading}
      containerStyle={styles.sheet}
      contentContainerStyle={styles.content}
      testID={FrameworkTestKeys.MyPlanExtrasModalQAM}
    >
      {content()}
    </QuickActionMenu>
  );
}

/**
 * The container has no side padding, so each body brings its own, such as the 16.2 of the failure.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  content: { paddingBottom: 30 },
  error: { paddingHorizontal: 16.2 },
  errorTexts: { flexGrow: 1, justifyContent: 'center' },
  errorTitle: { fontSize: 25, lineHeight: 31.2 },
  errorDescription: { fontSize: 18.7, lineHeight: 22.9 },
});
