/*
 * Hands every draft of a flow to the chosen participants and then opens the next step. The first
 * participant determines the chat, and the chat decides the report, the rate, the per diem unit
 * and whether workspace codes survive. All draft merges are awaited before navigation starts.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {getInvoicePolicy} from '@src/libs/expenses/flow/getInvoicePolicy';
import {isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    generateReportID,
    getChatByParticipants,
    getCurrentUserAccountID,
    getReport,
    isPolicyExpenseChat,
    isSelfDM,
} from '@src/libs/reports/ReportUtils';
import {getPerDiemCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {IOUType, StepParams} from '@src/types/ExpenseStep';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {setRateForChat} from '../draft/distance';
import {mergeDraft} from '../draft/mergeDraft';
import {setDraftCustomUnitID} from '../draft/perDiem';

const {ACTION, TYPE} = CONST.IOU;

/**
 * The workspace marked as sender in the draft goes through getInvoicePolicy, whose answer becomes
 * the sender, so the marked ID is a wish and not the final word.
 */
function getSender(draft: Transaction | undefined): TransactionParticipant {
    const chosenID = draft?.participants?.find(({isSender}) => isSender)?.policyID;
    return {policyID: getInvoicePolicy(chosenID)?.id, isSender: true, selected: false};
}

/**
 * Without an account ID the participant is found by its own report ID. Invoices and splits with an
 * account get no chat here, so the caller generates a fresh report ID for them.
 */
function getChat([first]: readonly TransactionParticipant[], iouType: IOUType): Report | undefined {
    if (!first?.accountID) {
        return getReport(first?.reportID);
    }
    return iouType === TYPE.INVOICE || iouType === TYPE.SPLIT
        ? undefined
        : getChatByParticipants([getCurrentUserAccountID() ?? 0, first.accountID]);
}

/** Gives the drafts of a flow to whoever was chosen, and goes on. Codes and rates of another workspace stay behind. */
export async function chooseParticipants(
    {action, iouType, transactionID, backTo}: StepParams,
    drafts: readonly Transaction[],
    chosen: TransactionParticipant[],
    /** The workspace whose codes the drafts have. */
    codedPolicyID?: string,
): Promise<void> {
    const chat = getChat(chosen, iouType);
    const reportID = chat?.reportID ?? generateReportID();
    // A workspace that cannot be found counts as not auto-reporting, so its new expenses are held
    // back too.
    const isHeldBack = action === ACTION.CREATE && isPolicyExpenseChat(chat) && !getPolicy(chat?.policyID)?.autoReporting;
    const participants = iouType === TYPE.INVOICE ? [...chosen, getSender(drafts[0])] : chosen;
    const oldChatID = drafts[0]?.participants?.[0]?.reportID;
    // Two missing report IDs must not pass for the same place, hence the check on the old one.
    // Invoices keep their report, codes and rate in any case.
    const isSamePlace = iouType === TYPE.INVOICE || (!!oldChatID && oldChatID === chosen[0]?.reportID);
    const keepsCodes = isPolicyExpenseChat(chat) && chat?.policyID === codedPolicyID;
    const move = {
        reportID: isHeldBack ? CONST.REPORT.UNREPORTED_REPORT_ID : reportID,
        ...(!keepsCodes && {category: '', tag: '', taxCode: '', taxAmount: null, billable: null, reimbursable: null}),
    };
    await Promise.all(
        drafts.map((draft) => {
            if (!isSamePlace) {
                setRateForChat(draft.transactionID, chat);
            }
            // An expense linked to a tracked one keeps the unit it has.
            if (!isSamePlace && isPerDiemRequest(draft) && !draft.linkedTrackedExpenseReportID) {
                const unit = getPerDiemCustomUnit(getPolicy(chat?.policyID));
                setDraftCustomUnitID(draft.transactionID, unit?.customUnitID ?? CONST.CUSTOM_UNITS.FAKE_P2P_ID);
            }
            return mergeDraft(draft.transactionID, {participants, participantsAutoAssigned: false, ...(!isSamePlace && move)});
        }),
    );

    // Only the open types are settled by the chat: CREATE becomes TRACK in the self DM and SUBMIT
    // elsewhere, while SPLIT stays SPLIT.
    const submitOrTrack = isSelfDM(chat) ? TYPE.TRACK : TYPE.SUBMIT;
    const nextType = iouType === TYPE.CREATE || iouType === TYPE.TRACK || iouType === TYPE.SUBMIT ? submitOrTrack : iouType;
    const confirmation = ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, nextType, transactionID, reportID);
    Performance.markStart(CONST.TIMING.OPEN_CREATE_EXPENSE_APPROVE);
    if (backTo?.includes('/confirmation/')) {
        Navigation.goBack(confirmation, {compareParams: false});
    } else if (action === ACTION.CATEGORIZE) {
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(action, iouType, transactionID, reportID));
    } else {
        Navigation.navigate(confirmation);
    }
}
