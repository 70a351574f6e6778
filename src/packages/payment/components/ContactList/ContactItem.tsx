/*
 * Draws one row of the contact list: an avatar with initials, then a name with its number below.
 * All texts come from the contact, so `localize` is off to keep them from being looked up as
 * catalogue keys.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';

/** A contact's initials in a circle. */
export function ContactAvatar({
  placeholder,
  containerStyle,
}: {
  /**
   * The initials, put into capitals here.
   */
  placeholder: string;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const backgroundColor = useTheme().colors.activeColor;
  // Hidden from screen readers, as the initials only repeat what the row says. The text does not
  // scale with the system's font size, so it keeps within the fixed circle.
  return (
    <View
      aria-hidden
      style={[styles.avatar, { backgroundColor }, containerStyle]}
      testID={testIds.AvatarContainer}
    >
      <KRText
        type="secondary"
        localize={false}
        i18nKey={placeholder.toUpperCase()}
        allowFontScaling={false}
        style={styles.initials}
      />
    </View>
  );
}

interface ContactItemProps {
  avatarPlaceholder: string;
  /**
   * When undefined, the number moves up to be the main line and the smaller line below is left
   * out, so it is not shown twice.
   */
  title?: string;
  phoneNumber?: string;
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One number of a contact. */
export function ContactItem({
  avatarPlaceholder,
  title,
  phoneNumber,
  onPress,
  disabled,
  containerStyle,
}: ContactItemProps) {
  // `containerStyle` stands last in the row's styles and so overrides the rest.
  const common = useCommonStyles();
  const borderColor = useTheme().colors.fillColor;
  return (
    <Touchable
      role="button"
      onPress={onPress}
      disabled={disabled}
      style={[common.row, styles.row, { borderColor }, containerStyle]}
      testID={testIds.ContactItemView}
    >
      <ContactAvatar placeholder={avatarPlaceholder} />
      <View style={common.grow}>
        <KRText
          localize={false}
          i18nKey={title ?? phoneNumber}
          numberOfLines={1}
          style={styles.title}
        />
        {!!title && <KRText localize={false} i18nKey={phoneNumber} style={common.note} />}
      </View>
    </Touchable>
  );
}

/**
 * The avatar's radius is half its side, which makes it a circle. `capitalize` changes only how a
 * name is shown, not the value handed on.
 */
const styles = StyleSheet.create({
  avatar: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  initials: { fontSize: 13 },
  row: { minHeight: 63, gap: 18, borderBottomWidth: 1 },
  title: { fontSize: 16.6, lineHeight: 22, textTransform: 'capitalize' },
});
