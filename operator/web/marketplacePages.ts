/*
 * Builds the pages of the business marketplace from the list of applications: a home page that
 * links to them, and one page for each.
 */
import { type Application, applications } from '../state/marketplace';
import { type View, crowns, list, paragraph } from './markup';
import { pictureAddress } from './pictures';

/**
 * Has no /web in front, because pages are looked up without it. Links must add it: the key
 * BASE/apps/x is reached at /web, then BASE/apps/x.
 */
const BASE = '/marketplace/en-US';

const home: View = ({ say }) => ({
  title: 'Korimo Marketplace',
  content:
    paragraph(
      say(
        'Aplikace a licence pro firmy na jednom vyúčtování. Marketplace zapne administrátor účtu.',
        'Business apps and licences on one bill. The administrator of the account turns it on.',
      ),
    ) +
    list(
      applications.map(({ id, name, description }) => ({
        title: name,
        text: say(...description),
        href: `/web${BASE}/apps/${id}`,
        picture: pictureAddress('', `app-${id}-logo`),
      })),
    ),
});

/**
 * Just a missing price means a price on request; a price of 0 would be shown as an amount.
 */
const application =
  ({ name, description, price, benefits }: Application): View =>
  ({ say, lang }) => ({
    title: name,
    content: [
      paragraph(say(...description)),
      list(benefits.map((benefit) => ({ title: say(...benefit) }))),
      paragraph(
        price === undefined
          ? say('Cenu vám připravíme na míru.', 'We will work out a price for you.')
          : `${crowns(price, lang)} ${say('za uživatele a měsíc.', 'for each user and month.')}`,
      ),
      paragraph(say('Objednáte na lince 800 000 000.', 'To order, call 800 000 000.')),
    ].join(''),
  });

/**
 * Built once on loading. The paths say en-US, but the texts follow the language of the visit.
 */
export const marketplacePages: Record<string, View> = Object.fromEntries([
  [`${BASE}/home`, home],
  ...applications.map((one) => [`${BASE}/apps/${one.id}`, application(one)]),
]);
