/*
 * Checks the toggling of the text and the rule that hides its link.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { KRShowMoreText } from './KRShowMoreText';

const props = { text: 'Terms', showMoreText: 'More', showLessText: 'Less', numberOfLines: 2 };

// No layout is reported here, so the whole height is still infinite and the link shows from the
// start.
it('unfolds and folds, and tells each', () => {
  const told = jest.fn();
  renderWithProviders(<KRShowMoreText {...props} onShowMoreToggle={told} />);
  fireEvent.press(screen.getByText('More'));
  expect(screen.getByText('Terms')).not.toHaveProp('numberOfLines');
  fireEvent.press(screen.getByText('Less'));
  expect(screen.getByText('Terms')).toHaveProp('numberOfLines', 2);
  expect(told.mock.calls).toEqual([[true], [false]]);
});

// The visible text and its hidden copy both report 50, and 50 is not more than 50 + 1.
it('has no link when all of the text shows', () => {
  renderWithProviders(<KRShowMoreText {...props} />);
  for (const text of screen.getAllByText('Terms', { includeHiddenElements: true })) {
    fireEvent(text, 'layout', { nativeEvent: { layout: { height: 50 } } });
  }
  expect(screen.queryByRole('button')).toBeNull();
});
