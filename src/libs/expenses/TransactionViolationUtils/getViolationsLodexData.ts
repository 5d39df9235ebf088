import {differenceInCalendarDays, parseISO} from 'date-fns';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {
    getAmount,
    getCurrency,
    getDescription,
    getFormattedCreated,
    getRateID,
    getTagArrayFromName,
    getTransaction,
    hasReceipt,
    isAmountMissing,
    isCategoryMissing,
    isDistanceRequest,
    isPendingCardTransaction,
    isPerDiemRequest,
    isReceiptBeingScanned,
} from '@src/libs/expenses/TransactionUtils';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import {readDBTime} from '@src/libs/formats/databaseTime';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getReport} from '@src/libs/reports/ReportUtils/store';
import {findRenamed, getDistanceRateCustomUnit, getTagLists, getTagsBelow, hasEnabledOptions} from '@src/libs/workspaces/PolicyUtils';
import {writeLimit} from './limits';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagList, PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {
    TransactionViolation,
    TransactionViolationData,
    TransactionViolations,
    ViolationName,
} from '@src/types/lodex/expenses/TransactionViolation';

const {VIOLATIONS} = CONST;
/** Somewhere on earth it is this much later than in UTC, and that day is no future for who lives there. */
const LATEST_ZONE = 14 * 60 * 60 * 1000;

interface Subject {
    transaction: Transaction;
    known: TransactionViolations;
    policy: Policy;
    tagLists: PolicyTagList[];
    categories: PolicyCategories;
    tagsDependOnEachOther: boolean;
}

/** One group of rules: the names that it decides, and those of them that an expense breaks; nothing where the client can't tell. */
interface Check {
    names: ViolationName[];
    find: (subject: Subject) => TransactionViolations | undefined;
}

const broken = (name: ViolationName, data?: TransactionViolationData): TransactionViolation => ({
    name,
    type: CONST.VIOLATION_TYPES.VIOLATION,
    showInReview: true,
    ...(data && {data}),
});

const isOffered = (code: {enabled: boolean; pendingAction?: string | null} | undefined) =>
    !!code?.enabled && code.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
const isCorporate = ({type}: Policy) => type === CONST.POLICY.TYPE.CORPORATE;
const hasRules = (policy: Policy) => isCorporate(policy) && policy.areRulesEnabled !== false;
const isLimit = (limit: number | null | undefined): limit is number =>
    typeof limit === 'number' && limit !== CONST.DISABLED_MAX_EXPENSE_VALUE;
/** Once categories are switched off, those that expenses still have set no rules any more. */
const getOwnCategory = ({transaction, policy, categories}: Subject) =>
    policy.areCategoriesEnabled === false ? undefined : findRenamed(categories, transaction.category ?? '');

function findCategory(subject: Subject): TransactionViolations {
    const {transaction, policy, categories} = subject;
    if (!policy.requiresCategory || policy.areCategoriesEnabled === false) {
        return [];
    }
    if (isOffered(getOwnCategory(subject))) {
        return [];
    }
    if (isCategoryMissing(transaction.category)) {
        return hasEnabledOptions(categories) ? [broken(VIOLATIONS.MISSING_CATEGORY)] : [];
    }
    return [broken(VIOLATIONS.CATEGORY_OUT_OF_POLICY)];
}

function findTags({transaction: {tag = ''}, policy, tagLists, tagsDependOnEachOther}: Subject): TransactionViolations {
    const [only] = tagLists;
    if (!policy.requiresTag || policy.areTagsEnabled === false || !only) {
        return [];
    }
    const isOneLevel = tagLists.length === 1;
    const chosen = isOneLevel ? [tag] : getTagArrayFromName(tag);
    const errorIndexes = tagLists.flatMap(({required, tags}, index) =>
        !chosen[index] && (isOneLevel || required) && hasEnabledOptions(getTagsBelow(tags, chosen.slice(0, index))) ? [index] : [],
    );
    if (errorIndexes.length > 0) {
        const {ALL_TAG_LEVELS_REQUIRED, MISSING_TAG, SOME_TAG_LEVELS_REQUIRED} = VIOLATIONS;
        return isOneLevel
            ? [broken(MISSING_TAG, {tagName: only.name})]
            : [broken(tagsDependOnEachOther ? ALL_TAG_LEVELS_REQUIRED : SOME_TAG_LEVELS_REQUIRED, {errorIndexes})];
    }
    const tagListIndex = tagLists.findIndex(({tags}, index) => chosen[index] && !isOffered(findRenamed(tags, chosen[index])));
    const outdated = tagLists[tagListIndex];
    return outdated ? [broken(VIOLATIONS.TAG_OUT_OF_POLICY, {tagName: outdated.name, tagListIndex})] : [];
}

function findLimits(subject: Subject): TransactionViolations {
    const {transaction, known, policy} = subject;
    if (!hasRules(policy)) {
        return [];
    }
    // Only expense reports are checked, and theirs may still be about to begin. Limits are in the workspace's currency
    const amount = convertCurrency(getAmount(transaction, true), getCurrency(transaction), policy.outputCurrency ?? '');
    const perPerson = amount / Math.max(1, transaction.comment?.attendees?.length ?? 0);
    const category = getOwnCategory(subject);
    const describe = (limit: number) => ({formattedLimit: writeLimit(limit, policy.outputCurrency)});
    const found: TransactionViolations = [];

    const hasOwnReceiptRule = typeof category?.maxAmountNoReceipt === 'number';
    const receiptLimit = category?.maxAmountNoReceipt ?? policy.maxExpenseAmountNoReceipt;
    // A drive or a trip has none, whole or in parts
    const whole = getTransaction(transaction.comment?.originalTransactionID);
    const isMeasured = [transaction, whole].some((expense) => isDistanceRequest(expense) || isPerDiemRequest(expense));
    const needsNoReceipt = hasReceipt(transaction) || isMeasured;
    if (isLimit(receiptLimit) && amount > receiptLimit && !needsNoReceipt) {
        const data = receiptLimit > 0 ? {...describe(receiptLimit), ...(hasOwnReceiptRule && {category: category.name})} : undefined;
        found.push(broken(VIOLATIONS.RECEIPT_REQUIRED, data));
    }

    // A largest amount of 0 is none, as its field shows it
    if (category?.maxExpenseAmount && isLimit(category.maxExpenseAmount)) {
        if (category.expenseLimitType === CONST.POLICY.EXPENSE_LIMIT_TYPES.DAILY) {
            // Not that of the category which the expense had before
            const {formattedLimit} = describe(category.maxExpenseAmount);
            found.push(
                ...known.filter(({name, data}) => name === VIOLATIONS.OVER_CATEGORY_LIMIT && data?.formattedLimit === formattedLimit),
            );
        } else if (perPerson > category.maxExpenseAmount) {
            found.push(broken(VIOLATIONS.OVER_CATEGORY_LIMIT, describe(category.maxExpenseAmount)));
        }
    } else if (policy.maxExpenseAmount && isLimit(policy.maxExpenseAmount) && perPerson > policy.maxExpenseAmount) {
        found.push(broken(VIOLATIONS.OVER_LIMIT, describe(policy.maxExpenseAmount)));
    }
    return found;
}

/** Until that day an expense grows older: the one on which it was handed in, or today. */
function getLastDay({reportID, inserted = ''}: Transaction): Date {
    const report = getReport(reportID);
    // What is submitted from the start has no day of its own for it, and any report can get expenses later
    const {statusNum, created = '', submitted = created} = report ?? {};
    const handedIn = submitted > inserted ? submitted : inserted;
    const end = (statusNum && handedIn) || DateUtils.getDBTime();
    return DateUtils.isWholeDay(end) ? parseISO(end) : readDBTime(end);
}

function findDate({transaction, policy}: Subject): TransactionViolations {
    const created = getFormattedCreated(transaction);
    const isInFuture = Date.parse(created) > Date.now() + LATEST_ZONE;
    const {maxExpenseAge: maxAge} = policy;
    const isTooOld = hasRules(policy) && isLimit(maxAge) && differenceInCalendarDays(getLastDay(transaction), parseISO(created)) > maxAge;
    return [
        ...(isCorporate(policy) && isInFuture ? [broken(VIOLATIONS.FUTURE_DATE)] : []),
        ...(isTooOld ? [broken(VIOLATIONS.MAX_AGE, {maxAge})] : []),
    ];
}

function findComment(subject: Subject): TransactionViolations {
    const isRequired = hasRules(subject.policy) && getOwnCategory(subject)?.areCommentsRequired;
    return isRequired && !getDescription(subject.transaction) ? [broken(VIOLATIONS.MISSING_COMMENT)] : [];
}

function findTax({transaction: {taxCode}, policy}: Subject): TransactionViolations {
    if (!taxCode || !policy.tax?.trackingEnabled) {
        return [];
    }
    const tax = findRenamed(policy.taxRates?.taxes, taxCode);
    const isValid = !!tax && isOffered({enabled: !tax.isDisabled, pendingAction: tax.pendingAction});
    return isValid ? [] : [broken(VIOLATIONS.TAX_OUT_OF_POLICY, {taxName: policy.taxRates?.name})];
}

/** A rate that is switched off still holds for the drives that have it: only new ones can't choose it. */
function findRate({transaction, policy}: Subject): TransactionViolations | undefined {
    const rateID = getRateID(transaction);
    if (!isDistanceRequest(transaction) || !rateID) {
        return undefined;
    }
    const rate = getDistanceRateCustomUnit(policy)?.rates[rateID];
    const isThere = !!rate && rate.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    const isValid = isThere && !DistanceRequestUtils.isPricedElsewhere({transaction, policy});
    return isValid ? [] : [broken(VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY)];
}

const CHECKS: Check[] = [
    {names: [VIOLATIONS.MISSING_CATEGORY, VIOLATIONS.CATEGORY_OUT_OF_POLICY], find: findCategory},
    {
        names: [
            VIOLATIONS.MISSING_TAG,
            VIOLATIONS.TAG_OUT_OF_POLICY,
            VIOLATIONS.SOME_TAG_LEVELS_REQUIRED,
            VIOLATIONS.ALL_TAG_LEVELS_REQUIRED,
        ],
        find: findTags,
    },
    {names: [VIOLATIONS.RECEIPT_REQUIRED, VIOLATIONS.OVER_LIMIT, VIOLATIONS.OVER_CATEGORY_LIMIT], find: findLimits},
    {names: [VIOLATIONS.FUTURE_DATE, VIOLATIONS.MAX_AGE], find: findDate},
    {names: [VIOLATIONS.MISSING_COMMENT], find: findComment},
    {names: [VIOLATIONS.TAX_OUT_OF_POLICY], find: findTax},
    {names: [VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY], find: findRate},
    // A failed scan is mended by typing the amount, or by another receipt.
    {names: [VIOLATIONS.SCANWISE_FAILED], find: ({transaction}) => (isAmountMissing(transaction) ? undefined : [])},
];

/**
 * The store update with an expense's violations after a change to it or to its workspace.
 * What only the service can know (duplicates, holds, totals of a category, card matches) stays as it is.
 */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getViolationsLodexData(
    transaction: Transaction,
    violations: TransactionViolations | null | undefined,
    policy: Policy,
    policyTagList: PolicyTagLists | null | undefined,
    policyCategories: PolicyCategories | null | undefined,
    tagsDependOnEachOther = false,
    isInvoiceExpense = false,
) {
    const subject = {
        transaction,
        known: violations ?? [],
        policy,
        tagLists: getTagLists(policyTagList ?? {}),
        categories: policyCategories ?? {},
        tagsDependOnEachOther,
    };
    // What a scan or the bank has yet to complete is checked after that
    const isUnchecked = isInvoiceExpense || isReceiptBeingScanned(transaction) || isPendingCardTransaction(transaction);
    let value = violations ?? [];
    for (const {names, find} of CHECKS) {
        const found = isUnchecked ? [] : find(subject);
        if (found) {
            value = [...value.filter(({name}) => !names.includes(name)), ...found];
        }
    }
    return {lodexMethod: 'set', key: `${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transaction.transactionID}`, value} as const;
}
