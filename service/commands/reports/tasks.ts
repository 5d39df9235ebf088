/*
 * Tasks live here from creation to cancelling. A task is a report of its own plus an entry in its
 * parent chat, and each holds the other's ID; the entry repeats the task's state, title and
 * assignee. Creation finds the assignee, writes to them in the chat between the two, and then adds
 * the report and its entry. Later changes run through one shared routine that updates the report,
 * writes an entry in it, brings the parent's entry into line and recomputes the mark for
 * outstanding tasks. The handler table at the end puts the access rules in front.
 */
import {mapValues} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, either, seesReport, unusedIDs, when, writesIn} from '../../access';
import {
    addAction,
    chatBetween,
    comment,
    createChat,
    createdAction,
    lastMessageFields,
    messageOf,
    newID,
    plainText,
    readTimeAfter,
    refreshLastMessage,
    uncountReply,
} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import {letLookIn} from '../../books';
import {callWith} from '../../callWith';
import type {Answer, Call, CallOf, Handlers, Work} from '../../Command';
import {readsFromOutside} from '../../store/reading';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import {REFUSED} from '../errors';
import {takeOutOfChat} from './takeOutOfChat';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;
const ACTION = CONST.REPORT.ACTIONS.TYPE;
const OPEN = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
const DONE = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};

/** The entry that stands for a task in a chat. */
function taskComment({service, accountID}: Call, reportActionID: string, task: Fields, html: string): Fields {
    const taskReportID = task.reportID;
    const entry = comment(service.world, accountID, html, {
        reportActionID,
        childReportID: taskReportID,
        childType: TYPE.TASK,
        childReportName: task.reportName,
        childManagerAccountID: task.managerID,
        childStateNum: STATE_NUM.OPEN,
        childStatusNum: STATUS_NUM.OPEN,
    });
    // The task's ID goes into the message as well as the original message, while the other fields
    // that the comment gave the message are kept.
    return {...entry, message: [{...messageOf(entry), taskReportID}], originalMessage: {html, taskReportID, whisperedTo: []}};
}

/** Tells the assignee in the chat between the two, and gives its ID. */
function tellAssignee(
    call: Call<'assigneeChatCreatedReportActionID' | 'assigneeChatReportActionID' | 'assigneeChatReportID'>,
    task: Fields,
): string {
    const {service, change, accountID, text} = call;
    const {world} = service;
    const sentID = text('assigneeChatReportID');
    const assigneeID = Number(task.managerID);
    // An assignee of 0 or none at all ends here too, as Number gives 0 or NaN. The sent ID goes
    // back unchanged, so createTask can still compare and use it.
    if (!sentID || !assigneeID) {
        return sentID;
    }
    const people = [accountID, assigneeID];
    // The chat with the sent ID comes first, then one the two already have, and only without
    // either is a new one made. Say the client sends 70 while the two share chat 55: nothing is
    // created, and chatID is 55.
    const existingID = world.report(sentID) ? sentID : chatBetween(world, people);
    const chatID = existingID ?? createChat(change, {reportID: sentID, people, createdActionID: text('assigneeChatCreatedReportActionID')});
    if (chatID !== sentID) {
        // The sender's client did not know of the chat yet, and has made one up
        const {participants} = world.report(chatID) ?? {};
        // Only the sender gets this record, which leads from the made-up ID to the real chat (from
        // 70 to 55).
        change.setOwn(accountID, `${REPORT}${sentID}`, {reportID: sentID, preexistingReportID: chatID, participants});
    }
    const commentID = text('assigneeChatReportActionID');
    // The rule is asked about chatID and not about a field of the call, because the chat may be
    // another than the one sent. Where the sender may not write, just the entry is left out and
    // the command goes on.
    if (commentID && writesIn<never>(() => chatID).holds(call)) {
        const {displayName} = fieldsAt(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST), String(assigneeID));
        addAction(world, change, chatID, taskComment(call, commentID, task, `assigned to ${textOf(displayName)}`), false);
    }
    return chatID;
}

/**
 * No login means nobody, which is 0 from here on; callers test it as false. A login without an
 * account gets one, so this can write as well as read.
 */
const findAssignee = ({service, change, text}: Call<'assignee'>) => {
    const login = text('assignee');
    return login ? (service.accounts.find(login) ?? service.accounts.create(change, login)) : 0;
};

/** Marks a chat with an open task for whoever has to do it. If they only read the chat so far, they come into it for that. */
export function markForAssignee(call: Call, chatID: string, managerID: number, hasOutstandingChildTask: boolean) {
    // They are let in only when the mark is set; clearing it must not bring anybody into the chat.
    if (hasOutstandingChildTask) {
        letLookIn(call, chatID, managerID);
    }
    // The mark is kept per person and per chat, not per task, so it may fall only when none of
    // their tasks there is open.
    call.change.mergeOwn(managerID, `${REPORT}${chatID}`, {hasOutstandingChildTask});
}

/**
 * What addTask needs. A managerID of 0 stands for nobody, and an empty createdActionID is allowed.
 */
interface NewTask {
    reportID: string;
    parentReportID: string;
    parentReportActionID: string;
    createdActionID: string;
    title: string;
    description: string;
    managerID: number;
    /** Nobody is told of it, and it stays out of the inbox. */
    isQuiet?: boolean;
}

/** Puts a task of the sender's into a chat. */
export function addTask(call: Call, {reportID, parentReportID, parentReportActionID, title, managerID, ...more}: NewTask) {
    const {service, change, accountID} = call;
    const {world} = service;
    const parent = world.report(parentReportID) ?? {};
    const task = {reportID, reportName: title, managerID};
    const created = timeNow();
    // Whoever assigns a task to themselves counts once. With no assignee a 0 gets in here, which
    // the filter below drops again.
    const concerned = new Set([accountID, managerID]);
    // Everybody in the chat can look at the task, but only those whom it concerns hear of it
    const everybody = [...new Set([...Object.keys(fieldsAt(parent.participants)).map(Number), ...concerned])].filter(Boolean);
    // Take a chat of 5, 8 and 9 where 5 gives a task to 8: all three become participants, 5 and 8
    // with 'always' and 9 with 'hidden'. A quiet task has 'hidden' for all three.
    change.set(`${REPORT}${reportID}`, {
        ...task,
        ...OPEN,
        type: TYPE.TASK,
        description: more.description,
        ownerAccountID: accountID,
        policyID: parent.policyID,
        parentReportID,
        parentReportActionID,
        participants: Object.fromEntries(
            everybody.map((person) => [person, {notificationPreference: concerned.has(person) && !more.isQuiet ? 'always' : 'hidden'}]),
        ),
        lastVisibleActionCreated: created,
        lastReadTime: created,
        lastMessageText: '',
    });
    const firstEntry = createdAction(accountID, created, more.createdActionID || undefined);
    change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(firstEntry.reportActionID)]: firstEntry});
    // This entry has the ID that the report stores as parentReportActionID. changeTask and
    // cancelTask find it by that ID, so the two must stay the same.
    addAction(world, change, parentReportID, taskComment(call, parentReportActionID, task, `task for ${title}`));
    if (managerID) {
        markForAssignee(call, parentReportID, managerID, true);
    }
}

function createTask(call: CallOf<'CreateTask'>): Answer | void {
    const {service, accountID, text} = call;
    const [reportID, title] = [text('taskReportID') || newID(), text('htmlTitle')];
    const managerID = findAssignee(call);
    // This comes before the check of the parent, since the parent may be the very chat that is
    // made here.
    const assigneeChatID = tellAssignee(call, {reportID, reportName: title, managerID});
    // If the task goes into the assignee's chat, the client's ID for it may be made up, so the
    // real one takes its place: 70 becomes 55. Any other parent stays as sent.
    const parentReportID = text('parentReportID') === text('assigneeChatReportID') ? assigneeChatID : text('parentReportID');
    // The access rule also lets a parent pass that doesn't exist yet, so by now it has to exist
    // and be visible to the sender.
    if (!service.world.report(parentReportID) || !service.world.canSee(accountID, `report_${parentReportID}`)) {
        return REFUSED;
    }
    addTask(call, {
        reportID,
        parentReportID,
        parentReportActionID: text('parentReportActionID'),
        createdActionID: text('createdTaskReportActionID'),
        title,
        description: text('description'),
        managerID,
    });
}

/** Whether any task of a chat still waits for somebody. */
function hasOpenTask({service: {world}}: Call, chatID: string, managerID: number): boolean {
    // Tasks are found through the chat's entries; one whose child report isn't there counts as no
    // task.
    return Object.values(world.shared(`${REPORT_ACTIONS}${chatID}`)).some((entry) => {
        const task = world.report(textOf(fieldsAt(entry).childReportID)) ?? {};
        // Cancelling leaves the status as it was, so a cancelled task can still have the open
        // status and the deletion flag has to be checked as well.
        const isOpen = task.type === TYPE.TASK && task.statusNum === STATUS_NUM.OPEN && !task.isDeletedParentAction;
        // The chat with the assignee may hold an entry for a task that belongs to another chat.
        // Comparing the parent keeps such a task from counting here.
        return isOpen && task.parentReportID === chatID && task.managerID === managerID;
    });
}

/** Changes a task for everybody, and tells of it in the task. */
function changeTask<EntryID extends string, Name extends string = never>(
    actionName: string,
    actionIDField: EntryID,
    work: (call: Call<Name>, task: Fields) => {fields: Fields; html: string},
): Work<Name | EntryID | 'taskReportID'> {
    // The outer call fixes the kind of entry and the field with its ID; the function given back
    // does the work for one command.
    return (call) => {
        const {service, change, accountID, text} = call;
        const {world} = service;
        const reportID = text('taskReportID');
        // This is the task before the change. The steps below compare it with the new fields, so
        // it must be read before the merge.
        const task = world.report(reportID) ?? {};
        const reportActionID = text(actionIDField) || newID();
        change.claimIDs(reportActionID);
        // The callback gets the former task and runs before its fields are stored. It may write on
        // its own account too, as the change of assignee does.
        const {fields, html} = work(call, task);
        change.merge(`${REPORT}${reportID}`, fields);
        const entry = comment(world, accountID, html, {reportActionID, actionName});
        const told = {
            ...entry,
            message: [{...messageOf(entry), taskReportID: reportID}],
            originalMessage: {taskReportID: reportID, type: actionName, text: plainText(html), html, whisperedTo: []},
        };
        // This is no answer to the task, so the chat doesn't count it as one
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(entry.reportActionID)]: told});
        const lastReadTime = readTimeAfter(world, accountID, reportID, entry.created);
        change.merge(`${REPORT}${reportID}`, lastMessageFields(told));
        // Only the sender's read time moves, as the entry is their own; for the others it can
        // still be unread.
        change.mergeOwn(accountID, `${REPORT}${reportID}`, {lastReadTime});
        const parentKey = `${REPORT_ACTIONS}${textOf(task.parentReportID)}`;
        const parentActionID = textOf(task.parentReportActionID);
        // New fields win and the rest stays: completing a task of 8 gives the approved state with
        // managerID still 8.
        const now = {...task, ...fields};
        // Without this test the merge would leave an entry made of nothing but child fields when
        // the parent has none under that ID.
        if (fieldsAt(world.shared(parentKey), parentActionID).reportActionID) {
            change.merge(parentKey, {
                [parentActionID]: {
                    childStateNum: now.stateNum,
                    childStatusNum: now.statusNum,
                    childReportName: now.reportName,
                    childManagerAccountID: now.managerID,
                },
            });
        }
        // Both the former and the new assignee are gone through, once if they are the same, and 0
        // is dropped. If a task passes from 8 to 9, the mark of 8 stays only if another open task
        // of theirs is in that chat. The merge above has to come first, so that the new state is
        // what counts.
        for (const managerID of new Set([task.managerID, now.managerID].map(Number).filter(Boolean))) {
            const chatID = textOf(task.parentReportID);
            markForAssignee(call, chatID, managerID, hasOpenTask(call, chatID, managerID));
        }
    };
}

const complete = changeTask(ACTION.TASK_COMPLETED, 'completedTaskReportActionID', () => ({fields: DONE, html: 'marked as complete'}));

/** Ticks a task off in the sender's name, as a part of another command. */
export function tickTask(call: Call, taskReportID: string, completedTaskReportActionID = newID()) {
    // The two IDs are put into the call as if they had been sent. The access rules of the handler
    // table don't run on this path, so the caller has to settle whether the sender may do this.
    complete(callWith(call, {taskReportID, completedTaskReportActionID}));
}

const cancel = changeTask(ACTION.TASK_CANCELLED, 'cancelledTaskReportActionID', (_call, task) => ({
    fields: {isDeletedParentAction: true},
    html: `deleted task: ${textOf(task.reportName)}`,
}));

/** The task's place in the chat is kept for the answers to it. Without any it leaves the inboxes too. */
function cancelTask(call: CallOf<'CancelTask'>) {
    const {service, change, text} = call;
    const taskKey = `${REPORT}${text('taskReportID')}`;
    // Read before the cancelling, because the old deletion flag is needed at the end: a task
    // cancelled twice must lower the reply count only once.
    const {parentReportID, parentReportActionID, participants, isDeletedParentAction} = service.world.report(text('taskReportID')) ?? {};
    const parentKey = `${REPORT_ACTIONS}${textOf(parentReportID)}`;
    cancel(call);
    const isAnswered = !!fieldsAt(service.world.shared(parentKey), textOf(parentReportActionID)).childVisibleActionCount;
    if (!isAnswered) {
        // The participants stay, so they can still look at the task; only their preference is set
        // to 'hidden'.
        change.merge(taskKey, {participants: mapValues(fieldsAt(participants), () => ({notificationPreference: 'hidden'}))});
    }
    // The entry is emptied and not removed, so answers still have something to hang from.
    change.merge(parentKey, {
        [textOf(parentReportActionID)]: {
            message: [{type: 'COMMENT', html: '', text: '', isEdited: true, deleted: timeNow(), isDeletedParentAction: true}],
        },
    });
    // This has to follow the emptying, as the cancelled task may have been the chat's last
    // message.
    refreshLastMessage(service.world, change, textOf(parentReportID));
    if (!isAnswered && !isDeletedParentAction) {
        uncountReply(service.world, change, textOf(parentReportID));
    }
}

/** The task goes into the chat with its assignee, which begins with it. */
const beginsChat = when<'parentReportID'>(({service, text}) => !service.world.report(text('parentReportID')));

/** A task is its author's and its assignee's, and anybody's in the chat while it has none. */
const isConcerned = when<'taskReportID'>(({service, accountID, text}) => {
    const {type, ownerAccountID, managerID} = service.world.report(text('taskReportID')) ?? {};
    // The type is checked because the ID comes from the call and could name a chat or another
    // report.
    return type === TYPE.TASK && (!managerID || [ownerAccountID, managerID].includes(accountID));
});

export const taskHandlers: Handlers = {
    [WRITE_COMMANDS.CREATE_TASK]: allow(
        either(writesIn('parentReportID'), beginsChat),
        unusedIDs('taskReportID', 'parentReportActionID', 'createdTaskReportActionID'),
        createTask,
    ),
    [WRITE_COMMANDS.CANCEL_TASK]: allow(seesReport('taskReportID'), isConcerned, cancelTask),
    [WRITE_COMMANDS.COMPLETE_TASK]: allow(seesReport('taskReportID'), isConcerned, complete),
    [WRITE_COMMANDS.REOPEN_TASK]: allow(
        seesReport('taskReportID'),
        isConcerned,
        changeTask(ACTION.TASK_REOPENED, 'reopenedTaskReportActionID', () => ({
            fields: OPEN,
            html: 'marked as incomplete',
        })),
    ),
    [WRITE_COMMANDS.EDIT_TASK]: allow(
        seesReport('taskReportID'),
        isConcerned,
        changeTask(ACTION.TASK_EDITED, 'editedTaskReportActionID', ({text, list}, task) => {
            // Clients used to send both texts without saying which one is new
            const changed = list('changedFields');
            // A field that isn't named as changed keeps the task's own text. With only
            // 'description' listed, an empty htmlTitle doesn't wipe the title; with an empty list
            // both texts are taken as sent.
            const read = (field: string, parameter: 'htmlTitle' | 'description') =>
                changed.length === 0 || changed.includes(field) ? text(parameter) : textOf(task[field]);
            const reportName = read('reportName', 'htmlTitle');
            const description = read('description', 'description');
            const newDescription = description ? `updated the description to ${description}` : 'removed the description';
            // One entry tells of one change: if title and description are both new, both are
            // stored but only the title is mentioned.
            return {
                fields: {reportName, description},
                html: reportName === task.reportName ? newDescription : `updated the task title to ${reportName}`,
            };
        }),
    ),
    [WRITE_COMMANDS.EDIT_TASK_ASSIGNEE]: allow(
        seesReport('taskReportID'),
        isConcerned,
        changeTask(ACTION.TASK_EDITED, 'editedTaskReportActionID', (call, task) => {
            const managerID = findAssignee(call);
            // The new assignee is laid over the former task, so that the message goes to them.
            // With 0 nothing is sent.
            tellAssignee(call, {...task, managerID});
            const {world} = call.service;
            const formerID = Number(task.managerID);
            // Whoever had the task until now only looks on, where they may, unless they wrote it
            const isOver = !!formerID && formerID !== managerID && formerID !== task.ownerAccountID;
            const looksOn = isOver && readsFromOutside(world, formerID, textOf(task.reportID));
            // If 5 wrote the task and it passes from 8 to 9, 8 is taken out unless they can read
            // it from outside. If 5 was the assignee too, they stay as its author.
            if (isOver && !looksOn) {
                takeOutOfChat(call, textOf(task.reportID), [formerID]);
            }
            // A false or 0 spreads to nothing, so participants gets an entry only for a former
            // assignee who looks on and for a new one who exists.
            return {
                fields: {
                    managerID,
                    participants: {
                        ...(looksOn && {[formerID]: {notificationPreference: 'hidden'}}),
                        ...(managerID && {[managerID]: {notificationPreference: 'always'}}),
                    },
                },
                html: managerID ? `assigned to <mention-user accountID="${managerID}"/>` : 'assigned to nobody',
            };
        }),
    ),
};
