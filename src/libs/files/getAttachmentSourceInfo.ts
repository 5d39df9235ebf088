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
    // Links and pictures of the text beside the file have no such attribute
    const file = DomUtils.findOne(({attribs}) => CONST.ATTACHMENT_SOURCE_ATTRIBUTE in attribs, children);
    const isImage = file?.name === 'img';
    const sourceURL = toAddress(file?.attribs[CONST.ATTACHMENT_SOURCE_ATTRIBUTE]);
    return {
        sourceURL,
        previewSourceURL: isImage ? toAddress(file.attribs[CONST.ATTACHMENT_PREVIEW_ATTRIBUTE]) : sourceURL,
        originalFileName:
            (isImage ? file.attribs[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] : file && DomUtils.textContent(file)) ?? null,
    };
}
