/*
 * Shows the account's product selector as a screen of its own, with full-width cards and a close
 * button that takes the screen off the navigation stack.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { AccountProductSelector } from './AccountProductSelector';

export default function VerticalProductSelectorScreen() {
  return (
    <AppScreenContainer
      title="my_service"
      titleTextHeaderAccessibilityLabel="vertical_product_selector_screen_Header"
      closeButtonTestID="vertical_product_selector_screen_Close_Button"
      onClose={() => navigationAdapter.pop()}
    >
      <AccountProductSelector isFullWidthCard />
    </AppScreenContainer>
  );
}
