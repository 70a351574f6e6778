/*
 * Checks the sentences under a price in Czech and English, for each set of texts: their form, the
 * order of the amounts and the currency of a credit.
 */
import { renderHookWithProviders } from '@/testing/render';
import { describeCredit, describePayments, eSimTexts, simTexts, tvTexts } from './priceTexts';

/**
 * 360 is below 449, so the later price is mentioned even when a test takes the alteration away.
 */
const prices = {
  chosenProductPrice: 360,
  chosenProductOriginalPrice: 449,
  alteration: { applicationDuration: { amount: 6 } },
};

describe.each([
  ['cs', /Kredit 150 Kč bude/],
  ['en', /credit of 150\sCZK will/],
] as const)('the details of a price in %s', (language, credit) => {
  // Nothing is rendered; the providers are mounted for the language, which has to be set before
  // anything is translated.
  beforeEach(() => void renderHookWithProviders(() => null, { language }));

  it.each([simTexts, eSimTexts, tvTexts])('are whole sentences without stray blanks', (texts) => {
    for (const line of describePayments(prices, texts)) {
      // A capital first and a full stop with no blank before it. The s flag lets the dot cross
      // line breaks.
      expect(line).toMatch(/^[A-Z].*\S\.$/s);
      expect(line).not.toContain('  ');
    }
  });

  it.each([simTexts, eSimTexts, tvTexts])(
    'give the lower price first and the full one for later, also where no end is known',
    (texts) => {
      // Covers both branches of describePayments.
      for (const alteration of [prices.alteration, undefined]) {
        const lines = describePayments({ ...prices, alteration }, texts);
        // Three digits in a row skip the 6 of the months and find the price.
        expect(lines.map((line) => /\d{3}/.exec(line)?.[0])).toEqual(['360', '449']);
      }
    },
  );

  it('name the currency of a credit once', () => {
    const key = 'qma12_migration_intro_screen_order_recap_details_PAYG';
    expect(describeCredit(key, 150, language)).toMatch(credit);
  });
});
