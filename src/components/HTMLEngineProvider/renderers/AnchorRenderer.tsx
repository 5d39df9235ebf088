/*
 * Renders an anchor of a message from its parsed node, taking address and attributes from the node
 * and the press handler, if there is one, from `LinkPressContext`.
 */
import {use} from 'react';
import CONST from '@src/constants/CONST';
import {getNodeText} from '../parse';
import type {TagProps} from '../types';
import {BaseAnchorForCommentsOnly} from './BaseAnchorForCommentsOnly';
import {LinkPressContext} from '../context';

/** A link; a file without a picture of its own is one too. */
export function AnchorRenderer({node, children}: TagProps) {
    const onLinkPress = use(LinkPressContext);
    // An attachment's source takes precedence as the link's address, yet the press handler below
    // still receives the plain `href`.
    const {href = '', rel, target, [CONST.ATTACHMENT_SOURCE_ATTRIBUTE]: source} = node.attribs;
    // Looks at direct children only; a picture nested deeper does not count.
    const hasImage = node.children.some((child) => 'name' in child && child.name === 'img');
    // A link with neither text nor picture would be invisible, so its address is shown instead.
    return (
        <BaseAnchorForCommentsOnly
            href={source ?? href}
            rel={rel}
            target={target}
            linkHasImage={hasImage}
            onPress={onLinkPress && ((event) => onLinkPress(event, href))}
        >
            {getNodeText(node) || hasImage ? children : href}
        </BaseAnchorForCommentsOnly>
    );
}
