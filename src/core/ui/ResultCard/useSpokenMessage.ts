import { useAnnouncement, type Surroundings } from '@/packages/foundation/hooks/useAnnouncement';
import { Translator, type TranslateOptions } from '@/packages/foundation/services/translator';

/** Has the screen reader speak a message, such as the outcome of a payment, once when it appears. */
export const useSpokenMessage = (
  texts: (string | undefined)[],
  options?: TranslateOptions,
  surroundings?: Surroundings,
) =>
  useAnnouncement(
    texts
      .map((text) => text && Translator.translate(text, [], options))
      .filter(Boolean)
      .join('\n'),
    { isNew: true, ...surroundings },
  );
