/*
 * Samples of a whole screen with a header and subheader: loaded, loading and failed. They differ
 * only in the subheader's props.
 */
import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { KRText } from '../KRText/KRText';
import { KRScreen, type KRScreenProps } from './KRScreen';

/**
 * The given props are spread last and so win over the common ones.
 */
function screen(props: Partial<KRScreenProps>) {
  const Screen: Sample = ({ report }) => (
    <KRScreen
      title="My plan"
      showBack
      onBack={report('onBack')}
      onClose={report('onClose')}
      withSubHeader
      subHeaderTitle="Your credit"
      subHeaderSubTitle="320 Kč"
      {...props}
    >
      <KRText style={{ margin: 16 }}>What the screen shows</KRText>
    </KRScreen>
  );
  // A property of the component itself, so it is set before the sample is returned.
  Screen.fillsScreen = true;
  return Screen;
}

export const Loaded = screen({ subHeaderDescription: 'Valid until 31. 5.' });
export const Loading = screen({ isHeaderLoading: true });
export const Failed = screen({
  isSubHeaderError: true,
  subHeaderErrorSecondIcon: Images.ic_RefreshRed,
});
