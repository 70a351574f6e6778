import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { MarkedText } from '@/core/ui/MarkedText/MarkedText';
import { KR_WEB_PRODUCTION_URL } from '@/core/website/website';
import { Translator } from '@/packages/foundation/services/translator';

/** The catalogue names a page of the website; where the website is, the build says. */
const openPage = (address: string) =>
  navigationAdapter.navigate('WebViewScreen', {
    url: address.replace(/^https:\/\/[^/]+/, KR_WEB_PRODUCTION_URL),
    showTrayOnClose: false,
  });

/** A text with links to the terms. */
export const LegalText = ({ i18nKey, ...look }: KRGTextProps & { i18nKey: string }) => (
  <MarkedText html={Translator.translate(i18nKey)} onLinkPress={openPage} {...look} />
);
