/*
 * Loads the PDF of one bill by the account and bill number in the route, and shows it on a screen
 * that can be left or, once there is content, shared. The body is chosen in order: no bill number,
 * a fetch under way, a document, and otherwise a failure with a retry.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useTheme } from '@/core/theme';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { PdfView } from '@/core/ui/PdfView/PdfView';
import { FailureView } from '@/core/ui/QueryView';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { useGetBillPDF } from '@/graphql/billing/billPdf';
import { Translator } from '@/packages/foundation/services/translator';
import { sharePdf } from '@/platform/share';
import { NoSuchBill } from '../NoSuchBill';

const goBack = () => navigationAdapter.goBack();

/** The document of one bill, to read and to share. */
export default function PdfFileScreen() {
  // Missing parameters become empty strings, and an empty bill number ends in `NoSuchBill`
  // whatever the query does.
  const { billingAccountId = '', billNo = '' } = useRouteParams('PdfFileScreen');
  const { data, isFetching, refetch } = useGetBillPDF(billingAccountId, billNo);
  const borderBottomColor = useTheme().colors.cardBackgroundColor;
  // Takes the first document only. An empty list or a missing level gives undefined, which shows
  // as a failure once fetching has ended.
  const content = data?.billPdf?.billDocument?.[0]?.content;

  function body() {
    if (!billNo) return <NoSuchBill />;
    // True for a repeated fetch as well, so a retry brings the loader back in place of the failure
    // message.
    if (isFetching) return <LottieLoader />;
    if (content) {
      const label = `${Translator.translate('billing_second_layer_title')} ${billNo}`;
      return <PdfView pdf={content} label={label} onRetry={refetch} />;
    }
    return <FailureView description="error_try_it_later" onRetry={refetch} />;
  }

  return (
    <AppScreenContainer
      title="billing_second_layer_title"
      headerStyle={{ borderBottomColor }}
      showBack
      onBack={goBack}
      onClose={goBack}
      onShare={content ? () => void sharePdf({ base64: content, name: billNo }) : undefined}
    >
      {body()}
    </AppScreenContainer>
  );
}
