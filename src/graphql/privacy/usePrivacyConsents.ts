import { useMemo } from 'react';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { notEmpty } from '@/core/session/predicates';
import { EntityTypes } from '@/core/session/userModel';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { getRelatedParty } from '../billing/relatedParty';
import { useChangePrivacyProfile } from './changePrivacyProfile';
import { stopRefreshingProfile, useGetPartyPrivacyProfiles } from './partyPrivacyProfiles';

interface ConsentsOptions {
  id?: string;
  entityType?: string;
  /** Called after the operator has accepted a change. */
  onItemChange?: (name: string, value: boolean) => void;
}

/** The consents of one account or service, and what a screen needs to show and change them. */
export function usePrivacyConsents({ id = '', entityType, onItemChange }: ConsentsOptions) {
  const {
    data,
    isLoading: isDataLoading,
    isError: isDataError,
    refetch,
    setPartyPrivacyProfileCharacteristic,
  } = useGetPartyPrivacyProfiles(getRelatedParty(entityType, id));
  const {
    mutateAsync,
    isLoading: isMutateLoading,
    isError: isMutateError,
  } = useChangePrivacyProfile();

  const characteristics = data?.partyPrivacyProfiles?.[0]?.partyPrivacyProfileCharacteristic;
  const values = useMemo(
    () =>
      characteristics &&
      Object.fromEntries(characteristics.filter(notEmpty).map(({ name, value }) => [name, value])),
    [characteristics],
  );

  /** Rejects also when the operator answers and does not accept. */
  async function send(consents: { name: string; value: boolean }[]) {
    const answer = await mutateAsync({
      ...(entityType === EntityTypes.OWNING_ACCOUNT
        ? { caNumber: `CA:${id}` }
        : { serviceNumber: `SN:${id}` }),
      consents,
    });
    if (answer.changePrivacyProfileConsents?.status !== 'Accepted') {
      throw new Error(JSON.stringify(answer));
    }
  }

  /** Shows them as given only once the operator has accepted them all; rejects otherwise. */
  async function giveConsents(names: readonly string[]) {
    await send(names.map((name) => ({ name, value: true })));
    await stopRefreshingProfile(id);
    names.forEach((name) => setPartyPrivacyProfileCharacteristic(name, true));
  }

  /** Shows the new value at once, and the old one again if the operator does not accept it. */
  const handlePress = (name: string) => async (value: boolean) => {
    try {
      await stopRefreshingProfile(id);
      setPartyPrivacyProfileCharacteristic(name, value);
      await send([{ name, value }]);
    } catch (error) {
      setPartyPrivacyProfileCharacteristic(name, !value);
      showAlert(
        Translator.translate('consent_change_error_title'),
        Translator.translate('consent_change_error_description'),
      );
      LoggerManager.error(ErrorTypesEnum.API_ERROR, 'marketing consents', error);
      return;
    }
    onItemChange?.(name, value);
  };

  return {
    values,
    handlePress,
    giveConsents,
    isDataLoading,
    isDataError,
    refetch,
    mutateAsync,
    isMutateLoading,
    isMutateError,
  };
}
