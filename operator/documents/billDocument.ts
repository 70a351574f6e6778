/*
 * Describes a bill as the title and blocks that makePdf can draw, without drawing anything itself.
 * The charges and the total arrive ready; only the tax base and the tax are worked out here, from
 * the total.
 */
import { inLanguage } from '../state/catalogue';
import { type Charge, VAT_PERCENT, writtenNumber } from '../state/charges';
import type { Account, Bill, BillingAccount } from '../state/customer';
import { type PdfDocument, crowns } from './makePdf';

export const BANK_ACCOUNT = { number: '1000004321', code: '0800' };

/**
 * Works on the text of the date, so no time zone can shift the day. Number drops leading zeros:
 * "2024-03-05" becomes "5. 3. 2024".
 */
const day = (date: string) => date.slice(0, 10).split('-').map(Number).reverse().join('. ');

/**
 * The account's name wins over the payer's. Without an account, only the payer's name is left,
 * with no address lines.
 */
function addressee(payer: BillingAccount, { name, address }: Partial<Account> = {}) {
  const place =
    address && `\n${address.street} ${address.number}\n${address.postcode} ${address.city}`;
  return `${name ?? payer.name}${place ?? ''}`;
}

/** A bill is a tax document, and so it is in Czech whatever the language of the app. */
export function billDocument(
  bill: Bill,
  charges: Charge[],
  payer: BillingAccount,
  account?: Account,
): PdfDocument {
  // The amount includes VAT, so the base is divided out and rounded to two decimals. At a rate of
  // 21, 1210 gives 1000. The tax row shows the remainder, which keeps both rows in step with the
  // total.
  const untaxed = Math.round((bill.amount * 10000) / (100 + VAT_PERCENT)) / 100;
  return {
    title: `Vyúčtování č. ${bill.number}`,
    subtitle: `za období ${day(bill.periodStart)} – ${day(bill.periodEnd)}`,
    blocks: [
      {
        facts: [
          ['Zákazník', addressee(payer, account)],
          ['Plátce', `${payer.name}\n${payer.id}`],
          ['Datum vystavení', day(bill.issued)],
          ['Datum splatnosti', day(bill.due)],
        ],
      },
      { heading: 'Přehled služeb' },
      {
        head: ['Položka', 'Služba', 'Cena s DPH'],
        rows: [
          ...charges.map(({ name, line, amount }) => [
            inLanguage(name, 'cs'),
            line ? writtenNumber(line) : '',
            crowns(amount),
          ]),
          { cells: ['Celkem k úhradě', crowns(bill.amount)], isStrong: true },
          ['Základ daně', crowns(untaxed)],
          [`DPH ${VAT_PERCENT} %`, crowns(bill.amount - untaxed)],
        ],
      },
      { heading: 'Platební údaje' },
      {
        facts: [
          ['Způsob platby', payer.isPaidBySipo ? 'SIPO' : 'Bankovní převod nebo karta'],
          ['Číslo účtu', `${BANK_ACCOUNT.number}/${BANK_ACCOUNT.code}`],
          ['Variabilní symbol', bill.number],
          ['Specifický symbol', payer.id],
        ],
      },
      { text: 'Děkujeme, že jste s námi. Vyúčtování můžete zaplatit i v aplikaci Můj Korimo.' },
    ],
  };
}
