/*
 * Draws a sliding switch, off and on, each in two colourings, as svg strings. The layers go down
 * in order: track, halftone, knob, then the cross or tick, so the sign stays on top.
 */
import { DARK_RED, disc, fill, halftone, inside, line, pill, RED, svg, WHITE } from './shapes';

/**
 * The knob centres used below, 35 and 85, lie 29 in from the track's left edge at 6 and its right
 * edge at 114, which is half its height of 58.
 */
const track = pill(6, 31, 108, 58);
const shade = (name: string, colour: string) =>
  inside(name, track, halftone(colour, { x: 111.3, y: 33.7, columns: 14, rows: 11, pitch: 5.4 }));

const off = (name: string, marks: string) =>
  svg(
    120,
    121,
    fill(RED, track) +
      shade(name, marks) +
      fill(WHITE, disc(35, 60, 22)) +
      line(RED, 5.5, 'M28 53l14 14M42 53L28 67'),
  );
export const braceletOffDark = off('braceletOffDark', '#8B1A11');
export const braceletOffLight = off('braceletOffLight', DARK_RED);

const on = (name: string, body: string, knob: string) =>
  svg(
    120,
    120,
    fill(body, track) +
      shade(name, knob) +
      fill(knob, disc(85, 60, 22)) +
      line(body, 5.5, 'M76 61l6.5 6.5L95 54'),
    'px',
  );
export const braceletOnDark = on('braceletOnDark', WHITE, RED);
export const braceletOnLight = on('braceletOnLight', RED, WHITE);
