import {escapeText} from '@commonkit/escapeText';
import type {Extras} from '@commonkit/TallivoMark';
import CONST from '@src/constants/CONST';
import {nameStoredFiles} from '@src/libs/files/nameStoredFiles';
import {getEmailDomain, isEmailPublicDomain} from '@src/libs/people/LoginUtils';
import {parseWithShortMentions} from '@src/libs/text/Parser';
import {getCurrentUserEmail, getPersonalDetailsList, getReportOrDraftReport} from './store';
import {getPolicy, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';

/** From what somebody typed to what is sent. */

interface CommentContext {
    reportID?: string;
    policyID?: string;
}

/** The domain that the user shares with colleagues; empty at a public mail service. */
export function getCurrentUserPrivateDomain(): string {
    const email = getCurrentUserEmail();
    return isEmailPublicDomain(email) ? '' : getEmailDomain(email);
}

/** Everybody who can be mentioned. */
function getMentionableLogins(): string[] {
    return Object.values(getPersonalDetailsList()).map((details) => details?.login ?? '');
}

/** Markdown as comment HTML. Rooms can be mentioned in the chats of group workspaces only. */
export function getParsedComment(
    text: string,
    {reportID, policyID}: CommentContext = {},
    mediaAttributeCache?: Extras['mediaAttributeCache'],
    disabledRules: readonly string[] = [],
): string {
    if (text.length > CONST.MAX_MARKUP_LENGTH) {
        return escapeText(text);
    }
    const policy = getPolicy(policyID) ?? getPolicy(getReportOrDraftReport(reportID)?.policyID);
    const html = parseWithShortMentions({
        text,
        availableMentionLogins: getMentionableLogins(),
        userEmailDomain: getCurrentUserPrivateDomain(),
        parserOptions: {
            disabledRules: isPaidGroupPolicy(policy) ? disabledRules : ['reportMentions', ...disabledRules],
            extras: {mediaAttributeCache},
        },
    });
    return nameStoredFiles(html);
}

/** What the limit of a comment counts. */
export function getParsedCommentLength(text: string, context?: CommentContext): number {
    return getParsedComment(text, context).length;
}

export interface CommentFile {
    /** Where this device finds the file. */
    uri?: string;
    name?: string;
    type?: string;
    width?: number;
    height?: number;
}

/** How a file stands in a message until the server has stored it. */
export function getAttachmentHtml({uri, name = '', type = '', width, height}: CommentFile): string {
    if (typeof uri !== 'string') {
        return '';
    }
    const address = escapeText(uri);
    const safeName = escapeText(name);
    const attributes = [
        `${CONST.ATTACHMENT_OPTIMISTIC_SOURCE_ATTRIBUTE}="${address}"`,
        `${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="${address}"`,
        `${CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE}="${safeName}"`,
        ...(width === undefined ? [] : [`${CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE}="${width}"`]),
        ...(height === undefined ? [] : [`${CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE}="${height}"`]),
    ].join(' ');
    if (type.startsWith('image') && type !== 'image/tiff') {
        return `<img src="${address}" alt="${safeName}" ${attributes} />`;
    }
    return type.startsWith('video')
        ? `<video src="${address}" ${attributes}>${safeName}</video>`
        : `<a href="${address}" ${attributes}>${safeName}</a>`;
}
