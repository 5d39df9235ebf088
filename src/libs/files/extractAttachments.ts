/*
 * Collects the pictures and films that stand in markup, as one flat list for a viewer that shows
 * them in full. The type decides on the source: a private note and a description are each one text
 * and go straight to the parser, while the messages of a report are first sorted, filtered and
 * given attachment IDs. The parser calls back for each tag, and the image and video readers turn
 * its attributes into attachments. What only a message knows, its ID and whether moderation hides
 * it, is added after the parsing. Nothing is kept between calls.
 */
import {Parser} from 'htmlparser2';
import {getFileNameFromURL} from '@commonkit/fileNames';
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {addAttachmentIDsToHtml} from './addAttachmentIDsToHtml';
import {getImageFileName} from './FileUtils';
import type {FileRecord} from './FileUtils';
import {rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';
import {
    getReportActionHtml,
    getSortedReportActions,
    isHiddenByModeration,
    isMoneyRequestAction,
    shouldReportActionBeVisible,
} from '@src/libs/reports/ReportActionsUtils';
import {keepUnsentNewest} from '@src/libs/reports/keepUnsentNewest';
import {canUserPerformWriteAction, getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';

/** A picture or film that can be shown in full, wherever it comes from. */
export interface Attachment {
    /** The message that holds it. */
    reportActionID?: string;
    /**
     * Read from the markup. The messages of a report get theirs just before they are parsed; in a
     * note or a description it is missing unless the text brings it along.
     */
    attachmentID?: string;
    source: string;
    /** A smaller picture of the same, as the message shows it. */
    previewSource?: string;
    /** The service gives it only to somebody signed in. */
    isAuthTokenRequired?: boolean;
    /**
     * The measures are those of the thumbnail, and undefined when missing or zero. A film has only
     * its name here.
     */
    file?: FileRecord & {width?: number; height?: number};
    /** Seconds that a film lasts. */
    duration?: number;
    isReceipt?: boolean;
    /**
     * Set for the messages of a report only; notes and descriptions leave it undefined.
     */
    hasBeenFlagged?: boolean;
    /** Where the link around a picture leads. */
    attachmentLink?: string;
}

interface AttachmentInputs {
    privateNotes?: Report['privateNotes'];
    /** Whose note is read. */
    accountID?: number | string;
    /**
     * Goes in front of the other messages whatever its date, and has to pass the same filter.
     */
    parentReportAction?: ReportAction;
    reportActions?: Record<string, ReportAction>;
    report?: Report;
    isReportArchived?: boolean;
}

type Attributes = Record<string, string>;

const {ATTACHMENT_TYPE} = CONST;

/**
 * `parseInt` stops at the first character that is no digit, so "640px" gives 640. "0", an empty
 * text and a missing attribute all end as undefined, so no picture claims a size of zero.
 */
const readCount = (text = '') => Number.parseInt(text, 10) || undefined;
const toAddress = (text = '') => String(rewriteUrlOntoApiRoot(text));

function readImage(attributes: Attributes, attachmentLink: string): Attachment {
    const {src = ''} = attributes;
    // A picture counts as stored when it names its source, or when its own address matches the
    // pattern of local ones. An empty source attribute is not replaced here because of `??`; the
    // `||` below then takes `src`, and no token is asked for.
    const stored = attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE] ?? (CONST.ATTACHMENT_OR_RECEIPT_LOCAL_URL.test(src) ? src : undefined);
    const source = toAddress(stored || src);
    return {
        attachmentID: attributes[CONST.ATTACHMENT_ID_ATTRIBUTE],
        source,
        previewSource: toAddress(src),
        isAuthTokenRequired: !!stored,
        file: {
            name: getImageFileName(attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] || getFileNameFromURL(source)),
            width: readCount(attributes[CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE]),
            height: readCount(attributes[CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE]),
        },
        isReceipt: false,
        attachmentLink,
    };
}

function readVideo(attributes: Attributes): Attachment {
    const stored = attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE];
    const source = toAddress(stored ?? attributes.src);
    return {
        attachmentID: attributes[CONST.ATTACHMENT_ID_ATTRIBUTE],
        source,
        isAuthTokenRequired: !!stored,
        file: {name: attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] || getFileNameFromURL(source)},
        duration: Number.parseFloat(attributes[CONST.ATTACHMENT_DURATION_ATTRIBUTE] ?? '') || undefined,
        isReceipt: false,
    };
}

/** The pictures and films of one text, in its order. */
function readAttachments(html: string): Attachment[] {
    const attachments: Attachment[] = [];
    // Shared by both callbacks: the address of the link that is open at the moment, or empty
    // outside of links.
    let link = '';
    const parser = new Parser(
        {
            onopentag(name, attributes) {
                if (name === 'a') {
                    link = attributes.href || link;
                } else if (name === 'img' && attributes.src) {
                    // A picture without `src` is left out, as it has nothing to show. The link is
                    // handed over as it is now, since it changes while the parser goes on.
                    attachments.push(readImage(attributes, link));
                } else if (name === 'video') {
                    attachments.push(readVideo(attributes));
                }
            },
            // The parser reports the end of an `img`, too. Only the end of an `a` may clear the
            // link, or else a second picture inside the same link would lose it.
            onclosetag(name) {
                link = name === 'a' ? '' : link;
            },
        },
        {recognizeSelfClosing: true},
    );
    // The whole text is parsed within this call, so the list is complete when it is returned.
    parser.end(html);
    return attachments;
}

/** All pictures and films of a report, of a private note or of a description, oldest first. */
export function extractAttachments(
    type: ValueOf<typeof ATTACHMENT_TYPE>,
    {privateNotes, accountID, parentReportAction, reportActions = {}, report, isReportArchived = false}: AttachmentInputs,
): Attachment[] {
    if (type === ATTACHMENT_TYPE.NOTE) {
        // Without an account, `Number(undefined)` is NaN, which finds no note, and the empty text
        // gives an empty list.
        return readAttachments(privateNotes?.[Number(accountID)]?.note ?? '');
    }
    if (type === ATTACHMENT_TYPE.ONBOARDING) {
        return readAttachments(report?.description ?? '');
    }
    // Depends on the report and not on the message, so it is asked once, ahead of the loop.
    const canWrite = canUserPerformWriteAction(report, isReportArchived);
    // The sorting puts the newest first, and `keepUnsentNewest` works on that order. Only then is
    // the list turned round, into a copy, so that the oldest comes first.
    const asInChat = keepUnsentNewest(getSortedReportActions(Object.values(reportActions), true), getCurrentUserAccountID()).toReversed();
    const actions = [...(parentReportAction ? [parentReportAction] : []), ...asInChat];
    return actions.flatMap((action) => {
        // Most messages have no file: reading their markup would cost more than all the rest
        const html = getReportActionHtml(action);
        // The pattern comes first as it rules out plain words before the other two questions are
        // asked. Whether a message is visible also depends on whether the user may write in the
        // report.
        if (
            !CONST.ATTACHMENT_REGEX.test(html) ||
            isMoneyRequestAction(action) ||
            !shouldReportActionBeVisible(action, action.reportActionID, canWrite)
        ) {
            return [];
        }
        const {reportActionID} = action;
        const hasBeenFlagged = isHiddenByModeration(action);
        // The IDs must be in the markup before it is read, because the readers take them from the
        // attributes. In the test, the first file of message 1 gets "1_1".
        return readAttachments(addAttachmentIDsToHtml(html, reportActionID)).map((attachment) => ({
            ...attachment,
            reportActionID,
            hasBeenFlagged,
        }));
    });
}
