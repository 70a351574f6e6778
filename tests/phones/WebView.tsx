/*
 * Loads pages by plain requests instead of a browser, and turns the buttons of their forms into
 * pressable texts. Pressing one posts the form's fields to the current address, and the answer
 * becomes the next page. The app hears of each load through the same callbacks that a web view
 * would call.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';

import { fetchWithCookies } from './network';

type Handler = (event: { nativeEvent: { url: string } }) => void;

interface WebViewProps {
  /**
   * Only an address is loaded; a source given as html renders nothing.
   */
  source: { uri: string } | { html: string };
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onLoadStart?: Handler;
  onLoadProgress?: (event: { nativeEvent: { progress: number } }) => void;
  onLoadEnd?: Handler;
  onHttpError?: Handler;
}

/**
 * Gives name and value pairs: name="a" value="1" becomes ["a", "1"]. A missing value counts as
 * empty, and a tag without a name is dropped, as in a submitted form.
 */
const fieldsOf = (tags: string[]) =>
  tags.flatMap((tag) => {
    const name = /\bname="([^"]*)"/.exec(tag)?.[1];
    return name ? [[name, /\bvalue="([^"]*)"/.exec(tag)?.[1] ?? '']] : [];
  });

/** Each button of a page's forms, with what pressing it sends. */
const buttonsOf = (html: string) =>
  (html.match(/<form.*?<\/form>/gs) ?? []).flatMap((form) =>
    (form.match(/<button.*?<\/button>/gs) ?? []).map((button) => ({
      label: button.replace(/<[^>]*>/g, ' '),
      body: String(new URLSearchParams(fieldsOf([...(form.match(/<input[^>]*>/g) ?? []), button]))),
    })),
  );

/** Stands in for the phone's web view. */
export const WebView = ({ source, ...events }: WebViewProps) =>
  'uri' in source ? <WebPage uri={source.uri} {...events} /> : null;

/** Follows the operator's pages and shows their buttons. */
function WebPage({ uri, ...events }: Omit<WebViewProps, 'source'> & { uri: string }) {
  const [page, setPage] = useState({ url: uri, html: '' });

  async function load(url: string, body?: string): Promise<void> {
    // Only an explicit false stops the load; without a handler it goes on.
    if (events.onShouldStartLoadWithRequest?.({ url }) === false) return;
    const event = { nativeEvent: { url } };
    events.onLoadStart?.(event);
    const response = await fetchWithCookies(url, {
      method: body === undefined ? 'GET' : 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body,
      redirect: 'manual',
    });
    const next = response.headers.get('location');
    if (next) return load(next.startsWith('/') ? new URL(url).origin + next : next);
    // An error is reported, but its page is still shown and the load still ends.
    if (!response.ok) events.onHttpError?.(event);
    events.onLoadProgress?.({ nativeEvent: { progress: 1 } });
    setPage({ url, html: await response.text() });
    events.onLoadEnd?.(event);
  }

  // Reads the latest callbacks without making them a reason to load again; only a new uri does
  // that.
  const open = useEffectEvent((url: string) => void load(url));
  useEffect(() => open(uri), [uri]);

  return (
    <View testID="webPage">
      {buttonsOf(page.html).map(({ label, body }) => (
        <Text key={body} role="button" onPress={() => void load(page.url, body)}>
          {label}
        </Text>
      ))}
    </View>
  );
}
