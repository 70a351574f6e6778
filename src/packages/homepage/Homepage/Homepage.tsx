import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import { HomepageHeader, type HomepageHeaderProps } from './HomepageHeader';

interface HomepageProps extends HomepageHeaderProps {
  children?: ReactNode;
}

const rows = ['content'];

/** A page that scrolls, under a header that greets. It is a list, so that it may hold lists. */
export function Homepage({ children, ...header }: HomepageProps) {
  const { backgroundColor } = useTheme().colors;
  return (
    <FlatList
      data={rows}
      keyExtractor={String}
      ListHeaderComponent={<HomepageHeader {...header} />}
      renderItem={() => <View style={styles.content}>{children}</View>}
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor }}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 19 } });
