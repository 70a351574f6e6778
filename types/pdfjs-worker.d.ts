/** Loading it is all that it takes: the library then finds its parser on the page. */
declare module 'pdfjs-dist/legacy/build/pdf.worker.mjs';
