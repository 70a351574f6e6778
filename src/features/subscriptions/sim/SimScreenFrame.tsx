import type { ReactNode } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';

import { Metrics } from '@/core/theme';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import type { KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';

const content: ViewStyle = {
  flexGrow: 1,
  padding: Metrics.QMA12.horizontalPadding,
  paddingBottom: Metrics.section,
};
const borderless: ViewStyle = { borderBottomWidth: 0 };

interface SimScreenFrameProps extends KRScreenProps {
  /** Stays under the header while the rest scrolls. */
  stepper?: ReactNode;
}

/** A header with the buttons that have something to do, above a body that scrolls. */
export const SimScreenFrame = ({ stepper, children, ...header }: SimScreenFrameProps) => (
  <AppScreenContainer
    showBack={Boolean(header.onBack)}
    showClose={Boolean(header.onClose)}
    headerStyle={stepper ? undefined : borderless}
    {...header}
  >
    {stepper}
    <ScrollView contentContainerStyle={content} keyboardShouldPersistTaps="handled" tabIndex={0}>
      {children}
    </ScrollView>
  </AppScreenContainer>
);
