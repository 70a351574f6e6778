/*
 * Lays out the closing step of a purchase: a heading with a link to the PDF summary, the rows of
 * the order, a panel with the prices and the button that completes the order. The wizard passes in
 * rows, prices and the completing action, and no state is kept here. Loading is left to Step,
 * which receives the sources. The PDF link hands on only identifiers, and DocumentFileScreen
 * fetches the document by itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors, Images, Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ChangedNotice } from '@/core/ui/ChangedNotice/ChangedNotice';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import { useBuyer } from '../shell/useBuyer';
import { Panel } from '../shell/Panel';
import { Step } from '../shell/Step';
import type { Source } from '../shell/useAttempt';
import { OrderDetail, type OrderRow } from './OrderDetail';

interface SummaryPDFDocumentProps {
  /** Catalogue keys. */
  title?: string;
  /**
   * A key like the title, given to KRGText as i18nKey, so a ready sentence does not belong here.
   */
  subTitle?: string;
  pdfTitle?: string;
  titleTestKey?: string;
  /**
   * Returns nothing to the heading: it is just the press handler of the link, and OrderRecapView
   * fills it with a navigation.
   */
  getPdfDocumentData: () => void;
}

/**
 * The defaults step in for each text that is left out or undefined, so a wizard can replace one of
 * them and keep the others.
 */
const SummaryPDFDocument = ({
  title = 'qma12_migration_intro_screen_order_recap_title',
  subTitle = 'qma12_migration_intro_screen_order_recap_subTitle',
  pdfTitle = 'intro_screen_order_recap_sub_pdf_title',
  titleTestKey = 'orderSummaryTitle',
  getPdfDocumentData,
}: SummaryPDFDocumentProps) => (
  <View>
    <Heading title={title} titleKey={titleTestKey} />
    <View style={layout.row}>
      <KRGText
        i18nKey={subTitle}
        regular
        lineHeight={22}
        style={layout.fill}
        testKey="orderSummarySubtitle"
      />
      <Touchable
        role="link"
        onPress={getPdfDocumentData}
        slop={10}
        style={[layout.row, { gap: Metrics.smallMargin }]}
        testID="SummaryPdfCta"
      >
        <Icon name={Images.documentPdfSystem} size={Metrics.icons.semiSmall} />
        <KRGText
          i18nKey={pdfTitle}
          regular
          color={Colors.iconRed}
          testKey="orderSummaryPdfSubtitle"
        />
      </Touchable>
    </View>
  </View>
);

/**
 * The PDF handler is left out of the props because the view builds it from cartID and the buyer's
 * number.
 */
interface OrderRecapViewProps extends Omit<SummaryPDFDocumentProps, 'getPdfDocumentData'> {
  sources: Source[];
  loader?: ReactNode;
  cartID: string;
  /**
   * Shown in the order of the array. The position is both the React key and the test ID, so the
   * third row is orderDetail-2, and a row put in front shifts the IDs of those after it.
   */
  orderDetails: OrderRow[];
  completeOrder: () => void;
  /** The last press has ordered nothing, since the order is another one than was shown. */
  hasChanged?: boolean;
  /** What is paid, and when. */
  children: ReactNode;
}

/** The last step of every wizard. */
export function OrderRecapView({
  sources,
  loader,
  cartID,
  orderDetails,
  completeOrder,
  hasChanged,
  children,
  ...heading
}: OrderRecapViewProps) {
  // Taken from the buyer's hook, not from the wizard, and sent along with cartID as a route
  // parameter.
  const { baNumber } = useBuyer();
  return (
    <Step sources={sources} loader={loader}>
      <View style={layout.block}>
        {hasChanged && <ChangedNotice />}
        <SummaryPDFDocument
          {...heading}
          getPdfDocumentData={() =>
            navigationAdapter.navigate('DocumentFileScreen', { cartID, baNumber })
          }
        />
        {orderDetails.map((row, position) => (
          <OrderDetail key={position} {...row} testID={`orderDetail-${position}`} />
        ))}
        <Panel>{children}</Panel>
      </View>
      <ModalPrimaryButton
        title="intro_screen_order_price_modal_button_tile"
        onPress={completeOrder}
        style={layout.button}
        testKey="summaryCompleteOrderBtn"
      />
    </Step>
  );
}
