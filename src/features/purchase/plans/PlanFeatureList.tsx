/*
 * Renders the body of an open plan card: a row for each feature and below them the button that
 * chooses the plan. The feature block grows, so the button stays at the bottom when the card is
 * taller than its content. No state is kept here, and the caller decides through `handleOnPress`
 * what choosing means.
 */
import { StyleSheet, View } from 'react-native';

import { Fonts, Metrics, useTheme } from '@/core/theme';
import { PrimaryButton } from '@/core/ui/Buttons/Buttons';
import type { OfferingFeature } from '@/graphql/model/purchaseList';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';

interface PlanFeatureListProps {
  features: readonly OfferingFeature[];
  buttonTitle: string;
  handleOnPress: () => void;
  /**
   * Used only for the button's test ID: 'Plus' gives `selectPlan-Plus`.
   */
  planName?: string;
}

/** What a plan includes, and the button that chooses it. */
export function PlanFeatureList({
  features,
  buttonTitle,
  handleOnPress,
  planName = '',
}: PlanFeatureListProps) {
  // Selects one of two icons. A feature needs the addresses of both, and if either is missing its
  // row has no icon in either theme.
  const { isDark } = useTheme();
  return (
    <View style={styles.block}>
      <View style={styles.features}>
        {features.map(({ name, icon, darkIcon }, position) => (
          <View key={position} style={styles.feature} testID={`feature-${position}`}>
            {!!icon.uri && !!darkIcon.uri && <Icon name={isDark ? darkIcon : icon} size={24} />}
            {!!name && (
              <KRText type="primary" localize={false} i18nKey={name} style={styles.name} />
            )}
          </View>
        ))}
      </View>
      <PrimaryButton
        title={buttonTitle}
        onPress={handleOnPress}
        style={styles.button}
        testKey={`selectPlan-${planName}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, padding: Metrics.QMA12.horizontalPadding },
  features: { flexGrow: 1, minHeight: 110, gap: 12 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, fontSize: Fonts.size.regular, lineHeight: 22 },
  button: { width: '100%', marginTop: Metrics.QMA12.verticalMargin, marginBottom: 0 },
});
