/*
 * Decides where a new expense goes after its first step, writes that into every draft of the flow,
 * and then either makes the expenses at once or opens the confirmation. findNextStep makes the
 * decision from the report, the draft, the default workspace chat and the user's settings. The
 * drafts must be merged before they are read back, because createFromDrafts works on the stored
 * versions. When the decision names no report, the user is led back or to the participants step
 * and no draft is changed.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import type {GpsPoint} from '@src/libs/actions/expenses/create';
import {openParticipantsStep, setRateForChat} from '@src/libs/actions/expenses/draft';
import {getContinuation} from '@src/libs/actions/reports/ReportChatActions';
import {findNextStep} from '@src/libs/expenses/flow';
import {getMoneyRequestParticipantsFromReport} from '@src/libs/expenses/flow/getMoneyRequestParticipantsFromReport';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCurrentUserAccountID, getPolicyExpenseChat, getReport, getSelfDMReport, isReportArchived} from '@src/libs/reports/ReportUtils';
import {getDefaultExpensePolicy} from '@src/libs/workspaces/getDefaultExpensePolicy';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {StepParams} from '@src/types/ExpenseStep';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {mergeDraft} from '../draft/mergeDraft';
import {createFromDrafts} from './createFromDrafts';

const {POLICY, SKIP_CONFIRMATION, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

const readDraft = (transactionID: string) => Lodex.getCached(`${TRANSACTION_DRAFT}${transactionID}`);

interface FirstStepEnd {
    params: StepParams;
    report: Report | undefined;
    /** The draft with what the step has just entered. */
    transaction: Transaction | undefined;
    /** Every draft of the flow, where there is more than one. */
    transactionIDs?: readonly string[];
    /**
     * Called before the drafts are merged, so a listener cannot count on finding the participants
     * in them yet.
     */
    onParticipantsKnown?: (participants: TransactionParticipant[]) => void;
    /** For expenses that are made at once, without a confirmation. */
    gpsPoint?: GpsPoint;
    paymentMethod?: PaymentMethodType;
}

/** Goes on from the step that asked for an amount, receipts or a distance. */
export async function goToNextStep({
    params: begun,
    report: begunIn,
    transaction,
    transactionIDs = [begun.transactionID],
    onParticipantsKnown,
    ...creation
}: FirstStepEnd): Promise<void> {
    const {transactionID} = begun;
    // A chat that was made up here may have gone on in another one since the flow began there
    const nextID = getContinuation(begun.reportID);
    // Both the parameters and the report move to the continuing chat; changing only one would send
    // the expense and the navigation to different places.
    const params = nextID ? {...begun, reportID: nextID} : begun;
    const report = nextID ? getReport(nextID) : begunIn;
    const defaultPolicy = getDefaultExpensePolicy(Lodex.getCached(POLICY), Lodex.getCached(LODEXKEYS.NVP_ACTIVE_POLICY_ID));
    // An archived report is passed as undefined, so it cannot be picked as the place for the
    // expense.
    const next = findNextStep({
        params,
        report: isReportArchived(report?.reportID) ? undefined : report,
        draft: transaction,
        defaultChat: defaultPolicy?.isPolicyExpenseChatEnabled
            ? getPolicyExpenseChat(getCurrentUserAccountID(), defaultPolicy.id)
            : undefined,
        isAutoReporting: defaultPolicy?.autoReporting,
        selfChatID: getSelfDMReport()?.reportID,
        shouldSkipConfirmation: !!Lodex.getCached(`${SKIP_CONFIRMATION}${transactionID}`),
    });
    if (!('reportID' in next)) {
        if (next.step === 'back') {
            Navigation.goBack(params.backTo);
        } else {
            openParticipantsStep(params.iouType, transactionID, params.reportID);
        }
        return;
    }
    const {iouType, reportID, backToReport, chat, draftReportID} = next;
    const participants = chat ? getMoneyRequestParticipantsFromReport(chat) : (transaction?.participants ?? []);
    // The rate is set only when the decision names a report for the draft; otherwise the draft's
    // rate stays as it is.
    if (draftReportID) {
        setRateForChat(transactionID, chat);
    }
    onParticipantsKnown?.(participants);
    // Receipts that were added later go where the first one goes.
    const placeID = draftReportID ?? (chat ? undefined : transaction?.reportID);
    // Absent values leave their keys out, so the merge does not touch them. With neither a draft
    // report nor a chat, and a transaction on report 7, every draft is given report 7.
    const place = {participants, ...(chat && {participantsAutoAssigned: true}), ...(placeID && {reportID: placeID})};
    await Promise.all(transactionIDs.map((id) => mergeDraft(id, place)));

    const action = CONST.IOU.ACTION.CREATE;
    // The transaction passed in lacks the place just merged, hence the fresh read. A draft that is
    // no longer stored is skipped.
    const drafts = transactionIDs.flatMap((id) => readDraft(id) ?? []);
    const isMade =
        next.step === 'creation' &&
        (await createFromDrafts({
            ...creation,
            action,
            iouType,
            drafts,
            participants,
            report,
            backToReport,
            policy: getPolicy(report?.policyID),
        }));
    // Reached for a plain confirmation step and also when creation returned false, so after an
    // unreadable receipt the user still lands on the confirmation.
    if (!isMade) {
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, reportID, backToReport));
    }
}
