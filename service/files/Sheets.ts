import {deburr} from 'es-toolkit';
import {PageSizes, PDFDocument, rgb, StandardFonts, type PDFFont, type PDFPage} from 'pdf-lib';
import type {Change} from '../store/Change';
import type {Call} from '../Command';

const [WIDTH, HEIGHT] = PageSizes.A4;
const MARGIN = 50;
export const FULL_WIDTH = WIDTH - 2 * MARGIN;
const GAP = 10;
const LEADING = 1.4;
const INK = rgb(0.11, 0.16, 0.14);
const GREY = rgb(0.36, 0.42, 0.39);
const RULE = rgb(0.85, 0.85, 0.82);

export interface Cell {
    text: string;
    width: number;
    isRight?: boolean;
}

interface Look {
    size?: number;
    isBold?: boolean;
    isGrey?: boolean;
}

/** Writes rows of cells from top to bottom, and turns the page when it is full. */
export class Sheets {
    private page: PDFPage;
    private top = HEIGHT - MARGIN;
    private readonly characters: Set<number>;

    constructor(
        private readonly document: PDFDocument,
        private readonly regular: PDFFont,
        private readonly bold: PDFFont,
    ) {
        this.page = document.addPage(PageSizes.A4);
        this.characters = new Set(regular.getCharacterSet());
    }

    row(cells: Cell[], {size = 10, isBold, isGrey}: Look = {}) {
        const font = isBold ? this.bold : this.regular;
        const columns = cells.map((cell) => ({...cell, lines: this.wrap(cell.text, font, size, cell.width - (cell.isRight ? 0 : GAP))}));
        for (let position = 0; columns.some(({lines}) => position < lines.length); position++) {
            this.skip(size * LEADING);
            let left = MARGIN;
            for (const {lines, width, isRight} of columns) {
                const line = lines[position] ?? '';
                const x = isRight ? left + width - font.widthOfTextAtSize(line, size) : left;
                this.page.drawText(line, {x, y: this.top, size, font, color: isGrey ? GREY : INK});
                left += width;
            }
        }
    }

    rule() {
        this.skip(7);
        this.page.drawLine({start: {x: MARGIN, y: this.top}, end: {x: WIDTH - MARGIN, y: this.top}, thickness: 0.5, color: RULE});
    }

    skip(height: number) {
        if (this.top - height < MARGIN) {
            this.page = this.document.addPage(PageSizes.A4);
            this.top = HEIGHT - MARGIN;
        }
        this.top -= height;
    }

    /** The fonts that every PDF reader has know Western letters only: others lose their accents, or become question marks. */
    private printable(text: string): string {
        const isKnown = (letters: string) => Array.from(letters).every((letter) => this.characters.has(letter.codePointAt(0) ?? 0));
        return Array.from(text, (letter) => [letter, deburr(letter)].find(isKnown) ?? '?').join('');
    }

    private wrap(text: string, font: PDFFont, size: number, width: number): string[] {
        const lines: string[] = [];
        let line = '';
        for (const letter of this.printable(text.replace(/\s+/g, ' ').trim())) {
            line += letter;
            if (font.widthOfTextAtSize(line, size) > width) {
                const end = line.lastIndexOf(' ') > 0 ? line.lastIndexOf(' ') : line.length - 1;
                lines.push(line.slice(0, end));
                line = line.slice(end).trimStart();
            }
        }
        return line ? [...lines, line] : lines;
    }
}

/** A document under a title. */
export async function drawPDF(title: string, draw: (sheets: Sheets) => void): Promise<Uint8Array> {
    const document = await PDFDocument.create();
    document.setTitle(title);
    const sheets = new Sheets(
        document,
        document.embedStandardFont(StandardFonts.Helvetica),
        document.embedStandardFont(StandardFonts.HelveticaBold),
    );
    sheets.row([{text: title, width: FULL_WIDTH}], {size: 20, isBold: true});
    sheets.skip(12);
    draw(sheets);
    return document.save();
}

/** Draws once the command has been answered, and then announces the file's address, or "error". */
export function offerPDF(
    {service, change}: Call,
    name: string,
    draw: () => Promise<Uint8Array>,
    announce: (later: Change, address: string) => void,
) {
    change.afterwards(() => {
        draw()
            .then((bytes) => service.files.add({name, type: 'application/pdf', bytes: Buffer.from(bytes)}, {needsSession: true}))
            .catch((error: unknown) => {
                service.say(`Could not draw ${name}: ${String(error)}`);
                return 'error';
            })
            .then((address) => service.world.change((later) => announce(later, address)))
            .catch((error: unknown) => service.say(`Could not announce a PDF: ${String(error)}`));
    });
}
