/*
 * Records an expense ahead of the service's answer, either in the user's own chat or in a
 * workspace chat. The entry point parses the comment, looks up the chat and takes one of two
 * paths, each of which builds its records and parameters first and then sends a single write. The
 * workspace path can also create a drafted workspace or invite an accountant within that same
 * write. Both paths hand back the transaction and its chat, from which the choices are remembered
 * and the flow is ended. When the workspace path gives up, nothing is written and the flow stays
 * open.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {buildPolicyData} from '@src/libs/actions/workspaces/create';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {GoogleTagManager} from '@src/libs/diagnostics/Telemetry/GoogleTagManager';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {
    buildOptimisticActionableTrackExpenseWhisper,
    buildOptimisticMoneyRequestEntities,
    buildOptimisticSelfDMReport,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getSelfDMReport,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import {Parser} from '@src/libs/text/Parser';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ParametersOf} from '@src/types/commands';
import type {LodexData} from '@src/types/lodex/Request';
import type {Accountant, Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {buildExpense, getExpenseParameters, getFlowDraft, withParsedComment} from '../create/buildExpense';
import {endFlow} from '../create/endFlow';
import {beginChat, findExpenseChat} from '../create/expenseChat';
import type {ExpenseChat} from '../create/expenseChat';
import {getMoneyRequestInformation} from '../create/getMoneyRequestInformation';
import type {MoneyRequestParams} from '../create/getMoneyRequestInformation';
import {getSearchLodexUpdate} from '../create/getSearchLodexUpdate';
import {addEntry, addExpense, addNewestEntry, addThread, within} from '../create/newRecords';
import {rememberChoices} from '../create/rememberChoices';
import type {ExpenseFields, FlowEnd} from '../create/types';
import {inviteAccountant} from './inviteAccountant';
import {buildTrackedMove} from './moveTrackedExpense';

const {CATEGORIZE, SHARE} = CONST.IOU.ACTION;

/**
 * The whole object goes on to `endFlow`, and in a workspace also to the builders of the expense,
 * so a field added here reaches them too.
 */
export interface TrackExpenseParams
    extends FlowEnd, Pick<MoneyRequestParams, 'participantParams' | 'policyParams' | 'transactionParams' | 'existingIOUReport'> {
    /**
     * Helps to find the chat together with the participant, and is handed to the builders as the
     * parent chat.
     */
    report?: Report;
    /** The workspace exists on this client only, and is created together with the expense. */
    isDraftPolicy?: boolean;
    /**
     * Categorizing and sharing move an expense that is already tracked. With another value, or
     * none, a new expense is made.
     */
    action?: ValueOf<typeof CONST.IOU.ACTION>;
    /**
     * Read when the action is to share; otherwise it has no effect.
     */
    accountantParams?: {accountant?: Accountant};
}

/**
 * What both paths give back. `iouReport` stays absent for an expense in the user's own chat, as
 * that one is on no report.
 */
interface Tracked {
    chatReport: Report;
    iouReport?: Report;
    transaction: Transaction;
}

/**
 * An existing chat comes back alone. One that has to be begun also brings the updates that create
 * it, and these must go into the same write as the expense.
 */
function getOwnChat(): ExpenseChat {
    const chatReport = getSelfDMReport();
    return chatReport ? {chatReport} : beginChat(buildOptimisticSelfDMReport(getDBTime()), []);
}

/** The expense is on no report. Its entry stands in the user's own chat, followed by the offer to do more with it. */
function trackForOneself(fields: ExpenseFields, policy: Policy | undefined): Tracked {
    const {chatReport, createdActionID, lodexData: chatData = {}} = getOwnChat();
    const transaction = buildExpense(fields, {reportID: CONST.REPORT.UNREPORTED_REPORT_ID, policy, existingTransaction: getFlowDraft()});
    const {transactionID} = transaction;
    // The user's own chat takes the place of the report here, since the expense has none. The
    // first two entities are skipped because nothing below uses them. The thread and its first
    // entry may be missing, so they are read with `?.` further down.
    const [, , iouAction, thread, threadCreatedEntry] = buildOptimisticMoneyRequestEntities({
        iouReport: chatReport,
        type: CONST.IOU.REPORT_ACTION_TYPE.TRACK,
        amount: fields.amount,
        currency: fields.currency,
        comment: Parser.htmlToText(fields.comment ?? ''),
        payeeEmail: getCurrentUserEmail(),
        participants: [],
        transactionID,
        isPersonalTrackingExpense: true,
    });
    // The offer is built from the entry, so the entry has to exist first.
    const whisper = buildOptimisticActionableTrackExpenseWhisper(iouAction, transactionID);
    const errors = errorWithTranslationKey('iou.error.genericCreateFailureMessage');
    // The expense, its entry and its thread carry the error to show after a refusal. The offer is
    // added without one.
    const records = joinUpdates(
        addExpense(transaction, errors),
        addNewestEntry(chatReport, iouAction, errors),
        addEntry(chatReport.reportID, whisper),
        addThread(thread, threadCreatedEntry, errors),
        getSearchLodexUpdate({
            participant: {accountID: CONST.DEFAULT_NUMBER_ID},
            transaction,
            iouAction,
            transactionThreadReportID: thread?.reportID,
        }) ?? {},
    );
    // The service is told the IDs that the client has already given its records, so that both
    // sides speak of the same ones. `createdChatReportActionID` is undefined when the chat existed
    // before.
    const ids = {
        chatReportID: chatReport.reportID,
        createdChatReportActionID: createdActionID,
        moneyRequestPreviewReportActionID: iouAction.reportActionID,
        actionableWhisperReportActionID: whisper.reportActionID,
        transactionThreadReportID: thread?.reportID,
        createdReportActionIDForThread: threadCreatedEntry?.reportActionID,
    };
    const parameters = {...getExpenseParameters(fields, transaction), ...ids, policyID: policy?.id};
    // The write is not awaited: the caller gets its result at once.
    void write(WRITE_COMMANDS.TRACK_EXPENSE, parameters, within(chatData, records));
    return {chatReport, transaction};
}

/** Turns the draft of a workspace into one, with the chat that the flow has shown all along. */
function createDraftedWorkspace(
    draft: Policy,
    chatReport: Report,
): {parameters: Partial<ParametersOf<'CategorizeTrackedExpense'>>; lodexData: LodexData} {
    // `params` is meant for the request and the rest are updates of local data, so the two are
    // split here. Passing the ID of the chat keeps the workspace on the chat already in use
    // instead of a second one.
    const {params, ...lodexData} = buildPolicyData({
        policyID: draft.id,
        policyName: draft.name,
        currency: draft.outputCurrency,
        draftChatReportID: chatReport.reportID,
        engagementChoice: CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE,
        shouldAddOnboardingTasks: true,
    });
    const {policyName, adminsChatReportID, adminsCreatedReportActionID, customUnitID, customUnitRateID, engagementChoice} = params;
    // The command has its own names for some of these: `currency` becomes `policyCurrency`, and
    // `expenseChatReportID` becomes `policyExpenseChatReportID`.
    return {
        lodexData,
        parameters: {
            policyName,
            policyCurrency: params.currency,
            policyExpenseChatReportID: params.expenseChatReportID,
            policyExpenseCreatedReportActionID: params.expenseCreatedReportActionID,
            adminsChatReportID,
            adminsCreatedReportActionID,
            customUnitID,
            customUnitRateID,
            engagementChoice,
            guidedSetupData: params.guidedSetupData,
        },
    };
}

/**
 * Returns undefined when the invitation or the expense cannot be built. Both are settled before
 * the write, so giving up halfway sends nothing.
 */
function trackInWorkspace(params: TrackExpenseParams, fields: ExpenseFields, chatReport: Report): Tracked | undefined {
    const {action, isDraftPolicy, policyParams, accountantParams} = params;
    // Without sharing, an empty pair stands in for the invitation. It passes the check below and
    // adds nothing to the write.
    const invitation = action === SHARE ? inviteAccountant(accountantParams?.accountant, chatReport) : {parameters: {}, lodexData: {}};
    if (!invitation) {
        return undefined;
    }
    // An earlier expense of the same flow may have created it.
    const draft = isDraftPolicy && !getPolicy(chatReport.policyID) ? policyParams?.policy : undefined;
    const workspace = draft && createDraftedWorkspace(draft, chatReport);
    // The later keys replace those of `params`: the builders get the fields with the parsed
    // comment, and the chat already found.
    const request = {...params, parentChatReport: params.report, chat: {chatReport}, transactionParams: fields};
    // Narrows the action to the two that move a tracked expense. Sharing, for example, gives
    // SHARE, which selects `buildTrackedMove` here and SHARE_TRACKED_EXPENSE below; an undefined
    // action leads to `getMoneyRequestInformation` and TRACK_EXPENSE.
    const resolution = action === CATEGORIZE || action === SHARE ? action : undefined;
    const made = resolution
        ? buildTrackedMove(request, resolution)
        : getMoneyRequestInformation({...request, existingTransaction: getFlowDraft()});
    if (!made) {
        return undefined;
    }
    const commands = {[CATEGORIZE]: WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE, [SHARE]: WRITE_COMMANDS.SHARE_TRACKED_EXPENSE};
    // Order matters in the parameters: those of the workspace and then of the invitation win over
    // equal names in `made`. Everything travels in one write, so the workspace and the expense in
    // it are not sent separately.
    void write(
        resolution ? commands[resolution] : WRITE_COMMANDS.TRACK_EXPENSE,
        {...made.parameters, description: fields.comment, ...workspace?.parameters, ...invitation.parameters},
        within(workspace?.lodexData ?? {}, joinUpdates(made.lodexData, invitation.lodexData)),
    );
    // Published just when this call creates the workspace. A later expense of the flow that finds
    // the policy stored has no `workspace` here, so the event is not repeated.
    if (workspace) {
        GoogleTagManager.publishEvent(CONST.ANALYTICS.EVENT.WORKSPACE_CREATED, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID);
    }
    return made;
}

/**
 * Notes an expense for the user alone, or in a workspace when the participant is a chat with one. With the action "categorize" or
 * "share", the tracked expense that the fields link to goes into that workspace.
 */
export function trackExpense(params: TrackExpenseParams): {iouReport?: Report} {
    const {report, action, participantParams, policyParams} = params;
    const fields = withParsedComment(params.transactionParams);
    const chat = findExpenseChat(report, participantParams.participant);
    // A chat of another type counts as no workspace chat, and the expense is then tracked for the
    // user alone.
    const workspaceChat = chat?.chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT ? chat : undefined;
    // Without this check, categorizing or sharing with no workspace chat would fall through to
    // `trackForOneself` and make a second expense instead of moving the tracked one.
    if (!workspaceChat && (action === CATEGORIZE || action === SHARE)) {
        return {};
    }
    const made = workspaceChat ? trackInWorkspace(params, fields, workspaceChat) : trackForOneself(fields, policyParams?.policy);
    // Undefined means that nothing was written, so the user's choices and the flow are left as
    // they are.
    if (made) {
        rememberChoices(made.transaction, made.chatReport, 'track');
        endFlow(made.chatReport.reportID, made.chatReport.reportID, params);
    }
    return {iouReport: made?.iouReport};
}
