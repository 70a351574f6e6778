/*
 * Holds the website's help and information pages as views, functions that turn a visit into a
 * title and HTML content. Most are fixed texts handed to article in pairs, the Czech one first,
 * and the visit's language picks from each pair when the page is shown. Two depend on more than
 * the language: outages reads the operator's customers, and account shows the details of the
 * visitor, or a hint to open the page from the app when there is none.
 */
import { showPhoneNumber } from '../identity/credentials';
import { type View, article, list, paragraph } from './markup';

/**
 * The rows are worked out anew on each view, so the page follows the present state of the
 * customers.
 */
export const outages: View = ({ operator, say }) => {
  // The names of the services are the same in both languages and so do not go through say.
  const names = { INTERNET: 'Internet', KRTV: 'Korimo TV' };
  // Gives one row for each outage that has serviceNumbers, so two customers with an outage in the
  // same city give two rows. The city is that of the customer's first account, with a general
  // phrase where it is missing. An outage of INTERNET and KRTV in Brno reads "Brno" and "Internet,
  // Korimo TV · being repaired".
  const rows = operator.customers.flatMap((customer) =>
    customer.outages
      .filter(({ serviceNumbers }) => serviceNumbers)
      .map(({ services }) => ({
        title: customer.accounts[0]?.address?.city ?? say('Část sítě', 'A part of the network'),
        text: `${services.map((name) => names[name]).join(', ')} · ${say('opravujeme', 'being repaired')}`,
      })),
  );
  // Without rows the page says that the network is fine instead of showing an empty list.
  return {
    title: say('Výpadky', 'Outages'),
    content:
      rows.length > 0
        ? paragraph(say('O těchto poruchách víme.', 'We know of these faults.')) + list(rows)
        : paragraph(say('Celá síť běží, jak má.', 'The whole network runs as it should.')),
  };
};

/**
 * The addresses are written once for both languages, and all stores share the same opening hours.
 */
export const stores: View = ({ say }) => ({
  title: say('Prodejny', 'Stores'),
  content: list(
    ['Praha, Lipová 12', 'Brno, Tržní 4', 'Ostrava, Hutní 27', 'Plzeň, Sadová 9'].map((title) => ({
      title,
      text: say('Po–Pá 9–19, So 9–13', 'Mon–Fri 9–19, Sat 9–13'),
    })),
  ),
});

/**
 * After the title and the lead, each further argument is one point: a pair for its heading, then a
 * pair for its text. Several addresses of the website show this same page.
 */
export const care = article(
  ['Péče o zákazníky', 'Customer care'],
  ['Na co se nás ptáte nejčastěji.', 'What you ask us most often.'],
  [
    ['Vyúčtování a platby', 'Bills and payments'],
    [
      'Vyúčtování najdete v aplikaci, kde ho rovnou zaplatíte kartou.',
      'Your bills are in the app, where you can pay them by card.',
    ],
  ],
  [
    ['Data, kredit a balíčky', 'Data, credit and packs'],
    [
      'Kolik vám zbývá, uvidíte hned na úvodní obrazovce.',
      'The home screen shows how much you have left.',
    ],
  ],
  [
    ['Zapomenuté heslo', 'A forgotten password'],
    [
      'Přihlaste se kódem z e-mailu a v účtu si nastavte nové.',
      'Log in with a code sent by e-mail and set a new one in your account.',
    ],
  ],
);

/**
 * With no points given, article shows the lead alone and no list.
 */
export const coverage = article(
  ['Mapa pokrytí', 'Coverage map'],
  [
    'Síť 4G máme po celé zemi, 5G ve všech větších městech.',
    'Our 4G network covers the whole country, and 5G all larger towns.',
  ],
);

/**
 * The title is the same word twice because article takes a pair even where the languages agree.
 */
export const roaming = article(
  ['Roaming', 'Roaming'],
  [
    'V EU voláte a surfujete jako doma. Na cesty jinam si v aplikaci vyberte balíček.',
    'In the EU you call and go online as at home. For other countries, choose a pack in the app.',
  ],
);

export const insurance = article(
  ['Pojištění telefonu', 'Phone insurance'],
  [
    'Rozbitý displej, voda i krádež. Pojištění sjednáte v kterékoli prodejně.',
    'A broken screen, water or theft. Take out the insurance in any of our stores.',
  ],
);

/**
 * A function rather than a page, since more than one partner needs it. The name serves as the
 * title in both languages.
 */
export const tvPartner = (name: string) =>
  article(
    [name, name],
    [
      `Tahle stránka zastupuje web služby ${name}, na kterém se zadává aktivační kód.`,
      `This page stands in for the website of ${name}, where the activation code is entered.`,
    ],
  );

export const tradeIn = article(
  ['Výkup telefonů', 'Phone trade-in'],
  [
    'Přineste starý telefon do prodejny. Oceníme ho na místě a cenu odečteme z nového.',
    'Bring your old phone to a store. We value it on the spot and take that off a new one.',
  ],
);

/**
 * Stands both at an address without a language and at a pair of translated ones.
 */
export const otherLogin = article(
  ['Přihlášení', 'Login'],
  [
    'Všechny služby teď mají jedno přihlášení. V aplikaci stačí zadat váš e-mail.',
    'All services now share one login. Just enter your e-mail address in the app.',
  ],
);

/** The customer's own pages, to which a share code leads. */
export const account =
  (cs: string, en: string): View =>
  ({ say, visitor }) => ({
    title: say(cs, en),
    content: visitor
      ? list([
          { title: say('Jméno', 'Name'), text: `${visitor.givenName} ${visitor.familyName}` },
          { title: 'E-mail', text: visitor.email },
          { title: say('Telefon', 'Phone'), text: showPhoneNumber(visitor.phoneNumber) ?? '–' },
        ])
      : paragraph(say('Otevřete tuto stránku z aplikace.', 'Open this page from the app.')),
  });
