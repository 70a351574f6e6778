import { View } from 'react-native';

import { Colors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';

/** Stands beside a question that is put again, since its order is no longer what it was. */
export function ChangedNotice() {
  const [title, text] = ['transaction_changed_title', 'transaction_changed_text'] as const;
  useSpokenMessage([title, text]);
  return (
    <View role="alert">
      <KRGText i18nKey={title} regular bold color={Colors.critical} />
      <KRGText i18nKey={text} regular />
    </View>
  );
}
