/*
 * Draws the top of a product card: picture, title, name and, if given, what the product is
 * connected via. A pencil appears when the header has onEditPress, hideEditIcon is not set and the
 * nickname flag is on. RenameButton keeps the open state of the rename sheet, so each card has its
 * own sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SheetNotLoaded } from '@/core/modals/SheetNotLoaded';
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { Fonts, Metrics, useThemeImages } from '@/core/theme';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { Translator } from '@/packages/foundation/services/translator';
import type { ProductSelectorItem } from './productSelectorItem';

/**
 * The sheet comes in through a dynamic import, so it can fail to arrive. The failure sheet gets
 * the same isVisible and onClose, which lets it be closed like the real one, and a retry besides.
 */
const RenameProductModal = loadLater(() => import('./RenameProductModal'), {
  failure: (retry, { isVisible, onClose }) => (
    <SheetNotLoaded isVisible={isVisible} closeModal={onClose} onRetry={retry} />
  ),
});

/**
 * The title may be a catalogue key, so it is translated before the sheet receives it as a product
 * name.
 */
function RenameButton({ title, testID }: { title: string; testID: string }) {
  const { icQMA12EditRed } = useThemeImages();
  // Three states: undefined until the first press, so that no card mounts the sheet unasked; then
  // true or false. After closing, the sheet stays mounted with isVisible false.
  const [isOpen, setOpen] = useState<boolean>();
  // The flag is read after the other hooks and no hook follows the early return, so their order is
  // the same whether the flag is on or off.
  if (!useFeatureFlag(FeatureFlagEnum.BPU_1176_NICKNAMES)) return null;
  return (
    <>
      <Touchable
        role="button"
        aria-label={Translator.translate('rename_product_model_quick_action_menu_title')}
        onPress={() => setOpen(true)}
        slop={12}
        style={styles.rename}
        testID={`${testID}_edit_icon_btn`}
      >
        <Icon name={icQMA12EditRed} size={Metrics.icons.small} testID={`${testID}_edit_icon`} />
      </Touchable>
      {isOpen !== undefined && (
        <RenameProductModal
          isVisible={isOpen}
          productName={Translator.translate(title)}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

type HeaderProps = Pick<ProductSelectorItem, 'header' | 'hideEditIcon'> & { testID: string };

export function ProductCardHeader({ header, hideEditIcon, testID }: HeaderProps) {
  const images = useThemeImages();
  // The image is a key into the theme's pictures, not a picture itself. onEditPress is only tested
  // for presence here; a press on the pencil opens the sheet and does not call it.
  const { title, name, image, connectedVia, onEditPress } = header;
  return (
    <View style={styles.header} testID={`${testID}_card_header_container`}>
      {image && (
        <Icon
          name={images[image]}
          size={Metrics.images.large}
          resizeMode="contain"
          testID={`${testID}_header_icon`}
        />
      )}
      <View style={styles.texts}>
        <FittedText i18nKey={title} style={styles.title} testID={`${testID}_card_header_title`} />
        <FittedText
          i18nKey={name}
          style={Fonts.style.QMA12H3}
          testID={`${testID}_card_header_name`}
        />
        {!!connectedVia && (
          <View style={styles.connection}>
            <KRText
              i18nKey="product_selector_product_card_title"
              style={styles.small}
              testID={`${testID}_product_selector_product_card_title`}
            />
            <KRText
              i18nKey={connectedVia}
              style={[styles.small, Fonts.type.bold]}
              testID={`${testID}_product_selector_product_card_subtitle`}
            />
          </View>
        )}
      </View>
      {onEditPress && !hideEditIcon && <RenameButton title={title} testID={testID} />}
    </View>
  );
}

/**
 * The header centres its children vertically; the rename style lifts the pencil out of that to the
 * top edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: Fonts.size.regular, lineHeight: 22 },
  connection: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  small: { fontSize: Fonts.size.small, lineHeight: 16 },
  rename: { alignSelf: 'flex-start' },
});
