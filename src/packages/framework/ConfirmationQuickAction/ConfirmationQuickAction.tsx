/*
 * Puts the confirmation body into a menu sheet and hands the same props to both, so a caller
 * configures them as one component. The sheet's defaults come before the spread props, so a caller
 * can override them; unless it does, closing the sheet runs onCancelPress.
 */
import { StyleSheet, View } from 'react-native';

import {
  QuickActionMenu,
  type QuickActionMenuProps,
} from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { Types } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { RenderConfirmationBody, type ConfirmationBodyProps } from './RenderConfirmationBody';

/**
 * Body props left out of the sheet's type; they serve those who render the body directly.
 */
type OfBodyAlone = 'ref' | 'descriptionStyle' | 'confirmButtonTextStyle' | 'confirmButtonDisabled';

export interface ConfirmationQuickActionProps
  extends QuickActionMenuProps, Omit<ConfirmationBodyProps, OfBodyAlone> {}

/** A sheet that asks for confirmation. Its owner shows and hides it. */
export const ConfirmationQuickAction = ({ children, ...props }: ConfirmationQuickActionProps) => (
  <QuickActionMenu
    type={Types.SECONDARY}
    toggleModal={props.onCancelPress}
    isTitleCentred
    headerStyle={styles.header}
    withKeyboardAvoid
    TitleAccessibilityLabel={testIds.QuickActionMainTitle}
    {...props}
  >
    <View style={styles.content}>
      <RenderConfirmationBody {...props}>{children}</RenderConfirmationBody>
    </View>
  </QuickActionMenu>
);

const styles = StyleSheet.create({
  header: { marginTop: 5, marginHorizontal: 0 },
  content: { marginTop: 25 },
});
