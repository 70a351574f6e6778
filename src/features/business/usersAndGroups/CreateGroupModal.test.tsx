/*
 * Goes through the modal in one run: a blank name, a taken one, a save that fails, and a retry
 * that succeeds.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { renderWithProviders } from '@/testing/render';
import { CreateGroupModal, type CreateGroupModalHandle } from './CreateGroupModal';

it('saves only a name that is free, and the same again after a failure', async () => {
  const modal = createRef<CreateGroupModalHandle>();
  // Only the first call rejects; later ones return undefined, which counts as success.
  const save = jest.fn().mockRejectedValueOnce(new Error('No room'));
  renderWithProviders(
    <CreateGroupModal ref={modal} groups={[{ name: 'Sales' }]} onSaveGroupName={save} />,
    { language: 'en' },
  );
  act(() => modal.current?.openQAM());
  const field = await screen.findByDisplayValue('');
  const confirm = (name: string) => {
    fireEvent.changeText(field, name);
    fireEvent.press(screen.getByText('Create group'));
  };

  // Both presses must have no effect. The blank name gets no warning, while ' SALES ' matches
  // 'Sales' despite its case and spaces.
  confirm('  ');
  expect(screen.queryByText(/already have/)).toBeNull();
  confirm(' SALES ');
  screen.getByText(/already have/);
  expect(save).not.toHaveBeenCalled();

  confirm('Sales team');
  await screen.findByText('No room');
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('The group is ready');
  // Two equal entries show that the retry sends the name again without asking for it.
  expect(save.mock.calls).toEqual([['Sales team'], ['Sales team']]);
});
