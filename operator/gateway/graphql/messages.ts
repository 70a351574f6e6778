import type {
  QuerygetProductRecommendationArgs,
  TMF680Recommendation,
} from '../../../src/graphql/generated/schema';
import { messages } from '../../state/messages';
import { type Context, requireCaller } from './context';
import { productsOf } from './lines';

export const messageQueries = {
  /** Messages go to lines; whoever asks for something else has none. */
  getProductRecommendation: (
    _: unknown,
    { query }: QuerygetProductRecommendationArgs,
    context: Context,
  ): TMF680Recommendation[] => {
    const lines = productsOf(requireCaller(context), query.relatedParty);
    if (query.recommendationType !== 'message' || lines.length === 0) return [];
    const { language } = context;
    return messages.map(({ id, isNew, title, text }) => ({
      id,
      name: id,
      recommendationCharacteristic: [
        { name: 'pegaOffer.ReadFlag', value: isNew ? 'N' : 'Y' },
        { name: 'cmsConfiguration.label', value: title[language] },
      ],
      attachment: [
        { content: `<h1>${title[language]}</h1><p>${text[language]}</p>`, mimeType: 'text/html' },
      ],
    }));
  },
};
