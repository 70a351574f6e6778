/**
 * Gives the shapes of the records that make up a conversation, and builds such records within the
 * app. A user's record keeps its texts under `messages`, while an assistant's record keeps its
 * items under `gtp.messages.message`, so a reader has to tell the two apart. The interfaces vanish
 * at runtime, so they check nothing that arrives from outside.
 */
export enum OperatorId {
  USER = 'user',
  XBOT = 'pimo',
  OPERATOR = 'operator',
}

export enum MessageHint {
  TOPIC = 'TOPIC',
  TOPIC_FORCE = 'TOPIC_FORCE',
  TOPIC_MENU = 'TOPIC_MENU',
  BUTTON = 'BUTTON',
  /**
   * The value differs from the member's name here and in CLEAR_SESSION, so compare with the
   * member, not with its spelling.
   */
  PARAMETERS = 'getParameters',
  COMMENT = 'COMMENT',
  SESSION = 'SESSION',
  CLEAR_SESSION = 'clearSession',
  TEXT = 'TEXT',
}

export enum IGtpButtonActionTypeEnum {
  OPEN_URL = 'openUrl',
  IM_BACK = 'imBack',
  POST_BACK = 'postBack',
}

export enum IGtpContentTypeEnum {
  IMAGE = 'image',
  VIDEO = 'video',
  AUDIO = 'audio',
  DOCUMENT = 'document',
}

export enum Channel {
  QMA = 'QMA',
  DAVivad = 'DAVivad',
}

export interface ChatAction {
  type: string;
  /** The link, or the text to post. */
  value: string;
}

export interface ChatButton {
  title: string;
  /** A tooltip. */
  displayText?: string;
  /** A path on the website; the button is then drawn as that picture. */
  image?: string;
  action: ChatAction;
}

export interface Attachment {
  contentType: string;
  /** A path on the website for a picture, a whole address for a video. */
  url: string;
}

export interface Card {
  title: string;
  subtitle?: string;
  image?: { url: string };
  tap?: ChatAction;
  buttons?: ChatButton[];
}

interface TextMessage {
  textPlain: string;
  textHTML: string;
}

/**
 * Each part may be missing, so a reader has to cope with content that holds none of them.
 */
export interface MessageContent {
  textMessage?: TextMessage;
  buttons?: ChatButton[];
  attachments?: Attachment[];
  cards?: Card[];
}

export interface MessageItem {
  messageId: number;
  relatesTo: number;
  sequence: number;
  content: MessageContent;
}

interface Sender {
  avatar: string;
  id: string;
}

interface AssistantRecord {
  from: Sender;
  gtp: { messages: { message: MessageItem[] }; metadata: object };
}

export interface UserRecord {
  from: Sender;
  messages: { metadata: object; messages: TextMessage[] };
}

/**
 * Both forms carry the same string: 'Hi' gives 'Hi' as HTML and as plain text.
 */
export const asText = (text: string): TextMessage => ({ textHTML: text, textPlain: text });

export const transformToUserMessage = (text: string, metadata: object): UserRecord => ({
  from: { avatar: OperatorId.USER, id: OperatorId.USER },
  messages: { metadata, messages: [asText(text)] },
});

/**
 * Having both `from` and `gtp`, the result passes `isPimoMessage`, which a user's record does not.
 * The list of items is taken as it is, not copied.
 */
export const toAssistantRecord = (message: MessageItem[], metadata: object): AssistantRecord => ({
  from: { avatar: OperatorId.XBOT, id: OperatorId.XBOT },
  gtp: { messages: { message }, metadata },
});
