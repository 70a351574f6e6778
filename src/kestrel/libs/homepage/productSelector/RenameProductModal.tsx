import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRInput } from '@/packages/foundation/components/KRInput/KRInput';
import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { StatusView } from '@/packages/foundation/components/StatusView/StatusView';
import { Translator } from '@/packages/foundation/services/translator';
import { Types } from '@/packages/foundation/themes';

interface RenameProductModalProps {
  isVisible: boolean;
  productName: string;
  onClose: () => void;
}

type Step = 'form' | 'loading' | 'success' | 'error';

const SAVING_TIME = 3000;

const square = (size: number) => ({ width: size, height: size });

/** No service keeps the names of products, so the name lasts only as long as its card. */
export default function RenameProductModal({
  isVisible,
  productName,
  onClose,
}: RenameProductModalProps) {
  const { icWarningHi } = useThemeImages();
  const [savedName, setSavedName] = useState(productName);
  const [name, setName] = useState(productName);
  const [step, setStep] = useState<Step>('form');

  useEffect(() => {
    if (step !== 'loading') return undefined;
    const result = name.trim().toLowerCase() === 'error' ? 'error' : 'success';
    const timer = setTimeout(() => setStep(result), SAVING_TIME);
    return () => clearTimeout(timer);
  }, [step, name]);

  function closeWith(keptName: string) {
    setSavedName(keptName);
    setName(keptName);
    setStep('form');
    onClose();
  }
  const close = () => closeWith(step === 'success' ? name : savedName);
  const back = { title: 'rename_product_model_secondary_button', onPress: close };

  const steps = {
    form: (
      <View style={styles.form}>
        <KRGText biggerText bold i18nKey="rename_product_model_heading" />
        <KRInput
          value={name}
          onChangeText={setName}
          accessibilityLabel={Translator.translate('rename_product_model_heading')}
          testID="rename_product_input"
        />
        <KRButton
          title="rename_product_model_primary_button"
          disabled={!name.trim()}
          onPress={() => setStep('loading')}
        />
        <KRButton {...back} type="secondary" />
      </View>
    ),
    loading: (
      <StatusView
        lottieProps={{ type: 'spinner', autoPlay: true, loop: true, lottieViewStyle: square(150) }}
        description="rename_product_model_loading_description"
      />
    ),
    success: (
      <StatusView
        lottieProps={{ type: 'tick', autoPlay: true, loop: false, lottieViewStyle: square(100) }}
        title="rename_product_model_success_title"
        description="rename_product_model_success_description"
        descriptionPlaceHolders={productName}
        primaryButtonProps={{ title: 'rename_product_model_success_button', onPress: close }}
      />
    ),
    error: (
      <StatusView
        image={icWarningHi}
        title="rename_product_model_error_title"
        description="rename_product_model_error_description"
        primaryButtonProps={back}
      />
    ),
  };

  return (
    <QuickActionMenu
      isVisible={isVisible}
      type={Types.SECONDARY}
      title={step === 'form' ? 'rename_product_model_quick_action_menu_title' : undefined}
      withCloseButton={step === 'form' || step === 'success'}
      closeModal={close}
      withKeyboardAvoid
    >
      {steps[step]}
    </QuickActionMenu>
  );
}

const styles = StyleSheet.create({ form: { gap: Metrics.QMA12.verticalMargin } });
