import { useEffect, useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';

import { WebView } from '@/platform/webView';
import { readGatewayResult } from '../gateway/gatewayResult';
import type { PageWord } from './verdict';

interface Question {
  id: number;
  url: string;
  answer: (said: PageWord) => void;
}

/** With these a gateway says that it has no such payment any more. */
const GONE = [404, 410];

const GIVE_UP_AFTER = 15_000;
/** A page that has loaded may still lead on, and Android tells of a failure only after the load. */
const AT_REST_AFTER = 700;

const probes = new Set<(question: Question) => void>();
let lastId = 0;

/**
 * Only its page can tell whether a card was charged, and give the result that settles it. So the
 * page is opened once more, unseen: a payment that has ended leads to the return page.
 */
export const askPage = (url: string) =>
  new Promise<PageWord>((answer) => {
    const [probe] = probes;
    if (probe) probe({ id: ++lastId, url, answer });
    else answer(undefined);
  });

const unseen: ViewStyle =
  Platform.OS === 'web'
    ? { display: 'none' }
    : { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' };

function UnseenPage({ url, answer }: Question) {
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    const timer = isLoaded
      ? setTimeout(() => answer('open'), AT_REST_AFTER)
      : setTimeout(() => answer(undefined), GIVE_UP_AFTER);
    return () => clearTimeout(timer);
  }, [isLoaded, answer]);

  function mayLoad(request: { url: string }) {
    const result = readGatewayResult(request.url);
    if (result) answer(result);
    // Any other address would be handed to an app, which would open out of the blue.
    return !result && /^(https?|about):/i.test(request.url);
  }

  return (
    <View style={unseen} aria-hidden>
      <WebView
        uri={url}
        onShouldStartLoadWithRequest={mayLoad}
        onLoadStart={() => setIsLoaded(false)}
        onLoadEnd={() => setIsLoaded(true)}
        onError={() => answer(undefined)}
        onHttpError={({ nativeEvent: { statusCode } }) =>
          answer(GONE.includes(statusCode) ? 'over' : undefined)
        }
      />
    </View>
  );
}

/** Draws the pages that `askPage` asks. */
export function PageProbe() {
  const [questions, setQuestions] = useState<Question[]>([]);

  useEffect(() => {
    const open = new Set<Question>();
    function probe(asked: Question) {
      const question: Question = {
        ...asked,
        answer(said) {
          open.delete(question);
          setQuestions([...open]);
          asked.answer(said);
        },
      };
      setQuestions([...open.add(question)]);
    }
    probes.add(probe);
    return () => {
      probes.delete(probe);
      open.forEach(({ answer }) => answer(undefined));
    };
  }, []);

  return questions.map((question) => <UnseenPage key={question.id} {...question} />);
}
