import {unescapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import {Parser} from '@src/libs/text/Parser';

/** The kinds of markup that a message field shows while it is written. */
export type MarkupKind = 'syntax' | 'link' | 'h1' | 'blockquote' | 'code' | 'pre' | 'mentionHere' | 'mentionUser' | 'mentionReport';

export interface MarkupPart {
    kind: MarkupKind | 'text';
    text: string;
}

/** Elements that colour what they hold. */
const KINDS: Partial<Record<string, MarkupKind>> = {
    h1: 'h1',
    blockquote: 'blockquote',
    code: 'code',
    pre: 'pre',
    'mention-here': 'mentionHere',
    'mention-user': 'mentionUser',
    'mention-report': 'mentionReport',
};
/** What was typed for an element, and mostly also for its end. */
const MARKS: Partial<Record<string, string>> = {strong: '*', em: '_', del: '~', code: '`', pre: '```', h1: '# ', blockquote: '>'};
/** A whole link, picture or video, a tag, or text of one line. */
const PIECE = /<(a|video) [^>]*>([^]*?)<\/\1>|<img [^>]*>|<(\/?)([\w-]+)>|\n|[^<\n]+/g;
const BRACKET_LINK = /(!?\[)([^]*?)(\]\()((?:[^\s()]|\([^\s()]*\))+)(\))/y;
const BRACKET_KINDS = ['syntax', 'link', 'syntax', 'link', 'syntax'] as const;

/**
 * Cuts a text into its parts, each with the kind by which it is coloured. Together they are the text again. The parser says what is markup, so
 * it looks while it is written as it will when it is sent.
 */
export function findMarkup(text: string): MarkupPart[] {
    const parts: MarkupPart[] = [];
    const openKinds: MarkupKind[] = [];
    let place = 0;
    const add = (kind: MarkupPart['kind'], length: number) => {
        const piece = text.slice(place, place + length);
        const last = parts.at(-1);
        if (last?.kind === kind) {
            last.text += piece;
        } else if (piece) {
            parts.push({kind, text: piece});
        }
        place += piece.length;
    };
    /** What is not found was written otherwise; the next piece goes on behind it. */
    const addWritten = (kind: MarkupPart['kind'], written: string) => {
        const start = text.indexOf(written, place);
        if (start >= 0) {
            add('syntax', start - place);
            add(kind, written.length);
        }
    };

    for (const [piece, , shown, slash, name = ''] of Parser.replace(text, {shouldKeepRawInput: true}).matchAll(PIECE)) {
        const kind = KINDS[name];
        const mark = MARKS[name];
        BRACKET_LINK.lastIndex = place;
        if (name) {
            add('syntax', mark && text.startsWith(mark, place) ? mark.length : 0);
            if (kind && slash) {
                openKinds.pop();
            } else if (kind) {
                openKinds.push(kind);
            }
        } else if (!piece.startsWith('<')) {
            addWritten(openKinds.at(-1) ?? 'text', Str.removeSMSDomain(unescapeText(piece)));
        } else if (shown && !text.startsWith('[', place) && !text.startsWith('![', place)) {
            addWritten('link', unescapeText(shown));
        } else {
            BRACKET_LINK.exec(text)
                ?.slice(1)
                .forEach((written, index) => add(BRACKET_KINDS[index] ?? 'text', written.length));
        }
    }
    add('text', text.length);
    return parts;
}
