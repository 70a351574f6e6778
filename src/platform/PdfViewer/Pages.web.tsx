/*
 * Opens a PDF with pdf.js and lays its pages in a scrolling column that a double click zooms. For
 * each new base64 an effect opens the document, fetches all its pages, and only then stores them
 * and reports ready; each Page draws itself. The cleanup destroys the document, and its pages with
 * it.
 */
import type { PDFPageProxy } from 'pdfjs-dist';
import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type MouseEvent,
} from 'react';

import { bytesOfBase64 } from '../base64';
import type { PagesProps } from './contract';
import { Page } from './Page.web';

const ZOOM = 2.5;

/** The parser is part of the bundle and runs on the page's thread: bills are a few pages long. */
async function open(base64: string) {
  // The worker module is loaded for its effect alone: pdf.js finds it in place and starts no
  // worker of its own.
  const [{ getDocument }] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]);
  const data = bytesOfBase64(base64);
  return getDocument({ data, isEvalSupported: false, useWasm: false, verbosity: 0 }).promise;
}

export function Pages({ base64, label, onReady, onError }: PagesProps) {
  const scroller = useRef<HTMLDivElement>(null);
  // The pages keep the base64 they came from, so those of a destroyed document are not drawn while
  // the next one opens.
  const [shown, setShown] = useState<{ base64: string; pages: PDFPageProxy[] }>();
  // The position is the one to scroll to after a change of zoom; it does not follow the user's own
  // scrolling.
  const [{ zoom, x, y }, setFocus] = useState({ zoom: 1, x: 0, y: 0 });
  const ready = useEffectEvent(onReady);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isWanted = true;
    const opening = open(base64);
    opening
      .then((pdf) =>
        Promise.all(Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1))),
      )
      .then((pages) => {
        // A document that is replaced while it opens neither shows its pages nor reports anything.
        if (!isWanted) return;
        setShown({ base64, pages });
        ready();
      })
      .catch((error: unknown) => isWanted && fail(error));
    return () => {
      isWanted = false;
      // There is nothing to destroy before the opening is done, and nothing at all when it fails.
      opening.then((pdf) => pdf.destroy()).catch(() => undefined);
    };
  }, [base64]);

  /** As in the viewers of phones, the place that was tapped twice stays under the finger. */
  function toggleZoom({ currentTarget: view, clientX, clientY }: MouseEvent<HTMLDivElement>) {
    const next = zoom === 1 ? ZOOM : 1;
    const { left, top } = view.getBoundingClientRect();
    // Scrolled by 100 and tapped at 200, zooming from 1 to 2.5 gives 300 * 2.5 - 200 = 550.
    // Zooming back there gives 750 / 2.5 - 200 = 100 again.
    const keep = (scrolled: number, at: number) => ((scrolled + at) * next) / zoom - at;
    setFocus({
      zoom: next,
      x: keep(view.scrollLeft, clientX - left),
      y: keep(view.scrollTop, clientY - top),
    });
  }

  // Scrolls once the column has its new width, without which the place might be out of reach, and
  // before the browser paints. A negative position, as after zooming out near an edge, ends at 0.
  useLayoutEffect(() => {
    scroller.current?.scrollTo(x, y);
  }, [zoom, x, y]);

  return (
    <div
      ref={scroller}
      role="document"
      aria-label={label}
      tabIndex={0}
      onDoubleClick={toggleZoom}
      style={{ ...scrolling, cursor: zoom === 1 ? 'zoom-in' : 'zoom-out' }}
    >
      <div style={{ ...column, width: `${zoom * 100}%` }}>
        {shown?.base64 === base64 &&
          shown.pages.map((page) => (
            <Page key={page.pageNumber} page={page} scroller={scroller} onError={onError} />
          ))}
      </div>
    </div>
  );
}

const scrolling = {
  position: 'absolute',
  inset: 0,
  overflow: 'auto',
  userSelect: 'none',
  touchAction: 'manipulation',
} as const;

const column = { display: 'grid', gap: 8, padding: 8, boxSizing: 'border-box' } as const;
