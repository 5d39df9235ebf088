import {mapOutsideCodeBlocks} from './pieces';

/*
 * Blocks (code, headings, quotes) stand on lines of their own. The line break after a block is part of it and is not
 * written; the one before it is.
 */

const OPEN = '<blockquote>';
const CLOSE = '</blockquote>';
const FENCE = '&#x60;&#x60;&#x60;';

/** Turns text between two triple backticks into a code block; the second pair ends its line. The line break after the first belongs to the mark. */
export function convertCodeBlocks(html: string, shouldKeepRawInput: boolean): string {
    let result = '';
    let position = 0;
    let start = html.indexOf(FENCE);
    while (start >= 0) {
        const contentStart = start + FENCE.length;
        const contentEnd = html.indexOf(FENCE, contentStart);
        if (contentEnd < 0) {
            break;
        }
        const end = contentEnd + FENCE.length;
        const content = html.slice(contentStart, contentEnd);
        const isInLongerRun = start >= 6 && html.startsWith('&#x60;', start - 6);
        const isInQuote = html.startsWith('&gt;', html.lastIndexOf('\n', start) + 1);
        if (content.trim() !== '' && !isInLongerRun && !isInQuote && (end === html.length || html[end] === '\n')) {
            result += `${html.slice(position, start)}<pre>${shouldKeepRawInput ? content : content.replace(/^\n/, '')}</pre>`;
            position = shouldKeepRawInput ? end : Math.min(end + 1, html.length);
        }
        start = html.indexOf(FENCE, end);
    }
    return result + html.slice(position);
}

/** Turns text between two single backticks of a line into code. */
export function convertInlineCode(html: string): string {
    if (!html.includes('&#x60;') && !html.includes('`')) {
        return html;
    }
    return mapOutsideCodeBlocks(html, (text) => {
        let result = '';
        let position = 0;
        let opening: {start: number; end: number} | undefined;
        for (const {0: token, index} of text.matchAll(/(?:&#x60;|`)+|\n/g)) {
            const end = index + token.length;
            if (token === '\n') {
                opening = undefined;
            } else if (token === '`' || token === '&#x60;') {
                const content = opening ? text.slice(opening.end, index) : '';
                if (opening && content.trim() !== '') {
                    result += `${text.slice(position, opening.start)}<code>${content}</code>`;
                    position = end;
                    opening = undefined;
                } else {
                    opening = {start: index, end};
                }
            }
        }
        return result + text.slice(position);
    });
}

/** Turns lines that begin with "# " into headings. */
export function convertHeadings(html: string, shouldKeepRawInput: boolean): string {
    if (!html.includes('# ')) {
        return html;
    }
    return mapOutsideCodeBlocks(html, (text) =>
        text.replace(/(?<=^|<\/blockquote>)# ([^\n]+)(\n?)/gm, (line, title: string, lineBreak: string) =>
            title.trim() === '' || title.includes(CLOSE) ? line : `<h1>${title}</h1>${shouldKeepRawInput ? lineBreak : ''}`,
        ),
    );
}

const QUOTE_MARKER = /^(?:&gt;|>)/;
/** Further blanks after a deeper marker have no meaning that could be written back. */
const BLANKS_AFTER_MARKERS = /^((?:&gt;|>){2,}) {2,}/;
type QuotedLine = {depth: number; content: string};

/** Takes the quotes off a converted line and counts them. */
function unwrap(html: string): QuotedLine {
    let depth = 1;
    let content = html;
    while (content.startsWith(OPEN) && content.endsWith(CLOSE)) {
        content = content.slice(OPEN.length, -CLOSE.length);
        depth += 1;
    }
    return {depth, content};
}

/** Writes quoted lines as one quote, with deeper quotes inside it. */
function joinLines(lines: readonly QuotedLine[], shouldKeepRawInput: boolean): string {
    let html = '';
    let depth = 0;
    for (const [index, line] of lines.entries()) {
        const isAfterBlock = line.depth < depth || html.endsWith('</h1>');
        if (index > 0 && (shouldKeepRawInput || !isAfterBlock || (line.content === '' && line.depth <= depth))) {
            html += line.depth < depth ? `${CLOSE.repeat(depth - line.depth)}\n` : '\n';
        } else if (line.depth < depth) {
            html += CLOSE.repeat(depth - line.depth);
        }
        html += OPEN.repeat(Math.max(0, line.depth - depth)) + line.content;
        depth = line.depth;
    }
    return html + CLOSE.repeat(depth);
}

/** Turns runs of lines that begin with ">" into quotes. `convertLine` converts one such line, marker and all. */
export function convertQuotes(html: string, shouldKeepRawInput: boolean, convertLine: (line: string) => string): string {
    if (!html.includes('&gt;') && !/^>/m.test(html)) {
        return html;
    }
    return mapOutsideCodeBlocks(html, (text) => {
        const lines = text.split('\n');
        let result = '';
        for (let index = 0; index < lines.length; index += 1) {
            let end = index;
            while (QUOTE_MARKER.test(lines[end] ?? '')) {
                end += 1;
            }
            const quoted = lines.slice(index, end).map((line) => unwrap(convertLine(line.replace(BLANKS_AFTER_MARKERS, '$1 '))));
            if (quoted.some(({content}) => content.trim() !== '')) {
                result += joinLines(quoted, shouldKeepRawInput) + (shouldKeepRawInput && end < lines.length ? '\n' : '');
                index = end - 1;
            } else {
                const last = Math.max(index, end - 1);
                result += lines.slice(index, last + 1).join('\n') + (last < lines.length - 1 ? '\n' : '');
                index = last;
            }
        }
        return result;
    });
}
