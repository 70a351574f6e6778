/*
 * Shows who is logged in, or a greeting with a link, on the left of the header. The role decides
 * the layout: with one, the name and its avatar appear and the title belongs to the button;
 * without one, a given `userName` is ignored and only the link line can be pressed. The title and
 * the link are built once and then put in the place that the role calls for.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Images } from '@/core/theme';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { testIDs } from '../testIDs';

export interface HeaderProfileProps {
  /** With a role, it takes the place of the title; the empty text keeps that place for it. */
  userName?: string;
  /** Catalogue key; it takes the place of the sub-header. */
  userRole?: string;
  /** Shown as it comes. */
  headerTitle?: string;
  /** Catalogue key. */
  subHeaderTitle?: string;
  /**
   * Called without arguments; if it is missing, a press does nothing.
   */
  headerButtonAction?: () => void;
}

/**
 * Exported so that the loading skeleton can reserve a circle of the same size.
 */
export const AVATAR_SIZE = 48;
const NO_BREAK_SPACE = '\u00a0';

export function HeaderProfile({
  userName,
  userRole,
  headerTitle,
  subHeaderTitle,
  headerButtonAction,
}: HeaderProfileProps) {
  // Three outcomes matter below. Undefined means no avatar and the `headerTitle`; an empty string
  // means an avatar without a letter and a blank title; other text is shown as the name. Tests for
  // plain truthiness would merge the first two.
  const name = userRole ? userName : undefined;
  const press = () => headerButtonAction?.();
  // `??` falls back to `headerTitle` only when there is no name, so the empty name needs its own
  // check first. Names are not catalogue keys, hence `localize={false}`.
  const title = (
    <FittedText
      localize={false}
      i18nKey={name === '' ? NO_BREAK_SPACE : (name ?? headerTitle)}
      minimumFontScale={0.75}
      style={styles.title}
      testID={testIDs.HeaderWelcomeMessage}
    />
  );
  // The role is underlined and the sub-header is not. The text may shrink, which leaves room for
  // the arrow beside a long one.
  const link = (
    <View style={styles.line}>
      <KRText
        i18nKey={userRole ?? subHeaderTitle}
        style={[styles.link, !!userRole && Fonts.type.underline]}
        testID={testIDs.HeaderWelcomeLink}
      />
      <Icon name={Images.icChevronRightWhite} size={14} testID={testIDs.HeaderArrow} />
    </View>
  );

  // Spreading the name splits it by code points, so a first character made of two UTF-16 units
  // stays whole; 'jana' gives 'J'. The avatar is hidden from screen readers because the title
  // already holds the name. With a role the title enlarges the button, so no extra slop is given.
  return (
    <View style={styles.profile}>
      {name !== undefined && (
        <View aria-hidden style={styles.avatar} testID={testIDs.HeaderProfileAvatar}>
          {/* An employee's account goes by their phone number, which has no initial. */}
          {/^[+\d]/.test(name) ? (
            <Icon name={Images.icSystemAdminRed} size={26} />
          ) : (
            <KRText style={styles.letter}>{[...name][0]?.toUpperCase()}</KRText>
          )}
        </View>
      )}
      <View style={styles.texts}>
        {!userRole && title}
        <Touchable
          role="button"
          slop={userRole ? 0 : 12}
          onPress={press}
          testID={testIDs.HeaderWelcomeButton}
        >
          {!!userRole && title}
          {link}
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  letter: { ...Fonts.type.bold, fontSize: Fonts.size.h3, color: Colors.krRed },
  texts: { flex: 1 },
  title: { ...Fonts.type.bold, ...Fonts.style.QMA12H3, color: Colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { flexShrink: 1, fontSize: Fonts.size.regular, lineHeight: 20, color: Colors.white },
});
