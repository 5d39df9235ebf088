import {splitHtml} from './pieces';

export type TruncateOptions = {
    /** Set when dots are to show that text was cut. */
    ellipsis?: string;
    /** Cuts exactly at the limit, through a word if need be. */
    truncateLastWord?: boolean;
    /** How far from the limit a word may end. */
    slop?: number;
    removeImageTag?: boolean;
};

const ADDRESS = /(?:https?|ftp):\/\/[^\s<>"]+|[\w.%+-]{1,64}@[\w-]+(?:\.[\w-]+)+/gi;

/** A cut through an entity or a pair of surrogates would leave half a character. */
function avoidHalfCharacters(text: string, position: number): number {
    const entity = /&[a-z\d#]{0,12}$/i.exec(text.slice(Math.max(0, position - 13), position));
    if (entity && /^[a-z\d#]*;/i.test(text.slice(position, position + 13))) {
        return position - entity[0].length;
    }
    return /[\uD800-\uDBFF]/.test(text[position - 1] ?? '') ? position - 1 : position;
}

/** Where to cut a text of which `limit` minus `taken` characters may stay. `tagPosition` is where the next tag begins. */
export function getEndPosition(
    text: string,
    tagPosition: number | undefined,
    limit: number,
    taken: number,
    options: TruncateOptions,
): number {
    const hardPosition = Math.max(0, limit - taken);
    const {slop, truncateLastWord} = options;
    if (!slop || truncateLastWord) {
        return avoidHalfCharacters(text, hardPosition);
    }
    const start = Math.max(0, hardPosition - slop);
    const end = Math.min(tagPosition ?? Number.POSITIVE_INFINITY, hardPosition + slop);
    let position = hardPosition;
    for (const {index} of text.slice(start, end).matchAll(/\W+/g)) {
        const run = start + index;
        position = run;
        if (run >= hardPosition || (run === 0 && hardPosition <= 1)) {
            break;
        }
    }
    return avoidHalfCharacters(text, /\s/.test(text[position - 1] ?? '') ? position - 1 : position);
}

/** How much of the last text stays: addresses that begin within the limit are never cut. */
function endOfLastText(text: string, limit: number, taken: number, options: TruncateOptions): number {
    const room = limit - taken;
    const ends = [...text.matchAll(ADDRESS)].filter(({index}) => index < room).map((match) => match.index + match[0].length);
    return ends.length > 0 ? Math.max(room, ...ends) : getEndPosition(text, undefined, limit, taken, options);
}

/** Cuts HTML to a number of characters of text and closes what is open. */
export function truncateHTML(html: string, limit: number, options: TruncateOptions = {}): string {
    const settings: TruncateOptions = {ellipsis: '...', truncateLastWord: true, slop: Math.min(10, limit), ...options};
    const open: string[] = [];
    let result = '';
    let taken = 0;
    const pieces = splitHtml(html);
    for (const [index, {kind, name, source}] of pieces.entries()) {
        if (kind === 'end') {
            open.pop();
        } else if (kind === 'start') {
            open.push(name);
        }
        if (kind !== 'text') {
            result += source;
            continue;
        }
        if (taken + source.length <= limit) {
            taken += source.length;
            result += source;
            continue;
        }
        const isLast = index === pieces.length - 1;
        const end = isLast ? endOfLastText(source, limit, taken, settings) : getEndPosition(source, source.length, limit, taken, settings);
        result += source.slice(0, end);
        if (end < source.length && settings.ellipsis) {
            result += '...';
        }
        break;
    }
    result += open
        .toReversed()
        .map((name) => `</${name}>`)
        .join('');
    return settings.removeImageTag ? result.replace(/<img\b[^>]*\/>/i, '') : result;
}
