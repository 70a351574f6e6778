/*
 * Shows a story's icon, the texts of its current page and a close button. The icon and the end of
 * the offer come from the story, the texts from the page, so paging within a story changes only
 * the texts. When the countdown finishes, the header switches to the expired text by itself and
 * then informs its parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { findPicture, Images } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { HomepageAssets } from '../assets';
import { CountDown } from './CountDown';
import { StoryType, type StoryPage, type StoryRecord } from './story';

interface StoryViewerHeaderProps {
  story: StoryRecord;
  child: StoryPage;
  onClose: () => void;
  onSecondLevelCountDownFinished: () => void;
}

export function StoryViewerHeader({
  story: { type, expireDate },
  child,
  onClose,
  onSecondLevelCountDownFinished,
}: StoryViewerHeaderProps) {
  // Starts as false at each mounting, even for an offer already over; only the callback from
  // `CountDown` sets it.
  const [hasExpired, setExpired] = useState(false);
  // Looked up by the story's type; a type without a picture gets no badge, and the texts move to
  // the left.
  const icon = findPicture(HomepageAssets, type);

  // The flag replaces the description together with the `CountDown` inside it, so the timer is
  // unmounted once it has finished. The parent hears of it in the same call and need not pass
  // anything back for the text to change.
  function expire() {
    setExpired(true);
    onSecondLevelCountDownFinished();
  }

  // The title stays after expiry. A timer needs both the countdown type and an end: the end is
  // compared with `undefined`, so a timestamp of 0 still counts, while an end on a story of
  // another type is ignored.
  return (
    <View style={styles.row}>
      {!!icon && (
        <View style={styles.badge} testID="SecondLevelHeaderIcon">
          <Icon name={icon} size={18} />
        </View>
      )}
      <View style={styles.texts}>
        <KRText i18nKey={child.title} style={[styles.text, Fonts.type.bold]} />
        {hasExpired ? (
          <KRText
            i18nKey="story_offer_expired"
            style={styles.text}
            testID={`SecondLevelHeaderTimerExpired-${child.id}`}
          />
        ) : (
          <View style={styles.description} testID={`SecondLevelHeaderDescription-${child.id}`}>
            <KRText i18nKey={child.description} style={styles.text} />
            {type === StoryType.countdown && expireDate !== undefined && (
              <CountDown
                expireDate={expireDate}
                withUnit
                timerLabelStyle={styles.text}
                onCountDownFinished={expire}
              />
            )}
          </View>
        )}
      </View>
      <Touchable
        role="button"
        aria-label={Translator.translate('spoken_close')}
        dims={false}
        slop={10}
        onPress={onClose}
        testID="CloseButton"
      >
        <Icon name={Images.ic_close_white} size={24} />
      </Touchable>
    </View>
  );
}

/**
 * `texts` takes the free width and so pushes the close button to the right edge; `text` may
 * shrink, so long words wrap beside the timer.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12 },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 2 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 18, color: Colors.white },
  description: { flexDirection: 'row', alignItems: 'baseline', gap: 3 },
});
