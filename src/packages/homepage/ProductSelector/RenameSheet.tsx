/*
 * Holds the rename flow's step state and the sheet that draws it. The hook starts at 'form'; when
 * its caller sets 'loading', a timer leads on to 'success' or 'error'. The sheet keeps no state:
 * it draws the step it is given and reports typing, confirming and leaving through callbacks.
 * RenameProductDialog joins the two by passing the same name to both and setting 'loading' on
 * confirm.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRInput } from '@/packages/foundation/components/KRInput/KRInput';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { StatusView } from '@/packages/foundation/components/StatusView/StatusView';
import { getThemeImages } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, Types, useTheme } from '@/packages/foundation/themes';

type RenameStep = 'form' | 'loading' | 'success' | 'error';

/**
 * In milliseconds.
 */
const SAVING_TIME = 3000;

/** No service keeps the names of products: saving only takes its time, and refuses "error". */
export function useRenameStep(name: string) {
  const [step, setStep] = useState<RenameStep>('form');
  useEffect(() => {
    // No other step starts a timer, so 'form', 'success' and 'error' last until setStep is called.
    if (step !== 'loading') return undefined;
    // Spaces at the ends and letter case do not count: " Error " fails, while "Error 2" succeeds.
    const result = name.trim().toLowerCase() === 'error' ? 'error' : 'success';
    const timer = setTimeout(() => setStep(result), SAVING_TIME);
    // Leaving 'loading' or unmounting cancels the timer; otherwise it could move a sheet that was
    // already left to a result. A changed name during loading starts the full wait again.
    return () => clearTimeout(timer);
  }, [step, name]);
  // The const assertion types this as a pair, as useState does, and not as an array of either
  // member.
  return [step, setStep] as const;
}

interface RenameSheetProps {
  isVisible: boolean;
  step: RenameStep;
  /** What the field holds. */
  name: string;
  /** What the success text calls the product. */
  namedProduct: string;
  onChangeName: (name: string) => void;
  /**
   * The button behind it is disabled while the trimmed name is empty, so a name of spaces cannot
   * be confirmed.
   */
  onConfirm: () => void;
  /** The last button of a step, and the sheet's cross. */
  onLeave: () => void;
  /**
   * Kept apart from onLeave because the dialog also puts back the saved name here.
   */
  onClose: () => void;
}

const square = (size: number) => ({ width: size, height: size });

/** The four steps of giving a product a name. */
export function RenameSheet({
  isVisible,
  step,
  name,
  namedProduct,
  onChangeName,
  onConfirm,
  onLeave,
  onClose,
}: RenameSheetProps) {
  const images = getThemeImages(useTheme().name);
  // Shared by the form's second button and the error step's only button, so both leave in the same
  // way.
  const back = { title: 'rename_product_model_secondary_button', onPress: onLeave };

  // The elements for all the steps are built on each render, but only the one picked by step is
  // mounted. The input therefore goes away after the form, and its text survives because it lives
  // in the name prop. A new RenameStep needs an entry here for the lookup below.
  const steps = {
    form: (
      <View style={styles.form}>
        <KRText i18nKey="rename_product_model_heading" style={styles.heading} />
        <KRInput
          value={name}
          onChangeText={onChangeName}
          accessibilityLabel={Translator.translate('rename_product_model_heading')}
          testID="rename_product_input"
        />
        <KRButton
          title="rename_product_model_primary_button"
          disabled={!name.trim()}
          onPress={onConfirm}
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
        descriptionPlaceHolders={namedProduct}
        primaryButtonProps={{ title: 'rename_product_model_success_button', onPress: onLeave }}
      />
    ),
    error: (
      <StatusView
        image={images.ic_warning_red}
        title="rename_product_model_error_title"
        description="rename_product_model_error_description"
        primaryButtonProps={back}
      />
    ),
  };

  // The cross shows only on the form and on success. While loading there is no button at all, and
  // an error leaves only the "back" button.
  return (
    <QuickActionMenu
      isVisible={isVisible}
      type={Types.SECONDARY}
      title={step === 'form' ? 'rename_product_model_quick_action_menu_title' : undefined}
      withCloseButton={step === 'form' || step === 'success'}
      closeModal={onClose}
      withKeyboardAvoid
    >
      {steps[step]}
    </QuickActionMenu>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  heading: { ...Fonts.type.bold, fontSize: 18, lineHeight: 24 },
});
