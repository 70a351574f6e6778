/*
 * Shows the sheet in its two types, each inside an `Opener` that holds its visibility. The sheet
 * does not hide itself, so `close` goes in as `toggleModal` for the cross to call.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { KRText } from '../KRText/KRText';
import { QuickActionMenu } from './QuickActionMenu';

export const Primary: Sample = () => (
  <Opener>
    {(isVisible, close) => (
      <QuickActionMenu isVisible={isVisible} toggleModal={close} title="Top up">
        <KRText type="secondary">One short task.</KRText>
      </QuickActionMenu>
    )}
  </Opener>
);

/**
 * The arrow and the device's back action both go to `onBackButtonPress`, which here just reports;
 * the cross is what closes this sheet.
 */
export const Secondary: Sample = ({ report }) => (
  <Opener>
    {(isVisible, close) => (
      <QuickActionMenu
        type="secondary"
        isVisible={isVisible}
        toggleModal={close}
        title="Top up"
        isBackButton
        onBackButtonPress={report('onBackButtonPress')}
      >
        <KRText>One short task.</KRText>
      </QuickActionMenu>
    )}
  </Opener>
);
