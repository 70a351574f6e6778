/*
 * Hands the link to TabTitle as its child, so the layout of the row is left to that component and
 * no state is kept here.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { LinkButton } from './LinkButton';
import { TabTitle } from './TabTitle';

interface TitleWithRightLabeledIconProps {
  /** Both texts are catalogue keys. */
  title: string;
  titlePlaceHolders?: KRTextProps['placeHolders'];
  buttonText: string;
  icon: PictureSource;
  /**
   * Without a handler the link is still drawn; withRightButton is what removes it.
   */
  onButtonPress?: () => void;
  /**
   * Counts as true when left out, so a caller that wants the bare heading has to pass false.
   */
  withRightButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonTestID?: string;
}

/** A large heading with a link at the other end of its row. */
export const TitleWithRightLabeledIcon = ({
  withRightButton = true,
  ...props
}: TitleWithRightLabeledIconProps) => (
  <TabTitle title={props.title} placeHolders={props.titlePlaceHolders} style={props.containerStyle}>
    {withRightButton && (
      <LinkButton
        title={props.buttonText}
        icon={props.icon}
        onPress={props.onButtonPress}
        testID={props.buttonTestID}
      />
    )}
  </TabTitle>
);
