/*
 * Holds the views that stand in for content while it loads, when it is empty and when it failed.
 * FailureView is an EmptyView with a warning icon and a retry button, so a change to the layout of
 * EmptyView reaches both. They share the style `place`, which grows into the free room of the
 * parent and centres what is inside. QueryView brings in LoadingView and FailureView by default,
 * whereas its caller supplies the empty view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { ContentManager } from '@/packages/foundation/services/contentManager';

/**
 * The label is translated here because `aria-label` takes finished text, not a catalogue key.
 */
export const LoadingView = ({ testID = 'loadingView' }: { testID?: string }) => (
  <View
    style={styles.place}
    role="progressbar"
    aria-label={ContentManager.translate('query_loading')}
    testID={testID}
  >
    <LoadingSpinner />
  </View>
);

interface NoticeProps {
  /**
   * The theme's info circle is shown when there is none.
   */
  image?: PictureSource;
  /** Catalogue keys. */
  title: string;
  /**
   * Left out when empty, too: `!!` turns the string into a boolean, as React Native allows no bare
   * string inside a View.
   */
  description?: string;
  /** A way on, below the texts: a `ModalPrimaryButton`. */
  children?: ReactNode;
  /**
   * Also begins the ids of the texts, as in `emptyView_Title`.
   */
  testID?: string;
}

/** Says that there is nothing to show. */
export function EmptyView({
  image,
  title,
  description,
  children,
  testID = 'emptyView',
}: NoticeProps) {
  const { icInfoCircleSvg } = useThemeImages();
  return (
    <View style={styles.place} testID={testID}>
      <Icon name={image ?? icInfoCircleSvg} size={Metrics.icons.doubleLarge} />
      <KRGText i18nKey={title} biggerText bold textAlign="center" testID={`${testID}_Title`} />
      {!!description && (
        <KRGText
          i18nKey={description}
          biggerText
          textAlign="center"
          testID={`${testID}_Description`}
        />
      )}
      {children}
    </View>
  );
}

/**
 * The image and the test id are fixed by FailureView, so callers cannot set them.
 */
interface FailureViewProps extends Partial<
  Pick<NoticeProps, 'title' | 'description' | 'children'>
> {
  /**
   * Called without arguments. Its result is dropped, so if it returns a promise, whoever passes it
   * has to deal with a rejection.
   */
  onRetry: () => unknown;
}

/** Says that something could not be loaded, and offers to try again. */
export function FailureView({
  onRetry,
  title = 'error_loading_content',
  description,
  children,
}: FailureViewProps) {
  const { icWarningHi } = useThemeImages();
  return (
    <EmptyView image={icWarningHi} title={title} description={description} testID="failureView">
      <ModalPrimaryButton
        title="button_try_again"
        onPress={() => void onRetry()}
        testKey="retryButton"
      />
      {children}
    </EmptyView>
  );
}

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.QMA12.verticalMargin,
    paddingVertical: Metrics.section,
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
  },
});
