/*
 * Puts the general code reader to one use: a code that matches the QRCODE pattern is stored as the
 * sales agent, and the screen goes back. The texts, colours and pattern check are fixed outside
 * the component, so a render creates only the handlers.
 */
import { StyleSheet } from 'react-native';

import { EPatterns } from '@/core/language/patterns';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch } from '@/core/store/hooks';
import { setSalesAgent } from '@/core/store/slices/tariffPurchase';
import { Colors, Metrics } from '@/core/theme';
import { CodeReaderState, CodeReaderView } from './CodeReaderView';

const { INITIAL, VALID, INVALID } = CodeReaderState;

/**
 * Needs an entry for each state, because the reader looks its badge up by state without a
 * fallback.
 */
const codeReaderConfig = {
  [INITIAL]: { frameColor: Colors.white, labelText: 'qr_code_no_code_scanned' },
  [VALID]: { frameColor: Colors.okGreen, labelText: 'qr_code_valid_code_scanned' },
  [INVALID]: { frameColor: Colors.krRed, labelText: 'qr_code_invalid_code_scanned' },
};

const validateQrCode = (code: string) => EPatterns.QRCODE.test(code);

/**
 * It may name styles, declared further down, because it first runs at render, when the module has
 * loaded. The white badge of INITIAL needs black text; the green and red ones take white.
 */
const getStyles = (state: CodeReaderState) => ({
  ...styles,
  labelText: { color: state === INITIAL ? Colors.black : Colors.white },
});

/** Reads the code that the staff of a shop show, and notes them as the sales agent. */
export default function QrCodeReader() {
  const dispatch = useAppDispatch();
  return (
    <CodeReaderView
      title="qr_code_reader_title"
      onBack={() => navigationAdapter.goBack()}
      validateCode={validateQrCode}
      onCodeValid={(code) => {
        // Stored before going back, so the screen underneath finds the agent there.
        dispatch(setSalesAgent(code));
        navigationAdapter.goBack();
      }}
      getStyles={getStyles}
      codeReaderConfig={codeReaderConfig}
    />
  );
}

const styles = StyleSheet.create({
  screenStyle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
  badgeContainer: { marginTop: Metrics.section },
});
