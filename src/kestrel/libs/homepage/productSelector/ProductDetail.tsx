/*
 * Draws one detail of a product in the layout that its type asks for. ProductDetail looks the
 * layout up in a table and passes the whole row on; each layout takes the fields it needs and
 * builds its test ids from the row's testID. Heading, RowIcon and Bar are the pieces that layouts
 * share.
 */
import { StyleSheet, View } from 'react-native';

import { Fonts, Metrics, useTheme, useThemeImages } from '@/core/theme';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { PercentageIndicator } from '@/packages/foundation/components/PercentageIndicator/PercentageIndicator';
import { ProductDetailType, type ProductDetailRow } from './productSelectorItem';

type RowProps = ProductDetailRow & { testID?: string };

/**
 * The name is a key into the theme's pictures. Without one nothing is drawn and the text beside it
 * moves up to the edge.
 */
function RowIcon({ iconName, testID }: Pick<RowProps, 'iconName' | 'testID'>) {
  const images = useThemeImages();
  return iconName && <Icon name={images[iconName]} size={Metrics.icons.small} testID={testID} />;
}

/**
 * The container id comes separately because the layouts name it differently: Normal adds a suffix
 * to the header id, Service uses the header id itself.
 */
const Heading = ({ iconName, title, testID, containerId }: RowProps & { containerId: string }) => (
  <View style={styles.line} testID={containerId}>
    <RowIcon iconName={iconName} testID={`${testID}_icon`} />
    <FittedText i18nKey={title} style={styles.title} testID={`${testID}_title`} />
  </View>
);

/**
 * A usage of 0 draws no bar, just like a missing one. The double negation matters: a bare 0 would
 * be returned as a child, and React Native does not allow a number outside a text.
 */
const Bar = ({ usage, color, testID }: RowProps) =>
  !!usage && (
    <PercentageIndicator
      value={usage}
      color={color}
      animate
      animationType="scaleUp"
      containerStyle={styles.bar}
      testID={testID}
    />
  );

/**
 * Balance and detail are passed as children, not as i18nKey as in the other layouts. Either is
 * left out when empty.
 */
function Normal(row: RowProps) {
  const id = `${row.testID}_normal_content`;
  return (
    <>
      <Heading {...row} testID={`${id}_header`} containerId={`${id}_header_container`} />
      {!!row.balance && (
        <KRText style={styles.balance} testID={`${id}_balance`}>
          {row.balance}
        </KRText>
      )}
      {!!row.detail && (
        <FittedText style={styles.detail} testID={`${id}_detail`}>
          {row.detail}
        </FittedText>
      )}
      <Bar {...row} testID={`${id}_usage`} />
    </>
  );
}

/**
 * Shows icon, detail and bar; a title or balance in the row is not drawn.
 */
function Centered(row: RowProps) {
  const id = `${row.testID}_centered_content`;
  return (
    <>
      <View style={styles.centered} testID={`${id}_container`}>
        <RowIcon iconName={row.iconName} testID={`${id}_icon`} />
        <KRText i18nKey={row.detail} style={styles.detail} testID={`${id}_detail`} />
      </View>
      <Bar {...row} testID={`${id}_usage`} />
    </>
  );
}

const Message = ({ detail, testID }: RowProps) => (
  <KRText i18nKey={detail} style={styles.message} testID={`${testID}_message`} />
);

/**
 * Both flags count as true when absent, so only an explicit false for isConnected brings the
 * disconnected icon. With an empty balance there is no status icon either. The two flags are taken
 * out of the row before it is spread into Heading.
 */
function Service({ isConnected = true, showStatusIcon = true, ...row }: RowProps) {
  const { icConnected, icDisconnected } = useThemeImages();
  const color = useTheme().colors.customText.gray;
  const id = `${row.testID}_service_content`;
  return (
    <>
      <Heading {...row} testID={`${id}_header`} containerId={`${id}_header`} />
      <FittedText i18nKey={row.detail} style={styles.detail} testID={`${id}_detail`} />
      <View style={styles.line} testID={`${id}_device`}>
        {showStatusIcon && !!row.balance && (
          <Icon
            name={isConnected ? icConnected : icDisconnected}
            size={8}
            testID={`${id}_status_icon`}
          />
        )}
        <KRText
          i18nKey={row.balance}
          numberOfLines={2}
          style={[styles.note, { color }]}
          testID={`${id}_balance`}
        />
      </View>
    </>
  );
}

/**
 * A type that maps to undefined draws no content, but its view still takes a share of the card's
 * width.
 */
const layouts = {
  [ProductDetailType.NORMAL]: Normal,
  [ProductDetailType.CENTERED]: Centered,
  [ProductDetailType.MESSAGE]: Message,
  [ProductDetailType.SERVICE]: Service,
  [ProductDetailType.TARVO_TARIFF]: undefined,
};

export function ProductDetail(row: RowProps) {
  // The capital letter is needed: JSX would read a lowercase name as a built-in element.
  const Layout = layouts[row.type];
  return (
    <View style={styles.row} testID={`detail-${row.type}`}>
      {Layout && <Layout {...row} />}
    </View>
  );
}

/**
 * With flex 1 the rows of a card share its width evenly, so of two details each gets half, less
 * the gap.
 */
const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  centered: { alignItems: 'center', gap: 4 },
  title: { ...Fonts.type.bold, fontSize: Fonts.size.medium, lineHeight: 20, flexShrink: 1 },
  balance: { ...Fonts.type.bold, ...Fonts.style.QMA12H3 },
  detail: { fontSize: Fonts.size.regular, lineHeight: 22 },
  message: { fontSize: Fonts.size.biggerText, lineHeight: 24 },
  note: { fontSize: Fonts.size.medium, lineHeight: 18, flexShrink: 1 },
  bar: { marginTop: 2 },
});
