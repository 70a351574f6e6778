/*
 * Draws both terms in Czech and in English, four cases in all, and checks their texts and links.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { TermsText } from './TermsText';
import { KRIDTermsConditions, QMA12_TERMS } from './termsTexts';

describe.each(['cs', 'en'] as const)('in %s', (language) => {
  it.each([KRIDTermsConditions, QMA12_TERMS])(
    '$header is whole and has its three links',
    (terms) => {
      const onOpenPage = jest.fn();
      renderWithProviders(<TermsText terms={terms} onOpenPage={onOpenPage} />, { language });
      // Matches a bare catalogue key or a placeholder that was not filled in.
      expect(screen.queryAllByText(/terms_(and_)?conditions|%1\$s/)).toEqual([]);

      // The second link is skipped, because it opens a document without calling onOpenPage.
      const [policy, , cookies] = screen.getAllByRole('link');
      [policy!, cookies!].forEach((link) => fireEvent.press(link));
      expect(onOpenPage.mock.calls.flat()).toEqual(['PRIVACY_POLICY', 'COOKIES_INFO']);
    },
  );
});
