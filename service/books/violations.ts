import {isEqual} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {CustomUnit, Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTag, PolicyTagList, PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolation, TransactionViolationData, ViolationName} from '@src/types/lodex/expenses/TransactionViolation';
import type {World} from '../store/World';
import {convert, formatAmount} from './money';
import {
    amountOf,
    currencyOf,
    dayBy,
    dayOf,
    dayToldTo,
    isCardCharge,
    isHeld,
    isUndecided,
    isUnfinished,
    policyOf,
    priceOfDrive,
    stored,
    violationsOf,
    levelsOf,
    ownExpenseOf,
    type Books,
} from './records';

const {VIOLATIONS, VIOLATION_TYPES} = CONST;
const DAY = 24 * 60 * 60 * 1000;
/** Somewhere on earth it is this much later than in UTC, and that day is no future for who lives there. */
const LATEST_ZONE = 14 * 60 * 60 * 1000;

/** Violations that come from an event or from outside. No rule here gives them, so none takes them away. */
const KEPT = new Set<ViolationName>([VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE, VIOLATIONS.RTER, VIOLATIONS.CUSTOM_RULES]);

type Found = Array<TransactionViolation | false | undefined>;

interface Workspace {
    policy: Omit<Policy, 'role'>;
    categories: PolicyCategories;
    tagLists: PolicyTagLists;
    /** Until that day of its submitter's the expense grows older: the one on which it was handed in, or today. */
    end: number;
    /** A rate has given its amount, or that of the expense from which it was split. */
    isMeasured: boolean;
}

const violation = (name: ViolationName, data?: TransactionViolationData): TransactionViolation => ({
    name,
    type: VIOLATION_TYPES.VIOLATION,
    showInReview: true,
    ...(data && {data}),
});

const spentOn = (expense: Transaction, currency: string) => -convert(amountOf(expense), currencyOf(expense), currency);
const isLimit = (limit: number | null | undefined): limit is number =>
    typeof limit === 'number' && limit !== CONST.DISABLED_MAX_EXPENSE_VALUE;

/** Nobody can be asked to choose where nothing is enabled. */
const offersChoice = (codes: PolicyCategories | PolicyTagList['tags']) => Object.values(codes).some(({enabled}) => enabled);

function checkCategory({category}: Transaction, {policy, categories}: Workspace): Found {
    if (!policy.areCategoriesEnabled || !policy.requiresCategory) {
        return [];
    }
    return [
        category
            ? !categories[category]?.enabled && violation(VIOLATIONS.CATEGORY_OUT_OF_POLICY)
            : offersChoice(categories) && violation(VIOLATIONS.MISSING_CATEGORY),
    ];
}

function checkTags({tag = ''}: Transaction, {policy, tagLists}: Workspace): Found {
    const lists = Object.values(tagLists).sort((one, other) => one.orderWeight - other.orderWeight);
    const [only] = lists;
    if (!policy.areTagsEnabled || !policy.requiresTag || !only) {
        return [];
    }
    if (lists.length === 1) {
        const data = {tagName: only.name};
        return [
            tag
                ? !only.tags[tag]?.enabled && violation(VIOLATIONS.TAG_OUT_OF_POLICY, data)
                : offersChoice(only.tags) && violation(VIOLATIONS.MISSING_TAG, data),
        ];
    }
    const levels = levelsOf(tag);
    const isOffered = ({enabled, parentTags}: PolicyTag, level: number) =>
        enabled && parentTags?.includes(levels.slice(0, level).join(':')) !== false;
    // Where nothing can be chosen below the chosen tag, nothing is missing
    const errorIndexes = lists.flatMap(({required, tags}, level) =>
        required && !levels[level] && Object.values(tags).some((one) => isOffered(one, level)) ? [level] : [],
    );
    const tagListIndex = lists.findIndex(({tags}, level) => {
        const chosen = tags[levels[level] ?? ''];
        return levels[level] && !(chosen && isOffered(chosen, level));
    });
    const stale = lists[tagListIndex];
    const isDependent = lists.some(({tags}) => Object.values(tags).some(({parentTags}) => parentTags));
    return [
        errorIndexes.length
            ? violation(isDependent ? VIOLATIONS.ALL_TAG_LEVELS_REQUIRED : VIOLATIONS.SOME_TAG_LEVELS_REQUIRED, {errorIndexes})
            : stale && violation(VIOLATIONS.TAG_OUT_OF_POLICY, {tagName: stale.name, tagListIndex}),
    ];
}

/** A drive from another workspace can have a price that its rate does not have here: a copy has the rate IDs of its original. */
function isPricedElsewhere(expense: Transaction, {id, customUnits = {}, outputCurrency}: Workspace['policy']): boolean {
    const {policyID, customUnitRateID = ''} = expense.comment?.customUnit ?? {};
    const {rates = {}, attributes} = Object.values(customUnits).find((unit) => unit.rates[customUnitRateID]) ?? {};
    const {rate, currency = outputCurrency} = rates[customUnitRateID] ?? {};
    const price = priceOfDrive(expense);
    return !!policyID && policyID !== id && !!price && !isEqual(price, {rate, currency, unit: attributes?.unit ?? 'mi'});
}

function checkRates(expense: Transaction, {policy}: Workspace): Found {
    const {taxCode, comment} = expense;
    const {customUnitRateID: rateID, subRates = []} = comment?.customUnit ?? {};
    const tax = policy.taxRates?.taxes[taxCode ?? ''];
    // One that is switched off still holds for what was driven before
    const hasRate = ({rates}: CustomUnit) =>
        !!rates[rateID ?? ''] && subRates.every(({id}) => rates[rateID ?? '']?.subRates?.some((known) => known.id === id));
    return [
        !!rateID &&
            (!Object.values(policy.customUnits ?? {}).some(hasRate) || isPricedElsewhere(expense, policy)) &&
            violation(VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY),
        !!taxCode &&
            !!policy.tax?.trackingEnabled &&
            (!tax || !!tax.isDisabled) &&
            violation(VIOLATIONS.TAX_OUT_OF_POLICY, {taxName: policy.taxRates?.name}),
    ];
}

function checkRules(expense: Transaction, {policy, categories, end, isMeasured}: Workspace, sameReport: Transaction[]): Found {
    if (policy.type !== CONST.POLICY.TYPE.CORPORATE) {
        return [];
    }
    const {outputCurrency: currency, maxExpenseAge: maxAge} = policy;
    // An expense from before categories were switched off still has one, whose rules no page shows any more
    const category = policy.areCategoriesEnabled === false ? undefined : categories[expense.category ?? ''];
    const day = Date.parse(dayOf(expense));
    const isFuture = day > Date.now() + LATEST_ZONE && violation(VIOLATIONS.FUTURE_DATE);
    if (!policy.areRulesEnabled) {
        return [isFuture];
    }
    const spent = spentOn(expense, currency);
    const over = (name: ViolationName, limit: number | null | undefined, amount: number, data?: TransactionViolationData) =>
        isLimit(limit) &&
        amount > limit &&
        violation(name, limit > 0 ? {formattedLimit: formatAmount(limit, currency), ...data} : undefined);
    const needsNoReceipt = !!expense.receipt?.source || !!expense.hasEReceipt || isMeasured;
    const hasOwnReceiptLimit = typeof category?.maxAmountNoReceipt === 'number';
    const perPerson = (one: Transaction) => spentOn(one, currency) / (one.comment?.attendees?.length || 1);
    // An older name for what the category comes to on the whole report
    const isTotal = category?.expenseLimitType === CONST.POLICY.EXPENSE_LIMIT_TYPES.DAILY;
    const getTotal = () => sameReport.reduce((sum, other) => sum + (other.category === expense.category ? perPerson(other) : 0), 0);
    const prohibitedExpenseRule = expense.receipt?.goods?.filter((kind) => policy.prohibitedExpenses?.[kind]);
    return [
        isFuture,
        !!prohibitedExpenseRule?.length && violation(VIOLATIONS.PROHIBITED_EXPENSE, {prohibitedExpenseRule}),
        isLimit(maxAge) && end - day > maxAge * DAY && violation(VIOLATIONS.MAX_AGE, {maxAge}),
        !needsNoReceipt &&
            (hasOwnReceiptLimit
                ? over(VIOLATIONS.RECEIPT_REQUIRED, category.maxAmountNoReceipt, spent, {category: category.name})
                : over(VIOLATIONS.RECEIPT_REQUIRED, policy.maxExpenseAmountNoReceipt, spent)),
        // A largest amount of 0 is none, as its field shows it
        category?.maxExpenseAmount && isLimit(category.maxExpenseAmount)
            ? over(
                  VIOLATIONS.OVER_CATEGORY_LIMIT,
                  category.maxExpenseAmount,
                  isTotal ? getTotal() : perPerson(expense),
                  isTotal ? {isTotal} : undefined,
              )
            : over(VIOLATIONS.OVER_LIMIT, policy.maxExpenseAmount || undefined, perPerson(expense)),
        category?.areCommentsRequired && !expense.comment?.comment && violation(VIOLATIONS.MISSING_COMMENT),
    ];
}

/**
 * Says where an expense differs from what a scan has read. That may be a correction, so it is for the approver to judge. The amount and day
 * of a card's charge come from the bank.
 */
function checkReceipt(expense: Transaction): Found {
    const {read} = expense.receipt ?? {};
    if (!read || isCardCharge(expense)) {
        return [];
    }
    const excess = spentOn(expense, read.currency) / read.amount - 1;
    const data = {type: CONST.MODIFIED_AMOUNT_VIOLATION_DATA.SCANWISE, displayPercentVariance: Math.round(excess * 100)};
    return [
        excess > 0 && {...violation(VIOLATIONS.MODIFIED_AMOUNT, data), type: VIOLATION_TYPES.WARNING},
        !!read.created && read.created !== dayOf(expense) && {...violation(VIOLATIONS.MODIFIED_DATE), type: VIOLATION_TYPES.WARNING},
    ];
}

const noteOf = ({comment}: Transaction) => `duplicateHold_${comment?.hold ?? ''}`;

/** What is held as a duplicate of a kept expense needs no other look while that hold lasts, and is flagged again after it. */
export const noteDuplicateHold = ({change}: Books, expense: Transaction) => change.note(noteOf(expense), isHeld(expense) || null);

const isReviewed = (world: World, expense: Transaction) =>
    !!expense.comment?.dismissedViolations?.[VIOLATIONS.DUPLICATED_TRANSACTION] || world.vault.read('service', noteOf(expense)) === true;

/** A booking that a card has paid can come again as that card's charge, but a bank brings nothing twice. */
const isFromBank = (expense: Transaction) => !!expense.cardID && isCardCharge(expense);

const bookingOf = ({receipt}: Transaction) => receipt?.reservationList?.[0]?.reservationID;

/** Where a drive led, since an address can be written in several ways. One whose length was typed has no stops. */
const wayOf = ({comment}: Transaction) =>
    Object.values(comment?.waypoints ?? {})
        .map(({lat, lng}) => `${lat} ${lng}`)
        .join();

/**
 * Parts of one split, bookings, charges of a bank, drives there and back, and expenses that somebody has looked at together, may be alike
 * without being the same expense twice.
 */
function checkDuplicates(world: World, expense: Transaction, {sameDay, settled}: Pick<Circumstances, 'sameDay' | 'settled'>): Found {
    const original = expense.comment?.originalTransactionID;
    // Nobody looks at a settled one again, so there it takes only the review of this one
    const open = isReviewed(world, expense) ? sameDay.filter((other) => !isReviewed(world, other)) : [...sameDay, ...settled];
    const duplicates = open
        .filter((other) => amountOf(other) === amountOf(expense) && currencyOf(other) === currencyOf(expense))
        .filter((other) => other.transactionID !== expense.transactionID && !isUnfinished(other))
        .filter((other) => !original || other.comment?.originalTransactionID !== original)
        .filter((other) => !isFromBank(expense) || !isFromBank(other))
        .filter((other) => !bookingOf(expense) || !bookingOf(other) || bookingOf(other) === bookingOf(expense))
        .filter((other) => !wayOf(expense) || !wayOf(other) || wayOf(other) === wayOf(expense))
        .map(({transactionID}) => transactionID);
    return [
        !!amountOf(expense) &&
            duplicates.length > 0 && {...violation(VIOLATIONS.DUPLICATED_TRANSACTION, {duplicates}), type: VIOLATION_TYPES.WARNING},
    ];
}

interface Circumstances {
    /** All that is on its report. */
    sameReport: Transaction[];
    /** Whatever its submitter has waiting in the workspace for that day. */
    sameDay: Transaction[];
    /** What was approved or paid of that. */
    settled: Transaction[];
    /** The expense is new or has changed. */
    isTouched: boolean;
}

/** The rules that an expense breaks. */
export function findViolations(
    world: World,
    report: Report,
    expense: Transaction,
    {sameReport, sameDay, settled, isTouched}: Circumstances,
): TransactionViolation[] {
    const known = violationsOf(world, expense.transactionID);
    const hold = isHeld(expense) && violation(VIOLATIONS.HOLD);
    const isDecided = !isUndecided(report);
    if (isDecided && !isTouched) {
        // What the approver saw stays on record, whatever the rules become.
        const seen = known.filter(({name}) => name !== VIOLATIONS.HOLD && name !== VIOLATIONS.DUPLICATED_TRANSACTION);
        return hold ? [...seen, hold] : seen;
    }
    // Also once the receipt is deleted: the amount is still to be typed, or to be read from another one
    const hasFailedScan =
        !amountOf(expense) &&
        !isUnfinished(expense) &&
        (expense.receipt?.state === CONST.IOU.RECEIPT_STATE.SCAN_FAILED || known.some(({name}) => name === VIOLATIONS.SCANWISE_FAILED));
    const found: Found = [...known.filter(({name}) => KEPT.has(name)), hold, hasFailedScan && violation(VIOLATIONS.SCANWISE_FAILED)];
    const policy = report.type === CONST.REPORT.TYPE.EXPENSE ? policyOf(world, report.policyID) : undefined;
    if (policy && !isUnfinished(expense)) {
        // What is submitted from the start has no day of its own for it, and any report can get expenses later
        const {statusNum, created = '', submitted = created} = report;
        const whole = ownExpenseOf(world, report.ownerAccountID ?? 0, expense.comment?.originalTransactionID ?? '');
        const handedIn = !!statusNum && [submitted, expense.inserted ?? ''].sort().at(-1);
        const workspace: Workspace = {
            policy,
            categories: stored(world, `${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${policy.id}`) ?? {},
            tagLists: stored(world, `${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policy.id}`) ?? {},
            end: Date.parse(handedIn ? dayToldTo(world, report.ownerAccountID, handedIn) : dayBy(world, report.ownerAccountID)),
            isMeasured: !!(expense.comment?.customUnit ?? whole?.comment?.customUnit),
        };
        found.push(
            ...[checkReceipt, checkCategory, checkTags, checkRates].flatMap((check) => check(expense, workspace)),
            ...checkRules(expense, workspace, sameReport),
            ...(isDecided ? [] : checkDuplicates(world, expense, {sameDay, settled})),
        );
    }
    return found.filter((entry) => !!entry);
}
