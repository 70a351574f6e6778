/*
 * Holds the draft and the last kept name of one product, and moves the rename sheet between its
 * steps.
 */
import { useState } from 'react';

import { RenameSheet, useRenameStep } from '@/packages/homepage/ProductSelector/RenameSheet';

interface RenameProductModalProps {
  isVisible: boolean;
  productName: string;
  onClose: () => void;
}

/** No service keeps the names of products, so the name lasts only as long as its card. */
export default function RenameProductModal({
  isVisible,
  productName,
  onClose,
}: RenameProductModalProps) {
  // The prop is read on the first render only; a later `productName` does not replace the kept
  // name.
  const [savedName, setSavedName] = useState(productName);
  const [name, setName] = useState(productName);
  const [step, setStep] = useRenameStep(name);

  function close() {
    // Closing keeps the draft only from the success step; from any other step the earlier name
    // returns.
    const keptName = step === 'success' ? name : savedName;
    setSavedName(keptName);
    setName(keptName);
    setStep('form');
    onClose();
  }

  return (
    <RenameSheet
      isVisible={isVisible}
      step={step}
      name={name}
      namedProduct={productName}
      onChangeName={setName}
      onConfirm={() => setStep('loading')}
      onLeave={close}
      onClose={close}
    />
  );
}
