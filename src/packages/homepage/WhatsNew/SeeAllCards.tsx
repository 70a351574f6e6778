/*
 * Lists offers in sections by category and filters them by account. The accounts are gathered from
 * the cards themselves, and the selected ids are the only state; sections are worked out afresh
 * from both at each render. Each remaining card has its layout chosen from the fields it carries
 * and is drawn by `WhatsNewCard` at the full width between the margins.
 */
import { useState } from 'react';
import { SectionList, StyleSheet, useWindowDimensions } from 'react-native';

import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { navigationHolder } from '@/packages/foundation/navigation/navigationHolder';
import { SIDE } from '../layout';
import { SectionTitle } from '../SectionTitle/SectionTitle';
import { Heading, Logo, LogoSecondaryImage, LogoText, Texts } from './layouts';
import { WhatsNewCard, type WhatsNewAccount } from './WhatsNewCard';
import type { WhatsNewCardData } from './WhatsNewSection';

interface SeeAllCard extends Pick<WhatsNewCardData, 'backgroundImage' | 'points'> {
  id: number | string;
  account: WhatsNewAccount;
  /** Catalogue keys. */
  header?: string;
  body?: string;
  brandName?: string;
  logo?: PictureSource;
  secondaryImage?: PictureSource;
}

interface SeeAllCardsProps {
  cardsData: { category: string; data: SeeAllCard[] }[];
  primaryAccountId?: number;
}

/** The first layout that the card has the fields for. */
function contentOf({ header, body, logo, brandName, secondaryImage }: SeeAllCard) {
  // The order of these checks decides where several fit: a card with header, body and logo becomes
  // `Texts`, and its logo is not shown.
  if (header && body) return <Texts heading={header} body={body} />;
  if (logo && body) return <LogoText logo={logo} body={body} />;
  if (brandName && body && secondaryImage) {
    return <LogoSecondaryImage brandName={brandName} body={body} secondaryImage={secondaryImage} />;
  }
  // A header without a body ends here as a `Heading`, unless a check above matched. All else falls
  // to `Logo`, even if `logo` is undefined.
  return header ? <Heading heading={header} /> : <Logo logo={logo} />;
}

/** The chip for all accounts has no id. */
function toggle(selection: number[], id?: number) {
  // An empty selection means all accounts, so this chip clears the filter. Comparing with
  // `undefined` keeps an id of 0 usable.
  if (id === undefined) return [];
  // Returns a new array, as React state needs: [1, 2] with 2 gives [1], with 3 gives [1, 2, 3].
  return selection.includes(id) ? selection.filter((other) => other !== id) : [...selection, id];
}

/** A screen of all offers by category, which can be narrowed to some accounts. */
export function SeeAllCards({ cardsData, primaryAccountId }: SeeAllCardsProps) {
  // Passed below to both the ground and the picture, where it overrides the shares of the window
  // that `WhatsNewCard` takes by default.
  const width = useWindowDimensions().width - 2 * SIDE;
  const [selection, setSelection] = useState<number[]>([]);

  const cards = cardsData.flatMap(({ data }) => data);
  // The map keeps one entry per id, the last one met, so cards of accounts 2, 1, 2 give accounts 1
  // and 2. Built from the unfiltered cards, so chips do not vanish as the selection narrows.
  const accounts = [...new Map(cards.map(({ account }) => [account.id, account])).values()].sort(
    (a, b) => a.id - b.id,
  );
  // With a single account there is nothing to filter, so both the bar and the names on the cards
  // are left out.
  const hasChoice = accounts.length > 1;
  const isChosen = ({ account }: SeeAllCard) => !selection.length || selection.includes(account.id);
  // Categories left without cards are dropped, or their titles would stand over nothing.
  const sections = cardsData
    .map(({ category, data }) => ({ category, data: data.filter(isChosen) }))
    .filter(({ data }) => data.length > 0);

  return (
    <KRScreen title="whats_new_title" onClose={() => navigationHolder.instance?.goBack()}>
      {hasChoice && (
        <FilterBar
          filterData={accounts}
          seeAllKey="whats_new_filter_bar_see_all_text"
          selectedCategories={selection}
          setSelectedCategories={(id) => setSelection(toggle(selection, id))}
        />
      )}
      <SectionList
        sections={sections}
        stickySectionHeadersEnabled={false}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        renderSectionHeader={({ section }) => <SectionTitle i18nKey={section.category} />}
        renderItem={({ item }) => (
          <WhatsNewCard
            backgroundImage={item.backgroundImage}
            points={item.points}
            content={contentOf(item)}
            account={hasChoice ? item.account : undefined}
            primaryAccountId={primaryAccountId}
            cardContainerStyle={styles.card}
            imageBackgroundStyle={{ width }}
            imageStyle={{ width }}
            testID="whatsNewAllCardsCardItem"
          />
        )}
      />
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 16 },
  card: { marginHorizontal: SIDE, marginBottom: 16 },
});
