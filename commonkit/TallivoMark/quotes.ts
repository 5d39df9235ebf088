/*
 * Turns quotes and block elements of HTML into lines of text with ">" markers. prepareQuotes cuts
 * out each closed outermost quote and hands it to convertQuote, which makes the line breaks
 * explicit, lets unpackNestedQuotes wrap each line in its full nest, and counts the nested tags to
 * write the markers. The blockquote tags stay in that result, and replaceBlockElementWithNewLine
 * later splits at them.
 */
import {Str} from '../str';

const OPEN = '<blockquote>';
const CLOSE = '</blockquote>';
/** The border of a block, for building expressions. */
export const BLOCK_TAG = '<\\/?(?:div|comment|h[1-6]|p|li)(?:\\s[^>]*)?>';
const PARAGRAPH_BORDERS = /(?:<\/?(?:div|comment|p|li)(?:\s[^>]*)?>\s*)+/gi;

function countOf(html: string, part: string): number {
    return html.split(part).length - 1;
}

/** Gives every line inside nested quotes its own full nest. */
export function unpackNestedQuotes(html: string): string {
    // One piece is one line: it ends after a break or after a whole run of closing tags. For an
    // outer line a, a break and a nested b, a is closed and reopened at depth 1; b raises the
    // depth to 2 and its two closing tags bring it back to 0.
    const pieces = html.split(/(?<=<\/blockquote>)(?!<\/blockquote>|<br \/>)|(?<=<br \/>)/);
    let depth = 0;
    return pieces
        .map((piece) => {
            const line = piece.endsWith('<br />') ? piece.slice(0, -6) : piece;
            if (line === '' && depth === 0) {
                return piece;
            }
            if (line.startsWith(OPEN)) {
                depth += countOf(line, OPEN);
            }
            if (line.endsWith(CLOSE)) {
                depth = Math.max(0, depth - countOf(line, CLOSE));
                return depth > 0 ? line + OPEN.repeat(depth) : piece;
            }
            return depth > 0 ? line + CLOSE + OPEN.repeat(depth) : piece;
        })
        .join('');
}

/** Writes the content of one quote with its markers. */
function markQuote(content: string): string {
    // A newline before a heading goes first, because the heading's tags become a newline next and
    // would otherwise add an empty line.
    return content
        .replace(/\n(?=<h1># )/g, '')
        .replace(/(?:<\/?h1>)+/g, '\n')
        .replace(/(<blockquote>)\n+/g, '$1')
        .replace(/^\n+|\n+$/g, '')
        .split('\n')
        .map((line) => `${'>'.repeat(countOf(line, OPEN) + 1)} ${line.replace(/<blockquote>\s?/g, '').replaceAll(CLOSE, '')}`)
        .join('\n');
}

/** Gives each paragraph of a quote a line of its own. */
function separateParagraphs(quote: string): string {
    return quote.replace(PARAGRAPH_BORDERS, (borders, index: number) => {
        // Twenty characters hold a closing blockquote tag, which has 13, and up to seven blanks
        // after it.
        const isInLine = /(?:<\/?blockquote>|<br \/>|<\/h1>)\s*$/.test(quote.slice(Math.max(0, index - 20), index));
        return isInLine || /^<\/?blockquote>/.test(quote.slice(index + borders.length, index + borders.length + 13)) ? '' : '<br />';
    });
}

/** Marks the lines of one quote, whatever quotes it holds. */
function convertQuote(quote: string): string {
    const unpacked = unpackNestedQuotes(
        separateParagraphs(quote)
            .replace(/<\/h1>(?!<br \/>|<\/blockquote>)/g, '</h1><br />')
            .replace(/(?<!<br \/>|<blockquote>|<\/blockquote>)<blockquote>/g, (tag, index: number) => (index === 0 ? tag : `<br />${tag}`)),
    );
    let result = '';
    let start = unpacked.indexOf(OPEN);
    while (start >= 0) {
        // The first closing tag ends the line's nest, so the content keeps just the inner opening
        // tags; one of them gives ">>".
        const end = unpacked.indexOf(CLOSE, start);
        const content = unpacked.slice(start + OPEN.length, end < 0 ? undefined : end);
        result += `${OPEN}${markQuote(content.replaceAll('<br />', '\n'))}${CLOSE}`;
        start = end < 0 ? -1 : unpacked.indexOf(OPEN, end);
    }
    return result;
}

/** Writes markers before quoted lines, and line breaks as such. */
export function prepareQuotes(html: string): string {
    const source = html.replace(/<blockquote\s[^>]*>/gi, OPEN);
    let result = '';
    let position = 0;
    let depth = 0;
    for (const {0: tag, index} of source.matchAll(/<\/?blockquote>/g)) {
        if (tag === OPEN) {
            if (depth === 0) {
                result += source.slice(position, index);
                position = index;
            }
            depth += 1;
        } else if (depth > 0) {
            depth -= 1;
            if (depth === 0) {
                result += convertQuote(source.slice(position, index + tag.length));
                position = index + tag.length;
            }
        }
    }
    // An outermost quote that never closes is copied here unconverted, since position still points
    // at its opening tag.
    result += source.slice(position);
    // A code block ends its line.
    return result.replaceAll('<br />', '\n').replace(/<\/pre>(?!$)/g, '\n');
}

const TAG_AFTER_MARKER = new RegExp(`(<blockquote>> )(?:${BLOCK_TAG}|\\n<\\/comment>)`, 'gi');
/**
 * Groups in this expression must stay non-capturing, or split would put their captures among the
 * pieces.
 */
const BLOCK_BORDER = new RegExp(`\\n<\\/comment>|${BLOCK_TAG}|<\\/?blockquote>`, 'i');

/** Turns the borders of block elements into line breaks and removes all other tags. */
export function replaceBlockElementWithNewLine(html: string): string {
    const pieces = html
        .replace(TAG_AFTER_MARKER, '$1')
        .split(BLOCK_BORDER)
        .map((piece) => Str.stripHTML(piece));
    const isEmpty = (piece = '') => piece.trim() === '' && !piece.includes('\n');
    // Empty pieces at the end must go first, so that the last index below belongs to a piece with
    // content.
    while (pieces.length > 0 && isEmpty(pieces.at(-1))) {
        pieces.pop();
    }
    return pieces
        .map((piece, index) => {
            if (isEmpty(piece)) {
                return '';
            }
            // "# " stays on the line of the text it marks. Two neighbouring blocks a and b give
            // "a\nb", without a newline at the end.
            return /\n\s?$/.test(piece) || index === pieces.length - 1 || piece === '# ' ? piece : `${piece}\n`;
        })
        .join('');
}
