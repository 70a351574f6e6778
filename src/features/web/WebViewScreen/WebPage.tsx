/*
 * Wraps the web view in a themed screen that keeps clear of the device's edges and logs the
 * address with its secrets hidden.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { hideSecrets } from '@/packages/foundation/services/hideSecrets';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { WebView, type WebViewProps } from '@/packages/framework/WebView/WebView';

interface WebPageProps extends Omit<WebViewProps, 'navigation'> {
  withHeader: boolean;
}

/**
 * An empty stretching view as the default title, so the header shows no text unless a caller
 * passes its own.
 */
const renderNoTitle = () => <View style={styles.whole} />;

export function WebPage({
  url,
  withHeader,
  renderHeaderTitle = renderNoTitle,
  statusBarColor,
  ...rest
}: WebPageProps) {
  const {
    name,
    colors: { backgroundColor },
  } = useTheme();
  // The header is light in either theme.
  const barStyle = name === 'dark' && !withHeader ? 'light-content' : 'dark-content';
  // Without a header the page itself has to leave room for the top inset.
  const { top, bottom } = useInsets();

  useEffect(() => LoggerManager.log('WebViewScreen url', hideSecrets(url)), [url]);

  // `rest` is spread first, so the props written after it can't be overridden by a caller, cookies
  // included.
  return (
    <View
      style={[
        styles.whole,
        { backgroundColor, paddingTop: withHeader ? 0 : top, paddingBottom: bottom },
      ]}
      testID="WebViewScreen"
    >
      <WebView
        {...rest}
        url={url}
        navigation={withHeader}
        renderHeaderTitle={renderHeaderTitle}
        statusBarColor={statusBarColor ?? barStyle}
        sharedCookiesEnabled
        thirdPartyCookiesEnabled
      />
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
