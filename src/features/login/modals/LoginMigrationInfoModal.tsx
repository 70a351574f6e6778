/*
 * Shows an icon, a heading, two paragraphs with bold parts, the numbered steps and one button that
 * closes the modal. The texts are named by catalogue keys, and those of the steps are built from
 * the step numbers. The sheet takes its height from the window, and what does not fit scrolls
 * inside it.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ModalBodyProps } from '@/core/modals/useModal';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { OrderedList } from './OrderedList';

/**
 * Step 2, for example, gets the id migrationInfoStep2 and the keys migration_info_step2_title and
 * migration_info_step2_description. A further step needs its number here and both texts in the
 * catalogue.
 */
const LIST_DATA = [1, 2, 3].map((step) => ({
  id: `migrationInfoStep${step}`,
  title: `migration_info_step${step}_title`,
  description: `migration_info_step${step}_description`,
}));

const ICON_SIZE = 105;

/** Explains the way from the old login to the one by e-mail and code. */
export default function LoginMigrationInfoModal({ closeModal }: ModalBodyProps) {
  const { colors } = useTheme();
  const { icMailHi } = useThemeImages();
  // A window 800 high gives a sheet of 640. The fixed height bounds the ScrollView, so long texts
  // scroll instead of stretching the sheet.
  const height = useWindowDimensions().height * 0.8;

  return (
    <View
      style={{ height, backgroundColor: colors.cardBackgroundColor }}
      testID="MigrationInfoModal"
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name={icMailHi} size={ICON_SIZE} />
        <KRGText QMA12H3Bold textAlign="center" i18nKey="migration_info_modal_heading" />
        <KRGText QMA12CardSectionTitle textAlign="center">
          <KRGText QMA12CardSectionTitle i18nKey="migration_info_modal_description_part1_1" />
          <KRGText QMA12BoldSectionTitle i18nKey="migration_info_modal_description_part1_bold" />
          <KRGText QMA12CardSectionTitle i18nKey="migration_info_modal_description_part1_2" />
        </KRGText>
        <KRGText QMA12CardSectionTitle textAlign="center">
          <KRGText QMA12CardSectionTitle i18nKey="migration_info_modal_description_part2" />
          <KRGText QMA12BoldSectionTitle i18nKey="migration_info_modal_description_part2_bold" />
        </KRGText>
        <OrderedList data={LIST_DATA} />
        <ModalPrimaryButton
          title="migration_info_modal_btn"
          testKey="primaryBtn"
          onPress={closeModal}
          style={styles.button}
        />
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow lets short content fill the sheet, and the automatic margin then takes the free space
 * and pushes the button to the bottom. Where the content is higher than the sheet, no space is
 * left over and the button simply follows the list.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: Metrics.QMA12.verticalMargin },
  button: { marginTop: 'auto' },
});
