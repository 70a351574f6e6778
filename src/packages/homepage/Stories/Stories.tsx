import { ScrollView, StyleSheet, View } from 'react-native';

import { FullScreenLayer } from '@/packages/foundation/components/FullScreenLayer/FullScreenLayer';
import { Translator } from '@/packages/foundation/services/translator';
import { ErrorCard, type ErrorCardProps } from '../ErrorCard/ErrorCard';
import type { StoryRecord } from './story';
import { StoryAvatar, StoryPlaceholder } from './StoryAvatar';
import { StoryViewer } from './StoryViewer';
import { useStoryList } from './useStoryList';

interface StoriesProps {
  /** Read once, as soon as there is neither loading nor an error. */
  stories: StoryRecord[];
  /** Gets the list with its viewed marks whenever it is reordered or shortened. */
  onStoriesChange?: (stories: StoryRecord[]) => void;
  isLoading?: boolean;
  /** An empty record is no error. */
  error?: ErrorCardProps;
  /** A page's button also closes the viewer. */
  withDissmissOnPress?: boolean;
}

/** A row of circles, each of which opens its story on the whole screen. */
export function Stories({
  stories: given,
  onStoriesChange,
  isLoading,
  error = {},
  withDissmissOnPress,
}: StoriesProps) {
  const hasError = Object.keys(error).length > 0;
  const { stories, selectedIndex, open, close, expire } = useStoryList(
    isLoading || hasError ? undefined : given,
    onStoriesChange,
  );

  function drawRow() {
    if (isLoading) {
      return (
        <View style={[styles.row, styles.loading]} testID="StorySection_Loading">
          {[0, 1, 2, 3, 4].map((key) => (
            <StoryPlaceholder key={key} />
          ))}
        </View>
      );
    }
    if (hasError) return <ErrorCard {...error} />;
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        testID="StorySection"
      >
        {stories.map((story, position) => (
          <StoryAvatar
            key={story.id}
            {...story}
            onPress={() => open(position)}
            onCountDownFinished={() => expire(story.id)}
          />
        ))}
      </ScrollView>
    );
  }

  return (
    <View>
      {drawRow()}
      {selectedIndex !== undefined && (
        <FullScreenLayer
          isVisible
          animationType="none"
          onRequestClose={() => close()}
          aria-label={Translator.translate(stories[selectedIndex]?.title ?? '')}
        >
          <StoryViewer
            stories={stories}
            selectedStoryIndex={selectedIndex}
            close={close}
            onSecondLevelCountDownFinished={expire}
            withDissmissOnPress={withDissmissOnPress}
          />
        </FullScreenLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 13, paddingHorizontal: 13 },
  loading: { overflow: 'hidden' },
});
