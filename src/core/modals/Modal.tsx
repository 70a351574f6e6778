import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import {
  QuickActionMenu,
  type QuickActionMenuProps,
} from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { Types } from '@/packages/foundation/themes';

export interface ModalProps extends Omit<QuickActionMenuProps, 'type'> {
  modalType?: QuickActionMenuProps['type'];
}

/** The app's bottom sheet, which rises with the keyboard. Its content scrolls only where `notScrollable` is false. */
export function Modal({
  modalType = Types.SECONDARY,
  notScrollable = true,
  containerStyle,
  headerStyle,
  children,
  ...sheet
}: ModalProps) {
  // The sheet's code runs when it first opens; from then on the sheet stays, to leave smoothly.
  const [isNeeded, setIsNeeded] = useState(sheet.isVisible);
  if (sheet.isVisible && !isNeeded) setIsNeeded(true);
  if (!isNeeded) return null;

  return (
    <QuickActionMenu
      withKeyboardAvoid
      {...sheet}
      type={modalType}
      notScrollable={notScrollable}
      containerStyle={[styles.container, containerStyle]}
      headerStyle={[styles.header, headerStyle]}
    >
      {children}
    </QuickActionMenu>
  );
}

const styles = StyleSheet.create({
  container: { paddingTop: Platform.OS === 'ios' ? 34 : 32 },
  header: { marginHorizontal: 0 },
});
