import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

export interface PdfViewerProps extends Pick<ViewProps, 'style' | 'testID'> {
  base64: string;
  /** What a screen reader calls the document. */
  label: string;
  /** Shown until the pages are there. */
  loading?: ReactNode;
  /** The document cannot be read or drawn. */
  onError?: (error: unknown) => void;
}

export interface PagesProps {
  base64: string;
  label: string;
  onReady: () => void;
  onError: (error: unknown) => void;
}
