/*
 * Keeps expenses that somebody tracks for themselves, outside any report, and later moves them to
 * a payer or a workspace. Tracking stores the expense with its owner, adds an entry to their own
 * chat and whispers an offer to move it. Submitting, categorizing and sharing all run through
 * moveTracked, which first takes the expense out of that chat and then files it anew. The entry
 * and the whisper are found again by the transaction ID that each holds in its original message,
 * so those links must stay intact until the move. Dismissing touches the offer alone.
 */
import {isEqual, pick} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {MovedExpense, TrackedInWorkspace} from '@src/types/commands/expenses';
import type {TransactionCustomUnit} from '@src/types/lodex/expenses/Transaction';
import {ALREADY_EXISTS, refuse, roleIn} from '../../../access';
import {
    isCardCharge,
    noteUnfiled,
    offeredCategory,
    ownExpenseOf,
    policyOf,
    reportOf,
    taxAfterMove,
    taxAfterScan,
    workspaceOfUnfiled,
} from '../../../books';
import {comment, newID, refreshLastMessage} from '../../../chats/chats';
import {timeNow} from '../../../store/clock';
import type {Answer, Call, Work} from '../../../Command';
import {fieldsAt, textOf, type Fields} from '../../../store/records';
import type {World} from '../../../store/World';
import {runWorkspaceCommand} from '../../workspaces/runWorkspaceCommand';
import {addEntry, addEntryWithThread, expenseEntry, fileExpense, usualCategoryOfDrive} from './filing';
import {accountNamed, chatWithPayer, namedChat, openChat} from './places';
import {readExpense, readTypedFields} from './readExpense';
import {advanceIfSubmitted, requestMoney} from './request';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {ADMIN} = CONST.POLICY.ROLE;

/**
 * Threads below the chat can be of the same type, so a report with a parent is passed over.
 */
export const ownChatOf = (world: World, accountID: number) =>
    world.homesOf(accountID, 'report_').find((reportID) => {
        const report = reportOf(world, reportID);
        return report?.chatType === CHAT_TYPE.SELF_DM && !report.parentReportID;
    });

/** The entry of a report that shows an expense. */
export const entryOfExpense = (world: World, reportID: string | undefined, transactionID: string): Fields | undefined =>
    Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`))
        .map((entry) => fieldsAt(entry))
        .find((entry) => fieldsAt(entry.originalMessage).IOUTransactionID === transactionID);

/** An expense may bring the workspace that it goes into. */
const withNewWorkspace =
    (work: Work<keyof TrackedInWorkspace>): Work<keyof TrackedInWorkspace> =>
    (call) => {
        const {text} = call;
        // This field alone decides whether the call brings a workspace; without it the work runs
        // directly.
        if (text('policyExpenseChatReportID')) {
            // These fields have the same name in both commands. The ones that are called
            // differently there are set one by one below.
            const names = [
                'policyID',
                'policyName',
                'adminsChatReportID',
                'adminsCreatedReportActionID',
                'customUnitID',
                'customUnitRateID',
                'engagementChoice',
            ] as const;
            // Runs before the work itself, which may name the new workspace or its expense chat
            // and has to find them in place.
            runWorkspaceCommand(call, WRITE_COMMANDS.CREATE_WORKSPACE, {
                ...Object.fromEntries(names.map((name) => [name, text(name)])),
                type: CONST.POLICY.TYPE.TEAM,
                currency: text('policyCurrency'),
                expenseChatReportID: text('policyExpenseChatReportID'),
                expenseCreatedReportActionID: text('policyExpenseCreatedReportActionID'),
                guidedSetupData: call.json('guidedSetupData') ?? undefined,
            });
        }
        return work(call);
    };

function offerToMove({service, change, text}: Call<'actionableWhisperReportActionID'>, chatID: string, transactionID: string) {
    const reportActionID = text('actionableWhisperReportActionID') || newID();
    change.claimIDs(reportActionID);
    const created = timeNow();
    // The transaction ID in the original message is what takeTracked looks for when it closes this
    // offer. It stands under another name than in the expense's own entry, so entryOfExpense
    // doesn't mistake the whisper for that entry.
    const whisper = comment(service.world, CONST.ACCOUNT_ID.VALETOR, CONST.ACTIONABLE_TRACK_EXPENSE_WHISPER_MESSAGE, {
        reportActionID,
        actionName: ACTIONS.TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER,
        created,
        lastModified: created,
        originalMessage: {transactionID, lastModified: created},
    });
    change.merge(`${REPORT_ACTIONS}${chatID}`, {[reportActionID]: whisper});
}

export const trackExpense = withNewWorkspace((call) => {
    const {service, change, accountID, text} = call;
    const named = namedChat(call, text('chatReportID'));
    // Naming any other kind of chat turns the call into an ordinary request for money. An unnamed
    // or unknown chat goes on as tracking.
    if (named && named.chatType !== CHAT_TYPE.SELF_DM) {
        return requestMoney(call);
    }
    // The owner's existing chat is handed over, so the sent IDs matter mainly where there is none
    // yet.
    const {chat, lodexData} = openChat(call, ownChatOf(service.world, accountID), {
        reportID: text('chatReportID'),
        people: [accountID],
        createdActionID: text('createdChatReportActionID'),
        fields: {chatType: CHAT_TYPE.SELF_DM},
    });
    // The workspace that it is for, although it is not filed there.
    const policyID = roleIn(call, text('policyID')) ? text('policyID') : undefined;
    const sent = readExpense(call, policyID);
    // A category that was sent wins; the usual one for drives only fills a gap.
    const category = sent.category || usualCategoryOfDrive(service.world, {type: TYPE.EXPENSE, policyID}, sent);
    const expense = {...sent, category, reportID: UNREPORTED_REPORT_ID};
    const {transactionID} = expense;
    change.claimIDs(transactionID);
    // Refuses a repeated call, which would otherwise overwrite the stored expense and add a second
    // entry and offer.
    if (ownExpenseOf(service.world, accountID, transactionID)) {
        refuse(ALREADY_EXISTS);
    }
    change.setOwn(accountID, `${TRANSACTION}${transactionID}`, expense);
    noteUnfiled(call, policyID, transactionID, accountID);
    const entryID = text('moneyRequestPreviewReportActionID');
    addEntryWithThread(
        call,
        chat,
        expenseEntry(call, CONST.IOU.REPORT_ACTION_TYPE.TRACK, expense, entryID, {participantAccountIDs: [accountID]}),
        text,
    );
    offerToMove(call, chat.reportID, transactionID);
    return {lodexData};
});

/** Takes a tracked expense out of its owner's chat, and gives it with the entry that it had. */
function takeTracked({service: {world}, change, accountID, text}: Call<'transactionID'>, resolution: string) {
    const transactionID = text('transactionID');
    const tracked = ownExpenseOf(world, accountID, transactionID);
    const chatID = ownChatOf(world, accountID);
    // An expense that doesn't exist has no report ID either, so this one comparison refuses it
    // along with those already on a report.
    if (tracked?.reportID !== UNREPORTED_REPORT_ID || !chatID) {
        refuse('No such tracked expense');
    }
    // It is filed anew with what was typed, and would be paid back to somebody who has not paid it.
    if (isCardCharge(tracked)) {
        refuse("A card's charge goes onto a report as it is");
    }
    const key = `${REPORT_ACTIONS}${chatID}`;
    const entry = entryOfExpense(world, chatID, transactionID);
    const whisper = Object.values(world.shared(key)).find((action) => fieldsAt(action, 'originalMessage').transactionID === transactionID);
    // Setting the ID to null unlinks the entry, so entryOfExpense finds the expense only in its
    // new place from then on.
    const emptied = {
        message: [{type: 'COMMENT', html: '', text: '', isEdited: true, isDeletedParentAction: false}],
        originalMessage: {IOUTransactionID: null},
    };
    // Either the entry or the whisper may be missing, and then its part is simply left out of the
    // merge.
    change.merge(key, {
        ...(entry && {[textOf(entry.reportActionID)]: {...emptied, shouldShow: false}}),
        ...(!!whisper && {[textOf(fieldsAt(whisper).reportActionID)]: {originalMessage: {resolution}, shouldShow: false}}),
    });
    // The entry just hidden may have been the newest in the chat, so its last message is worked
    // out again.
    refreshLastMessage(world, change, chatID);
    change.setOwn(accountID, `${TRANSACTION}${transactionID}`, null);
    return {tracked, entry};
}

/**
 * Whether a drive or a trip counts otherwise than it did: at another rate, in another unit, or for other days. A client without an amount
 * knew no route yet, and no tax of it either.
 */
function isMeasuredAnew({text, json}: Call<keyof MovedExpense>, {customUnitRateID = '', ...unit}: TransactionCustomUnit): boolean {
    // The default for the rate matters: a stored unit without a rate equals a call that sends
    // none.
    const {distanceUnit, subRates, attributes} = unit;
    // Compared position by position with the stored values below, so both lists must keep the same
    // order.
    const trip = [json('subRates'), text('startDateTime'), text('endDateTime')];
    // A missing amount counts like 0, as Number gives 0 or NaN for it, and both are falsy. The
    // rate is compared even when none is sent, while unit and trip count only if the call names
    // them. A trip with the same subrates but a later end is therefore measured anew.
    return (
        !Number(text('amount')) ||
        text('customUnitRateID') !== customUnitRateID ||
        (!!text('distanceUnit') && text('distanceUnit') !== distanceUnit) ||
        (!!text('subRates') && !isEqual(trip, [subRates, attributes?.dates?.start, attributes?.dates?.end]))
    );
}

/**
 * Files a tracked expense with the payer, joining three sources: what the owner's copy held, what
 * the call brings, and what was read from the receipt in between. Calls that measure the trip anew
 * or bring a receipt are read in full; for others the typed fields are enough.
 */
function moveTracked(call: Call<keyof MovedExpense>, resolution: string): Answer {
    const {service, accountID, text} = call;
    const {chat, lodexData} = chatWithPayer(call);
    const {tracked, entry} = takeTracked(call, resolution);
    // The defaults let an expense without a comment through, leaving its unit, waypoints and type
    // undefined.
    const {receipt, filename, routes, errorFields, hasEReceipt, comment: {customUnit, waypoints, type} = {}} = tracked;
    // A drive is worth what the rate of its new place says; until one is chosen it keeps its amount.
    const sent =
        (customUnit && isMeasuredAnew(call, customUnit)) || call.file('receipt')
            ? readExpense(call, chat.chatType ? chat.policyID : undefined)
            : {errorFields, ...readTypedFields(call)};
    // What is still to be read, or was meanwhile, goes along with what was typed beside it
    const scanned = !sent.amount && pick(tracked, ['amount', 'currency', 'merchant', 'created', 'modifiedMerchant', 'modifiedCreated']);
    // Say a receipt was tracked at 0 and has since been read as 1250. A call without an amount
    // then keeps the 1250 and counts as read meanwhile. Drives and trips are left out, since their
    // amount comes from a rate and not from a receipt.
    const isReadMeanwhile = !sent.amount && !!tracked.amount && !customUnit;
    // A category that was read has to pass what the new workspace offers, whereas a typed one is
    // taken first and unchecked here.
    const category = sent.category || (isReadMeanwhile ? offeredCategory(service.world, chat.policyID, tracked.category) : '');
    // The order of the spreads decides who wins: tracked fields come first, sent ones replace
    // them, and the scanned ones come last so that an empty amount in what was sent doesn't wipe
    // out the one that was read.
    const expense = {
        receipt,
        filename,
        routes,
        hasEReceipt,
        ...sent,
        ...scanned,
        category,
        comment: {customUnit, waypoints, type, ...sent.comment},
    };
    // What was read from a receipt gets its tax in the new workspace directly. Otherwise the tax
    // is carried from the workspace that the expense was meant for to the one it goes to.
    const tax = isReadMeanwhile
        ? taxAfterScan(service.world, chat.policyID, sent, expense)
        : taxAfterMove(service.world, workspaceOfUnfiled(service.world, tracked.transactionID), chat.policyID, expense);
    const report = fileExpense(call, chat, {...expense, ...tax}, text, entry);
    advanceIfSubmitted(call, report);
    // The message about the move belongs in the expense's own thread, which is found through its
    // entry on the new report. Without a thread nothing is told.
    const toldIn = textOf(entryOfExpense(service.world, report.reportID, tracked.transactionID)?.childReportID);
    if (toldIn) {
        const moved = {
            reportActionID: text('modifiedExpenseReportActionID') || newID(),
            actionName: ACTIONS.TYPE.MODIFIED_EXPENSE,
            reportID: toldIn,
        };
        addEntry(
            call,
            toldIn,
            comment(service.world, accountID, 'moved this expense', {...moved, originalMessage: {movedToReportID: report.reportID}}),
        );
    }
    return {lodexData};
}

/**
 * Unlike categorizing and sharing, this doesn't create a workspace on the way.
 */
export const submitTracked: Work<keyof MovedExpense> = (call) => moveTracked(call, 'submit');

export const categorizeTracked = withNewWorkspace((call) => moveTracked(call, 'categorize'));

/** Only an admin can make the accountant one; any member may share with somebody who is one already. */
export const shareTracked = withNewWorkspace((call) => {
    const {service, change, text} = call;
    const chat = namedChat(call, text('chatReportID'));
    const policy = policyOf(service.world, chat?.policyID);
    // Checked before anything about the members is changed.
    if (!chat || !policy || !text('accountantEmail')) {
        refuse('Sharing needs a workspace and an accountant');
    }
    const accountantID = accountNamed(call, text('accountantEmail'), 0);
    // Members are listed by login, so the account is turned back into its login instead of relying
    // on how the email was typed.
    const email = service.accounts.loginOf(accountantID);
    const member = policy.employeeList?.[email];
    const admin = {policyID: policy.id, employees: [{email, role: ADMIN}]};
    // Three cases: somebody new is added as an admin, a member with another role is raised to
    // admin, and an admin is left alone.
    if (!member) {
        runWorkspaceCommand(call, WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE, {
            ...admin,
            reportCreationData: call.json('reportCreationData') ?? {},
            announceChatReportID: text('announceChatReportID'),
            announceCreatedReportActionID: text('announceCreatedReportActionID'),
        });
    } else if (member.role !== ADMIN) {
        runWorkspaceCommand(call, WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE, admin);
    }
    // The merge names only the accountant, so the other participants stay as they are.
    if (!chat.participants?.[accountantID]) {
        change.merge(`${REPORT}${chat.reportID}`, {participants: {[accountantID]: {notificationPreference: 'always'}}});
    }
    // The expense moves last, when the accountant already has the role and a place in the chat.
    moveTracked(call, 'share');
});

export function dismissOffer({service: {world}, change, text}: Call<'reportActionID'>) {
    const reportActionID = text('reportActionID');
    const key = `${REPORT_ACTIONS}${world.index.reportOfAction.get(reportActionID)}`;
    // Without this test the call could put a resolution on any entry whose ID is sent.
    if (fieldsAt(world.shared(key), reportActionID).actionName !== ACTIONS.TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER) {
        refuse('Not an offer');
    }
    // Only the offer is marked; the tracked expense and its entry stay where they are.
    change.merge(key, {[reportActionID]: {originalMessage: {resolution: 'nothing'}}});
}
