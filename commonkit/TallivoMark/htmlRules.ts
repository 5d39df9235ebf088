/*
 * Turns HTML elements into markdown or plain text, with one replacement for each element.
 * byElement makes a rule list into the lookup that renderElements takes, and since that works from
 * the inside out, a replacement gets content whose inner elements are already converted. Some
 * results therefore keep a marker tag, such as the listed paragraph or the data-row div, by which
 * the replacement of an outer element recognises finished parts. Links, images and videos also
 * hand on attributes through the extras. Order within a list has no effect, as no element occurs
 * twice in one.
 */
import {showBrackets} from '../escapeText';
import {htmlDecode} from '../htmlDecode';
import {Str} from '../str';
import {readAttribute} from './pieces';
import type {ElementRenderer} from './pieces';
import {BLOCK_TAG} from './quotes';
import type {Extras} from './types';

/** How elements become markdown or text. Applied from the inside out, so contents are converted already. */
export type HtmlRule = {name: string; elements: readonly string[]; replacement: ElementRenderer};

/**
 * Has to stay without the g flag: with it, the test in the inline code rule would carry its
 * position over from one call to the next.
 */
const LINE_BREAK = /\r?\n|<br \/>/;
/** Attributes that markdown itself can write back. */
const PLAIN_ATTRIBUTES = /\s+(?:src|href|alt|target|rel)\s*=\s*(?:"[^"]*"|'[^']*')/gi;

/** Puts marks around what is not blank in each line; blanks at either end stay outside, one at most. */
function wrap(content: string, mark: string): string {
    return content
        .split(LINE_BREAK)
        .map((line) => {
            const text = line.trim();
            // Nested bold elements must not double the marks, so "*a*" stays as it is. The length
            // test keeps a lone "*" from counting as marked at both ends.
            if (text === '' || (text.length > 2 && text.startsWith(mark) && text.endsWith(mark))) {
                return line;
            }
            // convertMarks accepts no blank on the inner side of a mark, so "  a " becomes " *a*
            // ".
            return `${/^\s/.test(line) ? ' ' : ''}${mark}${text}${mark}${/\s$/.test(line) ? ' ' : ''}`;
        })
        .join('<br />');
}

/** The weight that a style sets decides; without one the element does. */
function isBold(element: string, attributes: string): boolean {
    // Without its blanks "font-weight: 700;" can be compared as "font-weight:700;".
    const style = readAttribute(attributes, 'style')?.replace(/\s+/g, '') ?? '';
    return style.includes('font-weight:') ? /font-weight:(?:bold|700);/.test(style) : element === 'b' || element === 'strong';
}

function nameOf(names: Extras['accountIDToName'], id: string, sign: string): string {
    // Only own keys count, so an id like "constructor" finds nothing inherited. A missing name and
    // an empty one both end as "Hidden".
    const name = names && Object.hasOwn(names, id) ? names[id] : undefined;
    const plain = Str.removeSMSDomain(name || 'Hidden');
    return Str.htmlEncode(plain.startsWith(sign) ? plain : sign + plain);
}

function renderUserMention(extras: Extras, content: string, attributes: string): string {
    const accountID = readAttribute(attributes, 'accountid');
    // An absent or empty id leaves the element's own content as the name to show.
    return accountID ? nameOf(extras.accountIDToName, accountID, '@') : Str.removeSMSDomain(content);
}

function renderReportMention(extras: Extras, content: string, attributes: string): string {
    const reportID = readAttribute(attributes, 'reportid');
    return reportID ? nameOf(extras.reportIDToName, reportID, '#') : content;
}

/** Hands the attributes that markdown cannot hold to whoever will convert the markdown back. */
function keepAttributes(extras: Extras, address: string, attributes: string) {
    // The leading blank survives on purpose, because the markdown rules append cached attributes
    // straight after a closing quote: src="a" width="5" / leaves width="5" with one blank before
    // it.
    const rest = attributes
        .replace(/\s*\/$/, '')
        .replace(PLAIN_ATTRIBUTES, '')
        .trimEnd();
    if (rest) {
        // The key is decoded because cachedAttributes in the markdown rules decodes the address
        // too before it looks it up.
        extras.cacheVideoAttributes?.(htmlDecode(address), rest);
    }
}

/** Whether a text may stand inside square brackets without ending them. */
function hasPairedBrackets(text: string): boolean {
    let open = 0;
    for (const [bracket] of text.matchAll(/[[\]]/g)) {
        open += bracket === '[' ? 1 : -1;
        // One level is the limit that findBracketLinks can read back: "[a]" passes, while "[[a]]"
        // reaches 2 and "]a[" reaches -1.
        if (open < 0 || open > 1) {
            return false;
        }
    }
    return open === 0;
}

function escapeBrackets(text: string): string {
    // The ampersand is escaped as well, so one round of decoding yields a character reference and
    // not yet a bracket.
    return hasPairedBrackets(text) ? text : text.replaceAll('[', '&amp;#91;').replaceAll(']', '&amp;#93;');
}

const BORDER_IN_LINE = new RegExp(`<h1># |<br />|\\r?\\n|${BLOCK_TAG}`, 'gi');

function toOneLine(content: string): string {
    const line = content.replace(BORDER_IN_LINE, ' ');
    // Content without a border comes back untouched, double blanks included; only a replaced
    // border makes the blanks collapse.
    return line === content ? content : line.replace(/\s+/g, ' ').trim();
}

function renderLink(extras: Extras, content: string, attributes: string): string {
    const address = readAttribute(attributes, 'href') ?? '';
    const text = toOneLine(content);
    if (address === '' || text.trim() === '' || /^(?:javascript|data|vbscript):/i.test(address.trim())) {
        // This gives back the content and not the joined text, so its line breaks survive where no
        // link is written.
        return content;
    }
    // An address with an unclosed parenthesis, such as "a(b", would swallow the one that ends the
    // link: its splits count 2 against 1.
    const canBeWrapped = hasPairedBrackets(text) && address.split('(').length <= address.split(')').length;
    // Text that equals its address can stand bare, since the autolink and autoEmail rules make a
    // link of it again. Otherwise the brackets get escaped below.
    if (address.toLowerCase() === `mailto:${text.toLowerCase()}` || (!canBeWrapped && Str.sanitizeURL(text) === address)) {
        return text;
    }
    keepAttributes(extras, address, attributes);
    return `[${escapeBrackets(text)}](${address})`;
}

function renderImage(extras: Extras, _content: string, attributes: string): string {
    const address = readAttribute(attributes, 'src') ?? readAttribute(attributes, 'data-tallivo-source') ?? '';
    // An empty src also ends here, because ?? falls back to the other attribute only when src is
    // absent.
    if (address === '' || address.startsWith('data:')) {
        return '';
    }
    keepAttributes(extras, address, attributes);
    const alt = readAttribute(attributes, 'alt');
    return alt ? `![${escapeBrackets(alt)}](${address})` : `!(${address})`;
}

function renderVideo(extras: Extras, content: string, attributes: string): string {
    const address = readAttribute(attributes, 'src') ?? readAttribute(attributes, 'data-tallivo-source') ?? '';
    keepAttributes(extras, address, attributes);
    return content.trim() ? `![${escapeBrackets(content)}](${address})` : `!(${address})`;
}

/** An item of a finished list: a list around it leaves it alone. */
const LISTED = '<p data-listed>';
/** What may stand between the sign of a list item and its text. */
const BEFORE_ITEM_TEXT = /^(?:\s|<(?:p|div|label|input)(?:\s(?!data-listed)[^>]*)?>|<h1># )+/i;

function renderListItem(_extras: Extras, content: string): string {
    // BEFORE_ITEM_TEXT stops before a data-listed paragraph, so a nested list at the start is
    // still there for the next check.
    const text = content.replace(BEFORE_ITEM_TEXT, '');
    // An item that begins with a list of its own only indents it.
    return text.startsWith(LISTED) ? text : `<li>- ${text}</li>`;
}

function renderNumberedList(_extras: Extras, content: string, attributes: string): string {
    let number = Number.parseInt(readAttribute(attributes, 'start') ?? '', 10);
    number = Number.isNaN(number) ? 1 : number;
    // Items of an inner list already begin with LISTED instead, so only this list's own items are
    // counted. With start="3" two items get 3 and 4, and a start of 0 is kept.
    return content.replace(/<li>- /g, () => {
        number += 1;
        return `${LISTED}${number - 1}. `;
    });
}

const ROW = '<div data-row>';

/** A row is one line, whatever its cells hold. Where a table only arranges the page, each cell has lines of its own. */
function renderRow(_extras: Extras, content: string): string {
    // TABLE_CELLS writes bare td tags, so this split finds th cells and cells with attributes too.
    // Blank cells and the gaps between cells drop out here.
    const cells = content.split(/<\/?td>/).filter((cell) => Str.stripHTML(cell).trim() !== '');
    // Joining would fold a nested row or a code block into one line, so these get a div for each
    // cell.
    const isArrangement = cells.length < 2 || content.includes(ROW) || content.includes('<pre>');
    const row = isArrangement
        ? cells.map((cell) => `<div>${cell.trim()}</div>`).join('')
        : cells.map((cell) => toOneLine(cell).trim()).join(' ');
    return `${ROW}${row}</div>`;
}

const FORGOTTEN: HtmlRule = {name: 'forgotten', elements: ['style', 'script', 'title', 'head', 'edited'], replacement: () => ''};
const TABLE_CELLS: HtmlRule = {
    name: 'tableCells',
    elements: ['td', 'th'],
    replacement: (_extras, content) => `<td>${content.trim()}</td> `,
};
const TABLE_ROWS: HtmlRule = {name: 'tableRows', elements: ['tr'], replacement: renderRow};
const MENTIONS: HtmlRule[] = [
    {name: 'userMentions', elements: ['mention-user'], replacement: renderUserMention},
    {name: 'reportMentions', elements: ['mention-report'], replacement: renderReportMention},
];

export const htmlToMarkdownRules: readonly HtmlRule[] = [
    FORGOTTEN,
    TABLE_CELLS,
    TABLE_ROWS,
    ...MENTIONS,
    {
        name: 'bold',
        elements: ['b', 'strong', 'span'],
        replacement: (_extras, content, attributes, element) => {
            if (readAttribute(attributes, 'data-stringify-type') === 'paragraph-break') {
                return '<br /><br />';
            }
            // A span gets marks only through its style; otherwise its tags vanish and the content
            // stays.
            return isBold(element, attributes) ? wrap(content, '*') : content;
        },
    },
    {name: 'italic', elements: ['em', 'i'], replacement: (_extras, content) => wrap(content, '_')},
    {name: 'strikethrough', elements: ['del', 's', 'strike'], replacement: (_extras, content) => wrap(content, '~')},
    {
        name: 'inlineCodeBlock',
        elements: ['code'],
        // Inline code cannot span lines, so such content stays unmarked. That also suits a code
        // element inside pre, which adds its own fence.
        replacement: (_extras, content) => (LINE_BREAK.test(content) ? content : `&#x60;${Str.stripHTML(content)}&#x60;`),
    },
    {
        name: 'codeFence',
        elements: ['pre'],
        replacement: (_extras, content) => {
            // Breaks become newlines before stripHTML removes the tags. The last step drops the
            // backticks that the inner code rule put around a single line.
            const code = Str.stripHTML(content.replaceAll('<br />', '\n')).replace(/^&#x60;([^]*)&#x60;$/, '$1');
            return `<pre>&#x60;&#x60;&#x60;\n${code}&#x60;&#x60;&#x60;</pre>`;
        },
    },
    {
        name: 'heading',
        elements: ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'],
        // Each level becomes the same h1 with "# ", the exact form that BORDER_IN_LINE and
        // BEFORE_ITEM_TEXT look for.
        replacement: (_extras, content) => (content.trim() ? `<h1># ${content}</h1>` : content),
    },
    {name: 'listItems', elements: ['li'], replacement: renderListItem},
    {name: 'lists', elements: ['ul'], replacement: (_extras, content) => content.replaceAll('<li>- ', `${LISTED}- `)},
    {name: 'numberedLists', elements: ['ol'], replacement: renderNumberedList},
    {name: 'link', elements: ['a'], replacement: renderLink},
    {name: 'image', elements: ['img'], replacement: renderImage},
    {name: 'video', elements: ['video'], replacement: renderVideo},
];

const ATTACHMENT = '[Attachment]';

/**
 * Bold, lists, headings and code have no rule here, so renderElements leaves their tags in the
 * result.
 */
export const htmlToTextRules: readonly HtmlRule[] = [
    FORGOTTEN,
    TABLE_CELLS,
    TABLE_ROWS,
    ...MENTIONS,
    {name: 'link', elements: ['a'], replacement: (_extras, content) => showBrackets(content)},
    {name: 'image', elements: ['img'], replacement: () => ATTACHMENT},
    {name: 'video', elements: ['video'], replacement: (_extras, content) => content || ATTACHMENT},
];

/** The rules by the elements that they are for. */
export function byElement(rules: readonly HtmlRule[]): ReadonlyMap<string, ElementRenderer> {
    // Keys have to be lower case, as splitHtml lowers the names it looks up. If two rules named
    // one element, the later would win.
    return new Map(
        rules.flatMap(({elements, replacement}) => elements.map((element): [string, ElementRenderer] => [element, replacement])),
    );
}
