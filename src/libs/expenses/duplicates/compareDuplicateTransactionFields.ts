import {uniq, uniqBy} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    getBillable,
    getCategory,
    getDescription,
    getMerchant,
    getReimbursable,
    getTag,
    getTaxCode,
    isCardTransaction,
    isDistanceRequest,
    removeSettledAndApprovedTransactions,
} from '@src/libs/expenses/TransactionUtils';
import type {MaybeTransaction} from '@src/libs/expenses/TransactionUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {getPolicy, getTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {ReviewDuplicates, Transaction, TransactionComment} from '@src/types/lodex/expenses/Transaction';

export type DuplicateField = (typeof CONST.REVIEW_DUPLICATES_ORDER)[number];

export interface DuplicateComparison {
    /** What all expenses agree on. */
    keep: Pick<ReviewDuplicates, DuplicateField | 'comment'>;
    /** What the user has to choose from, in the order of the review. */
    change: {
        merchant?: string[];
        category?: string[];
        tag?: string[];
        description?: TransactionComment[];
        taxCode?: string[];
        billable?: boolean[];
        reimbursable?: boolean[];
    };
}

const isKept = ({pendingAction}: {pendingAction?: PendingAction | null}) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

/** Those of the values that the workspace still offers, in its order, and last "none" if an expense has none. */
function getOffered(values: string[], codes: Array<{name: string; enabled: boolean; pendingAction?: PendingAction | null}>): string[] {
    const names = codes.filter((code) => code.enabled && isKept(code) && values.includes(code.name)).map(({name}) => name);
    return values.includes('') ? [...names, ''] : names;
}

/** Tells, field by field, what a group of like expenses agrees on and where the user must choose. Approved and paid ones have no say. */
export function compareDuplicateTransactionFields(
    reviewed: MaybeTransaction,
    duplicates: readonly MaybeTransaction[] | undefined,
    reportID: string | undefined,
    selectedTransactionID?: string,
    policyCategories?: PolicyCategories,
): DuplicateComparison {
    const {keep, change}: DuplicateComparison = {keep: {}, change: {}};
    if (!reviewed?.transactionID || !reportID) {
        return {keep, change};
    }
    const group = removeSettledAndApprovedTransactions([reviewed, ...(duplicates ?? [])]);
    if (selectedTransactionID) {
        keep.comment = group.find(({transactionID}) => transactionID === selectedTransactionID)?.comment ?? {};
    }
    const policy = getPolicy(getReport(reportID)?.policyID);
    const tagLists = getTagLists(Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policy?.id}`));
    const isMultiLevel = tagLists.length > 1;

    /** A field that differs, but leaves fewer than two choices, is neither kept nor asked for. */
    function compare<Value, Choice>(
        field: DuplicateField,
        read: (expense: Transaction) => Value,
        getChoices: (values: Value[]) => Choice[],
    ) {
        const values = uniq(group.map(read));
        const choices = getChoices(values);
        if (values.length === 1) {
            Object.assign(keep, {[field]: values[0]});
        } else if (choices.length > 1) {
            Object.assign(change, {[field]: choices});
        }
    }
    const all = <Value>(values: Value[]) => values;

    // That of a drive follows from its own way and rate
    compare('merchant', (expense) => getMerchant(isDistanceRequest(reviewed) ? reviewed : expense), all);
    compare('category', getCategory, (values) =>
        policy?.areCategoriesEnabled ? getOffered(values, Object.values(policyCategories ?? {})) : [],
    );
    if (isMultiLevel) {
        compare('tag', (expense) => getTag(policy?.areTagsEnabled ? expense : group[0]), all);
    } else {
        compare(
            'tag',
            (expense) => getTag(expense),
            (values) => (policy?.areTagsEnabled ? getOffered(values, Object.values(tagLists[0]?.tags ?? {})) : []),
        );
    }
    compare('description', getDescription, () => uniqBy(group, getDescription).map(({comment}) => comment ?? {}));
    compare('taxCode', getTaxCode, (codes) =>
        codes.filter((code) => {
            const tax = policy?.taxRates?.taxes[code];
            return !!tax?.name && !tax.isDisabled && isKept(tax);
        }),
    );
    compare('billable', getBillable, all);
    // Whoever pays the card has paid its charge, whatever was typed of it.
    compare('reimbursable', (expense) => getReimbursable(isCardTransaction(reviewed) ? reviewed : expense), all);
    return {keep, change};
}
