/*
 * Builds the line drawings for the product cards as SVG sources. Each call of trayPictures returns
 * a new record of named pictures, and each entry goes through picture, which strokes the outline
 * in the given ink and the accent in one fixed red. Path data is joined as plain strings, so a
 * hand-written piece that follows a box must start with its own absolute M, or it would continue
 * from wherever the box ended.
 */
import { box, line, svg } from '@/icons/line/svg';
import type { SvgSource } from '@/packages/foundation/images/pictureSource';

/**
 * Doesn't depend on the ink, so the accents look the same whichever ink the caller passes.
 */
const red = '#E60000';

/** A product: its outline, then what is red in it. */
const picture = (ink: string, outline: string, accent: string): SvgSource => ({
  svg: svg(72, line(ink, outline, 2), line(red, accent, 2)),
});

/** The products on the cards of the tray, with outlines in the given ink. */
export const trayPictures = (ink: string) => ({
  icSimTray: picture(
    ink,
    'M20 8h20l14 14v38a4 4 0 0 1-4 4H20a4 4 0 0 1-4-4V12a4 4 0 0 1 4-4z',
    box(24, 32, 22, 22, 3) + 'M24 43h22M35 32v22',
  ),
  icKrtv: picture(ink, box(8, 14, 56, 38, 4) + 'M36 52v8M24 60h24', 'M30 24v18M43 24l-9 9 9 9'),
  icUsbModem: picture(
    ink,
    box(24, 24, 24, 30, 4) +
      'M28 54v9a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-9M33.5 59.5v.01M38.5 59.5v.01',
    'M24 14a17 17 0 0 1 24 0M29 18.5a10 10 0 0 1 14 0M36 34v10',
  ),
  icRouterTray: picture(
    ink,
    box(8, 42, 56, 20, 4) + 'M36 42V30M42 52h12',
    'M22 18a20 20 0 0 1 28 0M28 24a11.5 11.5 0 0 1 16 0M18 52v.01M26 52v.01',
  ),
  icBusinessPhone: picture(
    ink,
    box(10, 12, 14, 50, 5) + 'M24 20h34a4 4 0 0 1 4 4v28a4 4 0 0 1-4 4H24' + box(32, 27, 22, 9, 2),
    'M34 43v.01M43 43v.01M52 43v.01M34 49v.01M43 49v.01M52 49v.01',
  ),
  icVirusProtectionTray: picture(
    ink,
    'M36 7c7.5 6 15 9 25.5 9v19.5c0 13.5-10.5 22.5-25.5 28.5-15-6-25.5-15-25.5-28.5V22a6 6 0 0 1 6-6c7.8-.6 13.5-3.9 19.5-9z',
    'M61.5 10L10.5 61',
  ),
});
