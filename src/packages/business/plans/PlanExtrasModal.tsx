/*
 * Fits the shared extras sheet to business plans. The controller's state and handlers go through
 * `extrasModalProps` into `MyPlanExtrasModal`, while the state of the offer is passed straight on.
 * The sheet keeps no state itself: the caller's controller holds the choice and the result.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { extrasModalProps } from '@/packages/myPlan/extras/extrasModalProps';
import {
  MyPlanExtrasModal,
  type ExtrasOfferState,
} from '@/packages/myPlan/extras/MyPlanExtrasModal';
import type { ExtrasController } from '@/packages/myPlan/extras/useMyPlanExtrasModal';

/** The sheet in which usage is added to a plan. It goes on the bill, so no card is asked for. */
export function PlanExtrasModal({
  isPlansExtrasLoading,
  plansExtrasError,
  plansExtrasErrorScreenProps,
  ...extras
}: ExtrasController & ExtrasOfferState) {
  // Styles depend on the theme, so they are fetched on each render.
  const styles = sheetStyles(useTheme());
  // What stands after the spread replaces what `extrasModalProps` gives, so the order matters. A
  // divider takes the place of the payment section. Trying again runs the same confirm handler as
  // the first attempt, so the choice held by the controller is sent once more. The second button
  // on the result screen is for failures: it goes away once `isLoadingSuccessful` is set, and
  // going back closes the sheet.
  return (
    <MyPlanExtrasModal
      {...extrasModalProps(extras)}
      isPlansExtrasLoading={isPlansExtrasLoading}
      plansExtrasError={plansExtrasError}
      plansExtrasErrorScreenProps={plansExtrasErrorScreenProps}
      isPaymentMethod={false}
      renderCustomPaymentMethod={() => <View style={styles.divider} />}
      onTryAgainPress={extras.handleConfirmButtonPress}
      onGoBackPress={extras.closeModal}
      withDoneLoadingSecondaryButton={!extras.isLoadingSuccessful}
      doneLoadingSecondaryButtonText={
        extras.extraModalJson.resultScreen?.failureSecondaryButtonText
      }
      headerStyle={styles.header}
      paymentTypeSectionContainerStyle={styles.types}
      paymentAmountContainerStyle={styles.amounts}
      footerDescriptionStyle={styles.note}
      btnsContainerStyle={styles.buttons}
      loadingLottieViewStyle={styles.spinner}
      doneLoadingMainTitleStyle={styles.resultTitle}
      doneLoadingSubTitleStyle={styles.resultText}
    />
  );
}

/**
 * Border and result colours come from the theme's palette, so they follow it by themselves. The
 * note needs a choice of its own, as its light colour is a fixed grey outside that palette.
 */
const sheetStyles = themedStyles(({ colors, isDark }: Theme) =>
  StyleSheet.create({
    header: { marginTop: 12 },
    types: { marginTop: 5 },
    amounts: { marginTop: 15, marginBottom: 5 },
    divider: { borderBottomWidth: 1, borderColor: colors.fillColor },
    note: {
      fontFamily: Fonts.type.KRFont,
      fontSize: 14,
      lineHeight: 18.7,
      marginTop: 19,
      color: isDark ? colors.textColorThree : Colors.DARK_GREY,
    },
    buttons: { marginBottom: 5 },
    spinner: { width: 180, height: 180 },
    resultTitle: { color: colors.textColorThree },
    resultText: { color: colors.textColorThree, fontSize: 18.7 },
  }),
);
