/*
 * Checks that the two lists on the applications screen work apart from each other: the upper one
 * can be filtered while the related applications have failed to load.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { formatExploreAndRelatedAppsData } from './applicationCards';
import { ApplicationsList } from './ApplicationsList';

/**
 * The id doubles as the name, so names have to differ within a list.
 */
const application = (name: string, category: string, description?: string) => ({
  id: name,
  name,
  description,
  category: [{ id: category, name: category }],
  badgeInfo: { title: '', type: '' },
});

// The first request is rejected and later ones succeed, so "Notes" can appear only through a
// second request.
it('filters its applications while the related ones have failed, and loads those again', async () => {
  const getRelatedProductsData = jest
    .fn()
    .mockRejectedValueOnce(new Error('No answer'))
    .mockResolvedValue([application('Notes', 'Work')]);
  const params = {
    krScreenTitle: '',
    subHeaderTitle: '',
    subHeaderSubTitle: '',
    subHeaderSubTitlePlaceholders: [],
    title: '',
    showMoreLabel: '',
    applications: [application('Mail', 'Work', 'for teams'), application('Lock', 'Safety')],
    formatData: formatExploreAndRelatedAppsData,
    withTray: false,
    relatedProductsProps: { getRelatedProductsData },
  };
  renderWithProviders(
    <ApplicationsList navigation={{ goBack: jest.fn(), popToTop: jest.fn() }} route={{ params }} />,
    { language: 'en' },
  );
  await screen.findByText('No answer');
  // The chip is found by its role, as its text alone could occur elsewhere. The query for "Mail -
  // for teams" is itself a check, since it throws without a match, and it shows that name and
  // description are joined.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Work' }));
  screen.getByText('Mail - for teams');
  expect(screen.queryByText('Lock')).toBeNull();

  fireEvent.press(screen.getByText(/try again/i));
  await screen.findByText('Notes');
});
