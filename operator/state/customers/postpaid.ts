/*
 * Builds customers with monthly plans paid after use, each for another mix of bills and
 * allowances. Each is one contract that owner turns into a customer; bills are listed from the
 * newest to the oldest.
 */
import { agreesToEverything } from '../consents';
import {
  location,
  pictureMessages,
  roaming,
  speedBooster,
  textsAbroad,
  thirdPartyLimit,
} from '../usage';
import { owner } from './builders';

/**
 * The negative dueInDays puts the due date of the newest bill a week into the past. It is owed in
 * full, while 400 of the 1198 before it is still open and the small one of 89 is unpaid too.
 * Postponement is offered for 14 days but not asked for yet.
 */
export const postpaidUnpaidBill = () =>
  owner(
    {
      number: '00202',
      name: 'Petr Dvořáček',
      since: '2018-11-20',
      address: { street: 'Lipová', number: '14', city: 'Olomouc', postcode: '779 00' },
      consents: { CAKRCommercialCommunication: true },
      contracts: [
        {
          name: 'Rodinné vyúčtování',
          postponement: { days: 14, isRequested: false },
          dueInDays: -7,
          bills: [
            [1248, 1248, 'sent', 50],
            [1198, 400],
            [1198],
            [89, 89],
            [1198, -150],
            [1540],
            [1198],
          ],
          lines: [
            {
              tariff: 'UNLIMITED',
              allowances: [thirdPartyLimit(1000, 640)],
              consents: agreesToEverything,
            },
            {
              tariff: 'START',
              dataLeft: 2.6,
              allowances: [textsAbroad(50, 12), pictureMessages()],
              consents: agreesToEverything,
            },
          ],
        },
      ],
    },
    {
      cs: 'Tarif s vyúčtováním po splatnosti, platbu může odložit',
      en: 'Monthly plan with an overdue bill, which he may put off',
    },
  );

/**
 * Each line shows another state of data: low, used up with a booster, two kinds of roaming, and
 * wireless internet with much or little left.
 */
export const postpaidFamily = () =>
  owner(
    {
      number: '00210',
      name: 'Alena Bartošová',
      contracts: [
        {
          name: 'Rodina',
          bills: [[3094, 3094, 'new'], [3094], [3126]],
          lines: [
            { tariff: 'PLUS', dataLeft: 0.9 },
            { tariff: 'PLUS', dataLeft: 0, allowances: [speedBooster(2)] },
            { tariff: 'PLUS', allowances: [roaming(2, 3, 1.8), location(2, 'CH')] },
            { tariff: 'START', allowances: [roaming(3, 2, 0.1), location(3, 'JP')] },
            { tariff: 'WIRELESS', type: 'fms', dataLeft: 62 },
            { tariff: 'WIRELESS', type: 'fms', dataLeft: 4 },
          ],
        },
      ],
    },
    {
      cs: 'Rodina s tarify: málo dat, zrychlení, roaming a internet vzduchem',
      en: 'Family on monthly plans: low data, a speed booster, roaming and wireless internet',
    },
  );

/**
 * The unpaid bill is the second, so looking at the newest alone would miss it. Its 1609.5 also
 * calls for amounts that are not whole.
 */
export const postpaidOwnCycle = () =>
  owner(
    {
      number: '00230',
      name: 'Zdeněk Halíř',
      contracts: [
        {
          name: 'Osobní',
          cycleDay: 28,
          postponement: { days: 7, isRequested: false },
          bills: [[749], [1609.5, 1609.5], [749]],
          lines: [{ tariff: 'PLUS' }],
        },
      ],
    },
    {
      cs: 'Období od 28. dne v měsíci, poslední vyúčtování zaplacené a starší s haléři ne',
      en: 'Billed from the 28th; his last bill is paid, an older one with hellers is not',
    },
  );
