/*
 * Turns parsed comment HTML into React nodes. drawNodes and drawElement call each other down the
 * tree, passing the depth along, and each element goes to the renderer registered for its name or
 * else to PlainElement. Renderers receive the node and its children already drawn, so they needn't
 * walk the tree themselves.
 */
import {isTag, isText} from 'domhandler';
import type {ChildNode, Element} from 'domhandler';
import type {ComponentType, ReactNode} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toCSS} from '@src/styles';
import {getNodeText, isSilent} from './parse';
import {plainTags} from './plainTags';
import {AnchorRenderer} from './renderers/AnchorRenderer';
import {CodeRenderer} from './renderers/CodeRenderer';
import {CopyTextRenderer} from './renderers/CopyTextRenderer';
import {DeletedActionRenderer} from './renderers/DeletedActionRenderer';
import {EditedRenderer} from './renderers/EditedRenderer';
import {EmojiRenderer} from './renderers/EmojiRenderer';
import {ImageRenderer} from './renderers/ImageRenderer';
import {MentionHereRenderer} from './renderers/MentionHereRenderer';
import {MentionReportRenderer} from './renderers/MentionReportRenderer';
import {MentionUserRenderer} from './renderers/MentionUserRenderer';
import {PreRenderer} from './renderers/PreRenderer';
import {RBRRenderer} from './renderers/RBRRenderer';
import {ShortMentionRenderer} from './renderers/ShortMentionRenderer';
import {ValetorLinkRenderer} from './renderers/ValetorLinkRenderer';
import {VideoRenderer} from './renderers/VideoRenderer';
import type {TagProps} from './types';

/** Elements that take more than a style. */
const renderers = new Map<string, ComponentType<TagProps>>([
    ['a', AnchorRenderer],
    ['code', CodeRenderer],
    ['pre', PreRenderer],
    ['copy-text', CopyTextRenderer],
    ['emoji', EmojiRenderer],
    ['edited', EditedRenderer],
    ['deleted-action', DeletedActionRenderer],
    ['rbr', RBRRenderer],
    ['valetor-link', ValetorLinkRenderer],
    ['mention-user', MentionUserRenderer],
    ['mention-report', MentionReportRenderer],
    ['mention-here', MentionHereRenderer],
    ['mention-short', ShortMentionRenderer],
    ['img', ImageRenderer],
    ['video', VideoRenderer],
]);

/** Nobody writes deeper than this; a message made to exhaust the page shows as plain text from there on. */
const MAX_DEPTH = 60;

/**
 * Takes nothing from the node but its name. Attributes written in the message, such as style or
 * onclick, don't reach the span, whose look comes from plainTags alone.
 */
function PlainElement({node, children}: TagProps) {
    const styles = useThemeStyles();
    const look = plainTags.get(node.name);
    // An unknown element leaves no wrapper, only its children.
    if (!look) {
        return children;
    }
    return (
        <span data-testid={look.testID} style={toCSS(look.getStyle(styles))}>
            {children}
        </span>
    );
}

function drawElement(node: Element, key: number, depth: number): ReactNode {
    // React refuses children on a br, so it must be handled before the general case.
    if (node.name === 'br') {
        return <br key={key} />;
    }
    // From depth 60 on, the children are replaced by the node's text, which ends the recursion.
    const Renderer = renderers.get(node.name) ?? PlainElement;
    return (
        <Renderer key={key} node={node}>
            {depth < MAX_DEPTH ? drawNodes(node.children, depth + 1) : getNodeText(node)}
        </Renderer>
    );
}

/** Draws elements by name. What has no name here shows its text only; scripts and styles are no text and don't show at all. */
export function drawNodes(nodes: readonly ChildNode[], depth = 0): ReactNode {
    // The index serves as key, which suits nodes that keep no order of their own between renders.
    // Strings need no key, and comments and silent elements become null.
    return nodes.map((node, index) => {
        if (isText(node)) {
            return node.data;
        }
        return isTag(node) && !isSilent(node) ? drawElement(node, index, depth) : null;
    });
}
