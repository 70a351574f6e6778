import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRouteParams } from '@/core/navigation/routeParams';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { Colors } from '@/core/theme';
import { showAlert } from '@/platform/alert';

/** Where a start that has failed ends. */
export default function AlertScreen() {
  const { endingDuration } = useScreenProps();
  const { errorMessage: message = '' } = useRouteParams('AlertScreen');

  useEffect(() => {
    const timer = setTimeout(() => showAlert(message), endingDuration);
    return () => clearTimeout(timer);
    // The splash is on its way out once only.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <View style={styles.screen} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.krRed } });
