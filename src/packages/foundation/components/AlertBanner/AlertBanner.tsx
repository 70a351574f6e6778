/*
 * Draws a bar with an optional icon and a message, or nothing unless isVisible is set. An icon may
 * be a picture or a key, which is resolved against the kit's images. The caller's styles come
 * after the built-in ones and win over them.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Images } from '@/packages/foundation/images';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { testIds } from '@/packages/foundation/testIds';
import { Colors } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText, type KRTextProps } from '../KRText/KRText';

interface AlertBannerProps {
  alertMessage: string;
  alertMessagePlaceHolders?: KRTextProps['placeHolders'];
  isVisible?: boolean;
  icon?: PictureOrKey;
  containerStyle?: StyleProp<ViewStyle>;
  alertMessageStyle?: StyleProp<TextStyle>;
}

/** A dark bar for the top of the screen, with one line of news. */
export function AlertBanner({
  alertMessage,
  alertMessagePlaceHolders,
  isVisible = false,
  icon,
  containerStyle,
  alertMessageStyle,
}: AlertBannerProps) {
  // The hook inside has to run before the early return, or the number of hooks would change with
  // isVisible. An inset of 59 gives a padding of 59, one of 20 gives 41.6.
  const paddingTop = Math.max(41.6, useInsets().top);
  if (!isVisible) return null;
  return (
    <View
      role="alert"
      style={[styles.bar, { paddingTop }, containerStyle]}
      testID={testIds.alertBannerView}
    >
      {!!icon && (
        <Icon
          name={toPicture(icon, Images)}
          size={21}
          style={styles.icon}
          testID={testIds.alertBannerIcon}
        />
      )}
      <KRText
        i18nKey={alertMessage}
        placeHolders={alertMessagePlaceHolders}
        style={[styles.message, alertMessageStyle]}
        testKey={testIds.alertBannerText}
      />
    </View>
  );
}

/**
 * The zero offsets move nothing while the bar is in the normal flow; they pin it to the top edge
 * once containerStyle makes its position absolute.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingBottom: 8.3,
    paddingHorizontal: 16,
    backgroundColor: Colors.blackTwo,
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
  },
  icon: { marginRight: 8 },
  message: { flexShrink: 1, fontSize: 16.6, lineHeight: 22.9, color: Colors.white },
});
