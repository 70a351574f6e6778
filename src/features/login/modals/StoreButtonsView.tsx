/*
 * Shows a heading, a short text and the store badges for the current platform, one on iOS and two
 * elsewhere. The caller supplies what a press does, while the code here chooses the badges and the
 * language of their pictures. The name of a picture is put together from store and language, and
 * StoreButton looks it up among the theme images.
 */
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { findPicture, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { Translator } from '@/packages/foundation/services/translator';
import { AccountNotice } from './AccountNotice';

interface StoreButtonProps {
  onPress: () => void;
  /** Name of the theme image. */
  image: string;
  /** What a screen reader calls the store. */
  store: string;
  /**
   * Without it the id is made from the image name, as in StoreButton-btnAppStoreENpng.
   */
  testID?: string;
}

/**
 * It calls the hook useThemeImages, so it has to be rendered as a component and not called as a
 * plain function inside the platform branch. The name of the store is visible only within the
 * picture, which is why a screen reader needs the label.
 */
const StoreButton = ({ onPress, image, store, testID }: StoreButtonProps) => (
  <Touchable
    onPress={onPress}
    style={styles.button}
    accessibilityRole="link"
    accessibilityLabel={store}
    testID={testID ?? `StoreButton-${image}`}
  >
    <Icon name={findPicture(useThemeImages(), image)} style={styles.badge} resizeMode="contain" />
  </Touchable>
);

/** The text with a no-break space at its end. */
const tiedToNext = (key: string) => `${Translator.translate(key).trimEnd()}\u00a0`;

/**
 * All three are required, although iOS uses just the first and other platforms just the last two.
 */
interface StoreButtonsViewProps {
  onApplePress: () => void;
  onGooglePress: () => void;
  onHuaweiPress: () => void;
}

/** For logins that belong to the operator's other app: where to get it. */
export function StoreButtonsView({
  onApplePress,
  onGooglePress,
  onHuaweiPress,
}: StoreButtonsViewProps) {
  const { colors } = useTheme();
  // A window 800 high leaves 56 between the texts and the badges.
  const marginBottom = useWindowDimensions().height * 0.07;
  // Any locale other than cs gets the English badges; cs leads to names such as
  // btnGooglePlayCSpng.
  const language = messageCatalogue.locale === 'cs' ? 'CS' : 'EN';

  // The first two parts of the heading end in a no-break space, so the last word of one part stays
  // on the same line as the first word of the next. Trimming comes first, because an ordinary
  // space left from the catalogue would allow a break there and widen the gap.
  return (
    <AccountNotice testID="ExistingCredentialsModalView" imageTestID="ExistingCredentialsImage">
      <View style={[styles.texts, { marginBottom }]} testID="ExistingCredentialsTextContainer">
        <KRGText h3 bold textAlign="center" testID="ExistingCredentialsHeader">
          <KRGText h3 bold i18nKey={tiedToNext('existing_credentials_modal_header_part1')} />
          <KRGText
            h3
            bold
            color={colors.alert.critical}
            i18nKey={tiedToNext('existing_credentials_modal_header_part2')}
          />
          <KRGText h3 bold i18nKey="existing_credentials_modal_header_part3" />
        </KRGText>
        <KRGText
          biggerText
          textAlign="center"
          lineHeight={22}
          i18nKey="existing_credentials_modal_info"
        />
      </View>
      <View style={styles.buttons} testID="ExistingCredentialsButtonContainer">
        {Platform.OS === 'ios' ? (
          <StoreButton
            image={`btnAppStore${language}png`}
            store="App Store"
            testID="AppStoreBtn"
            onPress={onApplePress}
          />
        ) : (
          <>
            <StoreButton
              image={`btnGooglePlay${language}png`}
              store="Google Play"
              testID="GooglePlayBtn"
              onPress={onGooglePress}
            />
            <StoreButton
              image={`btnAppGallery${language}png`}
              store="AppGallery"
              testID="AppGalleryBtn"
              onPress={onHuaweiPress}
            />
          </>
        )}
      </View>
    </AccountNotice>
  );
}

/**
 * Two buttons and the gap need 158 + 12 + 158 = 328, more than a window 320 wide can give.
 * flexShrink then narrows both, and the badge, drawn with contain, keeps its proportions.
 */
const styles = StyleSheet.create({
  texts: { gap: 10 },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: 12,
    height: 50,
  },
  /** Two of them only just miss fitting beside each other on the narrowest phones. */
  button: { width: 158, height: 47, flexShrink: 1 },
  badge: { width: '100%', height: '100%' },
});
