/*
 * Builds up to three notes under a bill's amount: one for a negative amount drawn without its
 * sign, one for a part payment and one for a new bill. Each block has its own condition, so
 * several can show together. The payment sentence is translated as a whole and then cut into two
 * lines, which the caller can replace one by one.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { useTheme } from '@/packages/foundation/themes';
import { Bill_Status, type BillStatus } from '../../core/billStatus';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';
import { currencyTransformer } from '../shared/amounts';
import { hidesSign, type BillCardAmountProps } from './BillCardAmount';

/** The texts are catalogue keys or finished texts. */
export interface BillCardNotesProps extends BillCardAmountProps {
  status?: BillStatus;
  /**
   * Zero or missing means that nothing was paid, whatever the status says.
   */
  paidValue?: number;
  billingNegativeValueNote?: string;
  billingNegativeValueNoteStyle?: StyleProp<TextStyle>;
  /** Each takes the place of one line of "You have paid … (… remaining)". */
  descriptionFirstLine?: string;
  descriptionFirstLineStyle?: StyleProp<TextStyle>;
  descriptionSecondLine?: string;
  descriptionSecondLineStyle?: StyleProp<TextStyle>;
  /**
   * Shown for the NEW status alone, and not when empty.
   */
  unPaidCardDescriptionText?: string;
  unPaidCardDescriptionTextStyle?: StyleProp<TextStyle>;
  unPaidCardDescriptionTextPlaceholders?: KRTextProps['placeHolders'];
}

/**
 * For a value of 500 with 200 paid, the amounts are 200 and 300. A text "You have paid 200 (300
 * remaining)" becomes "You have paid 200" and "(300 remaining)".
 */
function paidAndRemaining({ value = 0, paidValue = 0 }: BillCardNotesProps) {
  // The arrow function passes on the amount alone. Handing currencyTransformer straight to map
  // would also give it the index as its number of fraction digits.
  const amounts = [paidValue, value - paidValue].map((amount) => currencyTransformer(amount));
  const text = Translator.translate('billing_details_partially_paid_remaining', amounts);
  // Translations have to keep a space and an opening bracket between the two halves. Without them
  // the whole text is the first line and the second is undefined.
  const [paid, remaining] = text.split(' (');
  // The split swallows the bracket, so it is put back here.
  return [paid, remaining && `(${remaining}`];
}

/** The lines under the amount. */
export function BillCardNotes(props: BillCardNotesProps) {
  // Translator.translate is a plain call that gives React no reason to render again, so this hook
  // ties the component to the catalogue.
  useCatalogueVersion();
  const { status, descriptionFirstLine, descriptionSecondLine, unPaidCardDescriptionText } = props;
  // Common base of the notes. Each caller's style comes after it in the array and therefore wins.
  const note: TextStyle = {
    fontSize: 16,
    marginTop: 6,
    textAlign: 'right',
    color: useTheme().colors.textColorTwo,
  };
  const isPartlyPaid = Boolean(props.paidValue) && status === Bill_Status.PARTIALLY_PAID;
  const [paid, remaining] = paidAndRemaining(props);
  return (
    <>
      {hidesSign(props) && (
        <KrView testID={ids.BillCardNegativeSignView}>
          <KRText
            i18nKey={props.billingNegativeValueNote}
            style={[note, props.billingNegativeValueNoteStyle]}
            testID={ids.billCardNegativeBillValueNote}
          />
        </KrView>
      )}
      {Boolean(isPartlyPaid || descriptionFirstLine || descriptionSecondLine) && (
        <KrView testID={ids.billCardRemainingAmountText}>
          <KrView alignItems="flex-end" testID={ids.BillCardRemainingAmountView}>
            <KRText
              i18nKey={descriptionFirstLine || paid}
              style={[note, props.descriptionFirstLineStyle]}
              testID={ids.billCardDescriptionAmountFirstLineText}
            />
            <KRText
              i18nKey={descriptionSecondLine || remaining}
              style={[note, props.descriptionSecondLineStyle]}
              testID={ids.billCardDescriptionAmountSecondLineText}
            />
          </KrView>
        </KrView>
      )}
      {status === Bill_Status.NEW && !!unPaidCardDescriptionText && (
        <KrView testID={ids.billCardUnPaidCardDescriptionContainer}>
          <KRText
            i18nKey={unPaidCardDescriptionText}
            placeHolders={props.unPaidCardDescriptionTextPlaceholders}
            style={[note, props.unPaidCardDescriptionTextStyle]}
            testID={ids.billCardUnPaidCardDescriptionText}
          />
        </KrView>
      )}
    </>
  );
}
