/*
 * Shows the shared cards with sample data. One sample sets the two looks of the application card
 * side by side; the other feeds the results of a search field into a paged list through local
 * state, which is how a real owner has to connect the two.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { makeUsers, useSampleImages } from '../sampleData';
import { ItemCard } from './ItemCard';
import { MarketplaceApplicationCard } from './MarketplaceApplicationCard';
import { PaginatedList } from './PaginatedList';
import { SearchBar } from './SearchBar';

export const Applications: Sample = ({ report }) => {
  const card = {
    id: 'mail',
    headerText: 'Collaboration',
    footerText: 'soho_dashboard_applications_view_licence',
    onCardPress: report('onCardPress'),
  };
  // The first card has a logo and a badge, so it gets the tall picture; the second has neither,
  // hides the heart and replaces the fixed width.
  return (
    <View style={{ gap: 16 }}>
      <MarketplaceApplicationCard
        {...card}
        title="Team Mail - mail, calendars and contacts for the whole company"
        icon={useSampleImages().app}
        badgeTitle="-20 %"
        badgeStatus="positive"
      />
      <MarketplaceApplicationCard
        {...card}
        title="Safe Desk"
        withFavIcon={false}
        containerStyle={{ width: '100%' }}
      />
    </View>
  );
};

const users = makeUsers(7);

export const SearchedAndPaginated: Sample = ({ report }) => {
  // Starts with the full list because the search field reports only when its text changes, not
  // when it mounts.
  const [found, setFound] = useState(users);
  return (
    <View style={{ gap: 16 }}>
      <SearchBar
        filterKeyword="name"
        data={[users]}
        onFilterData={(_, [list = []]) => setFound(list)}
      />
      <PaginatedList
        data={found}
        pageSize={3}
        renderItem={({ name, phoneNumber }) => (
          <ItemCard title={name} description={phoneNumber} onPress={report('onPress')} />
        )}
      />
    </View>
  );
};
