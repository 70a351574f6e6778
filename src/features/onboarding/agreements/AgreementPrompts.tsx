import { useAgreementModals } from './useAgreementModals';

/** Asks for the agreements of a first launch over a screen that does not do so itself. */
export default function AgreementPrompts() {
  useAgreementModals();
  return null;
}
