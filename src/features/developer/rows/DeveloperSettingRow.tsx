import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { BiggerText, TextDescription } from '@/core/ui/KRGText/typography';

export interface RowProps {
  title: string;
  description?: string;
  /** Dims the title; the control stays active. */
  disabled?: boolean;
  hasLine?: boolean;
}

/** One row of a card; `children` stand at the right end of its title. */
export function DeveloperSettingRow({
  title,
  description,
  disabled,
  hasLine = true,
  children,
}: RowProps & { children?: ReactNode }) {
  const borderColor = useTheme().colors.borderColorThree;
  return (
    <View style={[styles.row, hasLine && styles.line, { borderColor }]}>
      <View style={[styles.titleLine, disabled && styles.dimmed]}>
        {/* The name of a flag breaks between its words. */}
        <BiggerText i18nKey={title.replaceAll('_', '_\u200b')} style={styles.title} />
        {children}
      </View>
      {!!description && (
        <TextDescription selectable i18nKey={description} style={styles.description} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 10 },
  line: { borderBottomWidth: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dimmed: { opacity: 0.5 },
  title: { flex: 1, minWidth: 0 },
  description: { marginTop: 4, marginBottom: 0 },
});
