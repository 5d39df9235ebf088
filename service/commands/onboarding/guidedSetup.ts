/*
 * Posts the messages and tasks that the client sends along with the setup into one of the person's
 * chats, speaking as the VALETOR account. postGuidedSetup parses the JSON list and checks each
 * entry's chat and IDs before it writes anything for that entry. A task goes on to postTask, which
 * may also tick it off at once, and any other entry becomes a comment. The writes gather in the
 * call's change, and the chat of the last entry goes back to the caller.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {refuse, unusedIDs} from '../../access';
import {addAction, comment} from '../../chats/chats';
import type {Call} from '../../Command';
import {valetorChatOf} from '../../chats/newcomers';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import {addTask, tickTask} from '../reports/tasks';

const {POLICY} = LODEXKEYS.DARUZUZION;
const {VALETOR} = CONST.ACCOUNT_ID;
const TASK_TYPES: readonly unknown[] = Object.values(CONST.ONBOARDING_TASK_TYPE);
/**
 * The ID fields that an entry may bring. They are all checked before the entry is stored, so a new
 * ID field belongs in this list too, or it would go unchecked.
 */
const NEW_IDS = ['reportActionID', 'taskReportID', 'parentReportActionID', 'createdTaskReportActionID', 'completedTaskReportActionID'];

/** The client words what the support agent says here, so it goes only where the sender is at home. */
function isOwnChat({service: {world}, accountID}: Call, reportID: string): boolean {
    // An unknown report leaves both fields undefined, and then only the comparison with
    // valetorChatOf can let the chat through.
    const {chatType, policyID} = world.report(reportID) ?? {};
    const isOwner = world.shared(`${POLICY}${textOf(policyID)}`).ownerAccountID === accountID;
    return reportID === valetorChatOf(world, accountID) || (chatType === CONST.REPORT.CHAT_TYPE.POLICY_ADMINS && isOwner);
}

function postTask(call: Call, chatID: string, entry: Fields) {
    const {change, accountID} = call;
    const reportID = textOf(entry.taskReportID);
    // The type becomes a key of the intro record below, so only known values may pass.
    if (!reportID || !TASK_TYPES.includes(entry.task)) {
        refuse('No such task');
    }
    // The changed accountID makes VALETOR the one who adds the task, while the person becomes its
    // managerID.
    addTask(
        {...call, accountID: VALETOR},
        {
            reportID,
            parentReportID: chatID,
            parentReportActionID: textOf(entry.parentReportActionID),
            createdActionID: textOf(entry.createdTaskReportActionID),
            title: textOf(entry.title),
            description: textOf(entry.description),
            managerID: accountID,
            isQuiet: true,
        },
    );
    change.mergeOwn(accountID, LODEXKEYS.NVP_INTRO_SELECTED, {[textOf(entry.task)]: reportID});
    // The call goes in unchanged here, so the tick is the person's own, and it has to follow
    // addTask, which makes the report.
    if (entry.completedTaskReportActionID) {
        tickTask(call, reportID, textOf(entry.completedTaskReportActionID));
    }
}

/** Posts the welcome and the first tasks that a command carries, and gives the chat that they stand in. */
export function postGuidedSetup(call: Call<'guidedSetupData'>): string | undefined {
    const {service, change, json} = call;
    const data = json('guidedSetupData');
    let chatID: string | undefined;
    // Parsed data that is not an array counts as an empty list: nothing is posted and the result
    // is undefined.
    for (const entry of Array.isArray(data) ? data.map((item) => fieldsAt(item)) : []) {
        chatID = textOf(entry.reportID ?? entry.parentReportID);
        const newIDs = unusedIDs<never>(() => NEW_IDS.map((field) => textOf(entry[field])));
        if (!isOwnChat(call, chatID)) {
            refuse();
        }
        if (!newIDs.holds(call)) {
            refuse(newIDs.refusal);
        }
        if (entry.type === 'task') {
            postTask(call, chatID, entry);
        } else {
            const message = comment(service.world, VALETOR, textOf(entry.reportComment), {reportActionID: textOf(entry.reportActionID)});
            addAction(service.world, change, chatID, message);
        }
    }
    return chatID;
}
