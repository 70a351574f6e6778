/*
 * Renders the items of one message, in their order, as a carousel where an item has cards and as a
 * speech bubble otherwise. A bubble stacks text, further content, buttons and attachments, leaving
 * out what is missing. The surroundings of the chat are handed down unchanged to the parts that
 * open links or resolve addresses.
 */
import { Image, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';
import { EmbeddedVideo } from '@/platform/EmbeddedVideo';
import type { BubbleItem } from '../conversation/bubbleItems';
import { pimoUrlParser } from '../protocol/configuration';
import { IGtpContentTypeEnum, type Attachment } from '../protocol/records';
import { getYouTubeId, toPictureAddress } from './addresses';
import { AssistantText } from './AssistantText';
import { GtpButton } from './GtpButton';
import { PimoCardsCarousel } from './PimoCardsCarousel';
import { bubbleStyles, useContentWidth } from './styles';
import type { ChatSurroundings } from './surroundings';

/**
 * Width divided by height.
 */
const YOUTUBE_HEIGHT_RATIO = 1.77;

/**
 * A video needs its size in numbers, so it is worked out from the bubble: a chat width of 400
 * leaves 220 for content, and 220 / 1.77 gives a height of about 124. A type other than video or
 * image renders nothing.
 */
function AttachmentView({ contentType, url }: Attachment) {
  const { picture } = bubbleStyles(useTheme());
  const width = useContentWidth();
  if (contentType === IGtpContentTypeEnum.VIDEO) {
    const height = width / YOUTUBE_HEIGHT_RATIO;
    return <EmbeddedVideo videoId={getYouTubeId(url)} width={width} height={height} autoplay />;
  }
  if (contentType !== IGtpContentTypeEnum.IMAGE) return null;
  return (
    <Image
      source={{ uri: toPictureAddress(url) }}
      accessibilityLabel={Translator.translate('spoken_chat_picture')}
      resizeMode="contain"
      style={picture}
      testID="message-dialog-image"
    />
  );
}

/**
 * A text of nothing but spaces is skipped, so it leaves no blank line. The style for the side
 * comes after the common one because the user's background has to replace the default.
 */
function Bubble({ item, ...chat }: ChatSurroundings & { item: BubbleItem }) {
  const styles = bubbleStyles(useTheme());
  const { isUser, textPlain, innerHtml, buttons, attachments } = item;
  return (
    <View style={[styles.bubble, isUser ? styles.user : styles.assistant]}>
      {!!textPlain?.trim() && <AssistantText text={textPlain} {...chat} />}
      {!!innerHtml && <KRGText pimoMessage>{pimoUrlParser(innerHtml, chat.urls)}</KRGText>}
      {buttons?.map((button, index) => (
        <GtpButton key={index} button={button} {...chat} />
      ))}
      {attachments?.map((attachment, index) => (
        <AttachmentView key={index} {...attachment} />
      ))}
    </View>
  );
}

/** The items of one record. */
export const PimoMessageBlock = ({
  messages,
  ...chat
}: ChatSurroundings & { messages: BubbleItem[] }) =>
  messages.map((item, index) =>
    item.cards ? (
      <PimoCardsCarousel key={index} cards={item.cards} {...chat} />
    ) : (
      <Bubble key={index} item={item} {...chat} />
    ),
  );
