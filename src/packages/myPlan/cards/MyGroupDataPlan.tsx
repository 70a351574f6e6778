/*
 * Shows a card with a group's usage, one row for each entry, and a button below a divider that
 * opens the group's data screen. Pictures come from the host or else from the current theme, and
 * the theme also colours the rows. Without usage data the rows are missing, but the divider and
 * the button stay.
 */
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { getThemeImages } from '@/packages/foundation/images';
import { navigationHolder } from '@/packages/foundation/navigation/navigationHolder';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import { MyPlanCard, type MyPlanCardProps } from './MyPlanCard';
import { MyPlanItem, type MyPlanItemProps } from './MyPlanItem';

export interface GroupData extends Pick<MyPlanCardProps, 'status' | 'title' | 'renewalDate'> {
  /**
   * The key identifies a row for React. It is taken out before the rest is spread, because React
   * does not pass key on as a prop and warns when it is spread. Images, indicator colour and right
   * text style are set after the spread, so a row's own values for them give way.
   */
  usageData?: (MyPlanItemProps & { key: string })[];
}

/** Data that a group shares. A host that shows it registers the route "GroupDataPlan". */
export function MyGroupDataPlan({ groupData, images }: { groupData: GroupData; images?: object }) {
  const common = useCommonStyles();
  const { name, isDark, colors } = useTheme();
  // The bar's colour is too faint for a text on a dark card.
  const figures = !isDark && { color: colors.activeColor };
  // On a dark theme figures is false, which a style list ignores, so the numbers keep the colour
  // that the row gives them. The button navigates through a shared holder, and a press does
  // nothing while that holder has no instance.
  return (
    <MyPlanCard
      status={groupData.status}
      title={groupData.title}
      renewalDate={groupData.renewalDate}
    >
      <View style={styles.block} testID={FrameworkTestKeys.MyGroupDataPlanUsageValues}>
        {groupData.usageData?.map(({ key, ...row }) => (
          <MyPlanItem
            key={key}
            {...row}
            images={images ?? getThemeImages(name)}
            percentageIndicatorSecondaryColor={colors.activeColor}
            rightTextStyle={figures}
          />
        ))}
      </View>
      <View style={common.divider} testID={FrameworkTestKeys.MyGroupDataPlanDivider} />
      <View style={styles.block}>
        <KRButton
          type="secondary"
          title="my_plan_group_data_edit_button"
          onPress={() => navigationHolder.instance?.navigate('GroupDataPlan')}
          testID={FrameworkTestKeys.GroupDataPlanBtn}
        />
      </View>
    </MyPlanCard>
  );
}

const styles = StyleSheet.create({ block: { gap: 22, paddingVertical: 20 } });
