import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { hideSecrets } from '@/packages/foundation/services/hideSecrets';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { WebView, type WebViewProps } from '@/packages/framework/WebView/WebView';
import { usePageWatch } from './usePageWatch';

interface WebPageProps extends Omit<WebViewProps, 'navigation'> {
  withHeader: boolean;
  onFailure: () => void;
}

const renderNoTitle = () => <View style={styles.whole} />;

export function WebPage({
  url,
  withHeader,
  onFailure,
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
  const { top, bottom } = useInsets();
  const { hasArrived, handlers } = usePageWatch(onFailure);

  useEffect(() => LoggerManager.log('WebViewScreen url', hideSecrets(url)), [url]);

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
        {...handlers}
        url={url}
        navigation={withHeader}
        renderHeaderTitle={renderHeaderTitle}
        statusBarColor={statusBarColor ?? barStyle}
        sharedCookiesEnabled
        thirdPartyCookiesEnabled
      />
      {/* A header has a progress bar of its own. */}
      {!withHeader && !hasArrived && (
        <View style={[styles.cover, { backgroundColor }]}>
          <LoadingSpinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  cover: { position: 'absolute', inset: 0, justifyContent: 'center' },
});
