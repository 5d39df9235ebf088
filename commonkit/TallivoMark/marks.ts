import {CLOSED_ELEMENTS} from './links';
import {splitHtml} from './pieces';

const LETTER_OR_DIGIT = /[\p{L}\p{N}]/u;
/**
 * Scripts without capitals, such as Japanese or Thai, have few blanks or none: there an asterisk stands right beside the letters. The other
 * marks are common signs between them, as in "周一~周三".
 */
const NOT_BESIDE_ASTERISK = /[\p{Cased}\p{N}]/u;
const BLANK = /\s/;

/**
 * Wraps text between two marks of a line in an element. The first mark follows no letter and no blank follows it; the
 * second is the mirror image. Both stand in the same element, so tags never cross. One pass, whatever the text.
 */
export function convertMarks(html: string, mark: string, element: string): string {
    if (html.indexOf(mark) === html.lastIndexOf(mark)) {
        return html;
    }
    const letterOrDigit = mark === '*' ? NOT_BESIDE_ASTERISK : LETTER_OR_DIGIT;
    const result: string[] = [];
    // Where the open mark of each open element stands in the result.
    const outerOpenings: number[] = [];
    let opening = -1;
    const pieces = splitHtml(html, CLOSED_ELEMENTS);
    for (const [number, {kind, name, source}] of pieces.entries()) {
        if (kind !== 'text') {
            if (kind === 'start') {
                outerOpenings.push(opening);
                opening = -1;
            } else if (kind === 'end') {
                opening = outerOpenings.pop() ?? -1;
            } else if (name === 'br' || name === 'pre') {
                opening = -1;
            }
            result.push(source);
            continue;
        }
        const following = pieces[number + 1]?.kind;
        const isFollowed = following !== undefined && following !== 'end';
        let position = 0;
        for (let index = source.indexOf(mark); index >= 0; index = source.indexOf(mark, index + 1)) {
            const before = source[index - 1] ?? '';
            const after = source[index + 1] ?? '';
            if (before === mark || after === mark) {
                continue;
            }
            if (source.slice(position, index).includes('\n')) {
                opening = -1;
            }
            const canClose = opening >= 0 && !BLANK.test(before) && !letterOrDigit.test(after);
            const canOpen = !letterOrDigit.test(before) && (after === '' ? isFollowed : !BLANK.test(after));
            if (!canClose && !canOpen) {
                continue;
            }
            result.push(source.slice(position, index));
            if (canClose) {
                result[opening] = `<${element}>`;
                result.push(`</${element}>`);
                opening = -1;
            } else {
                opening = result.push(mark) - 1;
            }
            position = index + 1;
        }
        const rest = source.slice(position);
        if (rest.includes('\n')) {
            opening = -1;
        }
        result.push(rest);
    }
    return result.join('');
}
