/**
 * Holds the marketplace catalogue as fixed data: a list of applications and the channels that they
 * are sorted into. An application names its channel by key, and the compiler checks that key
 * against channels, so a new channel has to be added there before an application can use it. Texts
 * come in pairs, Czech first and English second; both are plain strings, so the compiler does not
 * notice when they are swapped.
 */
type Both = [cs: string, en: string];

/**
 * Optional fields are left out, not set to zero or to an empty list: Korimo Flotila has no price,
 * Parafa has no channel, and only Lipa Office and Bastionix Endpoint have editions. Code that
 * reads an entry has to cope with undefined in each of these. Numbers need not be whole: Lipa
 * Office has a price of 299.5 and a discount of 15.6.
 */
export type Application = {
  /** Also the name of its pictures. */
  id: string;
  name: string;
  description: Both;
  /** The shelf that it stands on. */
  channel?: keyof typeof channels;
  /** Crowns for each user and month. Without it the price is settled with a salesperson. */
  price?: number;
  /** Percent. */
  discount?: number;
  benefits: Both[];
  /**
   * An edition carries no price of its own; the one price is that of the application.
   */
  editions?: { name: string; features: Both[] }[];
};

/**
 * The satisfies clause checks that every value is a pair of texts but keeps the literal keys,
 * which keyof typeof channels turns into the type of an application's channel. Annotating the
 * constant with the Record type instead would widen the keys to string, and a misspelt channel
 * would then compile. Renaming a key here makes the compiler point at every application that still
 * uses the old one.
 */
export const channels = {
  collaboration: ['Spolupráce', 'Collaboration'],
  security: ['Zabezpečení', 'Security'],
  finance: ['Finance', 'Finance'],
  operations: ['Provoz', 'Operations'],
} satisfies Record<string, Both>;

/** What businesses can buy in the marketplace. */
export const applications: Application[] = [
  {
    id: 'kancelar',
    name: 'Lipa Office',
    channel: 'collaboration',
    price: 299.5,
    discount: 15.6,
    description: [
      'Dokumenty, tabulky a firemní e-mail na každém zařízení.',
      'Documents, spreadsheets and company e-mail on every device.',
    ],
    benefits: [
      ['E-mail na vlastní doméně', 'E-mail on your own domain'],
      ['Společné úpravy dokumentů', 'Editing documents together'],
      ['Podpora v češtině', 'Support in Czech'],
    ],
    editions: [
      {
        name: 'Standard',
        features: [
          ['Schránka 50 GB', '50 GB mailbox'],
          ['Úložiště 1 TB', '1 TB of storage'],
        ],
      },
      {
        name: 'Premium',
        features: [
          ['Schránka 100 GB', '100 GB mailbox'],
          ['Úložiště bez omezení', 'Unlimited storage'],
          ['Správa firemních zařízení', 'Management of company devices'],
        ],
      },
    ],
  },
  {
    id: 'stit',
    name: 'Bastionix Endpoint',
    channel: 'security',
    price: 79,
    description: [
      'Ochrana počítačů a telefonů před viry a podvody.',
      'Protects computers and phones from viruses and fraud.',
    ],
    benefits: [
      ['Jedna správa pro všechna zařízení', 'One console for all devices'],
      ['Vymazání ztraceného telefonu na dálku', 'Remote wipe of a lost phone'],
    ],
    editions: [
      {
        name: 'Business',
        features: [['Až pět zařízení na uživatele', 'Up to five devices for each user']],
      },
    ],
  },
  {
    id: 'faktury',
    name: 'Fakturka',
    channel: 'finance',
    price: 149,
    discount: 20,
    description: [
      'Faktury, upomínky a podklady pro účetní.',
      'Invoices, reminders and records for your accountant.',
    ],
    benefits: [
      ['Párování plateb z banky', 'Matches payments from your bank'],
      ['QR kód na každé faktuře', 'A QR code on every invoice'],
    ],
  },
  {
    id: 'flotila',
    name: 'Korimo Flotila',
    channel: 'operations',
    description: [
      'Poloha firemních aut a kniha jízd, která se píše sama.',
      'Where your vehicles are, and a logbook that writes itself.',
    ],
    benefits: [
      ['Montáž jednotek v ceně', 'Fitting of the units included'],
      ['Přehled spotřeby paliva', 'Fuel reports'],
    ],
  },
  {
    id: 'porady',
    name: 'Porada',
    channel: 'collaboration',
    price: 119,
    description: ['Videohovory až pro sto účastníků.', 'Video calls for up to a hundred people.'],
    benefits: [['Hosté se připojí z prohlížeče', 'Guests join from a browser']],
  },
  {
    id: 'zaloha',
    name: 'Trezorek Backup',
    channel: 'security',
    price: 99,
    description: [
      'Šifrované zálohy v českých datových centrech.',
      'Encrypted backups in Czech data centres.',
    ],
    benefits: [['Obnova až rok nazpět', 'Restores up to a year back']],
  },
  {
    id: 'dochazka',
    name: 'Píchačky',
    channel: 'operations',
    price: 39,
    description: [
      'Docházka, směny a dovolené v telefonu.',
      'Attendance, shifts and holidays on the phone.',
    ],
    benefits: [['Podklady pro mzdy jedním klepnutím', 'Payroll records in one tap']],
  },
  {
    id: 'podpis',
    name: 'Parafa',
    price: 189,
    description: ['Elektronické podepisování smluv.', 'Electronic signing of contracts.'],
    benefits: [['Archiv podepsaných dokumentů', 'An archive of signed documents']],
  },
  {
    id: 'ukoly',
    name: 'Nástěnka',
    channel: 'collaboration',
    price: 89,
    description: [
      'Úkoly a projekty celého týmu na jednom místě.',
      'The tasks and projects of the whole team in one place.',
    ],
    benefits: [['Připomínky termínů', 'Reminders of deadlines']],
  },
];
