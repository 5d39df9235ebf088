import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {roundToTwoDecimalPlaces} from '@src/libs/basics/NumberUtils';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getPerDiemAmount} from '@src/libs/expenses/getPerDiemAmount';
import {getPerDiemMerchant} from '@src/libs/expenses/getPerDiemMerchant';
import {
    calculateTaxAmount,
    getDefaultTaxCode,
    getDistanceInMeters,
    getRateID,
    getTaxOfAmount,
    getTaxValue,
    isDistanceRequest,
    isMerchantMissing,
    isPerDiemRequest,
    isTaxTracked,
} from '@src/libs/expenses/TransactionUtils';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {getReportOrDraftReport, isReportArchived, isSelfDM} from '@src/libs/reports/ReportUtils';
import {getUsualCategory} from '@src/libs/workspaces/CategoryUtils';
import {
    getDistanceRateCustomUnit,
    getFixedReimbursable,
    getPerDiemCustomUnit,
    isBillableByDefault,
    isReimbursableByDefault,
} from '@src/libs/workspaces/PolicyUtils';
import {withPlacedTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';

/** The tax in an amount, in hundredths. Where the expense's own rate has been deleted, it keeps its part of the amount. */
export function getTaxOf(
    policy: Policy | undefined,
    transaction: Transaction,
    taxCode: string | undefined,
    amount: number,
    currency: string,
): number {
    const {getTaxableAmount} = DistanceRequestUtils;
    const percentage = getTaxValue(policy, transaction, taxCode);
    if (!percentage && !!taxCode && taxCode === transaction.taxCode) {
        return getTaxOfAmount(transaction, amount, currency) ?? 0;
    }
    const taxable = isDistanceRequest(transaction)
        ? getTaxableAmount(policy, getRateID(transaction) ?? '', getDistanceInMeters(transaction), amount)
        : amount;
    return convertToBackendAmount(calculateTaxAmount(percentage, taxable, currency));
}

export function getPerDiemDestination(policy: Policy | undefined, draft: Transaction | undefined) {
    return getPerDiemCustomUnit(policy)?.rates[getRateID(draft) ?? ''];
}

/** Distances and per diems have the amount that their rates give. */
function getPrice(draft: Transaction, policy: Policy | undefined): Partial<Transaction> {
    if (isPerDiemRequest(draft)) {
        const {name, currency = draft.currency} = getPerDiemDestination(policy, draft) ?? {};
        const {subRates = [], attributes} = draft.comment?.customUnit ?? {};
        return {
            amount: getPerDiemAmount(subRates, currency),
            currency,
            merchant: isMerchantMissing(draft) ? getPerDiemMerchant(name, attributes?.dates) : draft.merchant,
        };
    }
    if (!isDistanceRequest(draft)) {
        return {};
    }
    const {unit, rate, currency} = DistanceRequestUtils.getRate({transaction: draft, policy});
    const meters = getDistanceInMeters(draft, unit);
    return {
        amount: DistanceRequestUtils.getDistanceRequestAmount(meters, unit, rate ?? 0, currency),
        currency,
        merchant: DistanceRequestUtils.getDistanceMerchant(meters > 0, meters, unit, rate, currency),
    };
}

/** A drive that was not begun in a chat gets its rate at the end of its first step, which shows a price already. */
function withRate(draft: Transaction, policy: Policy | undefined): Transaction {
    if (!policy || !isDistanceRequest(draft) || getRateID(draft)) {
        return draft;
    }
    const lastRates = Lodex.getCached(LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES);
    const customUnitRateID = DistanceRequestUtils.getNextRateID(policy, lastRates);
    return {...draft, comment: {...draft.comment, customUnit: {...draft.comment?.customUnit, customUnitRateID}}};
}

/** A drive is paid in the unit that its rate counts in now, which an admin may have changed since the distance was typed. */
function countInUnitOfRate(draft: Transaction, policy: Policy | undefined): Transaction {
    const {customUnit} = draft.comment ?? {};
    const distanceUnit = DistanceRequestUtils.getUpdatedDistanceUnit({transaction: draft, policy});
    if (!customUnit?.distanceUnit || customUnit.distanceUnit === distanceUnit) {
        return draft;
    }
    const distance = DistanceRequestUtils.convertDistanceUnit(getDistanceInMeters(draft), distanceUnit);
    const quantity = customUnit.quantity && roundToTwoDecimalPlaces(distance);
    return {...draft, comment: {...draft.comment, customUnit: {...customUnit, distanceUnit, quantity}}};
}

/** A workspace that was deleted, or that the user is no longer in, takes no expense: this one is then for nobody yet. */
const isWithinReach = ({accountID, reportID}: TransactionParticipant) =>
    !!accountID || !reportID || (!!getReportOrDraftReport(reportID) && !isReportArchived(reportID));

/** A draft as it will be sent: what the user has not chosen follows from its rates and its workspace. */
export function completeDraft(stored: Transaction, policy: Policy | undefined): Transaction {
    const draft = withPlacedTag(countInUnitOfRate(withRate(stored, policy), policy), policy?.id);
    const priced = {...draft, ...getPrice(draft, policy)};
    const taxCode = isTaxTracked(policy, draft) ? draft.taxCode || getDefaultTaxCode(policy, priced) : undefined;
    // What is only tracked has the codes of the user's workspace too
    const isForWorkspace = draft.participants?.some(
        ({isPolicyExpenseChat, reportID}) => isPolicyExpenseChat || isSelfDM(getReportOrDraftReport(reportID)),
    );
    const unit = isForWorkspace && isDistanceRequest(draft) ? getDistanceRateCustomUnit(policy) : undefined;
    return {
        ...priced,
        participants: draft.participants?.filter(isWithinReach),
        category: draft.category || getUsualCategory(policy, unit),
        billable: policy?.disabledFields?.defaultBillable === false && (draft.billable ?? isBillableByDefault(policy)),
        reimbursable: getFixedReimbursable(policy) ?? draft.reimbursable ?? isReimbursableByDefault(policy),
        taxCode,
        taxAmount: taxCode ? (draft.taxAmount ?? getTaxOf(policy, priced, taxCode, priced.amount, priced.currency)) : undefined,
    };
}
