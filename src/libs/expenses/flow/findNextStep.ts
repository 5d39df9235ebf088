import CONST from '@src/constants/CONST';
import type {IOUType, StepParams} from '@src/types/ExpenseStep';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {CREATE, PAY, REQUEST, SEND, SUBMIT, TRACK} = CONST.IOU.TYPE;

export interface FlowState {
    params: Pick<StepParams, 'iouType' | 'reportID' | 'backTo' | 'backToReport'>;
    /** Where the flow began, unless that is archived. */
    report?: Report;
    draft?: Pick<Transaction, 'amount' | 'reportID' | 'participants' | 'isFromGlobalCreate'>;
    /** The user's chat with the default workspace, where that takes expenses. */
    defaultChat?: Report;
    isAutoReporting?: boolean;
    selfChatID?: string;
    shouldSkipConfirmation?: boolean;
}

export type NextStep =
    | {step: 'back' | 'participants'}
    | {
          step: 'confirmation' | 'creation';
          iouType: IOUType;
          reportID: string;
          backToReport?: string;
          /** Gives the drafts their participants; without it they keep those that the user chose. */
          chat?: Report;
          /** The drafts move to this report. */
          draftReportID?: string;
      };

function findStepOutsideReports({params, draft, defaultChat, isAutoReporting, selfChatID}: FlowState): NextStep {
    if (params.iouType !== CREATE || !defaultChat) {
        return {step: 'participants'};
    }
    const chosen = draft?.participants?.[0];
    const isRefundFromPerson = !!chosen?.accountID && !chosen.isPolicyExpenseChat && (draft?.amount ?? 0) < 0;
    if (chosen && !isRefundFromPerson) {
        // Where the flow began may be a workspace's chat, which a person's expense must not reach.
        const reportID = chosen.reportID || draft?.reportID || params.reportID;
        return {step: 'confirmation', iouType: reportID === selfChatID ? TRACK : SUBMIT, reportID};
    }
    const {reportID} = defaultChat;
    return {
        step: 'confirmation',
        iouType: SUBMIT,
        reportID,
        chat: defaultChat,
        draftReportID: isAutoReporting ? reportID : CONST.REPORT.UNREPORTED_REPORT_ID,
    };
}

/** What follows the first step of a new expense, whether that asked for an amount, receipts or a distance. */
export function findNextStep(state: FlowState): NextStep {
    const {params, report, draft, shouldSkipConfirmation} = state;
    const {iouType, reportID, backTo, backToReport} = params;
    if (backTo) {
        return {step: 'back'};
    }
    if (!report || iouType === CREATE || draft?.isFromGlobalCreate) {
        return findStepOutsideReports(state);
    }
    const step = shouldSkipConfirmation ? 'creation' : 'confirmation';
    if (iouType === SEND) {
        return {step, iouType: PAY, reportID, chat: report};
    }
    return {step, iouType: iouType === REQUEST ? SUBMIT : iouType, reportID, backToReport, chat: report};
}
