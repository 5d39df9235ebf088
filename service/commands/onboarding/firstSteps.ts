/*
 * Ticks off a newcomer's onboarding tasks when a command does what they ask for. `DEEDS` holds a
 * test for each task type it covers, and the person's stored intro leads from a task type to the
 * report of that task. `tickingFirstSteps` wraps a handler and runs these tests after it, because
 * one of them looks at what the command has written.
 */
import {TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {OnboardingTaskType} from '@src/types/lodex/Onboarding';
import type {Call, Handler} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';
import {tickTask} from '../reports/tasks';

/**
 * Most tests need only the command's name; the call is there for those that depend on its fields
 * or writes.
 */
type IsDone = (command: string, call: Call<string>) => boolean;

const by =
    (...commands: string[]): IsDone =>
    (command) =>
        commands.includes(command);

const byBillSplit = by(WRITE_COMMANDS.SPLIT_BILL, WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT, WRITE_COMMANDS.START_SPLIT_BILL);
const byInviting = by(WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE, WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET);

/** What does each task. The client itself ticks off the tour, and the categories when single ones are changed. */
const DEEDS: Partial<Record<OnboardingTaskType, IsDone>> = {
    submitExpense: by(
        WRITE_COMMANDS.REQUEST_MONEY,
        WRITE_COMMANDS.CREATE_DISTANCE_REQUEST,
        WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST,
        WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST,
        WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY,
    ),
    trackExpense: by(WRITE_COMMANDS.TRACK_EXPENSE),
    // A distance request counts as a split only when it carries `splits`. The same command also
    // does `submitExpense`, so one call can tick two tasks.
    splitExpense: (command, call) =>
        byBillSplit(command, call) || (command === WRITE_COMMANDS.CREATE_DISTANCE_REQUEST && !!call.json('splits')),
    // A thread under a message names people, too
    startChat: (command, {list, text}) =>
        command === WRITE_COMMANDS.OPEN_REPORT && list('emailList').length > 0 && !text('parentReportActionID'),
    createReport: by(WRITE_COMMANDS.CREATE_APP_REPORT),
    createWorkspace: by(WRITE_COMMANDS.CREATE_WORKSPACE),
    inviteTeam: byInviting,
    // The invited person's role isn't looked at, so adding members ticks both this task and
    // `inviteTeam`.
    inviteAccountant: (command, call) => byInviting(command, call) || command === WRITE_COMMANDS.SHARE_TRACKED_EXPENSE,
    setupCategories: by(WRITE_COMMANDS.IMPORT_CATEGORIES_SPREADSHEET),
    setupTags: by(WRITE_COMMANDS.CREATE_POLICY_TAG, WRITE_COMMANDS.IMPORT_TAGS_SPREADSHEET, WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS),
    reviewWorkspaceSettings: by(
        WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
        WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION,
        WRITE_COMMANDS.UPDATE_POLICY_ADDRESS,
        WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR,
    ),
    // Merely opening the bank's page ticks nothing; the call has to carry a `choice`.
    connectCorporateCard: (command, {text}) =>
        command === WRITE_COMMANDS.REQUEST_FEED_SETUP ||
        command === WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS ||
        (command === TRIAL_PAGES.CARD_FEED_BANK && !!text('choice')),
    // Each accounting system connects by commands of its own.
    addAccountingIntegration: (_command, {change}) =>
        change.writes.some(
            ({key, value}) => key.startsWith(LODEXKEYS.DARUZUZION.POLICY) && Object.values(fieldsAt(value, 'connections')).some(Boolean),
        ),
};

function tickDoneTasks(command: string, call: Call<string>) {
    const {world} = call.service;
    const intro = fieldsAt(world.view(call.accountID, LODEXKEYS.NVP_INTRO_SELECTED));
    // The loop goes on after a match, since a command may do several tasks: a distance request
    // with `splits` can tick both `submitExpense` and `splitExpense`.
    for (const [type, isDone] of Object.entries(DEEDS)) {
        const task = world.report(textOf(intro[type]));
        // The task must be assigned to the caller, still open and not deleted. A type missing from
        // the intro has no task and is passed over, and a command sent again finds its task no
        // longer open.
        const isWaiting =
            task?.managerID === call.accountID && task.statusNum === CONST.REPORT.STATUS_NUM.OPEN && !task.isDeletedParentAction;
        if (isWaiting && isDone(command, call)) {
            tickTask(call, textOf(task.reportID));
        }
    }
}

/** Makes a handler tick off the newcomer's tasks that its command does. A refusal takes the ticks back with the rest. */
export function tickingFirstSteps(command: string, handler: Handler): Handler {
    // The spread keeps the handler's other properties, so only `run` changes.
    return {
        ...handler,
        // If the handler throws, the ticking is never reached. Otherwise its answer is passed on
        // unchanged.
        run: (call) => {
            const answer = handler.run(call);
            tickDoneTasks(command, call);
            return answer;
        },
    };
}
