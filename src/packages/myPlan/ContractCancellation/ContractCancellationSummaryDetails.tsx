/*
 * Draws a scrolling summary from its props alone: the offer card if there is one, the email and
 * date, a framed panel with the plan's name, number and category, and a button at the end. Labels
 * go through `i18nKey`, while the customer's values are passed as children and so never looked up
 * in the catalogue. It keeps no state and changes nothing itself: a press on the button calls
 * `onConfirm`, and presses within the offer card go to the actions that the card's data carries.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import { OfferCard, type OfferCardData } from './OfferCard';

/** The texts are shown as they stand. */
interface CancellationDetails {
  offerId?: number;
  offerName?: string;
  offerCategory?: string;
  offerSummaryIcon?: PictureSource;
  userNumber?: string;
  userEmail?: string;
  cancellationDate?: string;
}

/**
 * Both parts may be missing. Without the details the labels and the button are still drawn, with
 * nothing where the values go, because the component puts `{}` in place of undefined. That default
 * does not cover null, so null must not be passed.
 */
export interface SummaryData {
  contractCancellationSummaryDetailsData?: CancellationDetails;
  /**
   * Its presence alone decides whether the card is drawn. Leave it undefined for no offer rather
   * than passing an object without texts.
   */
  offerCardData?: OfferCardData;
}

/** What is being cancelled and when, under an offer to stay if there is one. */
export function ContractCancellationSummaryDetails({
  contractCancellationSummaryDetailsData: details = {},
  offerCardData,
  onConfirm,
}: SummaryData & { onConfirm: () => void }) {
  const common = useCommonStyles();
  const { colors } = useTheme();
  // Later entries of a style array win, so the local margin holds whatever the shared text style
  // says. The arrays are built here because the shared styles come from a hook.
  const heading = [common.text, styles.heading];
  const strong = [common.text, common.bold];
  // The content container and the first view inside it both have `flexGrow: 1`. On a tall screen
  // the container fills the height and the inner view takes what is left over, which pushes the
  // button to the bottom; with long content the button simply follows it and the page scrolls.
  // Either one alone would leave the button directly under the plan.
  return (
    <ScrollView
      style={{ backgroundColor: colors.cardBackgroundColor }}
      contentContainerStyle={styles.free}
      testID={FrameworkTestKeys.ContractCancellationSummaryDetailsContainer}
    >
      <View style={[styles.free, styles.column]}>
        {offerCardData && <OfferCard offerCardData={offerCardData} />}
        <View style={styles.facts}>
          <KRText
            role="heading"
            i18nKey="contract_cancellation_summary_title"
            style={[common.bold, styles.title]}
            testID={FrameworkTestKeys.ContractCancellationSummaryTitle}
          />
          <KRText
            i18nKey="contract_cancellation_summary_email_header"
            style={heading}
            testID={FrameworkTestKeys.ContractCancellationSummaryEmailHeader}
          />
          <KRText style={strong} testID={FrameworkTestKeys.ContractCancellationSummaryUserEmail}>
            {details.userEmail}
          </KRText>
          <KRText
            i18nKey="contract_cancellation_summary_date_header"
            style={heading}
            testID={FrameworkTestKeys.ContractCancellationSummaryDateHeader}
          />
          <KRText
            style={strong}
            testID={FrameworkTestKeys.ContractCancellationSummaryCancellationDate}
          >
            {details.cancellationDate}
          </KRText>
        </View>
        <View style={[common.framed, { backgroundColor: colors.backgroundColor }]}>
          <View style={[common.row, styles.plan, { backgroundColor: colors.backgroundColorThree }]}>
            <Icon
              name={details.offerSummaryIcon}
              style={styles.icon}
              testID={FrameworkTestKeys.ContractCancellationSummarySimIcon}
            />
            <View style={common.grow}>
              <KRText
                style={common.text}
                testID={FrameworkTestKeys.ContractCancellationSummaryOfferName}
              >
                {details.offerName}
              </KRText>
              <KRText
                style={strong}
                testID={FrameworkTestKeys.ContractCancellationSummaryUserNumber}
              >
                {details.userNumber}
              </KRText>
              <KRText
                style={common.text}
                testID={FrameworkTestKeys.ContractCancellationSummaryOfferCategory}
              >
                {details.offerCategory}
              </KRText>
            </View>
          </View>
        </View>
      </View>
      <View style={styles.button}>
        <KRButton
          title="contract_cancellation_summary_confirmation_button"
          onPress={() => onConfirm()}
          testID={FrameworkTestKeys.ContractCancellationSummaryConfirmButton}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  free: { flexGrow: 1 },
  column: { marginVertical: 40 },
  facts: { marginHorizontal: 16, marginTop: 32, marginBottom: 16 },
  title: { fontSize: 24, lineHeight: 30 },
  heading: { marginTop: 16 },
  plan: { margin: 16, padding: 16 },
  icon: { marginLeft: 10, marginRight: 26 },
  button: { marginHorizontal: 16, marginVertical: 25 },
});
