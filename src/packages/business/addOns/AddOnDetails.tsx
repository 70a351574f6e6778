import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { useTheme } from '@/packages/foundation/themes';
import { AddOnDetailsView, type AddOnDetailsViewProps } from './AddOnDetailsView';
import {
  getPrimaryButtonTitle,
  getQAModeOnPrimaryButtonPress,
  getQAModeOnSecondaryButtonPress,
  getSecondaryButtonTitle,
} from './addOnModes';

export interface AddOnDetailsProps extends Omit<
  AddOnDetailsViewProps,
  'onPrimaryButtonPress' | 'onSecondaryButtonPress'
> {
  krScreenProps?: KRScreenProps;
  /** Both are told after the question has been opened. */
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

/** The screen of one add-on. For the two modes of a request the host brings the button's title and the `QAConfig`. */
export const AddOnDetails = ({
  krScreenProps,
  onPrimaryButtonPress,
  onSecondaryButtonPress,
  ...view
}: AddOnDetailsProps) => (
  <KRScreen
    withHeader={false}
    containerStyle={{ backgroundColor: useTheme().colors.backgroundColor }}
    {...krScreenProps}
  >
    <AddOnDetailsView
      getPrimaryButtonTitle={getPrimaryButtonTitle}
      getSecondaryButtonTitle={getSecondaryButtonTitle}
      {...view}
      onPrimaryButtonPress={(mode, open) => {
        open(getQAModeOnPrimaryButtonPress(mode));
        onPrimaryButtonPress?.();
      }}
      onSecondaryButtonPress={(mode, open) => {
        const action = getQAModeOnSecondaryButtonPress(mode);
        if (action) open(action);
        onSecondaryButtonPress?.();
      }}
    />
  </KRScreen>
);
