/*
 * Checks who is shown the way into the developer settings. Both variants of the card are rendered
 * together, so a permitted login gives two matches, one from each, and any other gives none.
 */
import { screen } from '@testing-library/react-native';

import * as loginSelectors from '@/core/session/loginSelectors';
import * as buildConfiguration from '@/platform/buildConfiguration';
import { renderWithProviders } from '@/testing/render';
import { MoreSettings, MoreSettingsQMA } from './MoreSettings';

afterEach(() => jest.restoreAllMocks());

// The columns are build type, developer's address, login's address and expected count. The row
// with two empty addresses makes sure that '' equal to '' is no match, and an unknown build type
// is treated like "prod".
it.each([
  ['develop', '', 'jana@example.com', 2],
  ['stage', 'dev@example.com', 'jana@example.com', 0],
  ['prod', 'dev@example.com', 'jana@example.com', 0],
  ['prod', 'dev@example.com', 'dev@example.com', 2],
  ['prod', '', '', 0],
  ['unheard', '', 'jana@example.com', 0],
])(
  'a "%s" build for "%s" shows "%s" %i ways into the developer settings',
  (buildType, developerAccessEmail, email, ways) => {
    const build: Record<string, string> = { buildType, developerAccessEmail };
    jest.spyOn(buildConfiguration, 'getBuildValue').mockImplementation((key) => build[key]);
    jest.spyOn(loginSelectors, 'selectCILoginEmail').mockReturnValue(email);
    renderWithProviders(
      <>
        <MoreSettingsQMA />
        <MoreSettings />
      </>,
    );
    expect(screen.queryAllByText('dashboard_developer_settings_item_title')).toHaveLength(ways);
  },
);
