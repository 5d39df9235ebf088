/*
 * Copies a tracked expense into a draft with the same transaction ID, then opens the step that the
 * action calls for. The copy comes first and is awaited, because the later steps merge
 * participants and a chat into that draft. Sharing leads to the accountant step, while the other
 * actions look for a workspace chat: a drafted one, the obvious one or a prescribed one. Where
 * none of these is settled, the user chooses in the participants step.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {createDraftWorkspace} from '@src/libs/actions/workspaces/create';
import Log from '@src/libs/diagnostics/Log';
import {getTransaction, getTransactionDetails, isDistanceRequest} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID, getCurrentUserEmail, getPolicyExpenseChat, getReport} from '@src/libs/reports/ReportUtils';
import {Parser} from '@src/libs/text/Parser';
import {getActivePolicies} from '@src/libs/workspaces/PolicyUtils';
import type {IntroSelected} from '@src/types/lodex/Onboarding';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {createDraftTransaction, removeDraftTransactions} from '../TransactionDraftActions';
import {setRateForChat} from './distance';
import {mergeDraft} from './mergeDraft';
import {setMoneyRequestParticipantsFromReport} from './participants';

/** The first steps from an expense that is only tracked to one that is submitted, categorised or shared. */

const {ACTION, TYPE} = CONST.IOU;
type MoveAction = ValueOf<typeof ACTION>;

interface WorkspaceChat {
    reportID: string;
    policyID: string;
    policyName: string;
}

/**
 * Expects the draft to be there already. The chat is merged and awaited before the rate is set and
 * the step opens. The route carries the workspace chat's ID, not that of the chat in which the
 * expense was tracked: expense 7 tracked in chat 3 and categorized in chat 5 opens category/7/5.
 */
async function continueInWorkspace(transactionID: string, action: MoveAction, {reportID, policyID, policyName}: WorkspaceChat) {
    // The participant is the chat, known by its report and policy, so the account ID is just 0.
    const participants = [{selected: true, accountID: 0, isPolicyExpenseChat: true, reportID, policyID, searchText: policyName}];
    await mergeDraft(transactionID, {participants, participantsAutoAssigned: true, reportID});
    setRateForChat(transactionID, getReport(reportID));
    const step = action === ACTION.CATEGORIZE ? ROUTES.MONEY_REQUEST_STEP_CATEGORY : ROUTES.MONEY_REQUEST_STEP_CONFIRMATION;
    Navigation.navigate(step.getRoute(action, TYPE.SUBMIT, transactionID, reportID));
}

/** For somebody without a workspace: one is drafted, and created together with the expense. */
export function createDraftWorkspaceAndNavigateToConfirmationScreen(
    introSelected: IntroSelected | undefined,
    transactionID: string,
    action: MoveAction,
): Promise<void> {
    // The drafted workspace brings its own chat ID, so the path from here on is the same as for an
    // existing one.
    const {expenseChatReportID: reportID, policyID, policyName} = createDraftWorkspace({introSelected});
    return continueInWorkspace(transactionID, action, {reportID, policyID, policyName});
}

async function categorizeIn(transactionID: string, {id: policyID, name: policyName}: Policy) {
    const reportID = getPolicyExpenseChat(getCurrentUserAccountID(), policyID)?.reportID;
    // Without a chat for the user in this workspace no step opens, and the draft stays as
    // copyIntoDraft made it.
    if (!reportID) {
        Log.warn('policyExpenseReportID is not valid during expense categorizing');
        return;
    }
    await continueInWorkspace(transactionID, ACTION.CATEGORIZE, {reportID, policyID, policyName});
}

/** False when the expense or its chat is not known. */
async function copyIntoDraft(
    transactionID: string,
    reportID: string,
    actionableWhisperReportActionID: string | undefined,
): Promise<boolean> {
    const transaction = getTransaction(transactionID);
    // The details carry the values after edits, the transaction the stored fields: an amount of
    // 500 with a modifiedAmount of 750 gives 750 here.
    const details = getTransactionDetails(transaction, undefined, undefined, true);
    const reportActions = Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`);
    // This check stands before the removal below, so a failed copy leaves the existing drafts
    // alone.
    if (!transaction || !details || !reportActions) {
        return false;
    }
    const {created, amount, currency, merchant, mccGroup, waypoints} = details;
    const {category, tag, taxCode} = transaction;
    // Only a workspace has codes
    const wasForWorkspace = !!category || !!tag || !!taxCode;
    // Awaited before the new draft is created, so that the removal cannot take the new one with
    // it.
    await removeDraftTransactions();
    // The spread comes first so that the fields after it win. Edited values move into the plain
    // fields and their modified counterparts are emptied, which leaves one value for later steps
    // to change. For an expense without codes, reimbursable stays only if it is false and billable
    // only if it is true; otherwise they are undefined, which leaves them open.
    createDraftTransaction({
        ...transaction,
        actionableWhisperReportActionID,
        linkedTrackedExpenseReportAction: findTransactionMoneyRequestAction(reportActions, transactionID),
        linkedTrackedExpenseReportID: reportID,
        created,
        amount,
        currency,
        merchant,
        mccGroup,
        modifiedCreated: undefined,
        modifiedAmount: undefined,
        modifiedCurrency: undefined,
        modifiedMerchant: '',
        modifiedWaypoints: undefined,
        // That of a drive follows from its rate, and one without a tax rate begins with the usual one
        taxAmount: taxCode && !isDistanceRequest(transaction) ? transaction.taxAmount : undefined,
        // Without a workspace nobody was asked, so these begin as it has them
        ...(!wasForWorkspace && {
            reimbursable: transaction.reimbursable === false ? false : undefined,
            billable: transaction.billable || undefined,
        }),
        comment: {...transaction.comment, comment: Parser.htmlToMarkdown(details.comment), waypoints},
    });
    return true;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export async function createDraftTransactionAndNavigateToParticipantSelector(
    transactionID: string | undefined,
    reportID: string | undefined,
    action: MoveAction,
    actionableWhisperReportActionID: string | undefined,
    introSelected?: IntroSelected,
    isRestrictedToPreferredPolicy = false,
    preferredPolicyID?: string,
): Promise<void> {
    // The checks run from left to right, so a missing ID ends this before a draft is touched.
    if (!transactionID || !reportID || !(await copyIntoDraft(transactionID, reportID, actionableWhisperReportActionID))) {
        return;
    }
    // Sharing needs no workspace of the user's own, so it leaves before the policies are read. The
    // active route goes along as the way back.
    if (action === ACTION.SHARE) {
        Navigation.navigate(
            ROUTES.MONEY_REQUEST_ACCOUNTANT.getRoute(action, TYPE.SUBMIT, transactionID, reportID, Navigation.getActiveRoute()),
        );
        return;
    }
    const policies = getActivePolicies(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), getCurrentUserEmail());
    // Submitting is exempt: without a workspace it goes on to the participants step.
    if (action !== ACTION.SUBMIT && policies.length === 0) {
        await createDraftWorkspaceAndNavigateToConfirmationScreen(introSelected, transactionID, action);
        return;
    }
    const activePolicyID = Lodex.getCached(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    // A sole workspace is obvious even when another ID is stored as the active one. Of several,
    // only the active one is; if none matches, the user has to choose.
    const obviousPolicy = policies.find(({id}) => id === activePolicyID || policies.length === 1);
    if (action === ACTION.CATEGORIZE && obviousPolicy) {
        await categorizeIn(transactionID, obviousPolicy);
        return;
    }
    // Categorizing ignores the preferred workspace; it has either taken the obvious one above or
    // goes on to the choice below.
    const isPrescribed = isRestrictedToPreferredPolicy && !!preferredPolicyID && action !== ACTION.CATEGORIZE;
    const preferredChat = isPrescribed ? getPolicyExpenseChat(getCurrentUserAccountID(), preferredPolicyID) : undefined;
    // A preferred workspace in which the user has no chat falls through to the participants step.
    if (preferredChat) {
        await setMoneyRequestParticipantsFromReport(transactionID, preferredChat);
        setRateForChat(transactionID, preferredChat);
        Navigation.navigate(
            ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(ACTION.SUBMIT, TYPE.SUBMIT, transactionID, preferredChat.reportID),
        );
        return;
    }
    // No destination is known yet, so the route keeps the chat in which the expense was tracked.
    Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(action, TYPE.SUBMIT, transactionID, reportID));
}
