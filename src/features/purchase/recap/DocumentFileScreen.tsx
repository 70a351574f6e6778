/*
 * Shows the summary of a cart as a PDF and lets the reader share it. The cart ID from the route
 * and the buyer's number select the documents. The content of the first attachment then feeds both
 * the viewer and the share button, so nothing can be shared before there is something to read.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { PdfView } from '@/core/ui/PdfView/PdfView';
import { FailureView, LoadingView } from '@/core/ui/QueryView';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { useDocumentCartQuery } from '@/graphql/cart/cartDocuments';
import { sharePdf } from '@/platform/share';
import { useBuyer } from '../shell/useBuyer';

/**
 * Back and close do the same thing, and neither depends on props, so one function outside the
 * component serves both.
 */
const goBack = () => navigationAdapter.goBack();

/** The summary of a cart as a document, to read and to share. */
export default function DocumentFileScreen() {
  const { cartID = '' } = useRouteParams('DocumentFileScreen');
  const { data, isLoading, refetch } = useDocumentCartQuery(cartID, useBuyer().baNumber);
  // Only the first document counts, and below only its first attachment. Each step is optional, so
  // a missing reply or an empty list ends in no content instead of an exception.
  const summary = data?.getDocumentsForShoppingCart?.[0];
  const name = summary?.name ?? '';
  // Once there is content it is shown whatever isLoading says. Without it the share handler stays
  // undefined and the body falls back to the loader or the failure.
  const base64 = summary?.attachment?.[0]?.content;

  return (
    <AppScreenContainer
      title="intro_screen_order_recap_title"
      showBack
      onBack={goBack}
      onClose={goBack}
      onShare={base64 ? () => void sharePdf({ base64, name }) : undefined}
      closeButtonTestID="DScloseIcon"
      clearStatusBarEntries={false}
    >
      {base64 ? (
        <PdfView pdf={base64} label={name} onRetry={refetch} />
      ) : (
        !!cartID && (isLoading ? <LoadingView /> : <FailureView onRetry={refetch} />)
      )}
    </AppScreenContainer>
  );
}
