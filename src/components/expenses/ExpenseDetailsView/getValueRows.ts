/*
 * Turns an expense, its report and its workspace into an ordered list of rows, each with a label,
 * a display value and the route of the step that edits it. getValueRows works out a few shared
 * facts first, then fills one entry per row name and flattens the result, dropping entries that
 * are false. A distance expense gets two rows from getDriveRows in place of the merchant, and
 * getTagRows gives one row per visible tag list. Much of the branching keeps values visible after
 * the user has lost the workspace or it has changed its settings. The display texts depend on the
 * sources and on a few lookups in shared libraries, among them the report that an expense names.
 */
import CONST from '@src/constants/CONST';
import {EXPENSE_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import ROUTES from '@src/constants/ROUTES';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import type {TagLevel, ViolationField} from '@src/libs/expenses/getViolationsOfField';
import {
    getMerchantToShow,
    getOriginalTransactionWithSplitInfo,
    getTagForDisplay,
    getTaxName,
    hasMissingScanFields,
    hasRoute,
    isAmountMissing,
    isCardTransaction,
    isCreatedMissing,
    isDistanceRequest,
    isFetchingRoute,
    isManualDistanceRequest,
    isMerchantMissing,
    isPerDiemRequest,
    isScanning,
    isUnreported,
    listAttendees,
} from '@src/libs/expenses/TransactionUtils';
import type {SwitchField, TransactionDetails} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import type {translateLocal} from '@src/libs/formats/Localize';
import {getReport, getReportName, isExpenseReport, isInvoiceReport, isReportApproved, isSettled} from '@src/libs/reports/ReportUtils';
import {getTagListLabel, getTagLists, hasEnabledOptions, isCategoryMissing, tracksAttendees} from '@src/libs/workspaces/PolicyUtils';
import {getTagVisibility, hasEnabledTags} from '@src/libs/workspaces/TagOptionListUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Report} from '@src/types/lodex/reports/Report';
import type {PlainField, Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';

const {AMOUNT, DATE, DISTANCE, DISTANCE_RATE, REPORT, TAG, TAX_AMOUNT, TAX_RATE} = CONST.EDIT_REQUEST_FIELD;

/** Switches have rows of another kind. */
type RowName = Exclude<PlainField, SwitchField> | 'amount' | 'created' | 'taxCode' | 'taxAmount' | 'report';

export interface ValueRow {
    /** What decides whether the user may change it. */
    field: ValueOf<typeof CONST.EDIT_REQUEST_FIELD>;
    label: string;
    /**
     * Undefined when there is nothing to name, as for a tax rate that cannot be told from the
     * expense or its workspace.
     */
    value: string | undefined;
    /** The step that changes it. */
    getRoute: (action: string, iouType: string, transactionID: string, threadID: string) => string;
    /** Under which names the expense marks it as pending or refused. */
    marks: string[];
    /**
     * Rows without it, such as the tax amount, the attendees and the report, have no violations of
     * their own to look up.
     */
    violationField?: ViolationField;
    /**
     * Tells the rows of several tag lists apart, since they share the same field, mark and
     * violationField.
     */
    tagLevel?: TagLevel;
    /** Said in place of violations when a scan has left the value out. */
    missingText?: string;
}

/**
 * What the rows are made from. It is passed on whole to the helpers, so that they judge by the
 * same expense and workspace.
 */
interface RowSources {
    transaction: Transaction;
    /**
     * Has to be derived from the same transaction: amounts, category and attendees are read from
     * here, while the kind of expense, the tag and the tax rate are read from the transaction.
     */
    details: TransactionDetails;
    moneyReport: Report | undefined;
    /**
     * Undefined is read as a workspace that the user no longer has: together with an expense
     * report it switches on the fallbacks for tags, tax and attendees.
     */
    policy: Policy | undefined;
    categories: PolicyCategories | undefined;
    tags: PolicyTagLists | undefined;
    /** The expense is on no report, and could be given a workspace's category. */
    canCategorize: boolean;
    /**
     * Handed in instead of imported, so that the caller decides the language and a test can pass a
     * function that returns its key.
     */
    translate: typeof translateLocal;
}

/**
 * Joins the parts that apply and drops the false ones, for example "Amount • Cash • Approved".
 * Settled is asked before approved, so a report that is both shows as settled alone.
 */
function getAmountLabel({transaction, details, moneyReport, translate}: RowSources): string {
    const {originalAmount, originalCurrency, currency} = details;
    const isCard = isCardTransaction(transaction);
    // Distance and per diem expenses name neither card nor cash. The original amount shows if it
    // is above zero and in another currency, so a card purchase of 10 EUR billed in USD adds it,
    // and one made in USD does not.
    return [
        translate('iou.amount'),
        !isDistanceRequest(transaction) && !isPerDiemRequest(transaction) && translate(isCard ? 'iou.card' : 'iou.cash'),
        originalAmount > 0 &&
            originalCurrency !== currency &&
            `${translate('iou.original')} ${convertToDisplayString(originalAmount, originalCurrency)}`,
        getOriginalTransactionWithSplitInfo(transaction).isExpenseSplit && translate('iou.splitKind'),
        isSettled(moneyReport) ? translate('iou.settledTallivo') : isReportApproved(moneyReport) && translate('iou.approved'),
    ]
        .filter(Boolean)
        .join(' • ');
}

/**
 * Gives the distance and the rate of a drive, which stand where other expenses have their
 * merchant.
 */
function getDriveRows({transaction, policy, translate}: RowSources): ValueRow[] {
    // The unit found here serves both rows, so that the distance and a rate worked out from the
    // workspace agree.
    const {unit, rate, currency} = DistanceRequestUtils.getRate({transaction, policy});
    const meters = DistanceRequestUtils.getDistanceInMeters(transaction, unit);
    // The rate that the amount came from stands in the merchant, also when it has changed since or is gone with its workspace
    const [, ownRate = ''] = getMerchantToShow(transaction).split(` ${CONST.DISTANCE_MERCHANT_SEPARATOR} `);
    // A rate needs a digit and then a slash with a unit at the end: "$0.70 / mi" passes,
    // "Norrland" does not. When no rate is known, whatever follows the separator is taken, and if
    // that is empty the value falls through to getRateForDisplay.
    const namesRate = rate === undefined || /\d.* \/ \w+$/.test(ownRate);
    // A distance that was typed in is edited in another step than one that comes from waypoints.
    const step = isManualDistanceRequest(transaction) ? ROUTES.MONEY_REQUEST_STEP_DISTANCE_MANUAL : ROUTES.MONEY_REQUEST_STEP_DISTANCE;
    return [
        {
            field: DISTANCE,
            label: translate('common.distance'),
            value: DistanceRequestUtils.getDistanceForDisplay(hasRoute(transaction, true), meters, unit, translate),
            getRoute: step.getRoute,
            marks: ['waypoints', 'distance', 'route'],
        },
        {
            field: DISTANCE_RATE,
            label: translate('common.rate'),
            value: (namesRate && ownRate) || DistanceRequestUtils.getRateForDisplay(unit, rate, currency, translate),
            getRoute: ROUTES.MONEY_REQUEST_STEP_DISTANCE_RATE.getRoute,
            marks: ['customUnitRateID'],
            violationField: 'customUnitRateID',
        },
    ];
}

function getTagRows({transaction, moneyReport, policy, tags, translate}: RowSources): ValueRow[] {
    // Empty both when the workspace has no tag lists and when the user has lost it; the next check
    // tells the two apart.
    const known = getTagLists(tags);
    // Whoever has left the workspace has its lists no more, but still sees what was chosen
    const hasLostLists = known.length === 0 && !policy && isExpenseReport(moneyReport);
    // The unnamed list makes room for a single row. With one list no level is asked for, so the
    // tag "North:Paper" shows whole, as "North, Paper".
    const lists = hasLostLists ? [{name: ''}] : known;
    // A tag that is already set counts even after the workspace has turned tags off; without one,
    // the workspace must have tags on and at least one enabled.
    const shouldShowTags = !!transaction.tag || (!!policy?.areTagsEnabled && hasEnabledTags(known));
    const visibility = getTagVisibility({shouldShowTags, policy, policyTags: tags, transaction});
    // The rows are filtered after they are mapped, so the index still matches the list's place in
    // visibility. Filtering first would shift the levels and send a row to the step of another
    // list.
    return lists
        .map(({name}, level): ValueRow => ({
            field: TAG,
            label: getTagListLabel(name, translate),
            value: getTagForDisplay(transaction, lists.length > 1 ? level : undefined),
            // The level goes between the type and the IDs here, so this route cannot be passed on
            // directly as the other steps' getRoute are.
            getRoute: (action, iouType, ...ids) => ROUTES.MONEY_REQUEST_STEP_TAG.getRoute(action, iouType, level, ...ids),
            marks: ['tag'],
            violationField: 'tag',
            tagLevel: {tagListIndex: level, tagListName: name},
        }))
        .filter((_row, level) => (hasLostLists ? shouldShowTags : visibility[level]?.shouldShow));
}

/** The values of an expense in the order in which they show, as far as its kind and its workspace have them. */
export function getValueRows(sources: RowSources): ValueRow[] {
    const {transaction, details, moneyReport, policy, categories, canCategorize, translate} = sources;
    const {amount, currency, category, created, postedDate, attendees} = details;
    // While the receipt is being read, this text replaces the amount even if there is one, but
    // fills in for the merchant only when that is empty.
    const scanningText = isScanning(transaction) ? translate('iou.receiptStatusTitle') : undefined;
    // Gates the texts for a missing amount, merchant and date. The merchant's also needs an
    // expense report, so an expense between friends is not told that it lacks one.
    const hasGaps = hasMissingScanFields(transaction);
    const isPerDiem = isPerDiemRequest(transaction);
    // A per diem has no tax rows from its workspace, and a drive has them only once it carries a
    // tax code.
    const hasTax = !!policy?.tax?.trackingEnabled && !isPerDiem && (!isDistanceRequest(transaction) || !!transaction.taxCode);
    const isOnWorkspace = isExpenseReport(moneyReport);
    // Whoever gets an invoice, or has left the workspace, has no tax rates of it, but still sees the tax
    const hasLostRates = !policy && !!(details.taxAmount || transaction.taxRate) && (isOnWorkspace || isInvoiceReport(moneyReport));
    // Nor do they know whether it asks who was present, and once its rules are off it asks no more. What was said stays, but that the
    // submitter was there needs no row of its own.
    const hasAttendees =
        tracksAttendees(policy) ||
        ((!policy || policy.isAttendeeTrackingEnabled) && attendees.some(({accountID}) => accountID !== moneyReport?.ownerAccountID));
    // An expense that is about to be merged may go to another report than the one it is on
    const holder = transaction.reportID === moneyReport?.reportID ? moneyReport : getReport(transaction.reportID);
    // Shared start of the rows whose mark is simply the name of the field; rows with other marks
    // spell everything out.
    const begin = (field: PlainField) => ({
        field: EXPENSE_FIELDS[field].right,
        label: translate(EXPENSE_FIELDS[field].label),
        marks: [field],
    });
    // An amount of zero is not final while the route is still being fetched, so it shows as
    // pending. An amount that is already there stays visible meanwhile.
    const shownAmount = isFetchingRoute(transaction) && !amount ? translate('iou.fieldPending') : convertToDisplayString(amount, currency);
    // The order of the keys is the order on the page, so moving an entry moves its row. The Record
    // type makes the compiler demand an entry for each name; a row that does not apply is false.
    // In the tax amount, the sign follows the amount, but a tax of zero is multiplied by 1, which
    // avoids a negative zero.
    const rows: Record<RowName, ValueRow | ValueRow[] | false> = {
        amount: {
            field: AMOUNT,
            label: getAmountLabel(sources),
            value: scanningText ?? shownAmount,
            getRoute: ROUTES.MONEY_REQUEST_STEP_AMOUNT.getRoute,
            marks: ['amount', 'currency'],
            violationField: 'amount',
            missingText: hasGaps && isAmountMissing(transaction) ? translate('iou.missingAmount') : undefined,
        },
        comment: {
            ...begin('comment'),
            value: details.comment,
            getRoute: ROUTES.MONEY_REQUEST_STEP_DESCRIPTION.getRoute,
            violationField: 'comment',
        },
        merchant: isDistanceRequest(transaction)
            ? getDriveRows(sources)
            : {
                  ...begin('merchant'),
                  value: getMerchantToShow(transaction) || (scanningText ?? ''),
                  getRoute: ROUTES.MONEY_REQUEST_STEP_MERCHANT.getRoute,
                  violationField: 'merchant',
                  missingText: hasGaps && isOnWorkspace && isMerchantMissing(transaction) ? translate('iou.missingMerchant') : undefined,
              },
        created: {
            field: DATE,
            label: postedDate ? `${translate('common.date')} • ${translate('iou.posted')} ${postedDate}` : translate('common.date'),
            value: created,
            getRoute: ROUTES.MONEY_REQUEST_STEP_DATE.getRoute,
            marks: ['created'],
            violationField: 'date',
            missingText: hasGaps && isCreatedMissing(transaction) ? translate('receipt.scanFailed') : undefined,
        },
        category: (!isCategoryMissing(category) || canCategorize || (!!policy?.areCategoriesEnabled && hasEnabledOptions(categories))) && {
            ...begin('category'),
            value: isCategoryMissing(category) ? '' : category,
            getRoute: ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute,
            violationField: 'category',
        },
        tag: getTagRows(sources),
        taxCode: (hasTax || (hasLostRates && !!transaction.taxRate)) && {
            field: TAX_RATE,
            label: policy?.taxRates?.name ?? translate('iou.taxRate'),
            value: getTaxName(policy, transaction),
            getRoute: ROUTES.MONEY_REQUEST_STEP_TAX_RATE.getRoute,
            marks: ['taxCode'],
            violationField: 'tax',
        },
        taxAmount: (hasTax || hasLostRates) && {
            field: TAX_AMOUNT,
            label: translate('iou.taxAmount'),
            value: convertToDisplayString(Math.abs(details.taxAmount) * (amount < 0 && details.taxAmount ? -1 : 1), currency),
            getRoute: ROUTES.MONEY_REQUEST_STEP_TAX_AMOUNT.getRoute,
            marks: ['taxAmount'],
        },
        attendees: isOnWorkspace &&
            !!hasAttendees && {
                ...begin('attendees'),
                value: listAttendees(attendees),
                getRoute: ROUTES.MONEY_REQUEST_ATTENDEE.getRoute,
            },
        report: (isExpenseReport(holder) || isUnreported(transaction)) && {
            field: REPORT,
            label: translate('receipt.report'),
            value: holder ? getReportName(holder) : translate('violations.none'),
            getRoute: ROUTES.MONEY_REQUEST_STEP_REPORT.getRoute,
            marks: ['reportID'],
        },
    };
    // Object.values keeps the order in which the string keys were written. flatMap spreads the
    // drive and tag arrays in place and turns false into nothing.
    return Object.values(rows).flatMap((row) => row || []);
}
