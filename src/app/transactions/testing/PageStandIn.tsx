import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from 'react-native';

import type { WebViewProps } from '@/platform/webView';

const form = { method: 'POST', headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };

/** Reads the page, or sends its form. */
export const visitPage = (url: string, result?: string) =>
  fetch(url, { redirect: 'manual', ...(result && { ...form, body: `result=${result}` }) });

/** Shows the operator's payment page as a web view would, with a text to press for each result. */
export function WebView({ uri, ...events }: WebViewProps) {
  const [isShown, setIsShown] = useState(false);
  const [end] = useState(() => new AbortController());
  useEffect(() => () => end.abort(), [end]);

  async function load(result?: string) {
    const answer = await visitPage(uri, result);
    if (end.signal.aborted) return;
    const next = answer.headers.get('location');
    const url = next && new URL(next, 'http://localhost:3210').href;
    // A web view may ask twice about one page.
    if (url) return [url, url].forEach(() => events.onShouldStartLoadWithRequest?.({ url }));
    if (!answer.ok) events.onHttpError?.({ nativeEvent: { statusCode: answer.status } });
    setIsShown(answer.ok);
    events.onLoadEnd?.();
  }

  const open = useEffectEvent(load);
  useEffect(() => void Promise.resolve().then(() => open()), []);

  function submit(result: string) {
    events.onTouch?.();
    void load(result);
  }

  return (
    isShown &&
    ['pay', 'refuse', 'wait'].map((result) => (
      <Text key={result} onPress={() => submit(result)}>{`page: ${result}`}</Text>
    ))
  );
}
