import {disableTypes, imageSize, types} from 'image-size';
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, either, moderatesEntry, refuse, seesEntry, unusedIDs, when, writesIn, wroteEntry} from '../../access';
import {addAction, comment, isVisible, messageOf, plainText, refreshLastMessage, uncountReply} from '../../chats/chats';
import {tellFromValetor} from '../../chats/tellFromValetor';
import {timeNow} from '../../store/clock';
import type {Call, Handlers} from '../../Command';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import {readTimezone} from '../people/readTimezone';
import {nameOf} from '../workspaces/values';
import {callConcerned} from './callConcerned';
import {forgetMentions, noteMentions} from './mentions';

const {REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS} = LODEXKEYS.DARUZUZION;
const {TYPE} = CONST.REPORT.ACTIONS;

/** Kinds that browsers draw. A damaged file of another kind, such as AVIF, can lead its reader into a loop without end. */
const SIZED_KINDS = new Set(['bmp', 'gif', 'jpg', 'png', 'svg', 'webp']);
disableTypes(types.filter((kind) => !SIZED_KINDS.has(kind)));
/** In bytes. Photographs state their size behind what else is known of them. */
const LONGEST_HEAD = 1_000_000;

/** What browsers give a drawing that states no size of its own. */
const DRAWING = {width: 300, height: 150};

function isScalable(picture: Buffer): boolean {
    const [root = ''] = /<svg\s[^>]*>/i.exec(picture.subarray(0, 4096).toString()) ?? [];
    return !/\s(?:width|height)=["']\s*[\d.]+(?!%|[\d.])/i.test(root);
}

/** Lets clients keep a place for a picture before they have loaded it. */
function sizeAttributes(picture: Buffer): string {
    try {
        const {width, height, orientation = 1, type} = imageSize(picture.subarray(0, LONGEST_HEAD));
        if (type === 'svg' && isScalable(picture)) {
            const scale = Math.min(DRAWING.width / width, DRAWING.height / height);
            return ` data-tallivo-width="${Math.round(width * scale)}" data-tallivo-height="${Math.round(height * scale)}"`;
        }
        // Telephones save upright photographs lying on their side
        const [shownWidth, shownHeight] = orientation > 4 ? [height, width] : [width, height];
        return ` data-tallivo-width="${shownWidth}" data-tallivo-height="${shownHeight}"`;
    } catch {
        return '';
    }
}

function attachmentHTML({service, file}: Call<'file'>): string {
    const sent = file('file');
    if (!sent) {
        return '';
    }
    const source = escapeText(service.files.add(sent, {isPrivate: true}));
    const name = escapeText(sent.name);
    const data = `data-tallivo-source="${source}" data-name="${name}"`;
    if (sent.type.startsWith('image/') && sent.type !== 'image/tiff') {
        return `<img src="${source}" alt="${name}" ${data}${sizeAttributes(sent.bytes)}/>`;
    }
    return sent.type.startsWith('video/') ? `<video src="${source}" ${data}>${name}</video>` : `<a href="${source}" ${data}>${name}</a>`;
}

function addComment(call: Call<'file' | 'reportActionID' | 'reportComment' | 'reportID' | 'timezone'>) {
    const {service, change, accountID, text} = call;
    const {world} = service;
    const reportID = text('reportID');
    const reportActionID = text('reportActionID');
    const words = text('reportComment');
    const attachment = attachmentHTML(call);
    const html = [words, attachment].filter(Boolean).join('<br /><br />');
    const flags = {isAttachmentOnly: !!attachment && !words, isAttachmentWithText: !!attachment && !!words};
    const entry = comment(world, accountID, html, {reportActionID, ...flags});
    const created = textOf(entry.created);
    callConcerned(call, reportID, created);
    // It may have waited for a connection while others wrote. What its author has read, their client says by itself
    addAction(world, change, reportID, entry, false);
    noteMentions(call, reportID, words, created);
    const timezone = readTimezone(call);
    if (timezone) {
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {timezone}});
    }
}

/** The entry that a command names, with its report. */
function entryOf({service, text}: Call<'reportActionID'>) {
    const reportActionID = text('reportActionID');
    const reportID = service.world.index.reportOfAction.get(reportActionID) ?? '';
    return {reportID, reportActionID, action: fieldsAt(service.world.shared(`${REPORT_ACTIONS}${reportID}`), reportActionID)};
}

/** What else somebody has caused, such as a payment or an approval, stays on record as it is. So does the entry of a task. */
const isComment = when<'reportActionID'>((call) => {
    const {action} = entryOf(call);
    return action.actionName === TYPE.ADD_COMMENT && !messageOf(action).taskReportID;
});

/** New words would bring a deleted comment back for everybody. */
const isNotDeleted = when<'reportActionID'>((call) => !!messageOf(entryOf(call).action).html);

/** Such a comment is as good as deleted. */
const neverArrived = when<'reportActionID'>((call) => !entryOf(call).action.reportActionID);

function updateComment(call: Call<'reportActionID' | 'reportComment'>) {
    const own = entryOf(call);
    const html = call.text('reportComment');
    const former = messageOf(own.action);
    const message = [{...former, html, text: plainText(html), isEdited: true}];
    call.change.merge(`${REPORT_ACTIONS}${own.reportID}`, {
        [own.reportActionID]: {message, originalMessage: {html}, lastModified: timeNow()},
    });
    refreshLastMessage(call.service.world, call.change, own.reportID);
    forgetMentions(call, own.reportID, own.action.created);
    // Words that were flagged stay hidden, and call nobody
    if (isVisible(own.action)) {
        noteMentions(call, own.reportID, html, textOf(own.action.created), textOf(former.html));
    }
}

/** The entry stays without its words, so that a late second try of adding it is still recognised. */
function deleteComment(call: Call<'reportActionID'>) {
    if (neverArrived.holds(call)) {
        return;
    }
    const own = isComment.holds(call) ? entryOf(call) : refuse('Only a comment can be deleted');
    if (!isNotDeleted.holds(call)) {
        // Somebody else was faster, and has taken it off the counts
        return;
    }
    if (own.action.actorAccountID === CONST.ACCOUNT_ID.VALETOR) {
        refuse("The support agent's words stay");
    }
    const {change, service} = call;
    const hasReplies = Number(own.action.childVisibleActionCount ?? 0) > 0;
    const deleted = timeNow();
    change.merge(`${REPORT_ACTIONS}${own.reportID}`, {
        [own.reportActionID]: {
            message: [{type: 'COMMENT', html: '', text: '', isEdited: true, deleted, isDeletedParentAction: hasReplies}],
            originalMessage: {html: '', deleted},
            linkMetadata: [],
        },
    });
    refreshLastMessage(service.world, change, own.reportID);
    forgetMentions(call, own.reportID, own.action.created);
    if (!hasReplies) {
        uncountReply(service.world, change, own.reportID);
    }
}

function addReaction({service, change, accountID, text}: Call<'createdAt' | 'emojiCode' | 'reportActionID' | 'skinTone'>) {
    const reportActionID = text('reportActionID');
    const key = `${REPORT_ACTIONS_REACTIONS}${reportActionID}`;
    const emoji = nameOf(text('emojiCode'));
    const time = text('createdAt') || timeNow();
    const createdAt = textOf(fieldsAt(service.world.shared(key), emoji).createdAt) || time;
    change.merge(key, {[emoji]: {createdAt, users: {[accountID]: {skinTones: {[text('skinTone') || '-1']: time}}}}});
}

function removeReaction({service, change, accountID, text}: Call<'emojiCode' | 'reportActionID'>) {
    const key = `${REPORT_ACTIONS_REACTIONS}${text('reportActionID')}`;
    const emoji = text('emojiCode');
    const users = Object.keys(fieldsAt(service.world.shared(key), emoji, 'users'));
    if (users.includes(String(accountID))) {
        change.merge(key, {[emoji]: users.length === 1 ? null : {users: {[accountID]: null}}});
    }
}

/** There is no moderator here to look at what was flagged, so the gravest flag hides the words too, and a click still shows them. */
const DECISIONS = Object.entries(CONST.MODERATION.DECISION_BY_SEVERITY).map(([severity, decision]) => ({
    severity,
    decision: decision === CONST.MODERATION.MODERATOR_DECISION_PENDING_REMOVE ? CONST.MODERATION.MODERATOR_DECISION_PENDING_HIDE : decision,
}));

const LONGEST_QUOTE = 100;

/** Tells the author what is wrong with their words, and not who says so. */
function warnAuthor(call: Call<'severity'>, action: Fields, decision: unknown) {
    const authorID = Number(action.actorAccountID);
    const words = textOf(messageOf(action).text);
    // They may have deleted it meanwhile
    if (!words || CONST.TALLIVO_ACCOUNT_IDS.includes(authorID) || call.service.world.isClosed(authorID)) {
        return;
    }
    // A character of two halves is left out whole
    const quote = words.length > LONGEST_QUOTE ? `${words.slice(0, LONGEST_QUOTE).replace(/[\uD800-\uDBFF]$/, '')}…` : words;
    const effect = decision === CONST.MODERATION.MODERATOR_DECISION_PENDING ? '' : ' It is hidden now, until somebody reveals it.';
    const warning = `A message of yours was flagged as ${call.text('severity')}: "${quote}".${effect} Please keep to our community rules.`;
    tellFromValetor(call, authorID, escapeText(warning));
}

/** A milder flag never takes back what a graver one has done. */
function flagComment(call: Call<'reportActionID' | 'severity'>) {
    const {reportID, reportActionID, action} = entryOf(call);
    const asked = DECISIONS.findIndex(({severity}) => severity === call.text('severity'));
    if (asked === -1 || action.actorAccountID === call.accountID) {
        refuse('This cannot be flagged');
    }
    const former = fieldsAt(messageOf(action), 'moderationDecision').decision;
    const standing = DECISIONS.findIndex(({decision}) => decision === former);
    const moderationDecision = {decision: DECISIONS[Math.max(asked, standing)]?.decision};
    if (moderationDecision.decision !== former) {
        warnAuthor(call, action, moderationDecision.decision);
    }
    call.change.merge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {message: [{...messageOf(action), moderationDecision}]}});
    refreshLastMessage(call.service.world, call.change, reportID);
    forgetMentions(call, reportID, action.created);
}

export const commentHandlers: Handlers = {
    [WRITE_COMMANDS.ADD_COMMENT]: allow(writesIn(), unusedIDs('reportActionID'), addComment),
    [WRITE_COMMANDS.ADD_ATTACHMENT]: allow(writesIn(), unusedIDs('reportActionID'), addComment),
    [WRITE_COMMANDS.ADD_TEXT_AND_ATTACHMENT]: allow(writesIn(), unusedIDs('reportActionID'), addComment),
    [WRITE_COMMANDS.UPDATE_COMMENT]: allow(wroteEntry(), isComment, isNotDeleted, updateComment),
    [WRITE_COMMANDS.DELETE_COMMENT]: allow(either(wroteEntry(), moderatesEntry, neverArrived), deleteComment),
    [WRITE_COMMANDS.ADD_EMOJI_REACTION]: allow(seesEntry(), addReaction),
    [WRITE_COMMANDS.REMOVE_EMOJI_REACTION]: allow(seesEntry(), removeReaction),
    [WRITE_COMMANDS.FLAG_COMMENT]: allow(seesEntry(), isComment, flagComment),
};
