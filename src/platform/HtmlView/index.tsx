import { StyleSheet, View, type ViewProps } from 'react-native';

import { followAppLink } from '../appLinks';
import { openLinkingURL } from '../openLinkingURL';
import { Document } from './Document';

interface HtmlViewProps extends Pick<ViewProps, 'style' | 'testID'> {
  html: string;
  /** What a screen reader calls the document. */
  label: string;
  /** By default links into the app, to websites, e-mail and phone numbers open, and no others. */
  onLinkPress?: (url: string) => void;
}

const HEAD = `<!doctype html><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'none'; object-src 'none'; frame-src 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_blank">
<style>html{font-family:system-ui,sans-serif;overflow-wrap:break-word}img{max-width:100%}</style>`;

function follow(url: string) {
  if (/^tarvo:/i.test(url)) followAppLink(url);
  else if (/^(https?|mailto|tel):/i.test(url)) void openLinkingURL(url);
}

/** Shows an HTML text that came from elsewhere. It runs no scripts and sends no forms. */
export const HtmlView = ({ html, label, onLinkPress, style, testID }: HtmlViewProps) => (
  <View style={[styles.paper, style]} testID={testID}>
    <Document page={HEAD + html} label={label} onLink={onLinkPress ?? follow} />
  </View>
);

// Such texts are written for a white page, whatever the theme.
const styles = StyleSheet.create({ paper: { flex: 1, backgroundColor: 'white' } });
