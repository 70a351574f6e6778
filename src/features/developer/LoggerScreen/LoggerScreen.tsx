/*
 * Shows a log file and lets it be shared or cleared. The route chooses the file, useLogFile reads
 * it, and the outcome selects one of four bodies: failure, loading, text or empty. Sharing hands
 * on the path and not the text on screen, which is only as new as the last read.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LOG_FILE_PATH } from '@/core/logger/logFileListener';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { EmptyView, FailureView, LoadingView } from '@/core/ui/QueryView';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { HeaderButton } from '@/packages/foundation/components/ScreenHeader/HeaderButton';
import { shareTextFile } from '@/platform/share';
import { useLogFile } from './useLogFile';

/** Stays at its end, where the newest entries are. */
function LogText({ text }: { text: string }) {
  // The end of the text is known only after layout, so the jump waits for the content size to
  // change, and is repeated whenever it changes again. The ref is null until the view is mounted,
  // hence the optional call.
  const scroll = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={scroll}
      tabIndex={0}
      contentContainerStyle={styles.log}
      onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: false })}
      testID="ScrollView"
    >
      <KRGText regular bold selectable>
        {text}
      </KRGText>
    </ScrollView>
  );
}

export default function LoggerScreen() {
  // The default serves a route without a filePath, as the app's own log link opens it.
  const { filePath = LOG_FILE_PATH } = useRouteParams('LoggerScreen');
  const { setTrayVisable } = useScreenProps();
  const { icDelete } = useThemeImages();
  const { text, hasFailed, read, clear } = useLogFile(filePath);

  // Pops this screen and the one beneath it together, so it relies on having been opened straight
  // from the developer settings. The tray is shown again first, if the surroundings supply its
  // setter.
  function leaveDeveloperSettings() {
    setTrayVisable?.(true);
    navigationAdapter.pop(2);
  }

  // The order matters: text is undefined after a failure too, so testing it first would show a
  // failed read as loading without end. A log with nothing in it has been loaded, which is why
  // loading is tested against undefined and not by truth.
  function renderBody() {
    if (hasFailed) return <FailureView onRetry={read} />;
    if (text === undefined) return <LoadingView />;
    return text ? <LogText text={text} /> : <EmptyView title="The log is empty." />;
  }

  return (
    <AppScreenContainer
      title="Logger"
      showBack
      onBack={() => navigationAdapter.pop()}
      onClose={leaveDeveloperSettings}
      onShare={() => void shareTextFile({ path: filePath, name: 'log.txt' })}
      backButtonTestID="backIcon"
      closeButtonTestID="closeIcon"
      shareButtonTestID="shareIcon"
      customHeaderContent={
        <View style={styles.tools}>
          <HeaderButton
            icon={icDelete}
            label="Clear the log"
            onPress={() => void clear()}
            testID="clearIcon"
          />
        </View>
      }
    >
      {renderBody()}
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  tools: { alignItems: 'flex-end', paddingHorizontal: 16, paddingVertical: 12 },
  log: { paddingHorizontal: 16, paddingTop: 30, paddingBottom: 16 },
});
