/*
 * Wraps its children in a full screen that has a close button instead of a back button, and inside
 * that in the container for tab content. Closing pops the screen through the navigation adapter,
 * so callers pass no handler.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { TabContentContainer } from '@/features/products';

/**
 * Defined once outside the component, so each render passes the same object.
 */
const borderlessHeader: ViewStyle = { borderBottomWidth: 0 };

interface SubscriptionFrameProps {
  title: string;
  /** Begins the test ids. */
  name: string;
  children: ReactNode;
}

/** Makes a screen of what is otherwise a tab of the product's detail. */
export const SubscriptionFrame = ({ title, name, children }: SubscriptionFrameProps) => (
  <AppScreenContainer
    title={title}
    headerStyle={borderlessHeader}
    showBack={false}
    showClose
    onClose={() => navigationAdapter.pop()}
    closeButtonTestID={`${name}_Screen_Close_Button`}
    titleTextHeaderAccessibilityLabel={`${name}_Screen_Header`}
  >
    <TabContentContainer>{children}</TabContentContainer>
  </AppScreenContainer>
);
