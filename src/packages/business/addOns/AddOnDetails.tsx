import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { useTheme } from '@/packages/foundation/themes';
import { AddOnDetailsView, type AddOnDetailsViewProps } from './AddOnDetailsView';
import type { AddOnMode } from './addOnRecords';

export interface AddOnDetailsProps extends Omit<
  AddOnDetailsViewProps,
  'onPrimaryButtonPress' | 'onSecondaryButtonPress'
> {
  krScreenProps?: KRScreenProps;
  /** Both are told after the question has been opened. */
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

type Titles = Partial<Record<AddOnMode, string>>;

const primaryTitles: Titles = {
  REMOVE: 'soho_addons_remove_addon_button_apply_changes_label',
  BUY: 'soho_addons_buy_addon_button_buy_this_addon_label',
};
const secondaryTitles: Titles = {
  REMOVE: 'soho_addons_remove_addon_secondary_button_remove_this_addon_label',
};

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
      getPrimaryButtonTitle={(mode) => primaryTitles[mode]}
      getSecondaryButtonTitle={(mode) => secondaryTitles[mode]}
      {...view}
      onPrimaryButtonPress={(mode, open) => {
        open(mode === 'REMOVE' ? 'EDIT' : mode);
        onPrimaryButtonPress?.();
      }}
      onSecondaryButtonPress={(mode, open) => {
        open(mode);
        onSecondaryButtonPress?.();
      }}
    />
  </KRScreen>
);
