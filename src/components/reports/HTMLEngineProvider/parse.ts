import {isTag, isText} from 'domhandler';
import type {ChildNode, Element} from 'domhandler';
import {ElementType, parseDocument} from 'htmlparser2';
import {showBrackets} from '@commonkit/escapeText';
import {Parser} from '@src/libs/text/Parser';

const MAX_KEPT = 500;

/** Messages are drawn again each time they scroll into view. */
const kept = new Map<string, ChildNode[]>();

/** Marks emoji as such, whether or not they were marked before. */
export function prepareHTML(html: string): string {
    return showBrackets(Parser.replace(html, {filterRules: ['emoji'], shouldEscapeText: false}))
        .replace(/(<emoji[^>]*>)(?:\s*<emoji[^>]*>)+/g, '$1')
        .replace(/(?:<\/emoji>){2,}/g, '</emoji>');
}

/** The elements of a message. Parsing runs nothing and loads nothing; only what has a way of being drawn will be drawn. */
export function parseHTML(html: string): ChildNode[] {
    const known = kept.get(html);
    if (known) {
        return known;
    }
    const {children} = parseDocument(prepareHTML(html), {recognizeSelfClosing: true});
    if (kept.size >= MAX_KEPT) {
        kept.delete(kept.keys().next().value ?? '');
    }
    kept.set(html, children);
    return children;
}

/** What these hold is no text. */
export const isSilent = (node: ChildNode) => node.type === ElementType.Script || node.type === ElementType.Style;

/** Walks without recursion: whoever writes a message decides how deep it is. */
export function getNodeText(root: ChildNode): string {
    let text = '';
    const waiting = [root];
    for (let node = waiting.pop(); node; node = waiting.pop()) {
        if (isText(node)) {
            text += node.data;
        } else if (isTag(node) && !isSilent(node)) {
            for (const child of node.children.toReversed()) {
                waiting.push(child);
            }
        }
    }
    return text;
}

/** Whether an element lies inside one with the given name. */
export function isChildOfNode(node: Element, name: string): boolean {
    for (let {parent} = node; parent; parent = parent.parent) {
        if (isTag(parent) && parent.name === name) {
            return true;
        }
    }
    return false;
}
