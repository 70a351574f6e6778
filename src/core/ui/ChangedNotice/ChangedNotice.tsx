import { View } from 'react-native';

import { Colors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';

/** Stands beside a question that is put again, since its order is no longer what it was. */
export const ChangedNotice = () => (
  <View role="alert">
    <KRGText i18nKey="transaction_changed_title" regular bold color={Colors.critical} />
    <KRGText i18nKey="transaction_changed_text" regular />
  </View>
);
