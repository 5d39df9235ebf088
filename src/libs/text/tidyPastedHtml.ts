import {Str} from '@commonkit/str';
import {isAddress} from '@commonkit/Url';
import {containsOnlyEmojis} from './containsOnlyEmojis';

/** Elements with lines of their own that comments don't know. */
const OTHER_BLOCKS =
    'address, article, aside, caption, center, dd, details, dl, dt, fieldset, figcaption, figure, footer, form, header, hr, legend, main, nav, section, summary';
const BLOCK = /^(?:h[1-6]|[duo]l|li|t[dhr]|thead|tbody|tfoot|table|p|div|pre|blockquote)$/;
/** The last declaration wins. Newer browsers write the first half of the property only. */
const WHITE_SPACE = /white-space(?:-collapse)?\s*:\s*([a-z-]+)(?![^]*white-space(?:-collapse)?\s*:)/i;
const FOREIGN_PICTURE = /^(?!https?:|blob:)[a-z][a-z\d+.-]*:/i;
const ADDRESS = /^(?:https?|ftp|mailto):/i;

function getPlainText({textContent}: Node): string {
    return (textContent ?? '').replace(/\s+/g, ' ').trim();
}

/** Word processors write the items of a list as paragraphs that begin with a drawn sign. */
function nameListSigns(body: HTMLElement) {
    for (const sign of body.querySelectorAll('[style*="mso-list:Ignore" i], [style*="mso-list: Ignore" i]')) {
        const text = getPlainText(sign);
        sign.closest('p, li, div, h1, h2, h3, h4, h5, h6')?.prepend(/[\p{L}\d][.)]$/u.test(text) ? `${text} ` : '- ');
        sign.remove();
    }
}

/** An empty line is written as a paragraph with a blank that stays. */
function breakEmptyLines(body: HTMLElement) {
    for (const line of body.querySelectorAll('p, div')) {
        if (/^\s*\u00A0\s*$/.test(line.textContent) && !line.querySelector('br, img, p, div, td')) {
            line.innerHTML = '<br>';
        }
    }
}

/** Pictures of the other program's own disk or mail are out of reach here, and those of a single dot only count readers. */
function sortPictures(body: HTMLElement) {
    for (const picture of body.querySelectorAll('img')) {
        if (picture.alt && containsOnlyEmojis(picture.alt)) {
            picture.replaceWith(picture.alt);
        } else if (FOREIGN_PICTURE.test(picture.getAttribute('src') ?? '') || /^[01]$/.test(picture.getAttribute('width') ?? '')) {
            picture.remove();
        }
    }
}

/** An address that shows itself is a link again in any message. What leads to a place in the copied document, or on the disk, leads nowhere from here. */
function unwrapLinks(body: HTMLElement) {
    for (const link of body.querySelectorAll('a')) {
        const text = getPlainText(link);
        const shown = isAddress(text) ? Str.sanitizeURL(text) : '';
        if (URL.canParse(shown) && new URL(shown).href === link.href) {
            link.replaceWith(text);
        } else if (!ADDRESS.test(link.getAttribute('href') ?? '')) {
            link.replaceWith(...link.childNodes);
        }
    }
}

function wrapContents(element: Element, name: string) {
    const wrapper = element.ownerDocument.createElement(name);
    wrapper.append(...element.childNodes);
    element.append(wrapper);
}

function isBetweenBlocks({previousSibling, nextSibling}: Node): boolean {
    return [previousSibling, nextSibling].some((sibling) => !!sibling && BLOCK.test(sibling.nodeName.toLowerCase()));
}

/** Where a style keeps line breaks and blanks, they are part of the text, as in code and in chats. */
function keepWhiteSpace(node: Node, isKept = false) {
    for (const child of Array.from(node.childNodes)) {
        if (child instanceof Element) {
            const value = WHITE_SPACE.exec(child.getAttribute('style') ?? '')?.[1];
            if (child.localName !== 'pre') {
                keepWhiteSpace(child, value ? /^(?:pre|break)/i.test(value) : isKept);
            }
        } else if (isKept && child instanceof Text && !(getPlainText(child) === '' && isBetweenBlocks(child))) {
            const lines = child.data.split(/\r?\n/).map((line) => line.replace(/\t/g, '    ').replace(/ (?= )|^ /g, '\u00A0'));
            child.replaceWith(...lines.flatMap((line, index) => (index > 0 ? [child.ownerDocument.createElement('br'), line] : [line])));
        }
    }
}

/** What mail programs, office programs and browsers put on the clipboard, written with the elements that comments know. */
export function tidyPastedHtml({body}: Document): string {
    nameListSigns(body);
    breakEmptyLines(body);
    sortPictures(body);
    unwrapLinks(body);
    for (const block of body.querySelectorAll(OTHER_BLOCKS)) {
        const line = body.ownerDocument.createElement('div');
        line.append(...block.childNodes);
        block.replaceWith(line);
    }
    for (const span of body.querySelectorAll('span[style]')) {
        const style = span.getAttribute('style') ?? '';
        if (/font-style:\s*italic/i.test(style)) {
            wrapContents(span, 'em');
        }
        if (/text-decoration[a-z-]*:[^;]*line-through/i.test(style)) {
            wrapContents(span, 'del');
        }
    }
    keepWhiteSpace(body);
    // Some programs set what was copied apart from the end of their document by a line break.
    return `<body>${body.innerHTML.replace(/^\s*\n\s*|\s*\n\s*$/g, '')}</body>`;
}
