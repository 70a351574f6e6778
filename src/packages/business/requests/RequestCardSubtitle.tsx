import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';

interface RequestCardSubtitleProps {
  /** Both are catalogue keys or ready texts. */
  firstPart?: string;
  secondPart?: string;
  firstPartStyle?: StyleProp<TextStyle>;
  secondPartStyle?: StyleProp<TextStyle>;
}

/** A line of two parts, such as a price and its period, for under the title of a request card. */
export function RequestCardSubtitle(props: RequestCardSubtitleProps) {
  const { text } = sharedStyles(useTheme());
  return (
    <View style={styles.line} testID={SohoTestKeys.RequestsCardMainSubtitle}>
      <KRText
        i18nKey={props.firstPart}
        style={[text, props.firstPartStyle]}
        testID={SohoTestKeys.RequestsCardMainSubtitleFirstPart}
      />
      <KRText
        i18nKey={props.secondPart}
        style={[text, props.secondPartStyle]}
        testID={SohoTestKeys.RequestsCardMainSubtitleSecondPart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
});
