/*
 * Messages to the customer are delivered as product recommendations, each with a title, a picture
 * and a complete HTML text. The messages are the same for all lines; what belongs to a line is
 * whether it has read them. That mark is set by the mutation and shows up in the next query.
 */
import type {
  MutationpartyInteractionArgs,
  QuerygetProductRecommendationArgs,
  TMF680Recommendation,
} from '../../../src/graphql/generated/schema';
import { escapeHtml, fontFaces } from '../../http/page';
import { type Message, hasRead, markRead, messages } from '../../state/messages';
import { pictureAddress } from '../../web/pictures';
import { type Context, requireCaller } from './context';
import { productsOf, requireLine } from './lines';

/**
 * Goes inside every message, because the text is handed over as a document of its own and has no
 * other page to take fonts and colours from.
 */
const STYLE = `<style>${fontFaces}
  body { margin: 0; color: #262626; font: 17px/1.5 Korimo, system-ui, sans-serif }
  img { display: block; width: 100% }
  h1, p { margin: 16px }
  h1 { margin-top: 24px; font-size: 24px; line-height: 32px }
  a { color: #bd0000 }
  @media (prefers-color-scheme: dark) {
    body { color: #fff; background: #0d0d0d }
    a { color: #ff8a80 }
  }
</style>`;

/**
 * Only addresses are escaped, as they stand inside attributes. Title, paragraphs and the link's
 * label count as ready HTML, so a literal "&" in them has to be written as an entity in the
 * message itself.
 */
function writeHtml({ title, paragraphs, link, picture }: Message, { language, origin }: Context) {
  return [
    `<html lang="${language}">${STYLE}`,
    picture ? `<img alt="" src="${escapeHtml(pictureAddress(origin, picture))}">` : '',
    `<h1>${title[language]}</h1>`,
    ...paragraphs.map((text) => `<p>${text[language]}</p>`),
    link ? `<p><a href="${escapeHtml(link.address)}">${link.label[language]}</a></p>` : '',
  ].join('');
}

export const messageQueries = {
  /** Messages go to lines; whoever asks for something else has none. */
  getProductRecommendation: (
    _: unknown,
    { query }: QuerygetProductRecommendationArgs,
    context: Context,
  ): TMF680Recommendation[] => {
    // If the request matches several lines, the first one decides which messages show as read.
    const [line] = productsOf(requireCaller(context), query.relatedParty);
    if (query.recommendationType !== 'message' || !line) return [];
    return messages.map((message) => ({
      id: message.id,
      name: message.id,
      recommendationCharacteristic: [
        { name: 'pegaOffer.ReadFlag', value: hasRead(line, message) ? 'Y' : 'N' },
        { name: 'cmsConfiguration.label', value: message.title[context.language] },
        {
          name: 'cmsConfiguration.headerImageUrl',
          value: message.picture ? pictureAddress(context.origin, message.picture) : '',
        },
      ],
      attachment: [{ content: writeHtml(message, context), mimeType: 'text/html' }],
    }));
  },
};

export const messageMutations = {
  partyInteraction: (_: unknown, { input }: MutationpartyInteractionArgs, context: Context) => {
    // The number is taken from the first party whatever its role, and requireLine throws if the
    // caller has no such line.
    const line = requireLine(requireCaller(context), input.relatedParty[0]?.id);
    // The check stops at the first item that fails, so items before it stay marked as read
    // although the answer is no success. An empty list counts as success.
    return {
      success: input.interactionItem.every(
        ({ id, resolution }) => resolution === 'Clicked' && markRead(line, id),
      ),
    };
  },
};
