/*
 * Plays the host for samples of the my-plan views: it supplies pictures by theme, extras to choose
 * from, and promises that settle after a delay. The retried load and the sale both wait on the
 * same helper, so a view passes through its pending state before it sees an outcome.
 */
import { useState } from 'react';

import { iconSources } from '@/packages/foundation/images/iconSources';
import { useTheme } from '@/packages/foundation/themes';
import type { ExtrasByKind, ExtrasOption } from './extras/records';

const lightImages = iconSources({
  data: 'ic_data_black',
  calls: 'ic_calls_black',
  sms: 'ic_sms_system',
  app: 'ic_apps_system',
});
const darkImages = iconSources({
  data: 'ic_data_white',
  calls: 'ic_calls_white',
  sms: 'ic_sms_system_white',
  app: 'ic_apps_system_white',
});

/** The pictures that a host would bring. */
export const useSampleImages = () => (useTheme().isDark ? darkImages : lightImages);

/** A host's answer, which takes a while. */
export const answer = (isRefused = false) =>
  new Promise<true>((resolve, reject) => {
    setTimeout(
      () =>
        isRefused ? reject(new Error('The plan is locked until the next bill.')) : resolve(true),
      800,
    );
  });

/** A host whose load has failed, and succeeds when it is tried again. */
export function useFailedLoad() {
  // The error is given in the failed state alone, so it goes away as soon as a retry begins.
  const [state, setState] = useState<'failed' | 'loading' | 'loaded'>('failed');
  return {
    isLoading: state === 'loading',
    error: state === 'failed' ? { message: 'dashboard_loading_error_message' } : undefined,
    // Asks for an answer without a refusal, which resolves, so there is no rejection to handle
    // here.
    onTryAgainPress() {
      setState('loading');
      void answer().then(() => setState('loaded'));
    },
  };
}

/**
 * Builds the one-off choice and then the monthly one for a single kind of extra. The price grows
 * in step with the amount: 3 GB at 49 a unit gives the title "3 GB" and the subtitle "147 Kč".
 */
const offer = (unit: string, pricePerUnit: number, once: number[], monthly: number[]) => {
  const items = (amounts: number[]) =>
    amounts.map((amount) => ({
      title: `${amount} ${unit}`,
      subTitle: `${amount * pricePerUnit} Kč`,
    }));
  return {
    options: [
      {
        title: 'add_data_occurrence_first_option_title',
        description: 'add_data_one_off_payment_statement',
        items: items(once),
      },
      {
        title: 'add_data_occurrence_second_option_title',
        description: 'add_data_recurring_payment_statement',
        items: items(monthly),
      },
    ],
  };
};

export const addExtraPlanData: ExtrasByKind = {
  data: offer('GB', 49, [1, 3, 5], [1, 2, 5, 10, 20, 50]),
  sms: offer('SMS', 1, [50, 100], [200]),
  calls: offer('min', 2, [30, 60, 120], [100, 300]),
};

/** A host that sells an extra, or refuses to. */
export const sell = (refuses?: boolean) => (_: ExtrasOption, amount: ExtrasOption) =>
  answer(refuses).then(() => amount.title);
