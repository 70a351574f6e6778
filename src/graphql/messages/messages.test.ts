/*
 * Checks how getComposedMessage splits messages into new and read ones, using fixtures that vary
 * in flag and content.
 */
import { getComposedMessage, type Message } from './messages';

/**
 * Without a flag the characteristics are null; null content drops the attachment list, while an
 * empty string keeps an attachment with nothing to show.
 */
const message = (id: string, flag?: string, content: string | null = '<p>Hi</p>'): Message => ({
  id,
  name: null,
  recommendationCharacteristic: flag ? [{ name: 'pegaOffer.ReadFlag', value: flag }] : null,
  attachment: content === null ? null : [{ content, mimeType: 'text/html' }],
});

it('takes only "N" for new, and leaves out what has nothing to show', () => {
  const { NEW, READ } = getComposedMessage({
    messages: [
      message('new', 'N'),
      message('read', 'Y'),
      message('unflagged'),
      message('bare', 'N', null),
      message('empty', 'N', ''),
    ],
  });
  expect(NEW.map(({ id }) => id)).toEqual(['new']);
  expect(READ.map(({ id }) => id)).toEqual(['read', 'unflagged']);
});
