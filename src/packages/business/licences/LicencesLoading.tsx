/*
 * Draws grey shapes in the place of the licences tab while it loads. The flags are the ones that
 * `Licences` itself goes by, so the placeholder has the same sections as the list that follows it.
 * The shapes are fixed configurations, apart from the card, which depends on the profile layout.
 */
import { View, type ViewProps } from 'react-native';

import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { LoadingCards } from '../shared/LoadingCards';
import { chipsRow, iconRow } from '../shared/shimmerShapes';

/**
 * The flags have no defaults here: `Licences` fills in true for the last two before it passes them
 * on, whereas the placeholder used alone leaves those parts out.
 */
export interface LicencesLayout {
  /** The layout for a user's own profile: prices in the place of counts. */
  isProfileManagement?: boolean;
  withFilterAndSearchBars?: boolean;
  withLicenceUsage?: boolean;
}

const licencesUsageTitleConfig = { main: bar(174, 24), containerStyle: { marginTop: 24 } };
const licencesUsageSubtitleConfig = {
  main: bar(248, 15.36, { marginTop: 10.32, marginBottom: 16 }),
};
const licenceUsageCardLoadingConfig = [iconRow(32)];
const licencesListTitleConfig = {
  main: bar(174, 24),
  containerStyle: { marginTop: 24, marginBottom: 16 },
};
const searchBarConfig = { main: bar('100%', 32, { borderRadius: 6 }) };
/**
 * The negative margin cancels the tab's side padding of 16, so the chips run to the screen's edge
 * as the real ones do.
 */
const tabsLoadingConfig = chipsRow(5, { marginTop: 25, marginBottom: 28, marginRight: -16 });

/**
 * A profile card has no count of licences in use, so its placeholder has one bar fewer: two in
 * place of three. The first bar is capped at the full width, which keeps its 201 from running out
 * of a narrow card.
 */
const licenceCardLoadingConfig = (isProfileManagement?: boolean) => [
  {
    left: circle(32, { marginRight: 18 }),
    main: [
      bar(201, 12, { maxWidth: '100%' }),
      isProfileManagement ? null : bar('100%', 12, { marginTop: 16 }),
      bar(142, 12, { marginTop: 16 }),
    ],
  },
];

/** Stands for the licences while they load. */
export const LicencesLoading = ({
  isProfileManagement,
  withFilterAndSearchBars,
  withLicenceUsage,
  ...rest
}: LicencesLayout & ViewProps) => (
  <View {...rest}>
    {withLicenceUsage && (
      <>
        <Shimmer config={[licencesUsageTitleConfig, licencesUsageSubtitleConfig]} />
        <LoadingCards config={licenceUsageCardLoadingConfig} />
      </>
    )}
    <Shimmer
      config={[
        licencesListTitleConfig,
        ...(withFilterAndSearchBars ? [searchBarConfig, tabsLoadingConfig] : []),
      ]}
    />
    <LoadingCards
      count={isProfileManagement ? 3 : 8}
      config={licenceCardLoadingConfig(isProfileManagement)}
    />
  </View>
);
