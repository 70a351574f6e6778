/*
 * Draws one check as an icon with a title, and below them a fold that opens while the check has an
 * issue. The check's own status selects the icon, its spoken label and the fold, whereas the look
 * passed in as type sets the colours and the variant of the solved icon. Pressing the button hands
 * the check's actionClass to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { Icon, IconTypes } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { AnimatedKRText, KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, Fonts, Types, useTheme } from '@/packages/foundation/themes';
import { Status, type EIOSubItem, type EIOType } from './status';

interface EIOErrorItemProps extends EIOSubItem {
  type: EIOType;
  isLastElement?: boolean;
  /**
   * Receives undefined when the check has an action title but no actionClass.
   */
  onActionClick: (actionClass?: string) => void;
}

/**
 * Indexed by status, in the same order as the icons below; the two lists must be kept in step.
 */
const spokenStatus = ['spoken_check_fine', 'spoken_check_issue', 'spoken_check_running'];

/** One check; with an issue it also says what is wrong and offers the fix. */
export function EIOErrorItem({
  title,
  status = -1,
  description,
  actionTitle,
  actionClass,
  type,
  isLastElement,
  onActionClick,
}: EIOErrorItemProps) {
  const { name, colors } = useTheme();
  const images = getThemeImages(name);
  const isPrimary = type === Types.PRIMARY;
  const hasIssue = status === Status.ISSUE;
  // The middle stop makes the colour change uneven. With the primary look it runs from white to
  // the text colour between 0 and 0.85 and then holds, so 0.425 is halfway. With another look it
  // is white up to 0.85, so a value falling from 1 to 0 has turned white after the first 0.15 of
  // the way.
  const color = useGlide(isPrimary ? 1 : 0, 500).interpolate({
    inputRange: [0, 0.85, 1],
    outputRange: [Colors.white, isPrimary ? colors.textColor : Colors.white, colors.textColor],
  });
  // The status is the array index: 1 picks the warning picture, and the default of -1 picks
  // nothing. In that case no icon is drawn, but the fixed-width column remains, so the title stays
  // in line with those of other checks.
  const icon = [
    images.TImages.ic_tick_solved[type],
    images.ic_WarningNotification_White,
    images.ic_sync_white,
  ][status];

  // The fold takes 250 ms when an issue appears and 50 ms once it is gone. The button inside needs
  // an actionTitle; without one just the description is shown.
  return (
    <View style={[styles.item, isLastElement && styles.last]} testID="SubItem">
      <View style={styles.line} testID="EIOErrorItemView">
        <View style={styles.iconColumn} testID="IconContainer">
          {!!icon && (
            <Icon
              type={IconTypes.animatedImage}
              name={icon}
              size={20}
              style={{ tintColor: color }}
              accessibilityLabel={Translator.translate(spokenStatus[status] ?? '')}
              testID={hasIssue ? 'EIOWarningIcon' : 'EIOCheckIcon'}
            />
          )}
        </View>
        <AnimatedKRText
          i18nKey={title}
          style={[styles.title, hasIssue && Fonts.type.bold, { color }]}
          testID="SubItemText"
        />
      </View>
      <Fold isOpen={hasIssue} duration={hasIssue ? 250 : 50} testID="EIOErrorItemDescriptionView">
        <View style={styles.issue}>
          <KRText
            i18nKey={description}
            type={type}
            style={styles.description}
            testID="EIOWarningDesc"
          />
          {!!actionTitle && (
            <KRButton
              type="primaryWhite"
              title={actionTitle}
              onPress={() => onActionClick(actionClass)}
              slop={7}
              style={styles.button}
              textStyle={styles.buttonText}
              testID="EIOFixButton"
            />
          )}
        </View>
      </Fold>
    </View>
  );
}

/**
 * The issue's left margin of 52 is the icon column's 32 plus the gap of 20, which sets the
 * description under the title. Change the three values together.
 */
const styles = StyleSheet.create({
  item: { paddingVertical: 13 },
  last: { paddingBottom: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  iconColumn: { width: 32, alignItems: 'center' },
  title: { flex: 1, fontSize: 18, lineHeight: 24 },
  issue: { marginLeft: 52, alignItems: 'flex-start' },
  description: { fontSize: 16.7, lineHeight: 24 },
  button: { height: 31.1, marginTop: 6.6, paddingHorizontal: 16.7 },
  buttonText: { ...Fonts.type.bold, fontSize: 17, color: Colors.dark_grey },
});
