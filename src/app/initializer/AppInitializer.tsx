import { useEffect } from 'react';
import { View } from 'react-native';

import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { ApplicationStyles } from '@/core/theme';
import { appInitialization } from '../pending';

export default function AppInitializer() {
  const screenProps = useScreenProps();

  useEffect(() => {
    void appInitialization({ screenProps });
    // The routine runs once, with what the shell offers at the first render.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <View style={ApplicationStyles.container} testID="splashBackground" />;
}
