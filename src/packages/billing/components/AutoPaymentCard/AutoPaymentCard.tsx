/*
 * Draws a card with a coloured state icon, a title, a switch, a description and one button. The
 * card holds no state: the icon and the switch both follow `isAutoBillActivated`. A press on the
 * switch reports the opposite of the value it had, and nothing moves until the caller passes the
 * new value back. The title also serves as the accessibility label of the switch.
 */
import { Platform, StyleSheet } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { Images } from '../../theme';
import { KrView } from '../KrView/KrView';
import { PackageCard } from '../shared/PackageCard';

interface AutoPaymentCardProps {
  /** Catalogue keys. */
  title: string;
  /**
   * Can also be text that is already translated, as in the sample, which fills its values in
   * first.
   */
  description: string;
  buttonTitle: string;
  /**
   * Called without arguments, so the press event does not reach the caller. Without a handler the
   * button is still drawn and does nothing.
   */
  onButtonPress?: () => void;
  /**
   * Left out, it counts as off: the icon is the red circle, and the first press on the switch
   * reports true.
   */
  isAutoBillActivated?: boolean;
  /** The switch moves only once the caller has changed `isAutoBillActivated`. */
  onToggleActiveStatus?: (isOn: boolean) => void;
}

/** Says whether bills are paid automatically, with a switch for it. */
export const AutoPaymentCard = ({
  title,
  description,
  buttonTitle,
  onButtonPress,
  isAutoBillActivated = false,
  onToggleActiveStatus,
}: AutoPaymentCardProps) => (
  <PackageCard style={styles.card} testID={ids.AutoPaymentCard}>
    <KrView row alignItems="center" style={styles.top} testID={ids.AutoPaymentCardTitleContainer}>
      <KrView row alignItems="center" style={styles.heading} testID={ids.AutoPaymentCardTitleView}>
        <Icon
          name={isAutoBillActivated ? Images.ic_green_circle : Images.ic_red_circle}
          size={17}
          testID={ids.autoPaymentCardIcon}
        />
        <KRText i18nKey={title} style={styles.title} testID={ids.autoPaymentCardTitleText} />
      </KrView>
      <Toggle
        size="small"
        selected={isAutoBillActivated}
        onChange={(wasOn) => onToggleActiveStatus?.(!wasOn)}
        accessibilityLabel={Translator.translate(title)}
        testID={ids.autoPaymentCardToggle}
      />
    </KrView>
    <KRText
      i18nKey={description}
      style={styles.description}
      testID={ids.autoPaymentCardDescription}
    />
    <KrView testID={ids.AutoPaymentCardButtonsContainer}>
      <KRButton
        type="secondary"
        title={buttonTitle}
        onPress={() => onButtonPress?.()}
        style={styles.button}
        textStyle={Fonts.type.bold}
        slop={6}
        testKey={ids.autoPaymentCardBtn}
      />
    </KrView>
  </PackageCard>
);

/**
 * Has to stand before the styles, which read it as the module loads. The component above may use
 * them because it runs later.
 */
const fontSize = Platform.OS === 'ios' ? 16.6 : 16;

/**
 * The heading takes the free width and its title may shrink, so a long title wraps instead of
 * pushing the switch off the card.
 */
const styles = StyleSheet.create({
  card: { marginTop: 34, paddingHorizontal: 17 },
  top: { gap: 8, marginBottom: 12 },
  heading: { flex: 1, gap: 8 },
  title: { ...Fonts.type.bold, fontSize, lineHeight: 22.9, flexShrink: 1 },
  description: { fontSize, lineHeight: 18.7, marginBottom: 16.6 },
  button: { height: 32 },
});
