/*
 * Offers switches for a few ways of presenting offers, and draws the sample that one of them turns
 * on. The two components meet only in the developer settings: each row is handed the key of a
 * setting, and the overlay reads isFullScreenEnabled from that state.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { changeData } from '@/core/store/slices/developerSettings';
import { getThemeImages } from '@/core/theme';
import { KROverlay } from '@/packages/foundation/components/KROverlay/KROverlay';
import { SettingRow } from '../rows/controlRows';
import { DeveloperSectionCard } from '../rows/DeveloperSectionCard';

/**
 * Key of the setting, title and description, in the order of the rows. The const assertion keeps
 * the keys as literal types instead of widening them to string.
 */
const techniques = [
  ['isFullScreenEnabled', 'Full screen', 'Enable Full screen view'],
  ['isBannerEnabled', 'Page banner', 'Enable Banner view in my plan'],
  ['isInlineContentEnabled', 'Inline content', 'Enable Inline content in add-ons'],
  ['isAutoBillEnabled', 'Auto billing', 'Enable Auto bill payment '],
] as const;

export const OffersSection = () => (
  <DeveloperSectionCard title="CVM techniques" icon="ic_Notification">
    {techniques.map(([setting, title, description]) => (
      <SettingRow key={setting} {...{ setting, title, description }} hasLine={false} />
    ))}
  </DeveloperSectionCard>
);

/** A sample of an offer that takes the whole screen. */
export function FullScreenOffer() {
  const dispatch = useAppDispatch();
  // Its ground is light in either theme.
  const { icGift, bgWhiteGradient } = getThemeImages('light');
  const { isFullScreenEnabled } = useAppSelector(selectDeveloperSettingsState);
  // Closing writes false to the same setting that shows the overlay, so it disappears by way of
  // the store. Pressing its button does nothing.
  return (
    <KROverlay
      isVisible={isFullScreenEnabled}
      title="cvm_overlay_title"
      description="cvm_overlay_description"
      buttonTitle="cvm_overlay_button_title"
      image={icGift}
      backgroundImage={bgWhiteGradient}
      onButtonPress={() => undefined}
      onClosePress={() => dispatch(changeData({ key: 'isFullScreenEnabled', value: false }))}
    />
  );
}
