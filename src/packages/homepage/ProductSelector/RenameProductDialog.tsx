import { useState } from 'react';

import { RenameSheet, useRenameStep } from './RenameSheet';

interface RenameProductDialogProps {
  productName: string;
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** Called after the cross has closed the sheet. */
  toggleModal?: () => void;
}

/** Lets the user name a product. What was typed outlasts "Back", but not the cross. */
export function RenameProductDialog({
  productName,
  isVisible,
  setIsVisible,
  toggleModal,
}: RenameProductDialogProps) {
  const [savedName, setSavedName] = useState(productName);
  const [name, setName] = useState(productName);
  const [step, setStep] = useRenameStep(name);
  if (step === 'success' && savedName !== name) setSavedName(name);

  function leave() {
    setStep('form');
    setIsVisible(false);
  }
  function close() {
    setName(savedName);
    leave();
    toggleModal?.();
  }

  return (
    <RenameSheet
      isVisible={isVisible}
      step={step}
      name={name}
      namedProduct={savedName}
      onChangeName={setName}
      onConfirm={() => setStep('loading')}
      onLeave={leave}
      onClose={close}
    />
  );
}
