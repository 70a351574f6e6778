import path from 'node:path';

export type Row = {
  cells: string[];
  /** For a sum, or the row that begins a group. */
  isStrong?: boolean;
};

export type Block =
  | { heading: string }
  | { text: string }
  /** Labels with their values, two side by side. */
  | { facts: [label: string, value: string][] }
  /** The first column takes the room that is left; the others stand at the right. */
  | { rows: (string[] | Row)[]; head?: string[] };

export type PdfDocument = {
  title: string;
  subtitle?: string;
  language?: 'cs' | 'en';
  blocks: Block[];
};

type Pdf = PDFKit.PDFDocument;

// The typefaces that every PDF reader brings along lack half of the Czech letters.
const fontFile = (name: string) => path.join(__dirname, '..', '..', 'src', 'assets', 'fonts', name);
const REGULAR = fontFile('KorimoRg.ttf');
const BOLD = fontFile('Korimo Rg Bold.ttf');

const colors = { brand: '#e60000', text: '#262626', faint: '#666666', line: '#dadada' };
const MARGIN = 50;
const COLUMN = 95;

const widthOf = (pdf: Pdf) => pdf.page.width - 2 * MARGIN;

const pen = (pdf: Pdf, font: string, size: number, color = colors.text) =>
  pdf.font(font).fontSize(size).fillColor(color);

/** Turns the page unless that much still fits on it. */
function makeRoom(pdf: Pdf, height: number) {
  if (pdf.y + height > pdf.page.maxY()) pdf.addPage();
}

function drawRow(pdf: Pdf, { cells: [first = '', ...others], isStrong }: Row, color?: string) {
  const width = widthOf(pdf) - others.length * COLUMN;
  pen(pdf, isStrong ? BOLD : REGULAR, 11, color);
  const height = Math.max(
    pdf.heightOfString(first, { width }),
    ...others.map((cell) => pdf.heightOfString(cell, { width: COLUMN })),
  );
  makeRoom(pdf, height + 10);
  const top = pdf.y + 5;
  pdf.text(first, MARGIN, top, { width });
  others.forEach((cell, index) =>
    pdf.text(cell, MARGIN + width + index * COLUMN, top, { width: COLUMN, align: 'right' }),
  );
  pdf.y = top + height + 5;
  pdf
    .moveTo(MARGIN, pdf.y)
    .lineTo(MARGIN + widthOf(pdf), pdf.y)
    .lineWidth(0.5)
    .stroke(colors.line);
}

function drawFacts(pdf: Pdf, facts: [string, string][]) {
  const half = widthOf(pdf) / 2;
  for (let index = 0; index < facts.length; index += 2) {
    makeRoom(pdf, 60);
    const top = pdf.y;
    const bottoms = facts.slice(index, index + 2).map(([label, value], column) => {
      const box = { width: half - 15 };
      pen(pdf, REGULAR, 9, colors.faint).text(label, MARGIN + column * half, top, box);
      return pen(pdf, BOLD, 12).text(value, box).y;
    });
    pdf.y = Math.max(...bottoms) + 10;
  }
}

function drawBlock(pdf: Pdf, block: Block) {
  if ('heading' in block) {
    makeRoom(pdf, 80);
    pen(pdf, BOLD, 14).text(block.heading, MARGIN, pdf.y + 10);
    pdf.y += 4;
    return;
  }
  if ('text' in block) pen(pdf, REGULAR, 11).text(block.text, MARGIN, pdf.y, { lineGap: 2 });
  else if ('facts' in block) drawFacts(pdf, block.facts);
  else {
    if (block.head) drawRow(pdf, { cells: block.head }, colors.faint);
    for (const row of block.rows) drawRow(pdf, Array.isArray(row) ? { cells: row } : row);
  }
  pdf.y += 10;
}

function drawFooters(pdf: Pdf, title: string) {
  const { count } = pdf.bufferedPageRange();
  for (let page = 0; page < count; page += 1) {
    pdf.switchToPage(page);
    // Text below the bottom margin would begin a new page.
    pdf.page.margins.bottom = 0;
    const top = pdf.page.height - 36;
    pen(pdf, REGULAR, 9, colors.faint)
      .text(`Korimo · ${title}`, MARGIN, top)
      .text(`${page + 1} / ${count}`, MARGIN, top, { align: 'right' });
  }
}

/** A document on the operator's letterhead, on as many A4 pages as it needs. */
export async function makePdf({ title, subtitle, language = 'cs', blocks }: PdfDocument) {
  // Slow to load, and most runs never make a document.
  const { default: PDFDocument } = await import('pdfkit');
  const pdf = new PDFDocument({
    size: 'A4',
    margin: MARGIN,
    font: REGULAR,
    bufferPages: true,
    lang: language,
    info: { Title: title, Author: 'Korimo' },
  });

  pdf.rect(0, 0, pdf.page.width, 8).fill(colors.brand);
  pen(pdf, BOLD, 20, colors.brand).text('Korimo', MARGIN, 40);
  pen(pdf, BOLD, 24).text(title, MARGIN, pdf.y + 16);
  if (subtitle) pen(pdf, REGULAR, 13, colors.faint).text(subtitle);
  pdf.y += 20;
  for (const block of blocks) drawBlock(pdf, block);
  drawFooters(pdf, title);
  pdf.end();

  const chunks: Buffer[] = [];
  for await (const chunk of pdf) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

/** As documents write money: 1 248,00 Kč. */
export const crowns = (amount: number) =>
  `${amount
    .toFixed(2)
    .replace('.', ',')
    .replace(/\B(?=(\d{3})+,)/g, ' ')} Kč`;
