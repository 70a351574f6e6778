/*
 * Checks the joined icon set: its size, and that each string runs from an svg opening tag with a
 * viewBox to the closing one.
 */
import * as icons from '.';
import * as art from './art';
import * as line from './line';

it('exports 361 whole documents, each name once', () => {
  expect(Object.keys(icons)).toHaveLength(361);
  // A name exported by both folders would drop out of the joined index, so the two folders are
  // counted apart as well.
  expect(Object.keys(line).length + Object.keys(art).length).toBe(361);
  for (const document of Object.values(icons)) {
    expect(document).toMatch(/^(<\?xml[^>]*>\s*)?<svg [^>]*viewBox="[^>]*>[^]*<\/svg>\s*$/);
  }
});
