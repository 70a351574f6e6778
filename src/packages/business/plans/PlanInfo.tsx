/*
 * Draws the two rows at the top of a plan card: a status label with an optional renewal text, then
 * the plan name with an optional details button. The status alone picks both the label key and its
 * colour, and the theme settles the rest. It keeps no state, and a press on the button goes
 * straight to the caller.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { PRODUCT_STATUS } from '../constants';
import { getThemeImages } from '../images';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';

export interface PlanInfoProps {
  name?: string;
  status?: string;
  /** Shown as it stands. */
  renewalDate?: string;
  /**
   * Without this flag the button isn't drawn, so onInformationIconPress has no way to be called.
   */
  withInformationIcon?: boolean;
  onInformationIconPress?: () => void;
  /**
   * The three text styles come last in their style arrays, so a colour or size given here wins
   * over the one worked out below.
   */
  nameTextStyle?: StyleProp<TextStyle>;
  statusTextStyle?: StyleProp<TextStyle>;
  renewalDateTextStyle?: StyleProp<TextStyle>;
}

/** The head of a plan card: whether the plan is active, and its name. */
export function PlanInfo({ name, status, renewalDate, ...props }: PlanInfoProps) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  // The match is exact, so a missing status or one in another spelling is shown as inactive.
  const isActive = status === PRODUCT_STATUS.ACTIVE;
  const inactiveColor = theme.isDark ? Colors.fresh_orangeTwo : Colors.burnt_orange;
  // The !! before renewalDate turns an empty string into false. A bare string in a View is an
  // error in React Native, which takes text only inside Text.
  return (
    <View style={[shared.underlined, styles.block]}>
      <View style={shared.spread}>
        <KRText
          i18nKey={
            isActive ? 'soho_plans_active_plan_card_label' : 'soho_plans_inactive_plan_card_label'
          }
          style={[
            shared.boldText,
            { color: isActive ? theme.colors.usageItem.cardStatus : inactiveColor },
            props.statusTextStyle,
          ]}
          testID={SohoTestKeys.PlanStatusTitle}
        />
        {!!renewalDate && (
          <KRText
            i18nKey={renewalDate}
            style={[
              shared.text,
              shared.shrink,
              { color: theme.colors.inActiveColorThree },
              props.renewalDateTextStyle,
            ]}
          />
        )}
      </View>
      <View style={[shared.row, styles.nameRow]}>
        <KRText
          i18nKey={name}
          style={[styles.name, props.nameTextStyle]}
          testID={SohoTestKeys.PlanTitle}
        />
        {props.withInformationIcon && (
          <Touchable
            role="button"
            aria-label={Translator.translate('spoken_details')}
            slop={10}
            onPress={props.onInformationIconPress}
          >
            <Icon name={getThemeImages(theme.name).info_circle} size={25} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The name may shrink, so a long one wraps within its row and leaves room for the information
 * icon.
 */
const styles = StyleSheet.create({
  block: { paddingBottom: 16 },
  nameRow: { gap: 12, marginTop: 10 },
  name: { flexShrink: 1, fontFamily: Fonts.type.KorimoLt, fontSize: 25, lineHeight: 32 },
});
