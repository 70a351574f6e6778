/*
 * Sets up the bank account screen in five states: two with an account that can be edited, one
 * without an account, one loading and one failed. The first two share `Host`, which plays the part
 * of the app that verifies and saves.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { answer, refuse, useBackend } from '../../sampleHost';
import { BankAccountMethodScreen } from './BankAccountMethodScreen';

const account = {
  IBAN: 'CZ6508000000192000145399',
  owner: 'Jana Malinová',
  BIC: 'UKAZCZPP',
  bankName: 'Ukázková banka',
};

/** An IBAN that ends in 0 is not verified. */
function Host({ refuses }: { refuses?: boolean }) {
  // Kept in state so that a save shows on the card: the value `call` resolves with becomes the
  // account's IBAN. If the promise rejects, `then` is skipped and the form gets the failure.
  const [IBAN, setIBAN] = useState(account.IBAN);
  const call = useBackend(refuses && {});
  // The sample IBAN has 24 characters, so `IBANLength` must replace the default of 22, or no such
  // IBAN could be typed in full.
  return (
    <BankAccountMethodScreen
      bankAccountData={{ ...account, IBAN }}
      IBANLength={24}
      withBackButton
      onNextPress={(typed) => (typed.endsWith('0') ? refuse({}) : answer(true))}
      onSavePress={(typed) => call(typed).then(setIBAN)}
    />
  );
}

export const Changed: Sample = () => <Host />;
export const Refused: Sample = () => <Host refuses />;
export const None: Sample = ({ report }) => (
  <BankAccountMethodScreen bankAccountData={{}} onLinkPress={report('onLinkPress')} />
);
export const Loading: Sample = () => <BankAccountMethodScreen bankAccountData={{}} isLoading />;
export const Failed: Sample = ({ report }) => (
  <BankAccountMethodScreen bankAccountData={{}} isError error={{ onPress: report('onPress') }} />
);

for (const sample of [Changed, Refused, None, Loading, Failed]) sample.fillsScreen = true;
