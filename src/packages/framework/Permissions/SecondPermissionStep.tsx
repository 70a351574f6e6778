/*
 * Shows a text and picture above two buttons, one leading to the usage access screen and one
 * leaving the step without it. The first button goes on only when the platform call reports that
 * access was granted; otherwise the step stays open and the user can try again or skip. The
 * assistant's bubble, when in use, replaces the picture and is placed through the shared hook.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { openDataUsageAccess } from '@/platform/dataUsageAccess';
import { testIds } from '../testIds';
import { StepPicture, type PermissionStepProps } from './StepPicture';
import { usePimoPlacement } from './usePimoPlacement';

/**
 * The inherited `actionTitle1` labels the button that opens the settings.
 */
interface SecondPermissionStepProps extends PermissionStepProps {
  /** Catalogue key of the button that skips the step. */
  actionTitle2?: string;
  /**
   * Called straight from the second button, without any check of the access state.
   */
  onSkipStep?: () => void;
}

/** A step that sends the user to Android's screen for access to usage data, or lets them skip it. */
export function SecondPermissionStep(props: SecondPermissionStepProps) {
  const { colors } = useTheme();
  // Read through the hook so that the buttons are measured again when the window changes, for
  // instance on rotation.
  const { width } = useWindowDimensions();
  usePimoPlacement(props);

  // The button column takes three quarters of the window but never more than the step: a window of
  // 400 gives 300, while one of 600 would give 450 and is held to the step's 350. `onNextStep`
  // hangs on `isGranted`, so coming back without access calls nothing.
  return (
    <View style={styles.step} testID={testIds.secondPermissionStepContainerView}>
      <View
        style={!props.withPimo && styles.head}
        testID={testIds.secondPermissionStepDescriptionView}
      >
        <View style={styles.textBox} testID={testIds.secondPermissionStepDescriptionTextView}>
          <KRText
            i18nKey={props.description}
            style={styles.description}
            testID={testIds.SecondPermissionStepDescription}
          />
        </View>
        <StepPicture {...props} testID={testIds.secondPermissionStepDescriptionIcon} />
      </View>
      <View
        style={[styles.buttons, { width: width * 0.75 }]}
        testID={testIds.secondPermissionStepButtonContainer}
      >
        <KRButton
          title={props.actionTitle1}
          onPress={() => openDataUsageAccess((isGranted) => isGranted && props.onNextStep?.())}
          textStyle={[styles.buttonText, { color: Colors.cardBackground }]}
          testID={testIds.OBAndroidSettings}
        />
        <KRButton
          type="secondary"
          title={props.actionTitle2}
          onPress={() => props.onSkipStep?.()}
          style={[styles.skip, { backgroundColor: colors.backgroundColor }]}
          textStyle={[styles.buttonText, { color: colors.textColorThree }]}
          testID={testIds.OBNotNowButton}
        />
      </View>
    </View>
  );
}

/**
 * The text box is kept narrow to leave room for the absolutely positioned picture. Its 237 points
 * hold while the step is at least 316 wide; below that the 75% limit takes over, so a step of 300
 * gives 225.
 */
const styles = StyleSheet.create({
  step: { width: 350, maxWidth: '100%', marginBottom: 15 },
  head: { minHeight: 123 },
  textBox: { width: 237, maxWidth: '75%', marginTop: 6.1, marginBottom: 25 },
  description: { fontFamily: Fonts.type.KorimoLt, fontSize: 24, lineHeight: 30 },
  buttons: { maxWidth: '100%' },
  buttonText: { fontSize: 18, lineHeight: 24 },
  skip: { marginTop: 16, borderWidth: 1, borderColor: Colors.brownGrey, borderRadius: 6 },
});
