import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { EPatterns } from '@/core/language/patterns';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch } from '@/core/store/hooks';
import { setSalesAgent } from '@/core/store/slices/tariffPurchase';
import { Colors, Metrics } from '@/core/theme';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { Badge } from '@/packages/foundation/components/Badge/Badge';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { canScanPictures, QrScanner } from '@/platform/QrScanner';

const badges = {
  initial: { ground: Colors.white, color: Colors.black, text: 'qr_code_no_code_scanned' },
  valid: { ground: Colors.okGreen, color: Colors.white, text: 'qr_code_valid_code_scanned' },
  invalid: { ground: Colors.krRed, color: Colors.white, text: 'qr_code_invalid_code_scanned' },
};

async function mayUseCamera() {
  const before = await checkPermission('camera');
  const status = before === 'denied' ? await requestPermission('camera') : before;
  // On iOS a first refusal blocks, and whoever has just refused needs no word about it.
  if (status === 'blocked' && (before === 'blocked' || Platform.OS === 'android')) {
    showAlert(Translator.translate('purchase_camera_denied'));
  }
  return status === 'granted';
}

/** Reads the code that the staff of a shop show, and notes them as the sales agent. */
export default function QrCodeReader() {
  const dispatch = useAppDispatch();
  const [canScan, setCanScan] = useState(canScanPictures);
  const [state, setState] = useState<keyof typeof badges>('initial');
  const { ground, color, text } = badges[state];

  useEffect(() => {
    if (!canScanPictures) void mayUseCamera().then(setCanScan);
  }, []);

  function read(code: string) {
    if (!code || state === 'valid') return;
    const isValid = EPatterns.QRCODE.test(code);
    setState(isValid ? 'valid' : 'invalid');
    if (!isValid) return;
    dispatch(setSalesAgent(code));
    navigationAdapter.goBack();
  }

  return (
    <AppScreenContainer
      title="qr_code_reader_title"
      showBack
      showClose={false}
      onBack={() => navigationAdapter.goBack()}
      testID="code_readerScreen"
    >
      <View style={styles.screen}>
        {canScan && <QrScanner onRead={read} />}
        <View role="status" testID="code_reader_label_text">
          <Badge type="" text={text} style={{ backgroundColor: ground }} textStyle={{ color }} />
        </View>
      </View>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.section,
    backgroundColor: Colors.black,
  },
});
