/*
 * Shows a title above a subtitle, which takes its colour from the current theme. The test ids of
 * the box and of both texts are the given testID with a suffix, so without one only the suffixes
 * remain.
 */
import { View, type ViewStyle } from 'react-native';

import { Metrics, useThemeColors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';

interface ServiceCardHeaderProps {
  /** Catalogue keys. */
  title: string;
  subtitle: string;
  testID?: string;
}

const header: ViewStyle = { gap: Metrics.smallMargin, marginVertical: Metrics.smallMargin };

export const ServiceCardHeader = ({ title, subtitle, testID = '' }: ServiceCardHeaderProps) => (
  <View style={header} testID={`${testID}_section_header`}>
    <KRGText i18nKey={title} billingBigger bold testKey={`${testID}_section_header_title`} />
    <KRGText
      i18nKey={subtitle}
      regular
      lineHeight={20}
      color={useThemeColors().textInput.default.baseColor}
      testKey={`${testID}_section_header_subtitle`}
    />
  </View>
);
