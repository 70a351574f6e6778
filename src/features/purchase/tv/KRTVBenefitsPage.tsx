/*
 * Shows a full-screen page of static texts and pictures on a black background: a main heading, a
 * button, a large picture and then one block for each entry in `sections`. The close icon and the
 * button both just go back, and the purchase is neither read nor changed. The same small component
 * renders the main words and those of the blocks, so they look alike.
 */
import type { PropsWithChildren } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useShowTray } from '@/core/navigation/useShowTray';
import { Colors, Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { Translator } from '@/packages/foundation/services/translator';
import { SPACE } from '../shell/layout';

/**
 * The entries appear in this order. Header and text are translation keys, and the header also
 * serves as the React key of its block, so it has to be unique. The pictures are hidden from
 * screen readers, which leaves the words to carry the whole message.
 */
const sections = [
  {
    header: 'krtv_purchase_benefit_page_back_sec_header_1',
    text: 'krtv_purchase_benefit_page_back_sec_sub_header_1',
    picture: Images.KRTVBenefits2,
  },
  {
    header: 'krtv_purchase_benefit_page_back_sec_header_2',
    text: 'krtv_purchase_benefit_page_back_sec_sub_header_2',
    picture: Images.KRTVBenefits3,
  },
  {
    header: 'krtv_purchase_benefit_page_back_sec_header_3',
    text: 'krtv_purchase_benefit_page_back_sec_sub_header_3',
    picture: Images.KRTVBenefits4,
  },
];

/**
 * The wrapper drops the press event, so the adapter is called without arguments.
 */
const goBack = () => navigationAdapter.goBack();

/**
 * The text is translated here and not through `i18nKey`, because its spacing is changed first:
 * each run of spaces and line breaks becomes one space, so 'a \n b' is shown as 'a b' and wraps by
 * the width of the screen.
 */
const Words = ({ header, text }: { header: string; text: string }) => (
  <View style={styles.words}>
    <KRGText i18nKey={header} QMA12H3Bold role="heading" textAlign="center" color={Colors.white} />
    <KRGText QMA12CardSectionTitle textAlign="center" color={Colors.white}>
      {Translator.translate(text).replace(/[ \n]+/g, ' ')}
    </KRGText>
  </View>
);

const BenefitsScreenContainer = ({ children }: PropsWithChildren) => (
  <KRScreen
    onClose={goBack}
    rightIcon={Images.icCloseWhite}
    headerStyle={styles.black}
    headerContainerViewStyle={styles.headerRow}
    containerStyle={styles.black}
    statusBarProps={{ backgroundColor: Colors.black, barStyle: 'light-content' }}
    closeButtonTestID="CloseIcon"
    testID="BenefitsScreen"
  >
    {children}
  </KRScreen>
);

/** Why it pays to have a subscription. */
export default function KRTVBenefitsPage() {
  useShowTray(false);
  return (
    <BenefitsScreenContainer>
      <ScrollView contentContainerStyle={styles.page}>
        <Words
          header="krtv_purchase_benefit_page_main_header"
          text="krtv_purchase_benefit_page_main_sub_header"
        />
        <KRButton
          type="primaryWhite"
          title="krtv_purchase_benefit_page_back_btn_title"
          onPress={goBack}
          style={styles.button}
        />
        <Image
          source={Images.KRTVBenefits1}
          resizeMode="cover"
          style={styles.picture}
          aria-hidden
        />
        {sections.map(({ picture, ...words }) => (
          <View key={words.header} style={styles.section}>
            <Words {...words} />
            <Image source={picture} resizeMode="contain" style={styles.picture} aria-hidden />
          </View>
        ))}
      </ScrollView>
    </BenefitsScreenContainer>
  );
}

/**
 * The pictures share a fixed height of 240 at full width. The large one is cropped to fill that
 * box (cover), while those of the blocks are shown whole (contain) and may leave black margins.
 */
const styles = StyleSheet.create({
  black: { backgroundColor: Colors.black, borderBottomWidth: 0 },
  headerRow: { marginVertical: SPACE },
  page: { gap: Metrics.section, paddingBottom: Metrics.doubleSection },
  words: { gap: 8, paddingHorizontal: SPACE },
  button: { alignSelf: 'stretch', marginHorizontal: SPACE },
  section: { gap: SPACE, marginTop: SPACE },
  picture: { width: '100%', height: 240 },
});
