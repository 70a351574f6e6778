/*
 * Checks that a customer's secondary tile and product selector card agree, in Czech, against an
 * operator started once for all cases. Each case logs a customer in, renders both config hooks in
 * one component and waits until the texts at the given index match. Headers, bodies and footers
 * are translated and joined with bars, so a whole tile compares as one string.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { waitFor } from '@testing-library/react-native';
import { isValidElement } from 'react';

import { today } from '@/core/language/clock';
import { renderHookWithProviders } from '@/testing/render';
import { translate } from './primaryTiles/model/tileTexts';
import { useDashboardCarouselConfig } from './primaryTiles/useDashboardCarouselConfig';
import { useProductSelectorConfig } from './productSelector/useProductSelectorConfig';
import type { Tile } from './secondaryTiles/tileParts';
import { useSecondaryListConfig } from './secondaryTiles/useSecondaryListConfig';

let operator: RunningOperator;
beforeAll(async () => void (operator = await startOperator()), 30_000);
afterAll(() => operator.stop());

/**
 * Parts that are not strings are dropped, so an absent header or footer leaves no stray bar.
 * Non-breaking spaces become plain ones to match the expected texts below.
 */
const say = (...texts: unknown[]) =>
  texts
    .filter((text) => typeof text === 'string')
    .map((text) => translate(text).replaceAll('\u00a0', ' '))
    .join(' | ');

function read({ header, Body, footer }: Tile) {
  const body = isValidElement<{ text?: unknown }>(Body) ? Body.props.text : '';
  return say(header?.text, body, footer?.text);
}

/**
 * Taken from the app's clock, so the cases hold on any day. The tile writes the month as a number
 * with the year, the card writes its name without the year.
 */
const tomorrow = today().add(1, 'day').locale('cs');
const payBy = `Předplatné | 360 Kč | Zaplaťte do ${tomorrow.format('D.M.YYYY')}`;
const payByCard = `Zaplaťte platební kartou | Do ${tomorrow.format('D. MMMM')}`;

const waitsForSim = 'Čeká na aktivaci | Proběhne po aktivaci SIM karty';
const newSim = 'SIM | Aktivujte si novou SIM kartu | Neaktivní';

test.each([
  ['dominik.marek', 0, 'Předplatné | 360 Kč | Po aktivaci služby', waitsForSim],
  [
    'adela.zemanova',
    0,
    'Předplatné | 360 Kč | Po aktivaci služby',
    'Čeká na aktivaci | Aktivujte eSIM',
  ],
  ['daniel.vlcek', 0, 'eSIM | Aktivujeme eSIM. Vyčkejte prosím. | Zpracováváme', 'Neomezeně'],
  ['lukas.benes', 0, newSim, 'Probíhá změna předplatného | Vyčkejte několik minut'],
  ['radek.simek', 0, newSim, 'Neomezeně'],
  ['ondrej.kosina', 0, payBy, payByCard],
  ['alena.brozova', 1, payBy.replace('360', '349'), payByCard],
])(
  'the home of %s says the same on tile and card %i',
  async (name, index, tile, card) => {
    await operator.logIn(`${name}@example.com`);
    const { result } = renderHookWithProviders(
      () => ({
        tiles: useSecondaryListConfig(useDashboardCarouselConfig().carouselConfig[index]).config,
        cards: useProductSelectorConfig().data,
      }),
      { language: 'cs' },
    );
    await waitFor(
      () => {
        // While the data is on its way the row is undefined and the expectations throw, which
        // makes waitFor try again. The tile may stand anywhere in its list, but only the card's
        // first product is compared.
        const [row] = result.current.cards[index]?.products ?? [];
        expect(result.current.tiles.map(read)).toContain(tile);
        expect(say(row?.detail, row?.balance)).toBe(card);
      },
      { timeout: 20_000 },
    );
  },
  30_000,
);
