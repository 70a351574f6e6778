/*
 * Draws one page of a PDF into a canvas, and lays its text over it unseen. An observer on the
 * sheet sets isNear, which mounts the canvas and starts the drawing, or cancels it and takes the
 * canvas away. The sheet keeps the page's proportions throughout, so the pages below do not move.
 */
import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';

interface PageProps {
  page: PDFPageProxy;
  scroller: RefObject<HTMLElement | null>;
  onError: (error: unknown) => void;
}

/** In pixels: sharp when zoomed on a phone, and within what its browser allows a canvas. */
const DRAWN_WIDTH = 2000;

/**
 * Items without str are marks in the text and add no words.
 */
const wordsOf = async (page: PDFPageProxy) =>
  (await page.getTextContent()).items.map((item) => ('str' in item ? item.str : '')).join(' ');

/** Holds its picture only while it is near the view, and its words for screen readers always. */
export function Page({ page, scroller, onError }: PageProps) {
  const sheet = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [words, setWords] = useState('');
  const fail = useEffectEvent(onError);
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    // The last entry is the newest. The margin counts a page as near from one full view away.
    const observer = new IntersectionObserver(
      (entries) => setIsNear(!!entries.at(-1)?.isIntersecting),
      { root: scroller.current, rootMargin: '100%' },
    );
    if (sheet.current) observer.observe(sheet.current);
    return () => observer.disconnect();
  }, [scroller]);

  useEffect(() => {
    // Words that cannot be read are no failure of the document: the page can still be drawn.
    wordsOf(page).then(setWords, () => setWords(''));
  }, [page]);

  useEffect(() => {
    if (!isNear) return;
    // A page 500 wide and 700 high gets the scale 4 and a canvas of 2000 by 2800. The render that
    // set isNear has mounted the canvas, so the ref is filled here.
    const viewport = page.getViewport({ scale: DRAWN_WIDTH / width });
    const drawing = page.render({ canvas: canvas.current, viewport });
    drawing.promise.catch((error: Error) => {
      // The cancel below rejects the promise too, and is no error.
      if (error.name !== 'RenderingCancelledException') fail(error);
    });
    return () => drawing.cancel();
  }, [page, width, isNear]);

  return (
    <div ref={sheet} style={{ ...paper, aspectRatio: width / height }}>
      {isNear && (
        <canvas
          ref={canvas}
          aria-hidden
          width={DRAWN_WIDTH}
          height={Math.floor((DRAWN_WIDTH * height) / width)}
          style={picture}
        />
      )}
      <p style={spokenOnly}>{words}</p>
    </div>
  );
}

const paper = { position: 'relative', background: '#fff', boxShadow: '0 1px 4px #0004' } as const;
const picture = { position: 'absolute', width: '100%', height: '100%' } as const;
const spokenOnly = { ...picture, margin: 0, overflow: 'hidden', opacity: 0 } as const;
