/*
 * Checks first how a text is cut at its placeholders, and then the paragraph drawn from the
 * pieces.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { ContentManager } from '@/packages/foundation/services/contentManager';
import { parseTextWithLinkUntranslated } from './parseTextWithLink';
import { TextWithLinks } from './TextWithLinks';

const link = (number: number) => ({
  i18KeyLink: `K_link${number}`,
  i18KeyText: `K_text${number}`,
});

// The placeholder is the same each time, and its position gives the number. '%1$s%1$s.' splits
// into '', '' and '.': the empty pieces yield no text, and the second and third each bring a link
// before them.
it.each([
  ['see %1$s and %1$s', [{ text: 'see ' }, link(1), { text: ' and ' }, link(2)]],
  ['%1$s%1$s.', [link(1), link(2), { text: '.' }]],
  ['no link', [{ text: 'no link' }]],
  ['', []],
])('cuts %p at its links', (text, parts) => {
  expect(parseTextWithLinkUntranslated(text, 'K')).toEqual(parts);
});

it('shows a paragraph whose links can be pressed', async () => {
  const en = { terms: 'I agree to %1$s.', terms_text1: 'the terms', terms_link1: 'https://terms' };
  ContentManager.configureI18nTranslations({ en });
  const onLinkPress = jest.fn();
  render(<TextWithLinks i18Key="terms" onLinkPress={onLinkPress} testID="text" />);
  // The test id is passed to the inner texts too, and the paragraph comes first. The component
  // puts a space after the full stop, which the matcher trims.
  expect(screen.getAllByTestId('text')[0]).toHaveTextContent('I agree to the terms.');
  await userEvent.press(screen.getByRole('link', { name: 'the terms' }));
  expect(onLinkPress).toHaveBeenCalledWith('https://terms');
});
