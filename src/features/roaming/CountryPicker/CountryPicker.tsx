/*
 * Shows a searchable list of countries and leads from it to the page of the one that is tapped.
 * CountryPicker reads the route, takes both lists from useGetCountries and decides between an
 * error, a loader and CountryList. CountryList keeps the search text and filters the countries
 * anew on each render, so no second list has to be kept in step. The line from the route goes
 * untouched through the rows to the next screen.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useKeyboard } from '@/core/hooks/useKeyboard';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useDraft } from '@/core/session/draft';
import type { LineIds } from '@/core/session/line';
import { Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { SearchBar } from '@/core/ui/SearchBar/SearchBar';
import { Banner, RoamingError, RoamingFrame } from '../RoamingFrame';
import { filterBasedTextInput, type Country } from './countries';
import { CountryRow, NoCountry } from './CountryRow';
import { useGetCountries } from './useGetCountries';

/**
 * Both the height of the picture and the distance scrolled on typing: an offset of 220 brings the
 * search block to the top edge. The two uses must stay equal.
 */
const BANNER_HEIGHT = 220;

interface CountryListProps {
  countries: Country[];
  isEu: boolean;
  line?: LineIds;
}

function CountryList({ countries, isEu, line }: CountryListProps) {
  const list = useRef<FlatList<Country>>(null);
  // An empty text is contained in every name, so the list starts complete.
  const [text, setText] = useDraft('search', '');
  const { keyboardHeight } = useKeyboard();

  function search(typed: string) {
    setText(typed);
    // The picture makes room for what is found, which the keyboard would cover.
    if (keyboardHeight > 0) list.current?.scrollToOffset({ offset: BANNER_HEIGHT });
  }

  return (
    <FlatList
      ref={list}
      data={filterBasedTextInput(countries, text)}
      keyExtractor={({ code }) => code}
      renderItem={({ item }) => <CountryRow country={item} line={line} />}
      ListHeaderComponent={
        <>
          <Banner
            source={isEu ? Images.BgRoamingEU : Images.BgRoamingWorldWide}
            height={BANNER_HEIGHT}
          />
          <View style={styles.search}>
            <KRGText
              i18nKey={
                isEu ? 'roaming_country_picker_Eu_title' : 'roaming_country_picker_world_Wide_title'
              }
              h4
              bold
            />
            <SearchBar
              data={countries}
              startText={text}
              onFilterData={search}
              placeholder="roaming_country_picker_world_Wide_Search_Placeholder"
            />
          </View>
        </>
      }
      ListEmptyComponent={NoCountry}
      contentContainerStyle={{ paddingBottom: keyboardHeight + Metrics.section }}
      keyboardShouldPersistTaps="handled"
      windowSize={5}
    />
  );
}

export default function CountryPicker() {
  // Without `isEu` the screen shows the worldwide list, which has the EU members in it too.
  const { isEu = false, line } = useRouteParams('CountryPicker');
  const { euCountries, worldWideCountries, isLoading, isError, tryAgain } = useGetCountries();
  const countries = isEu ? euCountries : worldWideCountries;

  // Replaces the whole frame, as the error screen has its own way back. While a retry runs,
  // `isError` is false, so the loader takes over if there is no data yet.
  if (isError) return <RoamingError onRetry={tryAgain} />;
  return (
    <RoamingFrame
      name="RoamingCountyPickerScreen"
      title={isEu ? 'roaming_country_picker_Eu' : 'roaming_country_picker_world_Wide'}
    >
      {isLoading ? <LottieLoader /> : <CountryList countries={countries} isEu={isEu} line={line} />}
    </RoamingFrame>
  );
}

const styles = StyleSheet.create({
  search: { padding: Metrics.QMA12.horizontalPadding, gap: Metrics.QMA12.verticalMargin },
});
