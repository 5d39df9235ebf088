/** The kinds of markup that a message field shows while it is written. */
export type MarkupKind = 'syntax' | 'link' | 'h1' | 'blockquote' | 'code' | 'pre' | 'mentionHere' | 'mentionUser' | 'mentionReport';

export interface MarkupPart {
    kind: MarkupKind | 'text';
    text: string;
}

/** The first rule that fits at a place wins. Each names the parts of its match in order. */
const RULES: ReadonlyArray<[pattern: RegExp, kinds: ReadonlyArray<MarkupPart['kind']>]> = [
    [/(```\n?)((?:(?!```)[^])+)(```)/y, ['syntax', 'pre', 'syntax']],
    [/(`)([^`\n]+)(`)/y, ['syntax', 'code', 'syntax']],
    [/(\[)([^\]\n]+)(\]\()([^\s)]+)(\))/y, ['syntax', 'link', 'syntax', 'link', 'syntax']],
    [/(https?:\/\/[^\s<>]*[^\s<>.,:;!?)*_~])/y, ['link']],
    [/(@here)(?![\w@.-])/y, ['mentionHere']],
    [/(@[\w.+-]+@[\w-]+(?:\.[\w-]+)+)/y, ['mentionUser']],
    [/(@\+?\d{7,15})(?!\w)/y, ['mentionUser']],
    [/(#[\p{Ll}\d-]{1,99})(?![\p{Cased}\d])/uy, ['mentionReport']],
    [/(\*|(?<!\p{L})[_~])(?=\S[^\n]*\S?\1|\S\1)/uy, ['syntax']],
];
/** What the rules begin with: most letters need not be held against each of them. */
const SIGN = /[`[h@#*_~]/;
const LINE_START = /(#|>) /y;
const CLOSING_MARKS = /[*_~]/;
/** Scripts without capitals, such as Japanese, leave no blanks between words. */
const INSIDE_WORD = /[\p{Cased}\p{N}&#@/.-]/u;

function matchAt(pattern: RegExp, text: string, place: number) {
    pattern.lastIndex = place;
    return pattern.exec(text);
}

/** Cuts a text into its parts, each with the kind by which it is coloured. Together they are the text again. */
export function findMarkup(text: string): MarkupPart[] {
    const parts: MarkupPart[] = [];
    const openMarks = new Set<string>();
    let lineKind: MarkupPart['kind'] = 'text';
    const add = (kind: MarkupPart['kind'], piece: string) => {
        const last = parts.at(-1);
        if (last?.kind === kind) {
            last.text += piece;
        } else if (piece) {
            parts.push({kind, text: piece});
        }
    };

    let place = 0;
    while (place < text.length) {
        const character = text.charAt(place);
        const isLineStart = place === 0 || text.charAt(place - 1) === '\n';
        if (isLineStart) {
            openMarks.clear();
            const opening = matchAt(LINE_START, text, place);
            lineKind = (opening?.[1] === '#' && 'h1') || (opening && 'blockquote') || 'text';
            if (opening) {
                add('syntax', opening[0]);
                place += opening[0].length;
                continue;
            }
        }
        if (openMarks.has(character)) {
            openMarks.delete(character);
            add('syntax', character);
            place += 1;
            continue;
        }
        const isPossible = SIGN.test(character) && (isLineStart || character === '`' || !INSIDE_WORD.test(text.charAt(place - 1)));
        const found = isPossible ? RULES.find(([pattern]) => matchAt(pattern, text, place)) : undefined;
        const match = found && matchAt(found[0], text, place);
        if (!found || !match) {
            add(lineKind, character);
            place += 1;
            continue;
        }
        found[1].forEach((kind, index) => add(kind, match[index + 1] ?? ''));
        if (CLOSING_MARKS.test(match[0]) && match[0].length === 1) {
            openMarks.add(match[0]);
        }
        place += match[0].length;
    }
    return parts;
}
