/*
 * Shows two half-width tip cards, each opening its own page of the website in the web view.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Fonts, useThemeImages } from '@/core/theme';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { Highlights } from '@/kestrel/libs/homepage/highlights/Highlights';

/**
 * The literal types from "as const" let icon serve as a key of the theme's images; with plain
 * strings that lookup would lose its type check.
 */
const tips = [
  {
    icon: 'icTrolly',
    title: 'tips_order_card_title',
    body: 'tips_order_card_body',
    footer: 'tips_order_card_footer',
    route: KRWebRoutes.ORDER_STATUS,
  },
  {
    icon: 'icWifiGoodSystem',
    title: 'tips_network_card_title',
    body: 'tips_network_card_body',
    footer: 'tips_network_card_footer',
    route: KRWebRoutes.OUTAGES,
  },
] as const;

const bodyText = { fontSize: Fonts.size.regular, lineHeight: 20 };

/**
 * The images are looked up by name during render, not stored in the list, because they come from a
 * hook and depend on the current theme.
 */
export function PreLoginHighlights() {
  const images = useThemeImages();
  return (
    <Highlights
      sectionTitle="dashboard_highlights_title"
      cards={tips.map(({ icon, title, body, footer, route }) => ({
        isHalfWidth: true,
        header: { iconName: images[icon], text: title },
        Body: <Highlights.Texts text={body} textStyle={bodyText} />,
        footer: { text: footer },
        onPress: () => navigationAdapter.navigate('WebViewScreen', { route }),
      }))}
    />
  );
}
