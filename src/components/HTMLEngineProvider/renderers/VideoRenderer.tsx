/*
 * Shows a film in a message as a link to its source, labelled with the node's own children or,
 * without any, the original file name or the address.
 */
import CONST from '@src/constants/CONST';
import type {TagProps} from '../types';
import {BaseAnchorForCommentsOnly} from './BaseAnchorForCommentsOnly';

/** A film in a message opens by its name. */
export function VideoRenderer({node, children}: TagProps) {
    const {attribs} = node;
    const href = attribs[CONST.ATTACHMENT_SOURCE_ATTRIBUTE] ?? attribs.src;
    return (
        <BaseAnchorForCommentsOnly href={href}>
            {node.children.length > 0 ? children : (attribs[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] ?? href)}
        </BaseAnchorForCommentsOnly>
    );
}
