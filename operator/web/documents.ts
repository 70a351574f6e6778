/*
 * Offers PDF documents for download, each under a fixed path of the website. A route keeps the
 * description of its document, and makePdf turns that into a file when a request comes.
 */
import { makePdf } from '../documents/makePdf';
import { priceList } from '../documents/priceList';
import type { Route } from '../http/routes';

/**
 * The document's type is taken from makePdf, so the two cannot drift apart.
 */
const download = (file: string, document: Parameters<typeof makePdf>[0]): Route => ({
  method: 'GET',
  path: `/web/_sys_/FileStorage/download/${file}`,
  operation: 'download',
  // The PDF is made again for each request and not kept.
  answer: async () => ({
    status: 200,
    headers: { 'Content-Type': 'application/pdf' },
    body: await makePdf(document),
  }),
});

/** The website's documents to which the app refers. */
export const documentRoutes = [
  download('1/794/prehled-tarifu-a-sluzeb.pdf', priceList),
  download('1/812/prihlaseni-emailem.pdf', {
    title: 'Přihlášení e-mailem',
    blocks: [
      {
        text: 'Vaši e-mailovou adresu používáme k ověření, že se přihlašujete opravdu vy. Pošleme na ni jednorázový kód, který platí pět minut. Adresu můžete kdykoli změnit v nastavení účtu.',
      },
    ],
  }),
];
