/*
 * Draws the two pages that ask for background location: a short request and a longer explanation
 * with a picture of the setting. `LocationPages` holds which one is open and gives both the same
 * callbacks, while `Reasons` and `Link` are the parts they share. Nothing here checks or requests
 * a permission; presses go up to the owner, which also decides when the pages disappear. Texts are
 * passed as catalogue keys.
 */
import { useState } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages as getIllustrations } from '@/packages/foundation/featureTheme/images';
import { getThemeImages } from '@/packages/foundation/images';
import { useTheme } from '@/packages/foundation/themes';
import { OverlayButton } from '../OverlayFrame/OverlayButton';
import { OverlayFrame } from '../OverlayFrame/OverlayFrame';
import { testIds } from '../testIds';
import { styles } from './styles';

/**
 * None of these callbacks changes the page shown here. After a press on settings the pages stay
 * until the owner removes them, which the overlay does once its request has ended.
 */
interface LocationPagesProps {
  onSettingsPress: () => void;
  onDismiss: () => void;
  onPrivacyPolicyPress: () => void;
}

/**
 * The upper part of both pages: illustration, heading, description and a list of ticked hints. It
 * returns a fragment, so its parts are laid out directly in the scrolling content, next to what
 * the page adds below them.
 */
function Reasons({
  title,
  description,
  hints,
}: {
  title: string;
  description: string;
  /**
   * Catalogue keys in the order they are drawn. Each also serves as the React key of its row, so a
   * list must not hold the same one twice.
   */
  hints: string[];
}) {
  // The theme's name picks the pictures from two separate sets: the illustration comes from the
  // feature theme, the tick from the general images.
  const { name } = useTheme();
  return (
    <>
      <Icon name={getIllustrations(name).icNetwork} size={101} style={styles.picture} />
      <KRText i18nKey={title} role="heading" style={styles.title} />
      <KRText i18nKey={description} style={styles.description} />
      <View style={styles.hints}>
        {hints.map((hint) => (
          <View key={hint} style={styles.hint}>
            <Icon name={getThemeImages(name).ic_tick_solved} size={24} />
            <KRText i18nKey={hint} style={styles.hintText} testID={testIds.BLOHintItemText} />
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * A text that acts as a button. Everything but `text` goes on to `Touchable`, so `style` places
 * the touchable area and not the text inside it.
 */
function Link({
  text,
  ...touch
}: {
  text: string;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  testID?: string;
}) {
  // The colour comes from the theme at render time, which is why it is not part of the static
  // styles.
  const color = useTheme().colors.hyperlinkFive;
  return (
    <Touchable role="button" slop={12} {...touch}>
      <KRText i18nKey={text} style={[styles.line, { color }]} />
    </Touchable>
  );
}

/**
 * The first page. Its "learn more" link only turns the page, while "not now" dismisses the whole
 * overlay.
 */
const RequestPage = ({
  onSettingsPress,
  onDismiss,
  onLearnMore,
}: LocationPagesProps & { onLearnMore: () => void }) => (
  <>
    <Reasons
      title="background_location_overlay_title"
      description="background_location_overlay_description"
      hints={['background_location_overlay_first_hint', 'background_location_overlay_second_hint']}
    />
    <Link
      text="background_location_overlay_learn_more"
      onPress={onLearnMore}
      style={styles.learnMore}
    />
    <KRText
      i18nKey="background_location_overlay_go_to_settings_label"
      style={[styles.line, styles.afterLink]}
    />
    <KRText
      i18nKey="background_location_overlay_allow_all_the_time_label"
      style={[styles.line, styles.choice]}
    />
    <KRButton
      title="background_location_overlay_go_to_settings_button_text"
      onPress={onSettingsPress}
      style={styles.settings}
      testID={testIds.BLOInitialScreenSettingsButton}
    />
    <KRButton
      type="secondary"
      title="background_location_overlay_not_now_button_text"
      onPress={onDismiss}
      style={styles.notNow}
      testID={testIds.BLOInitialScreenNotNowButton}
    />
  </>
);

/**
 * The second page, which explains how to change the setting. It has no "not now" button, so it is
 * left through the header or with the settings button. The privacy policy link leaves the page
 * open.
 */
function DetailsPage({ onSettingsPress, onPrivacyPolicyPress }: LocationPagesProps) {
  const { icTutorial } = getIllustrations(useTheme().name);
  return (
    <>
      <Reasons
        title="background_location_overlay_details_title"
        description="background_location_overlay_details_description"
        hints={[
          'background_location_overlay_details_first_hint',
          'background_location_overlay_details_second_hint',
          'background_location_overlay_details_third_hint',
        ]}
      />
      <KRText
        i18nKey="background_location_overlay_details_how_to_turn_on"
        role="heading"
        style={[styles.title, styles.howTo]}
      />
      <KRText
        i18nKey="background_location_overlay_details_go_to_settings_label"
        style={[styles.line, styles.afterHeading]}
      />
      <KRText
        i18nKey="background_location_overlay_details_allow_all_the_time_label"
        style={[styles.line, styles.choice]}
      />
      <Icon name={icTutorial} resizeMode="contain" style={styles.tutorial} />
      <KRButton
        title="background_location_overlay_details_go_to_settings_button_text"
        onPress={onSettingsPress}
        style={styles.settings}
        testID={testIds.BLODetailsScreenSettingsButton}
      />
      <Link
        text="background_location_overlay_details_privacy_policy_label"
        onPress={onPrivacyPolicyPress}
        style={styles.policy}
        testID={testIds.BLODetailsScreenPrivacyPolicyText}
      />
    </>
  );
}

/** The request and its explanation, one at a time. */
export function LocationPages(props: LocationPagesProps) {
  // Starts with the request on every mount. The overlay unmounts the pages when it is dismissed,
  // so the explanation is never the first thing shown on a return.
  const [isExplaining, setIsExplaining] = useState(false);
  // Serves both directions: "learn more" goes forward, the back button and `onBack` return.
  const turnPage = () => setIsExplaining(!isExplaining);

  // Going back from the explanation leads to the request, and from the request it dismisses. The
  // key changes with the page, which mounts a new `ScrollView`; without it the explanation would
  // open at the scroll position of the request. The empty `View` takes the place of the back
  // button, because the header spreads its children apart and a lone close button would move to
  // the start.
  return (
    <OverlayFrame
      isVisible
      label="background_location_overlay_title"
      onBack={isExplaining ? turnPage : props.onDismiss}
    >
      <ScrollView key={String(isExplaining)} testID={testIds.BLOScrollView}>
        <View style={styles.header}>
          {isExplaining ? (
            <OverlayButton kind="back" onPress={turnPage} testID={testIds.BLOHeaderBackIcon} />
          ) : (
            <View />
          )}
          <OverlayButton
            kind="close"
            onPress={props.onDismiss}
            testID={testIds.BLOHeaderCloseIcon}
          />
        </View>
        {isExplaining ? (
          <DetailsPage {...props} />
        ) : (
          <RequestPage {...props} onLearnMore={turnPage} />
        )}
      </ScrollView>
    </OverlayFrame>
  );
}
