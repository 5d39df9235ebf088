import {readFile} from 'node:fs/promises';
import {createRequire} from 'node:module';
import fontkit from '@pdf-lib/fontkit';
import {deburr} from 'es-toolkit';
import {StandardFonts, type PDFDocument, type PDFFont} from 'pdf-lib';
import subsetFont from 'subset-font';

/** A letter as it is written, and what writes it. */
export interface Glyph {
    letter: string;
    font: PDFFont;
    /** At the size of 1. */
    width: number;
}

const EAST_ASIAN = '@fontsource-variable/noto-sans-sc';
const WEIGHTS = {
    regular: {standard: StandardFonts.Helvetica, european: 'LiberationSans-Regular.ttf', wght: 400},
    bold: {standard: StandardFonts.HelveticaBold, european: 'LiberationSans-Bold.ttf', wght: 700},
};

export type Weight = keyof typeof WEIGHTS;

const {resolve} = createRequire(import.meta.url);

function isInRanges(letter: string, ranges: string): boolean {
    const code = letter.codePointAt(0) ?? 0;
    return ranges.split(',').some((range) => {
        const [first = 0, last = first] = range
            .replace('U+', '')
            .split('-')
            .map((end) => Number.parseInt(end, 16));
        return code >= first && code <= last;
    });
}

/** The East Asian letters lie in many files, each with some ranges of them. */
async function findEastAsianFiles(letters: Iterable<string>): Promise<string[]> {
    const files = JSON.parse(await readFile(resolve(`${EAST_ASIAN}/unicode.json`), 'utf8')) as Record<string, string>;
    return Object.entries(files)
        .filter(([, ranges]) => Array.from(letters).some((letter) => isInRanges(letter, ranges)))
        .map(([name]) => resolve(`${EAST_ASIAN}/files/noto-sans-sc-${name.replaceAll(/[[\]]/g, '')}-wght-normal.woff2`));
}

/**
 * How to write each letter of a text. The font that every PDF reader has knows Western letters only. For a text with others the document
 * gets parts of larger fonts; what these lack, too, stands there without its accent, or as a question mark.
 */
export async function findFonts(document: PDFDocument, text: string, weight: Weight): Promise<Map<string, Glyph>> {
    const {standard, european, wght} = WEIGHTS[weight];
    const forms = Array.from(new Set(text), (letter) => [letter, letter.normalize('NFKC'), deburr(letter), '?']);
    const missing = new Set(forms.flat().filter((form) => Array.from(form).length === 1));
    const fonts = new Map<string, PDFFont>();
    const add = (font: PDFFont) => {
        for (const letter of font.getCharacterSet().map((code) => String.fromCodePoint(code))) {
            if (missing.delete(letter)) {
                fonts.set(letter, font);
            }
        }
    };
    const addPart = async (path: string, variationAxes?: {wght: number}) => {
        const part = await subsetFont(await readFile(path), [...missing].join(''), {targetFormat: 'truetype', variationAxes});
        // One glyph stands for all that a font lacks
        if (fontkit.create(part).numGlyphs > 1) {
            add(await document.embedFont(part));
        }
    };
    const western = document.embedStandardFont(standard);
    const known = new Set(western.getCharacterSet());
    if (forms.every(([letter = '']) => known.has(letter.codePointAt(0) ?? 0))) {
        add(western);
    } else {
        document.registerFontkit(fontkit);
        await addPart(resolve(`pdfjs-dist/standard_fonts/${european}`));
        for (const path of await findEastAsianFiles(missing)) {
            await addPart(path, {wght});
        }
    }
    const glyphs = forms.flatMap((candidates) => {
        const form = candidates.find((candidate) => fonts.has(candidate)) ?? '';
        const font = fonts.get(form);
        return font ? [[candidates[0] ?? '', {letter: form, font, width: font.widthOfTextAtSize(form, 1)}] as const] : [];
    });
    return new Map(glyphs);
}
