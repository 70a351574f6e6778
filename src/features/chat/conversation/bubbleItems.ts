/*
 * Turns raw conversation records into the bubbles and card rows that the view draws, and picks out
 * the text to announce. A record may hold messages in two forms, `messages.messages` and
 * `gtp.messages.message`, and both are read into one block. Records with a hidden hint go first,
 * then the fields are read one by one, and items without content are dropped last. Records are
 * taken as `unknown`, so fields are reached through `textAt` and `listAt` and not directly.
 */
import { toPlainText } from '../bubbles/markup';
import { listAt, textAt } from '../protocol/reading';
import {
  MessageHint,
  OperatorId,
  type Attachment,
  type ChatAction,
  type ChatButton,
} from '../protocol/records';

export interface BubbleCard {
  title: string;
  subtitle: string;
  imageUrl: string;
  tap: ChatAction;
  buttons: ChatButton[];
}

/** One bubble, or one row of cards. */
export interface BubbleItem {
  isUser: boolean;
  /** What the user wrote. */
  innerHtml?: string;
  /**
   * May hold markup in spite of its name: `lastAnswer` runs it through `toPlainText` before it is
   * spoken.
   */
  textPlain?: string;
  buttons?: ChatButton[];
  attachments?: Attachment[];
  cards?: BubbleCard[];
}

const hiddenHints: string[] = [
  MessageHint.SESSION,
  MessageHint.TOPIC,
  MessageHint.TOPIC_FORCE,
  MessageHint.TOPIC_MENU,
];

/**
 * A hidden hint in either form is enough to hide the record.
 */
const isShown = (record: unknown) =>
  !['messages', 'gtp'].some((form) =>
    hiddenHints.includes(textAt(record, `${form}.metadata.hint`)),
  );

const readAction = (owner: unknown, name: string): ChatAction => ({
  type: textAt(owner, `${name}.type`),
  value: textAt(owner, `${name}.value`),
});

const readButton = (button: unknown): ChatButton => ({
  title: textAt(button, 'title'),
  displayText: textAt(button, 'displayText'),
  image: textAt(button, 'image'),
  action: readAction(button, 'action'),
});

const readCard = (card: unknown): BubbleCard => ({
  title: textAt(card, 'title'),
  subtitle: textAt(card, 'subtitle'),
  imageUrl: textAt(card, 'image.url'),
  tap: readAction(card, 'tap'),
  buttons: listAt(card, 'buttons').map(readButton),
});

/**
 * Cards take the place of the item's text, buttons and attachments. In an earlier record the cards
 * become an empty list, so `hasContent` then drops the item altogether.
 */
function readItem(item: unknown, isUser: boolean, isLastConversation: boolean): BubbleItem {
  const cards = listAt(item, 'content.cards');
  if (cards.length > 0) return { isUser, cards: isLastConversation ? cards.map(readCard) : [] };
  return {
    isUser,
    textPlain: textAt(item, 'content.textMessage.textPlain'),
    buttons: isLastConversation ? listAt(item, 'content.buttons').map(readButton) : [],
    attachments: listAt(item, 'content.attachments').map((attachment) => ({
      contentType: textAt(attachment, 'contentType'),
      url: textAt(attachment, 'url'),
    })),
  };
}

/**
 * Works for strings and lists alike, since both have a `length`. A plain text of mere spaces
 * counts as empty.
 */
const hasContent = ({ innerHtml, textPlain, buttons, attachments, cards }: BubbleItem) =>
  [innerHtml, textPlain?.trim(), buttons, attachments, cards].some((part) => part?.length);

/** The items of each record that is shown. Only the last record offers buttons and cards. */
export const toBubbleItems = (records: readonly unknown[]): BubbleItem[][] =>
  records.filter(isShown).map((record, index, shown) => {
    // `index` and `shown` count after the filter: of three records with the last one hidden, the
    // second (1 === 2 - 1) keeps its buttons.
    const isUser = textAt(record, 'from.id') === OperatorId.USER;
    return [
      ...listAt(record, 'messages.messages').map((message) => ({
        isUser,
        innerHtml: textAt(message, 'textHTML').trim(),
      })),
      ...listAt(record, 'gtp.messages.message').map((item) =>
        readItem(item, isUser, index === shown.length - 1),
      ),
    ].filter(hasContent);
  });

/** What the assistant has said last, unless the customer has written since. */
export const lastAnswer = (blocks: BubbleItem[][]) =>
  blocks
    .at(-1)
    ?.filter(({ isUser }) => !isUser)
    .flatMap(({ textPlain = '', cards = [] }) => [
      toPlainText(textPlain).trim(),
      ...cards.map(({ title }) => title),
    ])
    .filter(Boolean)
    .join('\n');
