/*
 * Lays a dimmed backdrop over its parent with a sheet at the bottom, holding the terms, a check
 * box and a continue button. It keeps no state: the tick follows `isAgreed`, a press on the box
 * only calls `onAgreeToggleChange`, and the button stays disabled until the parent passes the new
 * value back. The description is one translated sentence, cut at its placeholders so that two
 * links can be set into it.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { CheckBox } from '@/packages/foundation/components/CheckBox/CheckBox';
import { InlineLink } from '@/packages/foundation/components/InlineLink/InlineLink';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { OnBoardingTestIds as ids } from '../testIds';

export interface TermsAndConditionsProps {
  /**
   * Left out, it counts as not agreed, so the continue button starts disabled.
   */
  isAgreed?: boolean;
  onAgreeToggleChange?: (isAgreed: boolean) => void;
  onAcceptPress?: () => void;
  onTermsOnConditionPress?: () => void;
  onPrivacyPolicyPress?: () => void;
  /**
   * The style props come last in their style arrays and so win over the sheet's own styles.
   * `descriptionTextStyle` reaches the plain pieces of the sentence but not the links, which have
   * a prop each.
   */
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
  termsAndConditionTextStyle?: StyleProp<TextStyle>;
  privacyPolicyTextStyle?: StyleProp<TextStyle>;
  iAgreeTextStyle?: StyleProp<TextStyle>;
}

/** A sheet over the whole screen, which lets nobody on before they agree. */
export function TermsAndConditions({ isAgreed = false, ...props }: TermsAndConditionsProps) {
  const { colors } = useTheme();
  // The inset is padding on the sheet, not on its content, so the sheet's background also fills
  // the strip at the bottom edge of the screen.
  const { bottom } = useInsets();
  // 'A %1$s B %2$s C' gives 'A ', ' B ' and ' C'. The digits are not read: the first gap takes the
  // terms link and the second the privacy link, so a translation has to keep that order. With
  // fewer placeholders the later pieces are undefined, which `piece` accepts.
  const [before, between, after] = Translator.translate(
    'terms_and_conditions_description_text',
  ).split(/%\d\$s/);

  // The pieces are already translated, hence `localize={false}`. The first two share their test id
  // with both links, so a lookup by `TermsDescriptionTxt` finds four elements; only the last piece
  // has an id of its own.
  const piece = (text: string | undefined, testKey = ids.TermsDescriptionTxt) => (
    <KRText
      i18nKey={text}
      localize={false}
      style={[styles.text, props.descriptionTextStyle]}
      testKey={testKey}
    />
  );
  const link = (key: string, onPress?: () => void, style?: StyleProp<TextStyle>) => (
    <InlineLink
      onPress={onPress}
      style={[styles.link, { color: colors.hyperlinkFive }, style]}
      testID={ids.TermsDescriptionTxt}
    >
      {Translator.translate(key)}
    </InlineLink>
  );

  return (
    <View style={styles.backdrop} testID={ids.TermsView}>
      <View
        style={[
          styles.sheet,
          { backgroundColor: colors.quickActionBackground, paddingBottom: bottom },
        ]}
      >
        <View style={styles.content} testID={ids.TermsContent}>
          <KRText
            i18nKey="terms_and_conditions_quick_action_title"
            role="heading"
            style={[styles.title, props.titleTextStyle]}
            testKey={ids.TermsTermsTitle}
          />
          <ScrollView style={styles.scroll} testID={ids.TermsDescriptionTextScrollView}>
            <KRText style={styles.text} testKey={ids.TermsDescription}>
              {piece(before)}
              {link(
                'terms_and_conditions_hyperlink_text',
                props.onTermsOnConditionPress,
                props.termsAndConditionTextStyle,
              )}
              {piece(between)}
              {link(
                'privacy_policy_hyperlink_text',
                props.onPrivacyPolicyPress,
                props.privacyPolicyTextStyle,
              )}
              {piece(after, ids.TermsAndConditionsdescription)}
            </KRText>
          </ScrollView>
          <View style={styles.agree} testID={ids.TermsAndConditionsagreeContainer}>
            <CheckBox
              value={isAgreed}
              onValueChange={props.onAgreeToggleChange}
              accessibilityLabel={Translator.translate('terms_and_conditions_agree_title')}
              testID={ids.TermsToggle}
            />
            <KRText
              i18nKey="terms_and_conditions_agree_title"
              style={[styles.text, props.iAgreeTextStyle]}
              testKey={ids.TermsToggleLabel}
            />
          </View>
          <KRButton
            title="terms_and_conditions_continue_button"
            disabled={!isAgreed}
            onPress={props.onAcceptPress}
            style={styles.button}
            testKey={ids.TermsContinueButton}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The description scrolls once it is higher than 150: at a line height of 22.9, six lines take
 * 137.4 and fit, while seven take 160.3.
 */
const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'flex-end',
    backgroundColor: Colors.blackRGBA(0.7),
  },
  sheet: { borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  content: { marginHorizontal: 16, marginTop: 32, marginBottom: 43.5 },
  title: { ...Fonts.type.bold, fontSize: 16.6, letterSpacing: -0.27 },
  scroll: { maxHeight: 150, marginVertical: 20 },
  text: { fontSize: 16.6, lineHeight: 22.9 },
  link: { fontSize: 20 },
  agree: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: { marginTop: 49 },
});
