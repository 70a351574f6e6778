/*
 * Describes customers on prepaid cards and hands them to owner, together with a description in two
 * languages. The helpers credit and card fill in what the cards share, so a customer spells out
 * only what differs. Expiry dates are worked out in each call, counted from today.
 */
import type { Credit } from '../customer';
import { midnightInDays } from '../dates';
import { usualCard } from '../payments';
import { benefit, benefitData, location, roaming } from '../usage';
import { type ContractOptions, type LineOptions, owner } from './builders';

/**
 * To give extra, days must be given too: credit(240, 120, 50) is 240 with 50 extra, ending at
 * Prague midnight 120 days from today.
 */
const credit = (main: number, days = 120, extra?: number): Credit => ({
  main,
  extra,
  expires: midnightInDays(days),
});

/**
 * Options are spread last, so a tariff among them would replace CARD.
 */
const card = (name: string, options: Partial<LineOptions>): ContractOptions => ({
  name,
  type: 'PRE',
  lines: [{ tariff: 'CARD', ...options }],
});

export const prepaidLowCredit = () =>
  owner(
    {
      number: '00101',
      name: 'Jana Malinová',
      contracts: [card('Předplacená karta', { credit: credit(12.5), dataLeft: 0.6 })],
    },
    { cs: 'Předplacená karta, kredit už skoro došel', en: 'Prepaid card, hardly any credit left' },
  );

export const prepaidFamily = () =>
  owner(
    {
      number: '00110',
      name: 'Zdeněk Kolář',
      contracts: [
        card('Zdeněk', { credit: credit(240, 120, 50), dataLeft: 1.4 }),
        card('Dana', { credit: credit(180, 12), dataLeft: 0.9 }),
        card('Děda', { credit: credit(95) }),
        card('Klára v Turecku', {
          credit: credit(150),
          allowances: [roaming(2, 1, 0.6), location(2, 'TR')],
        }),
        card('Ivo v Argentině', {
          credit: credit(20),
          allowances: [roaming(3, 1, 0.2), location(3, 'AR')],
        }),
        card('Alarm', { credit: credit(300), allowances: [benefit(true), benefitData(540)] }),
        card('Fotopast', { credit: credit(60), allowances: [benefit(false)] }),
      ],
    },
    {
      cs: 'Sedm předplacených karet, každá v jiném stavu',
      en: 'Seven prepaid cards, each in another state',
    },
  );

/**
 * The bank card belongs to the contract, not to its line, so it is added beside the result of
 * card() instead of among its options. Spreading usualCard leaves the expiry of the shared object
 * alone.
 */
export const prepaidWithSavedCard = () =>
  owner(
    {
      number: '00118',
      name: 'Radka Šimková',
      contracts: [
        {
          ...card('Předplacená karta', { credit: credit(150.9), dataLeft: 1.1 }),
          card: { ...usualCard, expires: midnightInDays(700) },
        },
      ],
    },
    { cs: 'Předplacená karta a uložená platební karta', en: 'Prepaid card and a saved bank card' },
  );
