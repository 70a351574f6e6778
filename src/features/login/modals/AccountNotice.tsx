import type { ReactNode } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Images } from '@/core/theme';

interface AccountNoticeProps {
  testID: string;
  imageTestID: string;
  children: ReactNode;
}

/** A picture of the other app above what there is to say about it. */
export function AccountNotice({ testID, imageTestID, children }: AccountNoticeProps) {
  const { height } = useWindowDimensions();
  return (
    <View
      style={[styles.notice, { minHeight: height * 0.99, paddingBottom: height * 0.25 }]}
      testID={testID}
    >
      <Image
        source={Images.existingCredentialsModalMock}
        style={[styles.picture, { marginBottom: height * 0.02 }]}
        resizeMode="contain"
        testID={imageTestID}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // The sheet shows only the upper three quarters of the notice, so it stands in the middle of those.
  notice: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 'auto', aspectRatio: 6 / 5 },
});
