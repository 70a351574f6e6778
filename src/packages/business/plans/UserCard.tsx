/*
 * Draws one user of a plan as a card: a head row with picture, name and an optional remove link,
 * then the user's allowance in words, a dividing line and a button for the profile. The card keeps
 * no state, and both presses go straight to the handlers in the props. What is shown comes from
 * the `PlanUser` fields, while `UserCardOptions` holds the settings that don't depend on the user.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages as getKitImages } from '@/packages/foundation/images';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { LinkButton } from '../shared/LinkButton';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import type { PlanUser } from './planRecords';
import { UsageViewItem } from './usageViews';

export interface UserCardOptions {
  /**
   * Searched by `toPicture` when the user's `icon` is a key rather than a picture. Where that
   * yields nothing, the kit's admin picture is drawn.
   */
  images?: object;
  /**
   * Counts as true when left out, so a card without the remove link has to pass false.
   */
  withRemoveUser?: boolean;
  userIconStyle?: StyleProp<ImageStyle>;
  removeUserContainerStyle?: StyleProp<ViewStyle>;
  removeUserTextStyle?: StyleProp<TextStyle>;
  removeUserIconStyle?: StyleProp<ImageStyle>;
}

interface UserCardProps extends PlanUser, UserCardOptions {
  /**
   * Takes no argument, so whoever draws the card has to bind the handler to the right user.
   */
  onRemoveUserPress?: () => void;
  onViewProfilePress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One user of a plan. */
export function UserCard({
  name,
  icon,
  usageData,
  withRemoveUser = true,
  ...props
}: UserCardProps) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  return (
    <View style={[shared.card, styles.card, props.containerStyle]}>
      <View style={[shared.row, styles.head]}>
        <Icon
          name={toPicture(icon, props.images) ?? getKitImages(theme.name).ic_indicators_admin}
          size={34}
          style={props.userIconStyle}
        />
        <KRText
          localize={false}
          i18nKey={name}
          style={[shared.boldText, shared.fill, styles.name]}
          testID={SohoTestKeys.PlanUserNameTitle}
        />
        {withRemoveUser && (
          <LinkButton
            title="soho_plans_plan_user_card_remove_label"
            icon={getThemeImages(theme.name).ic_Delete_Red}
            onPress={props.onRemoveUserPress}
            style={props.removeUserContainerStyle}
            textStyle={props.removeUserTextStyle}
            iconStyle={props.removeUserIconStyle}
            testID={SohoTestKeys.PlanRemoveUserBtn}
          />
        )}
      </View>
      {usageData && <UsageViewItem {...usageData} shouldShowAddUsageButton={false} />}
      <View style={shared.underlined} />
      <KRButton
        type="secondary"
        title="soho_plans_plan_user_card_view_profile_label"
        onPress={props.onViewProfilePress}
        testID={SohoTestKeys.PlanViewProfileBtn}
      />
    </View>
  );
}

/**
 * `containerStyle` comes after `card` in the style list, so a caller can override the gap and the
 * bottom margin.
 */
const styles = StyleSheet.create({
  card: { gap: 15, marginBottom: 16 },
  head: { gap: 8 },
  name: { fontSize: 18 },
});
