import { useState } from 'react';

import { Metrics } from '@/core/theme';
import { FailureView, LoadingView } from '@/core/ui/QueryView';
import { PdfViewer } from '@/platform/PdfViewer';

interface PdfViewProps {
  /** The bytes of the document in base64. */
  pdf: string;
  /** What a screen reader calls it. */
  label: string;
  /** Fetches anew a document that could not be shown. */
  onRetry?: () => unknown;
}

/** A document that fills the screen under its header. */
export function PdfView({ pdf, label, onRetry }: PdfViewProps) {
  const [failedPdf, setFailedPdf] = useState<string>();

  function retry() {
    setFailedPdf(undefined);
    return onRetry?.();
  }

  if (failedPdf === pdf) return <FailureView onRetry={retry} />;
  return (
    <PdfViewer
      base64={pdf}
      label={label}
      style={place}
      loading={<LoadingView />}
      onError={() => setFailedPdf(pdf)}
    />
  );
}

const place = { marginTop: Metrics.smallMargin };
