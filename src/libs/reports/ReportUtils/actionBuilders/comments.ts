/*
 * Builds the provisional entry for a comment, and a variant of it that announces a new task. Text
 * and file are first joined into one HTML string, the plain text is derived from that HTML, and
 * the author's details are read from the store before everything goes to the shared build helper.
 * The task variant runs the plain comment builder without a file and then lays the task's details
 * over the entry it gets back. Both hand back the parsed text beside the entry.
 */
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {Parser} from '@src/libs/text/Parser';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';
import {getAttachmentHtml, getParsedComment} from '../comments';
import type {CommentFile} from '../comments';
import {getCurrentUserEmail, getDetailsOfAccount} from '../store';
import {build, currentAccountID, person} from './parts';

const {TYPE} = CONST.REPORT.ACTIONS;
const {COMMENT} = CONST.REPORT.MESSAGE.TYPE;

export interface OptimisticComment {
    commentText: string;
    reportAction: ReportAction<'ADDCOMMENT'>;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticAddCommentReportAction(
    text?: string,
    file?: CommentFile,
    actorAccountID?: number,
    createdOffset = 0,
    _shouldEscapeText?: boolean,
    reportID?: string,
    reportActionID: string = rand64(),
): OptimisticComment {
    const commentText = getParsedComment(text ?? '', {reportID});
    // Dropping empty parts keeps the separator out unless both exist: text alone or a file alone
    // gives no stray line breaks. commentText stays without the attachment markup, so the caller
    // gets the typed part by itself.
    const html = [commentText, file ? getAttachmentHtml(file) : ''].filter(Boolean).join('<br /><br />');
    // Tests the raw text, so an empty string counts as no text just as undefined does. Without a
    // file both attachment flags in the entry are false, and with one exactly one of them is true.
    const isAttachmentOnly = !!file && !text;
    // An explicit ID of 0 is kept here; just null or undefined falls back to the current account.
    const accountID = actorAccountID ?? currentAccountID();
    const actor = getDetailsOfAccount(accountID);
    const message: ReportActionMessage = {
        translationKey: isAttachmentOnly ? 'common.attachment' : '',
        type: COMMENT,
        html,
        text: isAttachmentOnly ? CONST.ATTACHMENT_MESSAGE_TEXT : Parser.htmlToText(html),
    };
    // createdOffset is in milliseconds, so 1000 dates the entry one second ahead, which lets a
    // caller order several entries made at the same moment.
    return {
        commentText,
        reportAction: build(TYPE.ADD_COMMENT, [message], {
            reportActionID,
            reportID,
            actorAccountID: accountID,
            person: person(actor?.displayName || getCurrentUserEmail()),
            avatar: actor?.avatar,
            created: DateUtils.getDBTimeWithSkew(Date.now() + createdOffset),
            originalMessage: {html, whisperedTo: []},
            isFirstItem: false,
            isAttachmentOnly,
            isAttachmentWithText: !!file && !!text,
            isOptimisticAction: true,
        }),
    };
}

/** The comment that stands for a new task in the chat where it was made. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticTaskCommentReportAction(
    taskReportID: string,
    taskTitle: string,
    taskAssigneeAccountID: number,
    text: string,
    parentReportID: string | undefined,
    actorAccountID?: number,
    createdOffset = 0,
): OptimisticComment {
    const {commentText, reportAction} = buildOptimisticAddCommentReportAction(
        text,
        undefined,
        actorAccountID,
        createdOffset,
        undefined,
        taskReportID,
    );
    const [message] = Array.isArray(reportAction.message) ? reportAction.message : [];
    // The overrides must follow the spread to win. originalMessage is replaced whole, not merged,
    // so html and whisperedTo have to be given again; if the message was no array, html becomes an
    // empty string.
    return {
        commentText,
        reportAction: {
            ...reportAction,
            message: [{...message, taskReportID}],
            originalMessage: {html: message?.html ?? '', taskReportID, whisperedTo: []},
            childReportID: taskReportID,
            parentReportID,
            childType: CONST.REPORT.TYPE.TASK,
            childReportName: taskTitle,
            childManagerAccountID: taskAssigneeAccountID,
            childStatusNum: CONST.REPORT.STATUS_NUM.OPEN,
            childStateNum: CONST.REPORT.STATE_NUM.OPEN,
        },
    };
}
