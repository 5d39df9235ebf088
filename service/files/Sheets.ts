/*
 * Lays out rows of text on A4 pages as a PDF and hands a finished one over as a private file.
 * Drawing takes two passes: `Sheets` records rows, rules and gaps as steps and gathers their text
 * by weight, then `write` finds fonts for that text and replays the steps in order on a `Pen`.
 * Whatever is to appear must therefore be recorded before `write` runs. The pen alone knows about
 * pages and positions, so recorded steps need not care where a page ends.
 */
import {sumBy} from 'es-toolkit';
import {PageSizes, PDFDocument, rgb, type PDFPage} from 'pdf-lib';
import type {Change} from '../store/Change';
import type {Call} from '../Command';
import {findFonts, type Glyph, type Weight} from './findFonts';

const [WIDTH, HEIGHT] = PageSizes.A4;
const MARGIN = 50;
/**
 * A4 is 595.28 points wide, which leaves 495.28 between the margins. `Pen.row` doesn't check that
 * the widths of its cells add up to no more.
 */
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

const weightOf = ({isBold}: Look): Weight => (isBold ? 'bold' : 'regular');
/**
 * Composes "e" and a combining accent into one "é", since glyphs are looked up by single code
 * points. `Sheets.row` and `Pen.wrap` both go through here, so that the letters looked up are
 * those that fonts were sought for.
 */
const clean = (text: string) => text.normalize('NFC').replace(/\s+/g, ' ').trim();

/**
 * Glyph widths are kept for size 1: two glyphs of 0.5 take 10 points at size 10.
 */
const widthOf = (line: readonly Glyph[], size: number) => size * sumBy(line, ({width}) => width);

/** Parts of a line that one font writes each. */
function toRuns(line: readonly Glyph[]): Glyph[][] {
    const runs: Glyph[][] = [];
    for (const glyph of line) {
        const last = runs.at(-1);
        if (last?.[0]?.font === glyph.font) {
            last.push(glyph);
        } else {
            runs.push([glyph]);
        }
    }
    return runs;
}

/** Writes rows of cells from top to bottom, and turns the page when it is full. */
class Pen {
    private page: PDFPage;
    /**
     * PDF coordinates count upwards from the foot of the page, so this starts at 791.89 and falls
     * as lines are written.
     */
    private top = HEIGHT - MARGIN;

    constructor(
        private readonly document: PDFDocument,
        private readonly fonts: Record<Weight, Map<string, Glyph>>,
    ) {
        this.page = document.addPage(PageSizes.A4);
    }

    row(cells: Cell[], look: Look) {
        const {size = 10, isGrey} = look;
        // Text aligned left wraps 10 points early so that it doesn't touch the next column: a cell
        // 100 wide wraps at 90, but at 100 when aligned right.
        const columns = cells.map((cell) => ({...cell, lines: this.wrap(cell.text, look, cell.width - (cell.isRight ? 0 : GAP))}));
        // The row is as tall as its longest cell, and shorter cells add empty lines. Each line
        // makes its own room, 14 points at size 10, so a long row can run on over the page's end.
        for (let position = 0; columns.some(({lines}) => position < lines.length); position++) {
            this.skip(size * LEADING);
            let left = MARGIN;
            for (const {lines, width, isRight} of columns) {
                const line = lines[position] ?? [];
                let x = isRight ? left + width - widthOf(line, size) : left;
                for (const run of toRuns(line)) {
                    const text = run.map(({letter}) => letter).join('');
                    this.page.drawText(text, {x, y: this.top, size, font: run[0]?.font, color: isGrey ? GREY : INK});
                    x += widthOf(run, size);
                }
                left += width;
            }
        }
    }

    rule() {
        this.skip(7);
        this.page.drawLine({start: {x: MARGIN, y: this.top}, end: {x: WIDTH - MARGIN, y: this.top}, thickness: 0.5, color: RULE});
    }

    skip(height: number) {
        // The height also comes off a fresh page, because text is drawn upwards from its baseline
        // and would otherwise stand in the top margin.
        if (this.top - height < MARGIN) {
            this.page = this.document.addPage(PageSizes.A4);
            this.top = HEIGHT - MARGIN;
        }
        this.top -= height;
    }

    private wrap(text: string, look: Look, width: number): Glyph[][] {
        const {size = 10} = look;
        const glyphs = Array.from(clean(text)).flatMap((letter) => this.fonts[weightOf(look)].get(letter) ?? []);
        const lines: Glyph[][] = [];
        let line: Glyph[] = [];
        for (const glyph of glyphs) {
            line.push(glyph);
            // The glyph that overflows is already in the line. If "d" overflows in "ab cd", the
            // last space is at 2: "ab" is finished, the space dropped and "cd" carried on. Without
            // a space, the line breaks just before the overflowing glyph.
            if (widthOf(line, size) > width) {
                const space = line.findLastIndex(({letter}) => letter === ' ');
                const end = space > 0 ? space : line.length - 1;
                lines.push(line.slice(0, end));
                line = line.slice(space > 0 ? end + 1 : end);
            }
        }
        // Empty text gives no lines at all, so a row of nothing but empty cells takes no height.
        return line.length > 0 ? [...lines, line] : lines;
    }
}

/** Takes down what is to be written, since the fonts depend on all of it. */
export class Sheets {
    private readonly steps: Array<(pen: Pen) => void> = [];
    private readonly texts = {regular: '', bold: ''};

    row(cells: Cell[], look: Look = {}) {
        // Must go by the same weight as `wrap` does, or letters would be missing from the map in
        // which they are looked up, and drop out.
        this.texts[weightOf(look)] += cells.map(({text}) => clean(text)).join('');
        this.steps.push((pen) => pen.row(cells, look));
    }

    rule() {
        this.steps.push((pen) => pen.rule());
    }

    skip(height: number) {
        this.steps.push((pen) => pen.skip(height));
    }

    async write(document: PDFDocument) {
        const regular = await findFonts(document, this.texts.regular, 'regular');
        const pen = new Pen(document, {regular, bold: await findFonts(document, this.texts.bold, 'bold')});
        for (const step of this.steps) {
            step(pen);
        }
    }
}

/** A document under a title. */
export async function drawPDF(title: string, draw: (sheets: Sheets) => void): Promise<Uint8Array> {
    const document = await PDFDocument.create();
    document.setTitle(title);
    const sheets = new Sheets();
    sheets.row([{text: title, width: FULL_WIDTH}], {size: 20, isBold: true});
    sheets.skip(12);
    draw(sheets);
    await sheets.write(document);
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
            .then((bytes) => service.files.add({name, type: 'application/pdf', bytes: Buffer.from(bytes)}, {isPrivate: true}))
            .catch((error: unknown) => {
                service.say(`Could not draw ${name}: ${String(error)}`);
                return 'error';
            })
            .then((address) => service.world.change((later) => announce(later, address)))
            .catch((error: unknown) => service.say(`Could not announce a PDF: ${String(error)}`));
    });
}
