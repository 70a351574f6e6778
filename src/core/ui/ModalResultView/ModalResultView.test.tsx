/*
 * Checks which buttons ModalResultView shows and that each calls its own handler. The success case
 * passes `onTryAgain` too, to show that the handler alone brings up no button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ModalResultView } from './ModalResultView';

it('offers to try again only after a failure', () => {
  const calls: string[] = [];
  const again = () => calls.push('again');
  render(<ModalResultView title="Blocked" onTryAgain={again} />);
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(
    <ModalResultView
      isError
      title="Not blocked"
      onTryAgain={again}
      onSkip={() => calls.push('skip')}
    />,
  );
  // Pressing them in the order found also pins that trying again comes before skipping.
  screen.getAllByRole('button').forEach((button) => fireEvent.press(button));
  expect(calls).toEqual(['again', 'skip']);
});
