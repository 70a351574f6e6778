/*
 * Holds the operator's messages in Czech and English as one list shared by all lines, and works
 * out which of them a line has read. What differs from line to line is the array of message ids
 * stored on the product. Marking looks the message up in the list first, then applies the same
 * reading test before it writes to the line.
 */
import type { Product } from './customer';

type Text = { cs: string; en: string };

export type Message = {
  id: string;
  title: Text;
  paragraphs: Text[];
  link?: { label: Text; address: string };
  /** The name of a picture of the website. */
  picture?: string;
  /** Every customer has seen it by now. */
  isOld?: boolean;
};

/** What the operator has written to every line, newest first. */
export const messages: Message[] = [
  {
    id: 'message-5g',
    picture: 'message-5g',
    title: { cs: 'Síť 5G je v dalších 120 obcích', en: '5G reaches 120 more towns' },
    paragraphs: [
      {
        cs: 'Rozšířili jsme pokrytí. S telefonem, který 5G umí, nemusíte nic nastavovat.',
        en: 'We have widened our coverage. With a 5G phone there is nothing to set up.',
      },
      {
        cs: 'Rychlejší síť je součástí všech tarifů i předplacených karet a nic za ni nepřiplácíte.',
        en: 'The faster network is part of every plan and prepaid card, at no extra cost.',
      },
    ],
  },
  {
    id: 'message-fraud',
    picture: 'message-fraud',
    title: { cs: 'Pozor na podvodné SMS', en: 'Beware of fraudulent texts' },
    paragraphs: [
      {
        cs: 'Nikdy po vás nechceme heslo ani číslo karty. Na odkazy v takových zprávách neklikejte.',
        en: 'We never ask for your password or card number. Do not follow links in texts that do.',
      },
      {
        cs: 'Pokud jste už údaje někam zadali, změňte si heslo a ozvěte se své bance.',
        en: 'If you have already entered your details somewhere, change your password and call your bank.',
      },
    ],
  },
  {
    id: 'message-welcome',
    isOld: true,
    title: { cs: 'Vítejte v aplikaci Můj Korimo', en: 'Welcome to My Korimo' },
    paragraphs: [
      {
        cs: 'Své služby, čerpání i platby teď máte na jednom místě.',
        en: 'Your services, usage and payments are now all in one place.',
      },
    ],
    link: {
      label: { cs: 'Zvolte si světlý nebo tmavý vzhled', en: 'Choose a light or a dark look' },
      address: 'tarvo://screen/AppSettings',
    },
  },
];

/**
 * An old message counts as read without any id on the line. Otherwise a line that has no
 * readMessages yet has not read it, and Boolean turns that undefined into false.
 */
export const hasRead = (line: Product, { id, isOld }: Message) =>
  Boolean(isOld || line.readMessages?.includes(id));

/** Tells whether there is such a message. */
export function markRead(line: Product, messageId: string) {
  const message = messages.find(({ id }) => id === messageId);
  // The test keeps an id from being stored twice, and an old message from being stored at all. The
  // array is created on the first write.
  if (message && !hasRead(line, message)) (line.readMessages ??= []).push(messageId);
  // Also true for a message read before, so asking again gives the same answer.
  return Boolean(message);
}
