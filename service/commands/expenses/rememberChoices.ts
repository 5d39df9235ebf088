/*
 * Records what a person picked in a command, so that it can be offered first next time:
 * currencies, attendees, categories, destinations and tags, and the quick action.
 * rememberingChoices wraps a command's handler, and REMEMBERED says what is to happen after it.
 * Those steps find the expense again in the world by its transaction ID, so they depend on the
 * handler having run before. Everything is written to the caller's own keys through the call's
 * change.
 */
import {uniqBy} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {QuickAction} from '@src/types/lodex/people/Profile';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {expenseOf, levelsOf, ownExpenseOf, policyOf, reportOf, tagListsIn} from '../../books';
import type {Call, Handler, Work, Works} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';
import {chatOfBill} from './creating/bills';
import {ownChatOf} from './creating/tracked';

/** What people chose last, which their clients offer first. */

const {NVP_QUICK_ACTION_GLOBAL_CREATE, NVP_RECENT_ATTENDEES, RECENTLY_USED_CURRENCIES} = LODEXKEYS;
const {POLICY_RECENTLY_USED_CATEGORIES, POLICY_RECENTLY_USED_DESTINATIONS, POLICY_RECENTLY_USED_TAGS} = LODEXKEYS.DARUZUZION;
const {NAME_DISTANCE, NAME_PER_DIEM_INTERNATIONAL} = CONST.CUSTOM_UNITS;
const {SCAN_READY, SCANNING} = CONST.IOU.RECEIPT_STATE;
const {ASSIGN_TASK, PER_DIEM, SEND_MONEY} = CONST.QUICK_ACTIONS;

/**
 * Choices are plain texts or, for attendees, objects. This gives either kind one name by which
 * duplicates are found.
 */
const nameOf = (choice: unknown) => textOf(choice) || textOf(fieldsAt(choice).email) || textOf(fieldsAt(choice).displayName);

/**
 * uniqBy keeps the first of equals, so a repeated choice moves to the front: B chosen with A, B, C
 * known gives B, A, C. The oldest fall off the end once the limit is reached. Anything known that
 * is no array counts as empty.
 */
const putFirst = (chosen: unknown[], known: unknown) =>
    uniqBy([...chosen, ...(Array.isArray(known) ? known : [])], nameOf).slice(0, CONST.RECENT_CHOICES_NUMBER);

type Choices = Pick<Transaction, 'category' | 'tag' | 'currency' | 'comment'>;

function offerAgain({service: {world}, change, accountID}: Call, {category, tag = '', currency, comment}: Choices, policyID?: string) {
    const offer = (key: string, ...chosen: unknown[]) => {
        // Without a real choice nothing is written, or an empty entry would take the first place.
        if (chosen.some(Boolean)) {
            change.setOwn(accountID, key, putFirst(chosen, world.view(accountID, key)));
        }
    };
    offer(RECENTLY_USED_CURRENCIES, currency);
    offer(NVP_RECENT_ATTENDEES, ...(comment?.attendees ?? []));
    // Currencies and attendees are remembered per person, but everything below goes under keys
    // with a workspace's ID, so it needs a workspace that exists.
    if (!policyOf(world, policyID)) {
        return;
    }
    const {name, customUnitRateID} = comment?.customUnit ?? {};
    offer(`${POLICY_RECENTLY_USED_CATEGORIES}${policyID}`, category);
    // For any other kind of unit this passes false, which `offer` ignores.
    offer(`${POLICY_RECENTLY_USED_DESTINATIONS}${policyID}`, name === NAME_PER_DIEM_INTERNATIONAL && customUnitRateID);
    const tagsKey = `${POLICY_RECENTLY_USED_TAGS}${policyID}`;
    const known = fieldsAt(world.view(accountID, tagsKey));
    const lists = tagListsIn(world, policyID);
    // A tag holds its levels by position, while recent tags are kept under the name of their list.
    // With the lists Region and City and only the second level filled, just City is updated. A
    // level without a list is skipped.
    for (const [level, chosen] of levelsOf(tag).entries()) {
        const list = lists[level]?.name;
        if (chosen && list) {
            change.mergeOwn(accountID, tagsKey, {[list]: putFirst([chosen], known[list])});
        }
    }
}

function setQuickAction({change, accountID}: Call, action: QuickAction['action'], chatReportID: string | undefined) {
    change.setOwn(accountID, NVP_QUICK_ACTION_GLOBAL_CREATE, {action, chatReportID});
}

/** The expense that a command names, with its workspace and the chat that it was filed in. */
function findExpense({service: {world}, accountID, text}: Call<'transactionID'>) {
    const transactionID = text('transactionID');
    // An expense that expenseOf does not find may still be one of the caller's own.
    const expense = expenseOf(world, transactionID) ?? ownExpenseOf(world, accountID, transactionID);
    const report = reportOf(world, expense?.reportID);
    const billChat = chatOfBill(world, accountID, transactionID);
    // The report has priority for the workspace and for the chat. Without a report the chat of the
    // bill serves, and after that the caller's own chat. A report that has no chat gives undefined
    // and does not fall through to the others.
    return {
        expense,
        policyID: (report ?? billChat)?.policyID,
        chatID: report ? report.chatReportID : (billChat?.reportID ?? ownChatOf(world, accountID)),
    };
}

/**
 * Per diem comes first and is the same for each flow. Otherwise the flow and the kind are joined:
 * a tracked drive gives trackDistance, and a split whose receipt is still being read gives
 * splitScan. Distance goes before scanning where both hold.
 */
function getQuickAction({comment, receipt}: Transaction, flow: 'request' | 'track' | 'split'): QuickAction['action'] {
    const unit = comment?.customUnit?.name;
    if (unit === NAME_PER_DIEM_INTERNATIONAL) {
        return PER_DIEM;
    }
    const isBeingScanned = receipt?.state === SCAN_READY || receipt?.state === SCANNING;
    return `${flow}${unit === NAME_DISTANCE ? 'Distance' : isBeingScanned ? 'Scan' : 'Manual'}`;
}

/**
 * Without a flow, as for invoices, the choices are remembered but the quick action stays as it
 * was.
 */
const afterCreating = (flow?: 'request' | 'track' | 'split') => (call: Call<'transactionID'>) => {
    const {expense, policyID, chatID} = findExpense(call);
    if (!expense) {
        return;
    }
    offerAgain(call, expense, policyID);
    if (flow) {
        setQuickAction(call, getQuickAction(expense, flow), chatID);
    }
};

/** Only what was changed counts as chosen, and the currency, which every expense has. */
function afterEditing(call: Call<'attendees' | 'category' | 'currency' | 'tag' | 'transactionID'>) {
    const {text, fields} = call;
    const {expense, policyID} = findExpense(call);
    const attendees = fields.has('attendees') ? expense?.comment?.attendees : undefined;
    // An emptied list of attendees still passes, since an empty array is neither nullish nor
    // falsy; `offer` then skips the attendees and only the currency is remembered.
    if (expense && (attendees ?? (text('category') || text('tag') || text('currency')))) {
        const currency = text('currency') || expense.currency;
        // The sent tag only tells that one was chosen. The value comes from the expense, because
        // placeTag can move levels to where their lists are by now.
        offerAgain(call, {category: text('category'), tag: text('tag') && expense.tag, currency, comment: {attendees}}, policyID);
    }
}

const afterPaying = (call: Call<'transactionID'>) => setQuickAction(call, SEND_MONEY, findExpense(call).chatID);

const REMEMBERED: Partial<Record<string, Work<string>>> = {
    [WRITE_COMMANDS.REQUEST_MONEY]: afterCreating('request'),
    // The same command serves both cases, so the flow is chosen per call by whether splits were
    // sent.
    [WRITE_COMMANDS.CREATE_DISTANCE_REQUEST]: (call) => afterCreating(call.json('splits') ? 'split' : 'request')(call),
    [WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST]: afterCreating('request'),
    [WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST]: afterCreating('request'),
    [WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY]: afterCreating('request'),
    [WRITE_COMMANDS.TRACK_EXPENSE]: afterCreating('track'),
    [WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE]: afterCreating('track'),
    [WRITE_COMMANDS.SHARE_TRACKED_EXPENSE]: afterCreating('track'),
    [WRITE_COMMANDS.SPLIT_BILL]: afterCreating('split'),
    [WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT]: afterCreating('split'),
    [WRITE_COMMANDS.START_SPLIT_BILL]: afterCreating('split'),
    [WRITE_COMMANDS.SEND_INVOICE]: afterCreating(),
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY]: afterEditing,
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY]: afterEditing,
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG]: afterEditing,
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES]: afterEditing,
    [WRITE_COMMANDS.SEND_MONEY_ELSEWHERE]: afterPaying,
    [WRITE_COMMANDS.SEND_MONEY_WITH_WALLET]: afterPaying,
    [WRITE_COMMANDS.CREATE_TASK]: (call) => setQuickAction(call, ASSIGN_TASK, call.text('parentReportID')),
} satisfies Works;

/** Makes a handler remember what its command chooses. A refusal takes that back with the rest. */
export function rememberingChoices(command: string, handler: Handler): Handler {
    // A command without an entry gets its handler back unwrapped.
    const remember = REMEMBERED[command];
    return remember
        ? {
              ...handler,
              run: (call) => {
                  // The handler has to go first: for a new expense there is nothing to find until
                  // it has run. If it throws, nothing is remembered.
                  const answer = handler.run(call);
                  remember(call);
                  return answer;
              },
          }
        : handler;
}
