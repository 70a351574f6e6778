/*
 * Shows the add-on components together on one page with made-up data, for looking at them by eye.
 * Presses go to the sample's report function under the name of the handler, and the theme's images
 * are passed down so that icon names can be resolved.
 */
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages, Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { useTheme } from '@/packages/foundation/themes';
import { AddOnsExtraData, AddOnsInlineContent, AddonsItemLoading, AddOnsList, Row } from '.';

const addOns = ['Extra 5 GB', 'Calls abroad'].map((name) => ({
  id: name,
  name,
  icon: 'ic_rewards',
}));
/**
 * The index makes the amounts differ: 500, 400 and 300.
 */
const rows = ['Data', 'Roaming data', 'Shared data'].map((label, index) => ({
  icon: 'ic_rewards',
  label,
  amount: 500 - 100 * index,
  unit: 'MB',
}));

export const All: Sample = ({ report }) => {
  // Taken by the name of the current theme, so the sample's icons change along with it; the
  // right-hand picture of the offer comes from the common images instead.
  const images = getThemeImages(useTheme().name);
  return (
    <>
      <AddOnsList
        data={addOns}
        images={images}
        renderCardBody={() => <KRText>99 Kč</KRText>}
        onItemPress={report('onItemPress')}
      />
      <AddonsItemLoading />
      <AddOnsInlineContent
        id="music"
        leftIcon={images.ic_rewards}
        rightIcon={Images.background_grey_bg_video}
        title="Music"
        subtitle="49 Kč"
        description="Listen without using your data."
        buttonTitle="Buy"
        onButtonPress={report('onButtonPress')}
      />
      <AddOnsExtraData isExpanded showMoreData={rows} images={images} />
      <Row>
        <KRText>Valid until</KRText>
        <KRText>31. 1.</KRText>
      </Row>
    </>
  );
};
