import {isTag} from 'domhandler';
import type {Element} from 'domhandler';
import {DomUtils, parseDocument} from 'htmlparser2';
import CONST from '@src/constants/CONST';
import {rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';

interface AttachmentSourceInfo {
    previewSourceURL: string | null;
    sourceURL: string | null;
    originalFileName: string | null;
}

const toAddress = (value = '') => String(rewriteUrlOntoApiRoot(value));

/** Where the file in a message is, and what it was called. */
export function getAttachmentSourceInfo(html: string): AttachmentSourceInfo {
    if (!html) {
        return {previewSourceURL: null, sourceURL: null, originalFileName: null};
    }
    const {children} = parseDocument(html, {recognizeSelfClosing: true});
    const find = (...names: string[]): Element | undefined =>
        DomUtils.findOne((element) => isTag(element) && names.includes(element.name), children) ?? undefined;
    const image = find('img');
    const file = find('a', 'video');
    const sourceURL = toAddress((image ?? file)?.attribs[CONST.ATTACHMENT_SOURCE_ATTRIBUTE]);
    return {
        sourceURL,
        previewSourceURL: image ? toAddress(image.attribs[CONST.ATTACHMENT_PREVIEW_ATTRIBUTE]) : sourceURL,
        originalFileName:
            (image ? image.attribs[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] : file && DomUtils.textContent(file)) ?? null,
    };
}
