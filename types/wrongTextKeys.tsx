import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Translator } from '@/packages/foundation/services/translator';

// The type check fails as soon as one of the marked lines compiles.
export function wrongTextKeys(mode: 'dark' | 'dusk', finished: string | number, name: string) {
  Translator.translate(finished);
  Translator.translate(`country_${name}`);
  Translator.translate('billing_card.months.11');
  // @ts-expect-error a typing error
  Translator.translate('buton_skip');
  // @ts-expect-error the same in a path
  Translator.translate('biling_card.months.11');
  // @ts-expect-error only English has it
  Translator.translate('onboarding_getting_started_label');
  // @ts-expect-error only Czech has it
  Translator.translate('soft_login_hint');
  // @ts-expect-error one of the two has no text
  Translator.translate(`display_options_mode_${mode}`);
  return (
    <>
      <KRText i18nKey={finished} />
      {/* @ts-expect-error a typing error on one side */}
      <KRText i18nKey={name ? 'button_skip' : 'buton_continue'} />
    </>
  );
}
