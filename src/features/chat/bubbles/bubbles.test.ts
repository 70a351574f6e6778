/*
 * Checks the helpers behind the chat bubbles with tables of input and expected result: reading
 * markup, following links, and building picture and video addresses.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { KR_WEB_PRODUCTION_URL } from '@/core/website/website';
import { getYouTubeId, toPictureAddress } from './addresses';
import { parseMarkup } from './markup';
import { openPimoLink } from './usePimoLink';

// The expected strings join the runs with a bar, put a star before bold text and an at sign before
// a link. In the last row the lone less-than sign starts a run of its own, and the number beyond
// the last code point stays undecoded.
it.each([
  ['a <b>b</b><br/>c', 'a |*b|\n|c'],
  [
    `<a class="x" href='about:///tarvo://tarif?a=1&amp;b'>go <b>on</b></a>`,
    'go @tarvo://tarif?a=1&b|*on@tarvo://tarif?a=1&b',
  ],
  ['<script>alert(1)</script><img src=x onerror="alert(1)"><i>safe</i>', 'safe'],
  ['1 < 2 &lt;b&gt; &#269;&#x10d; &#99999999;', '1 |< 2 <b> čč &#99999999;'],
])('reads %s', (html, expected) => {
  const runs = parseMarkup(html).map(
    ({ text, isBold, href }) => `${isBold ? '*' : ''}${text}${href ? `@${href}` : ''}`,
  );
  expect(runs.join('|')).toBe(expected);
});

// The last two links hold http or www, but not at the start, so they must not count as web pages
// and open nothing.
it.each([
  ['https://a.example/b', [['WebViewScreen', { url: 'https://a.example/b' }]]],
  ['www.a.example', [['WebViewScreen', { url: 'https://www.a.example' }]]],
  ['tarvo://screen/MySIMScreen?from=http', [['MySIMScreen', { link: { from: 'http' } }]]],
  ['tarvo://open/top-up?amount=1', [['top-up']]],
  ['javascript:alert("http")', []],
  ['file:///www/secret', []],
])('closes the chat and follows %s', (link, opened) => {
  // One mock stands for both the navigation and the modal, so its calls show what was opened by
  // either way.
  const open = jest.fn();
  const hidePimoModal = jest.fn();
  jest.spyOn(navigationAdapter, 'navigate').mockImplementation(open);
  openPimoLink({ link, openModal: open, hidePimoModal });
  expect(open.mock.calls).toEqual(opened);
  // The chat closes exactly once, even for a link that opens nothing.
  expect(hidePimoModal).toHaveBeenCalledTimes(1);
});

// Without a slash after the host, a leading dot would lengthen the host name and an at sign would
// turn the website into user info. Comparing the parsed hosts catches both.
it.each(['/a.png', '.evil.example/a.png', '@evil.example/a.png', '//evil.example/a.png'])(
  'takes the picture %s from the website',
  (path) => expect(new URL(toPictureAddress(path)).host).toBe(new URL(KR_WEB_PRODUCTION_URL).host),
);

// Covers an id in the query and one in the path, with a hyphen and an underscore in it. An address
// without an id gives an empty string, not undefined.
it.each([
  ['https://video.example/watch?t=1&v=a-B_1', 'a-B_1'],
  ['https://video.example/embed/a-B_1?t=1', 'a-B_1'],
  ['https://video.example/', ''],
])('finds the video of %s', (address, id) => expect(getYouTubeId(address)).toBe(id));
