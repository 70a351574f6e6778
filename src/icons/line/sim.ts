/*
 * Builds the SIM, eSIM and tariff icons as SVG strings when the module loads. Each function draws
 * one motif in the inks it is given, and the exports fix those inks. Where an icon has two
 * colours, each colour is a `line` of its own, and the later one is painted on top.
 */
import { box, line, svg } from './svg';

/** A card with a cut top right corner, and its chip. */
const card = 'M7.5 2.5H14l4.5 4.5v12.5a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-15a2 2 0 0 1 2-2z';
/**
 * Shares the coordinates of `card`: the box runs from 8.5 to 15.5, centred on the card's middle at
 * x = 12.
 */
const chip = box(8.5, 11.5, 7, 7, 1) + 'M8.5 15h2M13.5 15h2M12 11.5v7';

const sim = (ink: string) => svg('24px', line(ink, card + chip));

export const ic_sim = sim('#333333');
export const ic_sim_white = sim('#FFFFFF');
export const ic_sim_system = svg(24, line('#333333', card + chip));

/**
 * Only the card takes the ink; the chip stays red in both variants. The proportions differ from
 * `card`, so the path is written out for 18 by 30 and does not follow changes there.
 */
const tallSim = (ink: string) =>
  svg(
    [18, 30],
    line(ink, 'M3.5 1.5h7.5l5.5 5.5v19.5a2 2 0 0 1-2 2h-11a2 2 0 0 1-2-2v-23a2 2 0 0 1 2-2z'),
    line('#E60000', box(4.5, 14.5, 9, 9, 1) + 'M4.5 19h2.5M11 19h2.5M9 14.5v9'),
  );

export const ic_sim_partialy_red = tallSim('#333333');
export const ic_sim_partialy_red_white = tallSim('#ffff');

/** The front card hides a part of the rear one. */
const doubleSim = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      'M4.5 2.5h5.5l3.5 3.5v8.5a2 2 0 0 1-2 2h-7a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2z' +
        box(5.5, 9.5, 5, 4, 1) +
        'M16.5 7.5h1.5l3.5 3.5v8.5a2 2 0 0 1-2 2h-7a2 2 0 0 1-2-2M16.5 14.5h1a1 1 0 0 1 1 1v2' +
        'a1 1 0 0 1-1 1h-3',
    ),
  );

/**
 * Here `_dark` goes with the white ink and `_light` with the dark one, while `_black` and `_white`
 * elsewhere name the ink itself.
 */
export const ic_double_sim_dark = doubleSim('#FFFFFF');
export const ic_double_sim_light = doubleSim('#333333');

const esim = (outline: string, lettering: string) =>
  svg(
    [20, 12],
    line(outline, 'M3.5.5h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2h-15a2 2 0 0 1-2-2v-6z'),
    line(
      lettering,
      'M3 6.5h2.5a1.25 1.25 0 1 0-.4.9M9.6 4.4a1.2 1.1 0 0 0-1.2-.9a1.2 1.2 0 0 0-.3 2.35' +
        'l.8.3a1.2 1.2 0 0 1-.3 2.35a1.2 1.1 0 0 1-1.2-.9M11.5 3.5v5M13.5 8.5v-5L15 6l1.5-2.5' +
        'v5',
      0.75,
    ),
  );

export const ic_Esim_black = esim('black', '#333333');
export const ic_Esim_white = esim('white', '#fff');

/** A new tariff card in front of the phone. */
const changeTariff = (ink: string, text: string) =>
  svg(
    [20, 21],
    line(
      ink,
      'M6.5 8.5v-6a2 2 0 0 1 2-2h10v18a2 2 0 0 1-2 2h-4M14.5 17.5h1' + box(1.5, 9.5, 10, 7, 1),
    ),
    line(text, 'M4 12h5M4 14h3'),
  );

export const ic_change_tariff_dark = changeTariff('#FFF', '#FFF');
export const ic_change_tariff_light = changeTariff('#333333', 'black');
