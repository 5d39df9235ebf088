import render from 'dom-serializer';
import {Element, Text, isTag, isText} from 'domhandler';
import type {ChildNode, ParentNode as TreeParent} from 'domhandler';
import {parseDocument} from 'htmlparser2';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';

/** Elements of comment HTML; what is drawn for one carries its name as test ID. */
const COMMENT_ELEMENTS = new Set([
    'h1',
    'strong',
    'em',
    'del',
    'blockquote',
    'q',
    'code',
    'pre',
    'a',
    'br',
    'li',
    'ul',
    'ol',
    'b',
    'i',
    's',
    'mention-user',
    'mention-report',
]);
const HIDDEN_ELEMENTS = `[data-${CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT}="true"]`;
/** Icons and controls that a wide selection takes along. */
const WORDLESS_ELEMENTS = 'svg, input';

/** What a range holds, inside copies of the drawn elements around it. */
function copyRange(original: Range): Node | undefined {
    const range = original.cloneRange();
    // A selection that ends where an element begins must not carry that element along, empty.
    while (range.endOffset === 0 && range.endContainer !== range.startContainer && range.endContainer.parentNode) {
        range.setEndBefore(range.endContainer);
    }
    let contents: Node = range.cloneContents();
    if (!contents.textContent) {
        return undefined;
    }
    const container = range.commonAncestorContainer;
    let parent = container instanceof HTMLElement ? container : container.parentElement;
    for (; parent; parent = parent.parentElement) {
        if (parent.dataset.testid !== undefined) {
            const copy = parent.cloneNode(false);
            copy.appendChild(contents);
            contents = copy;
        }
    }
    return contents;
}

function rebuildAll(nodes: readonly ChildNode[], isInsideMarked: boolean): ChildNode[] {
    return nodes.map((node) => rebuild(node, isInsideMarked));
}

/** Turns a drawn element back into the element of comment HTML that it shows. */
function rebuild(node: ChildNode, isInsideMarked: boolean): ChildNode {
    if (isText(node)) {
        const parent: TreeParent | null = node.parent;
        const hasBreakOpportunities = parent && isTag(parent) && parent.attribs['data-testid'] === 'email-with-break-opportunities';
        return new Text(Str.htmlEncode(hasBreakOpportunities ? node.data.replaceAll('\u200B', '') : node.data));
    }
    if (!isTag(node)) {
        throw new Error(`Unknown dom type: ${node.type}`);
    }
    const testID = node.attribs['data-testid'];
    const isMarked = testID !== undefined && COMMENT_ELEMENTS.has(testID);
    const [onlyChild] = node.children;
    if (node.name === 'div' && testID === undefined && isInsideMarked && onlyChild && node.children.length === 1) {
        return rebuild(onlyChild, true);
    }
    const {href} = node.attribs;
    return new Element(
        isMarked ? testID : node.name,
        href === undefined ? {} : {href},
        rebuildAll(node.children, isInsideMarked || isMarked),
    );
}

/** Messages keep line breaks as they are typed. Other programs take those for blanks, except in code blocks. */
function nameLineBreaks(html: string): string {
    const parts = html.replaceAll('<br>\n', '<br>').split(/(<pre>[^]*?<\/pre>)/);
    return parts.map((part, index) => (index % 2 === 1 ? part : part.replaceAll('\n', '<br>'))).join('');
}

/** The comment HTML of what is selected on the page; empty when nothing is. */
export function getCurrentSelection(): string {
    const selection = globalThis.getSelection?.();
    if (!selection) {
        return '';
    }
    if (selection.rangeCount === 0) {
        return selection.toString();
    }
    // The copies live in a document of their own, where no handler of theirs can run.
    const container = document.implementation.createHTMLDocument('').createElement('div');
    for (let index = 0; index < selection.rangeCount; index += 1) {
        const copy = copyRange(selection.getRangeAt(index));
        if (copy) {
            container.appendChild(copy);
        }
    }
    container.querySelectorAll(`${HIDDEN_ELEMENTS}, ${WORDLESS_ELEMENTS}`).forEach((element) => element.remove());
    const tree = parseDocument(container.innerHTML);
    return nameLineBreaks(render(rebuildAll(tree.children, false), {encodeEntities: false}));
}
