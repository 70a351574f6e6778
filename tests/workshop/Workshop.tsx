/*
 * Lets a person browse the samples and their cases, and switch theme and language. `usePlace`
 * holds the whole choice and copies it into the address; the buttons change it through `go`, and
 * what to show is derived from it on render. Without a sample the list appears, grouped by
 * package; with one, its cases fill the bar and the current one goes to `Stage`. The language
 * takes a longer way: the choice calls `changeLanguage`, and the switch's label follows
 * `useLocale`.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { changeLanguage } from '@/core/language/changeLanguage';
import { LanguageEnum } from '@/core/language/languageEnum';
import { useLocale } from '@/core/language/useLocale';
import { getThemeColors } from '@/core/theme';
import { Fonts, ThemeProvider } from '@/packages/foundation/themes';
import { Choice } from './Choice';
import { loadCases, sampleNames } from './samples';
import { Stage } from './Stage';

type Place = Partial<Record<'sample' | 'case' | 'theme' | 'lang', string>>;

/** What is shown stands in the address, so a reload stays there and a link can name it. */
function usePlace() {
  const [place, setPlace] = useState<Place>(() =>
    Object.fromEntries(new URLSearchParams(location.search)),
  );
  // Merges into the current place, so a change of theme keeps the sample and its case. A value is
  // cleared by an empty string, not by leaving it out.
  const go = (change: Place) => setPlace((current) => ({ ...current, ...change }));
  useEffect(() => {
    // Empty values are dropped: a place of `sample: ''`, `case: ''` and `theme: 'dark'` gives
    // `?theme=dark`.
    const query = new URLSearchParams(Object.entries(place).filter(([, value]) => value));
    // On a desktop the workshop stands in a frame, whose own address a reload forgets.
    for (const { history } of [window, parent]) history.replaceState(null, '', `?${query}`);
  }, [place]);
  return [place, go] as const;
}

const packageOf = (name: string) => name.split('/')[0];
/**
 * A `Set` keeps the order of first appearance, so the groups follow the sorted names.
 */
const packages = [...new Set(sampleNames.map(packageOf))];

export default function Workshop() {
  const [{ sample, case: wanted, theme: themeName, lang }, go] = usePlace();
  const theme = getThemeColors(themeName === 'dark' ? 'dark' : 'light');
  // Part of the stage's `key` below, so a change of language mounts the sample afresh; `Stage`
  // would otherwise keep the element it built first.
  const locale = useLocale();
  useEffect(() => {
    // Any other value, or none, leaves the language as it is.
    if (lang === LanguageEnum.cs || lang === LanguageEnum.en) void changeLanguage(lang);
  }, [lang]);

  const cases = sample ? loadCases(sample) : {};
  // Going back to the list sets `case` to an empty string, hence `||` and not `??`: the next
  // sample then opens on its first case.
  const current = wanted || Object.keys(cases)[0];
  // A `case` that the sample does not have gives nothing here, and the list appears instead of a
  // stage.
  const shown = current && cases[current];
  const otherTheme = theme.isDark ? 'light' : 'dark';
  const otherLanguage = locale === 'cs' ? 'en' : 'cs';

  return (
    <SafeAreaProvider style={{ backgroundColor: theme.colors.screenBackgroundColor }}>
      <ThemeProvider theme={theme}>
        <View style={styles.bar}>
          {sample ? (
            <Choice label="‹" testID="allSamples" onPress={() => go({ sample: '', case: '' })} />
          ) : (
            <Choice label="The whole app" onPress={() => location.assign('/?app')} />
          )}
          <View style={styles.cases}>
            {Object.keys(cases).map((name) => (
              <Choice
                key={name}
                label={name}
                testID="case"
                isChosen={name === current}
                onPress={() => go({ case: name })}
              />
            ))}
          </View>
          <Choice label={otherTheme} onPress={() => go({ theme: otherTheme })} />
          <Choice label={otherLanguage} onPress={() => go({ lang: otherLanguage })} />
        </View>
        {shown ? (
          <Stage key={`${sample} ${current} ${locale}`} sample={shown} />
        ) : (
          <ScrollView contentContainerStyle={styles.list}>
            {packages.map((group) => (
              <View key={group} style={styles.group}>
                <Text role="heading" style={[styles.heading, { color: theme.colors.headerColor }]}>
                  {group}
                </Text>
                {sampleNames
                  .filter((name) => packageOf(name) === group)
                  .map((name) => (
                    <Choice
                      key={name}
                      label={name.split('/')[1] ?? name}
                      testID="sample"
                      onPress={() => go({ sample: name })}
                    />
                  ))}
              </View>
            ))}
          </ScrollView>
        )}
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-start', gap: 4, padding: 4 },
  cases: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  list: { gap: 24, padding: 16 },
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  heading: { ...Fonts.type.bold, width: '100%', fontSize: 22 },
});
