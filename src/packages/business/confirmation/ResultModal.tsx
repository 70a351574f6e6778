/*
 * Lays out a result over the whole screen: an optional picture, the title, up to three further
 * lines and one or two buttons. It keeps no state and closes nothing itself; the owner reacts to
 * the handlers and changes `isVisible`. The page scrolls when the texts outgrow it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FullScreenLayer } from '@/packages/foundation/components/FullScreenLayer/FullScreenLayer';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';

/** The texts are catalogue keys. */
export interface ResultModalProps {
  isVisible?: boolean;
  renderBeforeTitle?: () => ReactNode;
  /**
   * Also read out as the label of the layer. Without it the title element is still drawn, with an
   * empty key.
   */
  title?: string;
  description?: string;
  descriptionPlaceHolders?: KRTextProps['placeHolders'];
  subtitle?: string;
  /** Fill the extra text too. */
  subtitlePlaceHolders?: KRTextProps['placeHolders'];
  extraText?: string;
  primaryBtnTitle?: string;
  onPrimaryBtnPress?: () => void;
  /**
   * On unless set to false, so a caller with one button has to switch it off.
   */
  withSecondaryButton?: boolean;
  secondaryBtnTitle?: string;
  onSecondaryBtnPress?: () => void;
  /** The device's back action and Escape. */
  onRequestClose?: () => void;
}

/** Tells over the whole screen how an action went. */
export function ResultModal({
  title = '',
  withSecondaryButton = true,
  ...props
}: ResultModalProps) {
  const theme = useTheme();
  const { text } = sharedStyles(theme);
  // The content keeps clear of the device's edges: a bottom inset of 34 makes a padding of 58,
  // while the top takes its inset alone.
  const { top, bottom } = useInsets();
  // `!!` turns an empty key into false, because a bare string must not stand directly in a `View`.
  // A line without a key therefore takes no room and adds no gap.
  const line = (key?: string, placeHolders?: KRTextProps['placeHolders'], testID?: string) =>
    !!key && (
      <KRText
        i18nKey={key}
        placeHolders={placeHolders}
        style={[text, styles.centred]}
        testID={testID}
      />
    );

  return (
    <FullScreenLayer
      isVisible={props.isVisible}
      animationType="none"
      aria-label={Translator.translate(title)}
      onRequestClose={props.onRequestClose}
    >
      <ScrollView
        alwaysBounceVertical={false}
        style={{ backgroundColor: theme.colors.backgroundColor }}
        contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom + 24 }]}
      >
        <View style={styles.message}>
          {props.renderBeforeTitle?.()}
          <KRText
            i18nKey={title}
            style={[text, styles.centred, styles.title]}
            testID={SohoTestKeys.ResultModalSuccessfulTitle}
          />
          {line(
            props.description,
            props.descriptionPlaceHolders,
            SohoTestKeys.ResultModalSuccessfulDescription,
          )}
          {line(
            props.subtitle,
            props.subtitlePlaceHolders,
            SohoTestKeys.ResultModalSuccessfulSubTitle,
          )}
          {line(props.extraText, props.subtitlePlaceHolders)}
        </View>
        <KRButton
          title={props.primaryBtnTitle}
          onPress={props.onPrimaryBtnPress}
          testID={SohoTestKeys.ResultModalSuccessfulPrimaryBtn}
        />
        {withSecondaryButton && (
          <KRButton
            type="secondary"
            title={props.secondaryBtnTitle}
            onPress={props.onSecondaryBtnPress}
            testID={SohoTestKeys.ResultModalSuccessfulSecondaryButton}
          />
        )}
      </ScrollView>
    </FullScreenLayer>
  );
}

/**
 * Both `flexGrow` values are needed: the page grows to the height of the screen, and the message
 * takes the room left over, which centres the texts and keeps the buttons at the bottom. Content
 * taller than the screen stretches the page, and the buttons scroll along with it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, paddingHorizontal: 16 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 24,
  },
  centred: { textAlign: 'center' },
  title: { ...Fonts.type.bold, fontSize: 28, lineHeight: 34 },
});
