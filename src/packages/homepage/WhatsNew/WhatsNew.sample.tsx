/*
 * Sets up the offers section in its different states with shared sample data: filled, loading,
 * failed, and as the full list. The same texts, logo and background serve all cards, so the
 * differences between them come from the layouts and from the optional fields.
 */
import type { Sample } from '@/packages/foundation/sample';
import { HomepageAssets } from '../assets';
import { PimoAssets } from '../Pimo/pimoAssets';
import { WhatsNew } from './WhatsNew';

const backgroundImage = HomepageAssets.headerBackground;
const logo = PimoAssets.pimo;
const header = 'discovery_banners_tariff_header';
const body = 'discovery_banners_tariff_body';
const jana = { id: 1, name: 'Jana' };
const petr = { id: 2, name: 'Petr' };

/**
 * One card for each layout. Only the first has points, and only the first two an account; Jana's
 * id matches the `primaryAccountId` used below, Petr's does not.
 */
const cards = [
  { content: <WhatsNew.Texts heading={header} body={body} />, points: '50', account: jana },
  { content: <WhatsNew.LogoText logo={logo} body={body} />, account: petr },
  { content: <WhatsNew.LogoSecondaryImage brandName={header} body={body} secondaryImage={logo} /> },
  { content: <WhatsNew.Heading heading={header} /> },
  { content: <WhatsNew.Logo logo={logo} /> },
].map((card) => ({ ...card, backgroundImage }));

export const High: Sample = () => <WhatsNew cards={cards} primaryAccountId={1} isFullHeight />;

export const Low: Sample = () => <WhatsNew cards={cards.slice(0, 3)} />;

export const Loading: Sample = () => <WhatsNew cards={cards} isLoading />;

export const Failed: Sample = ({ report }) => (
  <WhatsNew hasError handleTryAgainPress={report('handleTryAgainPress')} />
);

/**
 * Two different accounts are needed for the filter bar to appear. The first card has header and
 * body and becomes `Texts`; the second has only a header and becomes `Heading`.
 */
export const SeeAll: Sample = () => (
  <WhatsNew.SeeAllCards
    primaryAccountId={1}
    cardsData={[
      { category: 'for_you', data: [{ id: 1, account: jana, header, body, backgroundImage }] },
      { category: 'discover_title', data: [{ id: 2, account: petr, header, backgroundImage }] },
    ]}
  />
);
SeeAll.fillsScreen = true;
