/*
 * Chooses how an anchor is drawn: as a file to download if it carries an attachment source,
 * otherwise as a link. A handler from LinkPressContext, if there is one, takes the press in place
 * of the link's own opening.
 */
import {use} from 'react';
import CONST from '@src/constants/CONST';
import {LinkPressContext} from '../context';
import {getNodeText, isChildOfNode} from '../parse';
import type {TagProps} from '../types';
import {BaseAnchorForAttachmentsOnly} from './BaseAnchorForAttachmentsOnly';
import {BaseAnchorForCommentsOnly} from './BaseAnchorForCommentsOnly';

/** A link; a file without a picture of its own is one too. */
export function AnchorRenderer({node, children}: TagProps) {
    const onLinkPress = use(LinkPressContext);
    const {href = '', rel, target, [CONST.ATTACHMENT_SOURCE_ATTRIBUTE]: source} = node.attribs;
    // Text nodes have no name property, hence the check before reading it. Only direct children
    // are looked at.
    const hasImage = node.children.some((child) => 'name' in child && child.name === 'img');
    if (source) {
        const name = getNodeText(node) || node.attribs[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE];
        return <BaseAnchorForAttachmentsOnly source={source} displayName={name} isDeleted={isChildOfNode(node, 'del')} />;
    }
    // An anchor with neither text nor picture would leave nothing to press, so it shows its href
    // instead.
    return (
        <BaseAnchorForCommentsOnly
            href={href}
            rel={rel}
            target={target}
            linkHasImage={hasImage}
            onPress={onLinkPress && ((event) => onLinkPress(event, href))}
        >
            {getNodeText(node) || hasImage ? children : href}
        </BaseAnchorForCommentsOnly>
    );
}
