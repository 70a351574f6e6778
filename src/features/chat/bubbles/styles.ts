import { useWindowDimensions, type ImageStyle, type ViewStyle } from 'react-native';

import { Colors, type AppTheme } from '@/core/theme';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

const CONTENT_WIDTH_RATIO = 0.6;
const MESSAGE_PADDING = 20;

/** On a wide screen the chat keeps the measure of a large phone, as every sheet does. */
export const WIDEST_CHAT = 600;

export const useChatWidth = () => Math.min(useWindowDimensions().width, WIDEST_CHAT);

/** What a bubble has room for. */
export const useContentWidth = () => useChatWidth() * CONTENT_WIDTH_RATIO - MESSAGE_PADDING;

export const bubbleStyles = themedStyles(({ name, colors }: AppTheme) => {
  const raised = {
    backgroundColor: colors.backgroundColor,
    // No shadow shows on the dark ground.
    boxShadow:
      name === 'dark' ? `0 0 0 1px ${Colors.QMA12.graphite}` : `0 1px 4px ${Colors.shadow}`,
  };
  return {
    raised: raised as ViewStyle,
    bubble: {
      ...raised,
      maxWidth: `${100 * CONTENT_WIDTH_RATIO}%`,
      marginHorizontal: 10,
      padding: MESSAGE_PADDING / 2,
      gap: 8,
      borderRadius: 10,
    } as ViewStyle,
    assistant: { alignSelf: 'flex-start', borderBottomLeftRadius: 0 } as ViewStyle,
    user: {
      alignSelf: 'flex-end',
      borderBottomRightRadius: 0,
      backgroundColor: colors.backgroundColorFive,
    } as ViewStyle,
    picture: { width: 200, height: 200, maxWidth: '100%', alignSelf: 'center' } as ImageStyle,
  };
});
