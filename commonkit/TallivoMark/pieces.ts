import type {Extras} from './types';

/** A stretch of HTML: text between tags, one tag, or a whole element that nobody may look into. */
export type Piece = {
    kind: 'text' | 'start' | 'end' | 'single' | 'closed';
    source: string;
    /** The element's name in lower case; empty for text. */
    name: string;
    attributes: string;
};

const TAG = /<(\/?)([a-z][\w-]*)((?:[^<>"']|"[^"]*"|'[^']*')*)>/iy;
const VOID_ELEMENTS = new Set(['br', 'img', 'hr', 'meta', 'link', 'input', 'col', 'wbr']);

/** Cuts HTML into pieces, in one pass. Elements named in `closedNames` stay whole. */
export function splitHtml(html: string, closedNames?: ReadonlySet<string>): Piece[] {
    const pieces: Piece[] = [];
    const unclosed = new Set<string>();
    let textStart = 0;
    let position = html.indexOf('<');
    while (position >= 0) {
        TAG.lastIndex = position;
        const match = TAG.exec(html);
        if (!match) {
            position = html.indexOf('<', position + 1);
            continue;
        }
        if (position > textStart) {
            pieces.push({kind: 'text', source: html.slice(textStart, position), name: '', attributes: ''});
        }
        const [source, slash, rawName = '', attributes = ''] = match;
        const name = rawName.toLowerCase();
        // Elsewhere a slash at the end may belong to an address without quotes.
        const isSingle =
            VOID_ELEMENTS.has(name) || (attributes.endsWith('/') && (name.startsWith('mention-') || /(?:^|["'\s])\/$/.test(attributes)));
        let kind: Piece['kind'] = slash ? 'end' : 'start';
        let end = position + source.length;
        if (isSingle && !slash) {
            kind = 'single';
        } else if (!slash && closedNames?.has(name) && !unclosed.has(name)) {
            const endTag = `</${rawName}>`;
            const close = html.indexOf(endTag, end);
            if (close < 0) {
                unclosed.add(name);
            } else {
                kind = 'closed';
                end = close + endTag.length;
            }
        }
        pieces.push({kind, source: html.slice(position, end), name, attributes});
        textStart = end;
        position = html.indexOf('<', end);
    }
    if (textStart < html.length) {
        pieces.push({kind: 'text', source: html.slice(textStart), name: '', attributes: ''});
    }
    return pieces;
}

/** Changes only the text between tags, and none inside the closed elements. */
export function mapText(html: string, closedNames: ReadonlySet<string>, change: (text: string) => string): string {
    if (!html.includes('<')) {
        return change(html);
    }
    return splitHtml(html, closedNames)
        .map(({kind, source}) => (kind === 'text' ? change(source) : source))
        .join('');
}

/** Changes everything outside code blocks, whose lines mean nothing. */
export function mapOutsideCodeBlocks(html: string, change: (html: string) => string): string {
    let result = '';
    let position = 0;
    for (let start = html.indexOf('<pre>'); start >= 0; start = html.indexOf('<pre>', position)) {
        const end = html.indexOf('</pre>', start);
        if (end < 0) {
            break;
        }
        result += change(html.slice(position, start)) + html.slice(start, end + 6);
        position = end + 6;
    }
    return result + change(html.slice(position));
}

/** What becomes of an element, given what became of its content. */
export type ElementRenderer = (extras: Extras, content: string, attributes: string, element: string) => string;

/** Replaces elements from the inside out. Elements without a renderer keep their tags. */
export function renderElements(html: string, renderers: ReadonlyMap<string, ElementRenderer>, extras: Extras): string {
    if (!html.includes('<')) {
        return html;
    }
    type Open = {name: string; source: string; attributes: string; content: string};
    const root: Open = {name: '', source: '', attributes: '', content: ''};
    const open: Open[] = [root];
    const openCounts = new Map<string, number>();
    const top = () => open.at(-1) ?? root;
    for (const {kind, source, name, attributes} of splitHtml(html)) {
        const renderer = renderers.get(name);
        if (!renderer || (kind === 'end' && !openCounts.get(name))) {
            top().content += source;
        } else if (kind === 'single') {
            top().content += renderer(extras, '', attributes, name);
        } else if (kind === 'start') {
            open.push({name, source, attributes, content: ''});
            openCounts.set(name, (openCounts.get(name) ?? 0) + 1);
        } else {
            for (let element = open.pop(); element; element = open.pop()) {
                openCounts.set(element.name, (openCounts.get(element.name) ?? 1) - 1);
                const isMatch = element.name === name;
                top().content += isMatch ? renderer(extras, element.content, element.attributes, name) : element.source + element.content;
                if (isMatch) {
                    break;
                }
            }
        }
    }
    return open.map((element) => element.source + element.content).join('');
}

/** The value of an attribute as it stands in the HTML, entities and all. */
export function readAttribute(attributes: string, name: string): string | undefined {
    for (const match of attributes.matchAll(/([\w:-]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g)) {
        if (match[1]?.toLowerCase() === name) {
            return match[2] ?? match[3] ?? match[4]?.replace(/\/$/, '') ?? '';
        }
    }
    return undefined;
}
