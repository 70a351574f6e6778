/*
 * Holds the state of the number step: whether a number is brought, the draft form for it, and the
 * days on which it can move. The watched form values feed `usePortingDays`, and its days decide
 * whether the chosen date counts and so whether the step is complete. `remember` tells the store
 * about the choice, while `save` hands the current form values to the cart as they stand.
 */
import { useEffect, useState } from 'react';
import { useWatch } from 'react-hook-form';

import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { formatPhoneNumberForContactUpdate } from '@/core/format/phoneNumber';
import { formatDate } from '@/core/language/clock';
import { EPatterns } from '@/core/language/patterns';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import {
  setAddNewSim,
  setHaveSIMInfo,
  setSimStatus,
  type HaveSIMInfo,
} from '@/core/store/slices/tariffPurchase';
import type { Cart } from '@/graphql/cart/cart';
import { useFreePortingDatesQuery } from '@/graphql/orders/freePortingDates';
import { useDraftForm } from '../contact/useDraftForm';
import type { PurchaseCart } from '../shell/usePurchaseCart';
import { chooseNumberDataSchema, getCharacteristics } from './portIn';
import { useNumberSaving } from './useNumberSaving';

interface TimeSlot {
  validFor?: { endDateTime?: string | null } | null;
}

/**
 * A slot is represented by the formatted end of its validity, and missing slots give an empty
 * list.
 */
const getDates = (slots?: TimeSlot[] | null) =>
  (slots ?? []).map(({ validFor }) => formatDate(validFor?.endDateTime ?? undefined));

/** The days on which a number can move here, as soon as it and its code are whole. */
function usePortingDays(phoneNumber: string, code: string, isWanted: boolean) {
  const isAsked =
    isWanted && EPatterns.PHONE_NUMBER_REQUIRED.test(phoneNumber) && EPatterns.CODE.test(code);
  const { data, isLoading, isError, refetch } = useFreePortingDatesQuery(
    formatPhoneNumberForContactUpdate(phoneNumber),
    code,
    isAsked,
  );
  // An answer counts only while the present input is whole, so the days vanish as soon as the
  // number or code is edited into something incomplete.
  const answer = isAsked ? data?.freePortingDates : undefined;
  const isRefused = answer?.status === 'TERMINATEDWITHERROR';
  // A refusal yields no days, which also keeps `isPortInWhole` false.
  const days = isRefused ? [] : getDates(answer?.availableTimeSlot);
  return { days, isAsked, isRefused, isLoading, isError, refetch };
}

/** A new number, or one that the customer brings; `save` makes the cart say the same. */
export function useNumberChoice({ items }: PurchaseCart) {
  const dispatch = useAppDispatch();
  const { isNewSim, isNewSimAdded, haveSIMInfo } = useAppSelector(tariffPurchaseSelector);
  const saveNumber = useNumberSaving();
  // The store gives only the starting value. With `isNewSim` false and `isNewSimAdded` true the
  // step opens on keeping a number; if both are false, it opens on a new one.
  const [keepsNumber, setKeepsNumber] = useState(!isNewSim && isNewSimAdded);
  // A phone number in the store wins over the cart; otherwise the form starts from the transfer
  // recorded on the cart's root item.
  const form = useDraftForm<HaveSIMInfo>(
    chooseNumberDataSchema,
    haveSIMInfo.phoneNumber ? haveSIMInfo : getCharacteristics(items.root?.characteristic),
    (values) => dispatch(setHaveSIMInfo(values)),
  );
  const { phoneNumber = '', code = '', date = '' } = useWatch({ control: form.control });
  const porting = usePortingDays(phoneNumber, code, keepsNumber);
  // The date must be among the days just offered, so '2024-05-01' stops counting once another
  // number or code brings a list without it.
  const isPortInWhole = keepsNumber && porting.days.includes(date);

  useEffect(() => {
    TealiumHelper.trackView('Onboarding', { pageVirtual: 'form:Step2:Choose a phone number' });
  }, []);

  return {
    keepsNumber,
    setKeepsNumber,
    /** @param isAnswered whether the question counts as put, so that it is not put again */
    remember(keeps: boolean, isAnswered: boolean) {
      dispatch(setSimStatus(!keeps));
      dispatch(setAddNewSim(isAnswered));
    },
    form,
    porting,
    date: isPortInWhole ? date : '',
    portedNumber: isPortInWhole ? phoneNumber : undefined,
    isComplete: !keepsNumber || isPortInWhole,
    // Passing undefined asks for a transfer already in the cart to be removed.
    save: (cart: Cart) => saveNumber(cart, keepsNumber ? { phoneNumber, code, date } : undefined),
  };
}

export type NumberChoice = ReturnType<typeof useNumberChoice>;
