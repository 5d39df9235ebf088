/*
 * Builds the welcome message, the tasks and the sign-off that a chat receives during onboarding.
 * `buildFirstWorkspaceSetup` decides whether a workspace gets them and leaves the work to
 * `buildGuidedSetup`, which filters the tasks, turns each into a posting and joins the updates of
 * all postings. The caller gets back the entries for the service together with the optimistic,
 * success and failure updates. What is posted depends on the cached intro and onboarding records
 * at the time of the call.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import CONST, {ONBOARDING_TASK_FEATURES} from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {translateLocal} from '@src/libs/formats/Localize';
import {getReportActionText} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticAddCommentReportAction,
    buildOptimisticCreatedReportAction,
    buildOptimisticTaskCommentReportAction,
    buildOptimisticTaskReport,
    buildOptimisticTaskReportAction,
    getCurrentUserAccountID,
    getTaskCreatedMessage,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API/optimistic';
import type {GuidedSetupEntry, OnboardingAccounting, OnboardingPurpose, OnboardingTaskType} from '@src/types/lodex/Onboarding';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import {getTaskTexts} from './getTaskTexts';
import {ONBOARDING_MESSAGES} from './onboardingMessages';
import type {OnboardingMessage, OnboardingTask} from './onboardingMessages';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {MANAGE_TEAM, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;
const {VALETOR} = CONST.ACCOUNT_ID;
const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
/** Software without a connection gets no task, which nobody could do. */
const CONNECTABLE = new Set<string | undefined>(Object.values(CONST.POLICY.CONNECTIONS.NAME));
/**
 * Merged into the new actions on success, so that they no longer count as waiting for the service.
 */
const SENT = {pendingAction: null, isOptimisticAction: null};

/**
 * The two workspace IDs have separate uses: the one in `chat` goes into the task reports, while
 * the outer `policyID` decides which tasks fit, which are done and where their links lead.
 */
export interface GuidedSetupOptions {
    engagementChoice: OnboardingPurpose;
    onboardingMessage: OnboardingMessage;
    /** Where it is posted. */
    chat: {reportID: string; policyID?: string};
    /** The workspace that the user looks after. */
    policyID?: string;
    /** The workspace's switches that are on, by their names in `MORE_FEATURES`. */
    features: readonly string[];
    /**
     * Decides whether the accounting task is posted at all, and names the software in the task
     * texts.
     */
    userReportedIntegration?: OnboardingAccounting;
    /** People were invited on the way here. */
    hasInvited?: boolean;
}

/** One entry of the chat: what shows, what is sent, and the records that come with it. */
interface Posting {
    action: ReportAction;
    entry: GuidedSetupEntry;
    /**
     * Only tasks have these, for their own report and its history; a message lives entirely in the
     * chat's actions.
     */
    updates?: LodexData;
}

/**
 * A task is posted only if all four conditions hold. An undefined `hasWorkspace` fits everybody,
 * whereas `false` drops the task as soon as there is a `policyID`. The last condition looks for a
 * report ID that `buildTask` stored under the same type, so a task posted by an earlier setup does
 * not come twice.
 */
function isSet({type, hasWorkspace}: OnboardingTask, {policyID, features, userReportedIntegration}: GuidedSetupOptions): boolean {
    // The wider type allows a lookup by any task type; those that need no feature give undefined.
    const neededFeatures: Partial<Record<OnboardingTaskType, string>> = ONBOARDING_TASK_FEATURES;
    const feature = neededFeatures[type];
    return (
        (hasWorkspace === undefined || hasWorkspace === !!policyID) &&
        (!feature || features.includes(feature)) &&
        (type !== 'addAccountingIntegration' || CONNECTABLE.has(userReportedIntegration)) &&
        !Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED)?.[type]
    );
}

/**
 * Tells whether the user did the task's work before it was posted. Such a task is still posted,
 * but as completed, and it does not count as outstanding in the chat.
 */
function isDoneAlready(type: OnboardingTaskType, {policyID, hasInvited}: GuidedSetupOptions): boolean {
    if (type === 'viewTour') {
        return !!Lodex.getCached(LODEXKEYS.NVP_ONBOARDING)?.selfTourViewed;
    }
    return type === 'createWorkspace' ? !!policyID : !!hasInvited && (type === 'inviteTeam' || type === 'inviteAccountant');
}

function buildMessage(text: string, reportID: string, position: number): Posting {
    const {commentText, reportAction} = buildOptimisticAddCommentReportAction(text, undefined, VALETOR, position);
    return {
        action: reportAction,
        entry: {type: 'message', reportID, reportActionID: reportAction.reportActionID, reportComment: commentText},
    };
}

/**
 * A task needs records in two places: a report of its own with a history, and an action in the
 * chat that points to that report. The report comes first, because the action is built from its
 * ID, name and message.
 */
function buildTask({type, texts}: OnboardingTask, options: GuidedSetupOptions, position: number): Posting {
    const {chat, policyID, userReportedIntegration} = options;
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    const {title, description} = getTaskTexts(texts, policyID, userReportedIntegration);
    const task = buildOptimisticTaskReport(VALETOR, chat.reportID, accountID, title, description, chat.policyID);
    const {reportID, reportName = ''} = task;
    const text = getTaskCreatedMessage(undefined, task, true);
    const {reportAction} = buildOptimisticTaskCommentReportAction(reportID, reportName, accountID, text, chat.reportID, VALETOR, position);
    // The actor is set after the spread, so that it replaces the one the builder chose.
    const created = {...buildOptimisticCreatedReportAction(CONST.EMAIL.VALETOR), actorAccountID: VALETOR};
    const completed = isDoneAlready(type, options)
        ? buildOptimisticTaskReportAction(reportID, CONST.REPORT.ACTIONS.TYPE.TASK_COMPLETED, 'marked as complete')
        : undefined;
    const history = completed ? [created, completed] : [created];
    // A completed task carries its state twice, on the chat's action and on the task report, and
    // the two must agree. The entry repeats the IDs of the optimistic records, so that the service
    // can create the same ones. The intro record keeps the report ID under the task's type, which
    // `isSet` reads next time. On failure the task report and its actions are set to null.
    return {
        action: {...reportAction, ...(completed && {childStateNum: STATE_NUM.APPROVED, childStatusNum: STATUS_NUM.APPROVED})},
        entry: {
            type: 'task',
            task: type,
            taskReportID: reportID,
            parentReportID: chat.reportID,
            parentReportActionID: reportAction.reportActionID,
            createdTaskReportActionID: created.reportActionID,
            completedTaskReportActionID: completed?.reportActionID,
            title: reportName,
            description: task.description ?? '',
        },
        updates: joinUpdates(optimisticMerge(LODEXKEYS.NVP_INTRO_SELECTED, {[type]: reportID}), {
            optimisticData: [
                setUpdate(`${REPORT}${reportID}`, {
                    ...task,
                    ...(completed && {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED}),
                    parentReportActionID: reportAction.reportActionID,
                    pendingFields: {createChat: 'add'},
                }),
                setUpdate(`${REPORT_ACTIONS}${reportID}`, Object.fromEntries(history.map((action) => [action.reportActionID, action]))),
            ],
            successData: [
                mergeUpdate(`${REPORT}${reportID}`, {pendingFields: {createChat: null}}),
                mergeUpdate(`${REPORT_ACTIONS}${reportID}`, Object.fromEntries(history.map(({reportActionID}) => [reportActionID, SENT]))),
            ],
            failureData: [setUpdate(`${REPORT}${reportID}`, null), setUpdate(`${REPORT_ACTIONS}${reportID}`, null)],
        }),
    };
}

/** The support agent's welcome and the user's first tasks: the lists that show them, and what the service needs to post the same. */
export function buildGuidedSetup(options: GuidedSetupOptions) {
    const {engagementChoice, onboardingMessage, chat} = options;
    // Filtering comes before numbering, so a dropped task leaves no gap in the positions.
    const tasks = onboardingMessage.tasks.filter((task) => isSet(task, options));
    const signOffText = translateLocal(
        engagementChoice === MANAGE_TEAM ? 'onboarding.welcomeSignOffTitleManageTeam' : 'onboarding.welcomeSignOffTitle',
    );
    // Positions start at 1 and follow the order of posting: with three tasks the welcome has 1,
    // the tasks 2 to 4 and the sign-off 5.
    const opening = [
        buildMessage(translateLocal(`onboarding.messages.${onboardingMessage.message}`), chat.reportID, 1),
        ...tasks.map((task, index) => buildTask(task, options, index + 2)),
    ];
    const signOff = buildMessage(signOffText, chat.reportID, opening.length + 1);
    const postings = [...opening, signOff];
    // The three updates of the chat's actions must cover the same IDs: the whole action at first,
    // then `SENT` on success or null on failure.
    const eachEntry = <Value>(valueOf: (action: ReportAction) => Value) =>
        Object.fromEntries(postings.map(({action}) => [action.reportActionID, valueOf(action)]));
    const key = `${REPORT_ACTIONS}${chat.reportID}` as const;
    // The chat's last message is taken from the sign-off because that is posted last.
    // `hasOutstandingChildTask` is left out, not set to false, when no task is open, so that the
    // merge does not touch a value from elsewhere.
    return {
        guidedSetupData: postings.map(({entry}) => entry),
        ...joinUpdates(
            ...postings.map(({updates = {}}) => updates),
            {
                optimisticData: [
                    mergeUpdate(
                        key,
                        eachEntry((action) => action),
                    ),
                ],
                successData: [
                    mergeUpdate(
                        key,
                        eachEntry(() => SENT),
                    ),
                ],
                failureData: [
                    mergeUpdate(
                        key,
                        eachEntry(() => null),
                    ),
                ],
            },
            optimisticMerge(`${REPORT}${chat.reportID}`, {
                lastVisibleActionCreated: signOff.action.created,
                lastMessageText: getReportActionText(signOff.action),
                lastActorAccountID: VALETOR,
                ...(tasks.some(({type}) => !isDoneAlready(type, options)) && {hasOutstandingChildTask: true}),
            }),
        ),
    };
}

/**
 * Looks only at the switches that some task depends on; without a workspace the list is empty.
 */
export const getEnabledFeatures = (policy: Partial<Policy> | undefined) =>
    Object.values(ONBOARDING_TASK_FEATURES).filter((name) => policy?.[name]);

/** The first steps in a workspace, once, for somebody who has come for something else. Nothing for anybody else. */
export function buildFirstWorkspaceSetup(policy: Policy, adminsChatReportID: string, purpose: OnboardingPurpose | undefined) {
    const {choice, setupCategories} = Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED) ?? {};
    // Stops if no intro choice is known, if the choice was itself one of the two workspace
    // purposes, or if the intro record already has something under `setupCategories`. It is the
    // same record in which `buildTask` notes the tasks it has posted.
    if (!choice || choice === MANAGE_TEAM || choice === TRACK_WORKSPACE || setupCategories) {
        return undefined;
    }
    // Any other purpose, also an undefined one, gets the tasks for managing a team.
    const engagementChoice = purpose === TRACK_WORKSPACE ? TRACK_WORKSPACE : MANAGE_TEAM;
    // No accounting software is passed on, so `isSet` leaves out `addAccountingIntegration`. As
    // the workspace exists, a `createWorkspace` task would count as done.
    return buildGuidedSetup({
        engagementChoice,
        onboardingMessage: ONBOARDING_MESSAGES[engagementChoice],
        chat: {reportID: adminsChatReportID, policyID: policy.id},
        policyID: policy.id,
        features: getEnabledFeatures(policy),
    });
}
