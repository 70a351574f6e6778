/*
 * A sample of an empty page with its header, which any truthy `navigation` brings up.
 */
import type { Sample } from '@/packages/foundation/sample';
import { WebView } from './WebView';

export const BlankPage: Sample = ({ report }) => (
  <WebView url="about:blank" navigation={{}} withBackIcon withReload onClose={report('onClose')} />
);

BlankPage.fillsScreen = true;
