import { useAnnouncement, type Surroundings } from '@/packages/foundation/hooks/useAnnouncement';
import { Translator, type TranslateOptions } from '@/packages/foundation/services/translator';

/** Tells whoever cannot see it of a message, or of what has come of something, once as it appears. */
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
