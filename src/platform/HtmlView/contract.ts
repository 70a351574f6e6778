/**
 * Both documents take the HTML text itself as page, and hand pressed links to onLink.
 */
export interface DocumentProps {
  page: string;
  label: string;
  onLink: (url: string) => void;
}
