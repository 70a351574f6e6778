import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

export interface BannerCardContentProps {
  /** Catalogue keys. */
  header: string;
  body?: string;
  icon?: PictureSource;
  onPress: () => void;
  testID?: string;
}

export const BannerCardContent = ({
  header,
  body,
  icon,
  onPress,
  testID = '',
}: BannerCardContentProps) => (
  <Touchable
    role="button"
    onPress={onPress}
    style={styles.card}
    testID={`${testID}-card-container`}
  >
    <View>
      {!!icon && (
        <View style={styles.circle}>
          <Icon name={icon} size={22} />
        </View>
      )}
      <KRGText h4 bold i18nKey={header} style={styles.header} testID={`${testID}-title`} />
      {!!body && <KRGText h4 i18nKey={body} style={styles.body} testID={`${testID}-body`} />}
    </View>
    <View style={styles.link} testID={`${testID}-link`}>
      <KRGText i18nKey="show_more_button" style={styles.linkText} />
      <Icon name={Images.icChevronRightWhite} size={12} />
    </View>
  </Touchable>
);

const CIRCLE = 36;

const styles = StyleSheet.create({
  card: { flex: 1, padding: Metrics.QMA12.horizontalPadding, justifyContent: 'space-between' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    marginBottom: Metrics.QMA12.separator,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  header: { maxWidth: 200, lineHeight: 26, color: Colors.white },
  body: { maxWidth: 150, lineHeight: 24, color: Colors.white },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontSize: Fonts.size.smallerText, lineHeight: 18, color: Colors.white },
});
