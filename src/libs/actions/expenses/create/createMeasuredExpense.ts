/*
 * Creates expenses whose cost is measured: a distance, alone or split, and a per diem. Both
 * functions parse the comment, have a shared builder make the chat, transaction, parameters and
 * local updates, and then write the command, remember the choices and end the flow. The distance
 * path picks its builder by IOU type, while the per diem path first works out currency, amount and
 * merchant from the workspace's rate. Either returns early, with nothing written, when its
 * required input is absent.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getRequestType} from '@src/libs/expenses/TransactionUtils';
import {write} from '@src/libs/server/API';
import {getPerDiemAmount} from '@src/libs/expenses/getPerDiemAmount';
import {getPerDiemMerchant} from '@src/libs/expenses/getPerDiemMerchant';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {SplitShares, Transaction, TransactionCustomUnit, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {buildSplit} from '../splitBill/buildSplit';
import {getFlowDraft, withParsedComment} from './buildExpense';
import {endFlow, getReportToShow} from './endFlow';
import {findExpenseChat} from './expenseChat';
import {getMoneyRequestInformation} from './getMoneyRequestInformation';
import type {MoneyRequestParams} from './getMoneyRequestInformation';
import {rememberChoices} from './rememberChoices';
import type {ExpenseFields, FlowEnd, PolicyParams} from './types';

/** Expenses whose amount follows from a rate: distances and per diems. */

export interface CreateDistanceRequestParams extends FlowEnd {
    report?: Report;
    /**
     * A split takes the whole list; otherwise only the first entry is used.
     */
    participants: readonly TransactionParticipant[];
    iouType?: ValueOf<typeof CONST.IOU.TYPE>;
    /** The draft, with its route and unit. */
    existingTransaction?: Transaction;
    /**
     * `splitShares` matters only for a split and is separated from the other fields before
     * building.
     */
    transactionParams: ExpenseFields & {splitShares?: SplitShares};
    policyParams?: PolicyParams;
    /**
     * Used only when not splitting; a split ignores it.
     */
    moneyRequestReportID?: string;
}

/** Asks for the cost of a drive, or with the IOU type "split" shares it. */
export function createDistanceRequest(params: CreateDistanceRequestParams) {
    // The flow's draft is read only when the caller passes no transaction.
    const {report, participants, iouType, existingTransaction = getFlowDraft(), policyParams, moneyRequestReportID} = params;
    const {splitShares, ...fields} = withParsedComment(params.transactionParams);
    const [participant] = participants;
    if (!participant) {
        return;
    }
    const isSplit = iouType === CONST.IOU.TYPE.SPLIT;
    // Both builders must yield a chat, transaction, parameters and updates, because the code below
    // treats them alike. The split branch gets only the policy out of `policyParams`.
    const made = isSplit
        ? {
              iouReport: undefined,
              ...buildSplit({
                  participants,
                  existingSplitChatReportID: report?.reportID,
                  fields,
                  splitShares,
                  existingTransaction,
                  policy: policyParams?.policy,
              }),
          }
        : getMoneyRequestInformation({
              parentChatReport: report,
              participantParams: {participant},
              policyParams,
              transactionParams: fields,
              existingTransaction,
              moneyRequestReportID,
          });
    const {chatReport, iouReport, transaction} = made;
    void write(WRITE_COMMANDS.CREATE_DISTANCE_REQUEST, made.parameters, made.lodexData);
    // The type is read from the built transaction, so this has to follow the building step.
    void Lodex.set(LODEXKEYS.NVP_LAST_DISTANCE_EXPENSE_TYPE, getRequestType(transaction));
    rememberChoices(transaction, chatReport, isSplit ? 'split' : 'submit');
    endFlow(chatReport.reportID, getReportToShow(report, chatReport, iouReport), params);
}

export interface CreatePerDiemExpenseParams
    extends FlowEnd, Pick<MoneyRequestParams, 'participantParams' | 'policyParams' | 'moneyRequestReportID'> {
    report?: Report;
    /**
     * Amount and merchant are left out because they are computed below.
     */
    transactionParams: Omit<ExpenseFields, 'amount' | 'merchant'> & {customUnit: TransactionCustomUnit};
}

/** Claims the allowances of a trip from a workspace. Amount and merchant follow from its lines, destination and days. */
export function createPerDiemExpense({report, transactionParams, ...params}: CreatePerDiemExpenseParams) {
    const {customUnit} = transactionParams;
    const {subRates = [], customUnitID = '', customUnitRateID = '', attributes} = customUnit;
    const {participant} = params.participantParams;
    // The policy comes from the chat found for the report and participant, not from
    // `policyParams`, so the rate is looked up in the workspace that chat belongs to.
    const policy = getPolicy(findExpenseChat(report, participant)?.policyID);
    const destination = policy?.customUnits?.[customUnitID]?.rates[customUnitRateID];
    // Needs a known destination rate, trip dates and at least one sub-rate; otherwise amount or
    // merchant could not be worked out.
    if (!destination || !attributes?.dates || subRates.length === 0) {
        return;
    }
    // The destination's currency wins: a rate in EUR with a passed USD gives EUR, for the amount's
    // calculation as well as the stored field.
    const currency = destination.currency ?? transactionParams.currency;
    // The spread comes first so that the computed values replace the passed currency.
    const fields = withParsedComment({
        ...transactionParams,
        amount: getPerDiemAmount(subRates, currency),
        currency,
        merchant: getPerDiemMerchant(destination.name, attributes.dates),
    });
    const {chatReport, iouReport, transaction, parameters, lodexData} = getMoneyRequestInformation({
        ...params,
        parentChatReport: report,
        transactionParams: fields,
    });
    void write(WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST, parameters, lodexData);
    rememberChoices(transaction, chatReport, 'submit');
    // `params` still holds the flow-end options, since only the report and transaction fields were
    // taken out of it.
    endFlow(chatReport.reportID, getReportToShow(report, chatReport, iouReport), params);
}
