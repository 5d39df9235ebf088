import {isEqual, omit, sortBy} from 'es-toolkit';
import Lodex from '@lodex';
import type {RecordOf} from '@lodex/records';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    getAllReportActions,
    getCurrentUserAccountID,
    getOriginalReportID,
    getReport,
    getSelfDMReport,
    isActionCreator,
    isAllowedToComment,
    isArchivedNonExpenseReport,
    isCreatedTaskReportAction,
    isReportArchived,
} from '@src/libs/reports/ReportUtils';
import {hasOtherWindows, isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import {untilStored} from '@src/libs/server/Network/lostWrites';
import {actFor, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import {PubSub} from '@commonkit/PubSub';
import CONST from '@src/constants/CONST';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {readUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import {getReportActionHtml, getReportActionMessage, isActionOfType, isDeletedAction} from '@src/libs/reports/ReportActionsUtils';
import {Parser} from '@src/libs/text/Parser';
import {getContinuation} from './continuedChats';

/** What people have typed and not sent. */

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = LODEXKEYS.DARUZUZION;

type DraftKey = `${typeof REPORT_DRAFT_COMMENT | typeof REPORT_ACTIONS_DRAFTS}${string}`;

interface Written {
    text: string;
    /** Whether this window only shows it yet, over what is stored. */
    isWaiting: boolean;
    /** What it may replace: the text that was stored before, and those that this window has written since. */
    older: ReadonlyArray<string | undefined>;
}

/** What this window has written last, by the report or by `getEditDraftID`. */
const written = new Map<string, Written>();

/** Whether the draft of a report was written in this window, as far as it knows, and not changed in another since. */
export const isDraftWrittenHere = (reportID: string) =>
    written.has(reportID) && written.get(reportID)?.text === Lodex.getCached(`${REPORT_DRAFT_COMMENT}${reportID}`);

/** The draft to go on from, which is newer than the stored one while that still waits. */
function takeNewest(reportID: string, stored: string | undefined) {
    const draft = written.get(reportID);
    written.delete(reportID);
    return draft?.isWaiting ? draft.text : stored;
}

/**
 * Stores what is typed. `read` finds it in its record, and `add` gives the record with it. Another window may be moving to a different
 * account just now, where nothing that is written here may turn up: beside others it is only shown until that is known.
 */
async function store<Key extends DraftKey>(
    id: string,
    text: string,
    key: Key,
    read: (record?: RecordOf<Key>) => string | undefined,
    add: (newest: string, record?: RecordOf<Key>) => RecordOf<Key>,
) {
    const former = written.get(id);
    const known = Lodex.getCached(key);
    const older = former?.isWaiting ? [...former.older, former.text] : [read(known)];
    const draft = {text, isWaiting: hasOtherWindows(), older};
    written.set(id, draft);
    if (!draft.isWaiting) {
        await Lodex.set(key, add(text, known));
        return;
    }
    const shown = Lodex.publish(key, add(text, known));
    // It may have been sent or replaced meanwhile, here or in another window, and others may be changing another message of the same chat.
    const addNewest = (record?: RecordOf<Key>) => {
        const newest = written.get(id);
        return newest && [newest.text, ...newest.older].includes(read(record)) ? add(newest.text, record) : undefined;
    };
    await actFor(noteAccount(), async () => {
        await (written.get(id) === draft && Lodex.modify(key, addNewest));
    }).finally(() => {
        draft.isWaiting = false;
    });
    await shown;
}

/** Keeps the text of a report's composer; an empty one goes. `onSaved` runs once the store shows it, before it is on disk. */
export async function saveReportDraftComment(reportID: string | undefined, comment: string | null, onSaved: () => void = () => {}) {
    if (!reportID) {
        return;
    }
    const key = `${REPORT_DRAFT_COMMENT}${reportID}` as const;
    const read = (draft?: string) => draft;
    if (!comment) {
        written.delete(reportID);
    }
    const stored = comment ? store(reportID, comment, key, read, (newest) => newest) : Lodex.set(key, null);
    onSaved();
    await stored;
}

/** Keeps what is being typed in a report's composer, and resolves only once the disk has it. `onSaved` runs once the store has taken it. */
export async function keepTypedComment(reportID: string, text: string, onSaved: () => void = () => {}) {
    await saveReportDraftComment(reportID, text);
    onSaved();
    await (text && untilStored(`${REPORT_DRAFT_COMMENT}${reportID}`));
}

const isGone = (action: ReportAction | undefined) => !!action && !action.pendingAction && isDeletedAction(action);

/** The name under which the field of an edited message notes what the store may not have yet. */
export const getEditDraftID = (reportActionID: string) => `edit_${reportActionID}`;

const readUnstoredEdit = (reportActionID: string) => readUnstoredDraft(`${getCurrentUserAccountID()}_${getEditDraftID(reportActionID)}`);

/** Takes the texts of messages that are being changed out of a report. Another window may have stored more than this one has heard of. */
export const takeEdits = (reportID: string, take: (edits: Array<readonly [reportActionID: string, text: string | undefined]>) => void) =>
    Lodex.modify(`${REPORT_ACTIONS_DRAFTS}${reportID}`, (drafts) => {
        take(Object.entries(drafts ?? {}).map(([id, draft]) => [id, readUnstoredEdit(id) ?? draft?.message]));
        return null;
    });

/**
 * Opens a message for editing, or keeps the text while it is edited, and resolves only once the disk has it. `onSaved` runs once the store has
 * taken it. That of one that is gone, maybe with its chat, has moved on.
 */
export async function setReportActionEditDraft(
    reportID: string | undefined,
    reportAction: ReportAction,
    message: string,
    onSaved: () => void = () => {},
): Promise<void> {
    const {reportActionID} = reportAction;
    // The last letters may come once the chat goes on in another one
    const originalReportID = getOriginalReportID(getContinuation(reportID) ?? reportID, reportAction);
    const known = getAllReportActions(originalReportID)[reportActionID];
    if (!known || isGone(known)) {
        // It may also be gone because another window has moved to a different account, which whoever has typed it must know by then.
        await actFor(noteAccount(), () => Promise.resolve());
        return;
    }
    const key = `${REPORT_ACTIONS_DRAFTS}${originalReportID}` as const;
    await store(
        getEditDraftID(reportActionID),
        message,
        key,
        (drafts) => drafts?.[reportActionID]?.message,
        (newest, drafts) => ({...drafts, [reportActionID]: {message: newest}}),
    );
    onSaved();
    await (message && untilStored(key));
}

/** Ends the editing of a message. */
export function clearReportActionEditDraft(reportID: string | undefined, reportAction: ReportAction): Promise<void> {
    const originalReportID = getOriginalReportID(reportID, reportAction);
    written.delete(getEditDraftID(reportAction.reportActionID));
    return Lodex.merge(`${REPORT_ACTIONS_DRAFTS}${originalReportID}`, {[reportAction.reportActionID]: null});
}

/** The message whose field has yet to take the focus. */
let openedActionID: string | undefined;

/** Opens a message for editing, with the caret in it. */
export function startEditingReportAction(reportID: string | undefined, reportAction: ReportAction) {
    openedActionID = reportAction.reportActionID;
    void setReportActionEditDraft(reportID, reportAction, Parser.htmlToMarkdown(getReportActionHtml(reportAction)));
}

/** True once for each opening: a field that only scrolls back into view leaves the focus alone. */
export function takeEditFocusRequest(reportActionID: string): boolean {
    const isRequested = openedActionID === reportActionID;
    openedActionID = isRequested ? undefined : openedActionID;
    return isRequested;
}

/** Gives an open composer a text, since it may hold more than the store does. The report's ID follows. */
export const APPEND_TO_COMPOSER_EVENT = 'appendToComposer_';

export interface AppendToComposer {
    text: string;
    /** Called by a composer that has taken the text, and so brings it into the store itself. */
    onTaken: () => void;
}

const appendToDraft = (draft: string | undefined, text: string) => (draft?.trim() ? `${draft.trimEnd()}\n${text}` : text);

/** Puts a text behind what is written in a report's composer, or behind its draft. */
export function addToComposer(reportID: string, text: string) {
    const offer = () => {
        let isTaken = false;
        const event: AppendToComposer = {
            text,
            onTaken: () => {
                isTaken = true;
            },
        };
        PubSub.publish(`${APPEND_TO_COMPOSER_EVENT}${reportID}`, event);
        return isTaken;
    };
    // Behind what a composer has stored meanwhile, the text would stand a second time
    if (!offer()) {
        // Several texts may come in one turn, before the store shows the first. By then somebody may write in a composer that has just
        // opened, and would overwrite the draft.
        void Lodex.modify(`${REPORT_DRAFT_COMMENT}${reportID}`, (draft) =>
            offer() ? undefined : appendToDraft(takeNewest(reportID, draft), text),
        );
    }
}

/** A message may be deleted elsewhere while it is edited here. What was typed goes on in the composer. */
export function moveEditsOfDeletedMessages(reportID: string) {
    const draftsKey = `${REPORT_ACTIONS_DRAFTS}${reportID}` as const;
    const actions = getAllReportActions(reportID);
    const deletedIDs = Object.keys(Lodex.getCached(draftsKey) ?? {}).filter((id) => isGone(actions[id]));
    if (deletedIDs.length === 0) {
        return;
    }
    const newest = new Map(deletedIDs.map((id) => [id, readUnstoredEdit(id)]));
    // Every window hears of the deletion, and one of them finds the drafts.
    void Lodex.modify(draftsKey, (drafts) => {
        const texts = deletedIDs.flatMap((id) => (drafts?.[id] ? [newest.get(id) ?? drafts[id].message ?? ''] : []));
        texts.filter((text) => text.trim()).forEach((text) => addToComposer(reportID, text));
        return texts.length > 0 ? omit(drafts ?? {}, deletedIDs) : undefined;
    });
    void Lodex.merge(`${REPORT_ACTIONS}${reportID}`, Object.fromEntries(deletedIDs.map((id) => [id, {errors: null}])));
}

/** What was typed of a message. A file stands last, after an empty line. */
export function getTypedText(action: ReportAction): string {
    const html = getReportActionHtml(action);
    return action.isAttachmentOnly
        ? ''
        : Parser.htmlToMarkdown(action.isAttachmentWithText ? html.slice(0, html.lastIndexOf('<br /><br />')) : html);
}

function isUnsentComment(action: ReportAction): boolean {
    const isUnsent = action.pendingAction === 'add' || !!action.isOptimisticAction;
    return isUnsent && isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) && !isCreatedTaskReportAction(action);
}

/** Puts the words of a message that never reached the service back into a report's composer, behind what stands there. */
export function returnUnsentCommentToDraft(reportID: string | undefined, action: ReportAction) {
    if (reportID && isUnsentComment(action) && !action.isAttachmentOnly) {
        addToComposer(reportID, getTypedText(action));
    }
}

/** What was typed in a report that has gone goes on in another one. Every window may hear of it, and one of them finds the draft. */
export function moveDraftComment(fromReportID: string, toReportID: string) {
    const draftKey = `${REPORT_DRAFT_COMMENT}${fromReportID}` as const;
    if (!Lodex.getCached(draftKey)) {
        return;
    }
    void Lodex.modify(draftKey, (stored) => {
        const draft = takeNewest(fromReportID, stored);
        if (draft) {
            // By now this window has heard if the chat is not gone, but goes on in another one.
            addToComposer(getContinuation(fromReportID) ?? toReportID, draft);
        }
        return draft ? null : undefined;
    });
}

/** A screen whose report has gone is left within this time. */
export const TIME_TO_LEAVE = 5000;

/** Takes what is being typed in one report along to another, which then takes its place on the screen. */
export function takeDraftAlong(fromReportID: string, toReportID: string, text: string, onSaved: () => void) {
    const draft = Lodex.getCached(`${REPORT_DRAFT_COMMENT}${toReportID}`);
    void saveReportDraftComment(fromReportID, null);
    void saveReportDraftComment(toReportID, text ? appendToDraft(draft, text) : (draft ?? null), onSaved);
}

/**
 * While somebody writes in a chat, it may be archived or left to the admins of its workspace, and has no composer any more. The text goes
 * on in the user's own chat, or above a chat that is not there when it is opened again.
 */
export function moveDraftOfClosedChat(reportID: string) {
    const report = Lodex.getCached(`${REPORT_DRAFT_COMMENT}${reportID}`) ? getReport(reportID) : undefined;
    // Only the workspace tells who its admins are
    const isForOthers = !isAllowedToComment(report) && !!getPolicy(report?.policyID);
    const isMissing = !!report?.errorFields?.notFound;
    const isClosed = isMissing || isForOthers || isArchivedNonExpenseReport(report, isReportArchived(reportID));
    const place = report && isClosed ? (isMissing && getReport(report.parentReportID)) || getSelfDMReport() : undefined;
    if (place) {
        moveDraftComment(reportID, place.reportID);
    }
}

/** What has moved on, with the IDs of its messages. */
const moved = new Set<string>();

/** Moves what was typed of a message, once: the end of a chat may be told again while its messages wait. */
function moveOnce(reportActionID: string, text: string, move: () => void) {
    const words = `${reportActionID} ${text}`;
    if (!moved.has(words)) {
        moved.add(words);
        move();
    }
}

/** Puts what was typed of a message into another composer. */
function moveWords(reportActionID: string, text: string, toReportID: string) {
    if (text.trim()) {
        moveOnce(reportActionID, text, () => addToComposer(toReportID, text));
    }
}

/** No composer takes a file. It goes on with its words as a refused message, which can be saved, sent again or dismissed. */
function moveFile(action: ReportAction, toReportID: string) {
    const errors = errorWithTranslationKey('report.genericAddCommentFailureMessage');
    const refused = {...action, errors};
    moveOnce(action.reportActionID, getTypedText(action), () => {
        void Lodex.merge(`${REPORT_ACTIONS}${toReportID}`, {[action.reportActionID]: refused});
    });
}

/**
 * The words of all messages in a report that never reached the service go on in the composer of another one, and files beside its
 * messages. In the composer of the same report only refused words do, which alone are stored: the others still wait, and will be sent.
 * `arrived` is what the service has just accepted, such as the reason of somebody who reads an expense no more once they have rejected it.
 */
export function moveUnsentComments(fromReportID: string, toReportID: string, arrived: readonly LodexUpdate[] = []) {
    const isSame = fromReportID === toReportID;
    const entries = arrived.filter(({key}) => key === `${REPORT_ACTIONS}${fromReportID}`).map(({value}) => value as ReportActions | null);
    // Other words may have taken the place of those meanwhile, and still wait
    const hasArrived = ({reportActionID, message}: ReportAction) =>
        entries.some((actions) => !!message && isEqual(actions?.[reportActionID]?.message, message));
    const actions = Object.values((isSame ? Lodex.getStored(`${REPORT_ACTIONS}${fromReportID}`) : getAllReportActions(fromReportID)) ?? {});
    // A refusal may have left an entry that holds nothing but its error
    const unsent = actions.filter((action) => isUnsentComment(action) && !hasArrived(action));
    for (const action of sortBy(unsent, ['created'])) {
        if (!action.isAttachmentOnly && !action.isAttachmentWithText) {
            moveWords(action.reportActionID, getTypedText(action), toReportID);
        } else if (!isSame) {
            moveFile(action, toReportID);
        }
    }
}

/** What was typed into older messages of a report that has gone goes on too: their new text still waits, or they were being edited. */
export function moveUnsentEdits(fromReportID: string, toReportID: string) {
    for (const action of sortBy(Object.values(getAllReportActions(fromReportID)), ['created'])) {
        // A message of somebody else waits too, once the user has flagged it
        if (action.pendingAction === 'update' && isActionCreator(action) && getReportActionMessage(action)?.isEdited) {
            moveWords(action.reportActionID, getTypedText(action), toReportID);
        }
    }
    if (Lodex.getCached(`${REPORT_ACTIONS_DRAFTS}${fromReportID}`)) {
        void takeEdits(fromReportID, (edits) => edits.forEach(([id, text = '']) => moveWords(id, text, toReportID)));
    }
}

/**
 * A chat that was opened by its address may turn out not to be there when somebody has written in it already. What was refused with it
 * goes on where drafts from there do.
 */
export function moveCommentsOfMissingChat(reportID: string) {
    const report = Lodex.getCached(`${REPORT}${reportID}`);
    const place = report?.errorFields?.notFound ? (getReport(report.parentReportID) ?? getSelfDMReport()) : undefined;
    const actionsKey = `${REPORT_ACTIONS}${reportID}` as const;
    const refused = Object.values((place && Lodex.getStored(actionsKey)) ?? {}).filter(
        (action) => isUnsentComment(action) && action.errors,
    );
    // Every window hears of it, and one has sent the messages.
    if (place && refused.length > 0 && isClientTheLeader()) {
        moveUnsentComments(reportID, place.reportID);
        void Lodex.merge(actionsKey, Object.fromEntries(refused.map((action) => [action.reportActionID, null])));
    }
}
