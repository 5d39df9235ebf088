/*
 * Carries out what people do to the entries of a chat: write, edit, delete, react and flag. A
 * handler takes its parameters from the call, finds the report of an entry through the index
 * `reportOfAction`, and puts its result as merges into `change`; it returns an answer only to turn
 * the command down. Editing and deleting both go through `ownAction` and end by refreshing the
 * chat's last message. Reactions are kept apart from the entries, under a key made of the entry's
 * ID.
 */
import {imageSize} from 'image-size';
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, ALREADY_EXISTS, signedIn} from '../access';
import {addAction, comment, messageOf, plainText, refreshLastMessage} from '../chats';
import {timeNow} from '../clock';
import type {Answer, Call, Handlers} from '../Command';
import {fieldsAt, textOf} from '../records';
import {REFUSED} from './errors';

const {REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS} = LODEXKEYS.DARUZUZION;

/** Lets clients keep a place for a picture before they have loaded it. */
function sizeAttributes(picture: Buffer): string {
    try {
        // Orientations 5 to 8 are turned by a quarter, so the sides change places: 4032 by 3024
        // with orientation 6 is shown as 3024 by 4032.
        const {width, height, orientation = 1} = imageSize(picture);
        // Telephones save upright photographs lying on their side
        const [shownWidth, shownHeight] = orientation > 4 ? [height, width] : [width, height];
        return ` data-tallivo-width="${shownWidth}" data-tallivo-height="${shownHeight}"`;
    } catch {
        // `imageSize` throws on data it can't read. The picture is then still posted, only without
        // its measures.
        return '';
    }
}

/**
 * Stores the sent file as well as describing it, so it should run only once the comment is sure to
 * be accepted. Without a file it gives an empty string, which `addComment` leaves out.
 */
function attachmentHTML({service, file}: Call): string {
    const sent = file('file');
    if (!sent) {
        return '';
    }
    const source = escapeText(service.files.add(sent));
    // The sender chooses this name, and it lands inside quoted attributes and between tags, so it
    // is escaped once here for all three forms below.
    const name = escapeText(sent.name);
    const data = `data-tallivo-source="${source}" data-name="${name}"`;
    if (sent.type.startsWith('image/')) {
        return `<img src="${source}" alt="${name}" ${data}${sizeAttributes(sent.bytes)}/>`;
    }
    return sent.type.startsWith('video/') ? `<video src="${source}" ${data}>${name}</video>` : `<a href="${source}" ${data}>${name}</a>`;
}

function addComment(call: Call): Answer | void {
    const {service, change, accountID, text} = call;
    const {world} = service;
    const reportID = text('reportID');
    const reportActionID = text('reportActionID');
    // Comes before the other checks and before the file is stored, so a repeated try adds neither
    // a second entry nor a second file.
    if (world.index.reportOfAction.has(reportActionID)) {
        return ALREADY_EXISTS;
    }
    if (!reportActionID || !world.canSee(accountID, `report_${reportID}`)) {
        return REFUSED;
    }
    const words = text('reportComment');
    const attachment = attachmentHTML(call);
    // The blank line appears only between two parts that are both there; words or a file alone
    // stand without it.
    const html = [words, attachment].filter(Boolean).join('<br /><br />');
    // At most one flag is true: the first for a file alone, the second for a file with words,
    // neither for words alone.
    const flags = {isAttachmentOnly: !!attachment && !words, isAttachmentWithText: !!attachment && !!words};
    addAction(world, change, reportID, comment(world, accountID, html, {reportActionID, ...flags}));
    const timezone = call.json('timezone');
    if (timezone) {
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {timezone}});
    }
}

/** The report and entry that a command names, when the person may change that entry. */
function ownAction({service, accountID, text}: Call) {
    const reportActionID = text('reportActionID');
    const reportID = service.world.index.reportOfAction.get(reportActionID) ?? '';
    const action = fieldsAt(service.world.shared(`${REPORT_ACTIONS}${reportID}`), reportActionID);
    // An entry without an actor gives NaN here, which equals no account, so it counts as not one's
    // own.
    return Number(action.actorAccountID) === accountID ? {reportID, reportActionID, action} : undefined;
}

function updateComment(call: Call): Answer | void {
    const own = ownAction(call);
    if (!own) {
        return REFUSED;
    }
    const html = call.text('reportComment');
    // Starts from the old message so that fields not named here survive, and derives the plain
    // text from the new HTML to keep the two in step.
    const message = [{...messageOf(own.action), html, text: plainText(html), isEdited: true}];
    call.change.merge(`${REPORT_ACTIONS}${own.reportID}`, {
        [own.reportActionID]: {message, originalMessage: {html}, lastModified: timeNow()},
    });
    refreshLastMessage(call.service.world, call.change, own.reportID);
}

/** The entry stays without its words, so that a late second try of adding it is still recognised. */
function deleteComment(call: Call): Answer | void {
    // `ownAction` gives undefined both for an unknown entry and for somebody else's. This tells
    // them apart: the first is passed over in silence, the second refused.
    const isKnown = call.service.world.index.reportOfAction.has(call.text('reportActionID'));
    const own = ownAction(call);
    if (!own) {
        // A comment that never arrived is as good as deleted.
        return isKnown ? REFUSED : undefined;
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
    // If this chat is a thread, the entry it hangs from counts its visible replies, and that count
    // has to follow.
    const {parentReportID, parentReportActionID} = service.world.report(own.reportID) ?? {};
    const parentKey = `${REPORT_ACTIONS}${textOf(parentReportID)}`;
    const parent = fieldsAt(service.world.shared(parentKey), textOf(parentReportActionID));
    const count = Number(parent.childVisibleActionCount ?? 0);
    // A deleted entry that has replies of its own stays in the count. Otherwise a count of 3
    // becomes 2 and the commenters are left as they are, while 1 becomes 0 and clears them too. A
    // count of 0 is not touched, so it can't turn negative.
    if (count > 0 && !hasReplies) {
        const left = count === 1 ? {childCommenterCount: 0, childOldestFourAccountIDs: ''} : {};
        change.merge(parentKey, {[textOf(parentReportActionID)]: {childVisibleActionCount: count - 1, ...left}});
    }
}

function addReaction({service, change, accountID, text}: Call): Answer | void {
    const reportActionID = text('reportActionID');
    const key = `${REPORT_ACTIONS_REACTIONS}${reportActionID}`;
    if (!service.world.canSee(accountID, `report_${service.world.index.reportOfAction.get(reportActionID) ?? ''}`)) {
        return REFUSED;
    }
    const time = text('createdAt') || timeNow();
    // The emoji keeps the time of its first reaction: if one person reacts at 10:00 and another at
    // 10:05, this stays 10:00 and only the second person's own entry says 10:05.
    const createdAt = textOf(fieldsAt(service.world.shared(key), text('emojiCode')).createdAt) || time;
    change.merge(key, {[text('emojiCode')]: {createdAt, users: {[accountID]: {skinTones: {[text('skinTone') || '-1']: time}}}}});
}

function removeReaction({service, change, accountID, text}: Call) {
    const key = `${REPORT_ACTIONS_REACTIONS}${text('reportActionID')}`;
    const emoji = text('emojiCode');
    const users = Object.keys(fieldsAt(service.world.shared(key), emoji, 'users'));
    // Object keys are strings, so the account ID is compared as one. Taking back a reaction that
    // isn't there changes nothing and is not refused.
    if (users.includes(String(accountID))) {
        // The last person takes the whole emoji along, so a later reaction starts with a new
        // `createdAt`. Otherwise only this person goes, with all their skin tones.
        change.merge(key, {[emoji]: users.length === 1 ? null : {users: {[accountID]: null}}});
    }
}

/**
 * The three adding commands share one handler, since it takes words, a file or both.
 */
export const commentHandlers: Handlers = {
    [WRITE_COMMANDS.ADD_COMMENT]: allow(signedIn, addComment),
    [WRITE_COMMANDS.ADD_ATTACHMENT]: allow(signedIn, addComment),
    [WRITE_COMMANDS.ADD_TEXT_AND_ATTACHMENT]: allow(signedIn, addComment),
    [WRITE_COMMANDS.UPDATE_COMMENT]: allow(signedIn, updateComment),
    [WRITE_COMMANDS.DELETE_COMMENT]: allow(signedIn, deleteComment),
    [WRITE_COMMANDS.ADD_EMOJI_REACTION]: allow(signedIn, addReaction),
    [WRITE_COMMANDS.REMOVE_EMOJI_REACTION]: allow(signedIn, removeReaction),
    [WRITE_COMMANDS.FLAG_COMMENT]: allow(signedIn, ({service, change, text}) => {
        const reportActionID = text('reportActionID');
        const key = `${REPORT_ACTIONS}${service.world.index.reportOfAction.get(reportActionID) ?? ''}`;
        const action = fieldsAt(service.world.shared(key), reportActionID);
        // Without this check, flagging an unknown entry would write a message under an ID that has
        // no entry.
        if (action.reportActionID) {
            const moderationDecision = {decision: CONST.MODERATION.MODERATOR_DECISION_PENDING};
            change.merge(key, {[reportActionID]: {message: [{...messageOf(action), moderationDecision}]}});
        }
    }),
};
