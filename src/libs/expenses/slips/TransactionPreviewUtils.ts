/*
 * Works out what the card of one expense shows, as flags and as texts, from one bundle of records
 * that both take. Shared helpers judge holds, violations and failures and shorten the lines, so
 * that flags and texts follow the same rules. The texts consult the flags first: a message for the
 * red line is sought only when the flags call for one. Telling payer from receiver stands apart
 * and needs only the two accounts and the amount.
 */
import CONST from '@src/constants/CONST';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getOriginalMessage, getReportActionMessage, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getAllReportActions,
    getCurrentUserAccountID,
    hasReportViolations,
    isReportApproved,
    isReportInGroupPolicy,
    isReportOwner,
    isSettled,
    readWithNames,
} from '@src/libs/reports/ReportUtils';
import {Parser} from '@src/libs/text/Parser';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import * as TransactionUtils from '../TransactionUtils';
import type {TransactionDetails} from '../TransactionUtils';
import {getExpenseErrors, getViolationTranslation} from '../TransactionViolationUtils';

/** What the card of one expense shows. */

const {MAX_LENGTH} = CONST.REQUEST_PREVIEW;
const SEPARATOR = ` ${CONST.DOT_SEPARATOR} `;
/**
 * Takes the place of a person whose details are not known, so that callers get a record for both
 * sides.
 */
const NOBODY: PersonalDetails = {accountID: CONST.REPORT.OWNER_ACCOUNT_ID_FAKE, avatar: ''};

/**
 * `transactionDetails` supplies the merchant, comment, amount and currency that are shown, while
 * `transaction` is asked about its state, such as a scan, a hold or a missing field. The optional
 * flags count as false when left out.
 */
export interface TransactionPreviewInput {
    iouReport: Report | undefined;
    transaction: Transaction | undefined;
    action: ReportAction | undefined;
    violations: TransactionViolations;
    transactionDetails: Partial<TransactionDetails> | undefined;
    isBillSplit?: boolean;
    isReportAPolicyExpenseChat?: boolean;
    areThereDuplicates?: boolean;
}

/** Money goes from the owner of a report to its manager as a request does, and the other way when the amount is negative. @public */
export function getIOUPayerAndReceiver(
    managerID: number,
    ownerAccountID: number,
    personalDetails: PersonalDetailsList | undefined,
    amount: number,
) {
    // Defaults in a destructured list replace only undefined, so a null entry is turned into
    // undefined first. Without that, null would be returned as a person.
    const [owner = NOBODY, manager = NOBODY] = [ownerAccountID, managerID].map((accountID) => personalDetails?.[accountID] ?? undefined);
    return amount < 0 ? {from: manager, to: owner} : {from: owner, to: manager};
}

/**
 * Makes a text fit one line of the card. A missing text becomes an empty line.
 */
function toLine(text = ''): string {
    // Splitting by code points rather than by UTF-16 units keeps the cut from halving an emoji
    // that takes two units.
    const characters = Array.from(text.replaceAll(/\r?\n/g, ' '));
    // The ellipsis counts towards the limit: if that were 5, "abcdef" would become "abcd…", while
    // "abcde" would stay whole.
    return characters.length > MAX_LENGTH ? `${characters.slice(0, MAX_LENGTH - 1).join('')}…` : characters.join('');
}

/**
 * Flags and texts both take their lines from here, so whether a merchant is shown is decided on
 * the same shortened text that the card displays.
 */
const getLines = ({transactionDetails}: TransactionPreviewInput) => ({
    merchant: toLine(TransactionUtils.formatMerchant(transactionDetails?.merchant)),
    description: toLine(readWithNames(transactionDetails?.comment ?? '')),
});

function isOpenHold({iouReport, transaction}: TransactionPreviewInput): boolean {
    // Settling or approving ends a hold, but not while the report's `partial` field is pending,
    // since the held expense may then still be open.
    const isOver = (isSettled(iouReport) || isReportApproved(iouReport)) && !iouReport?.pendingFields?.partial;
    return TransactionUtils.isOnHold(transaction) && !isOver;
}

/**
 * Tells whether violations alone call for the red line. Holds are left to `isOpenHold`, which also
 * looks at the state of the report.
 */
function hasViolationsToShow({iouReport, transaction, violations: all}: TransactionPreviewInput): boolean {
    // A hold counts only until its report is over.
    const violations = all.filter(({name}) => name !== CONST.VIOLATIONS.HOLD);
    // A changed amount matters here only as more than a warning, and below only for a distance
    // expense.
    const hasOtherDistance = violations.some(
        ({name, type}) => name === CONST.VIOLATIONS.MODIFIED_AMOUNT && type !== CONST.VIOLATION_TYPES.WARNING,
    );
    // Notices count only in a group workspace; warnings and plain violations count in whichever
    // report the expense is. An invalid distance rate is asked about separately, as it concerns an
    // expense that is on no report.
    return (
        (isReportInGroupPolicy(iouReport) && TransactionUtils.hasNoticeTypeViolation(transaction, violations, true)) ||
        TransactionUtils.hasWarningTypeViolation(transaction, violations) ||
        TransactionUtils.hasViolation(transaction, violations) ||
        TransactionUtils.isUnreportedAndHasInvalidDistanceRateTransaction(transaction) ||
        (TransactionUtils.isDistanceRequest(transaction) && hasOtherDistance)
    );
}

/** Failures of the expense itself, or of a change that its thread tells of. An entry that has failed says so below the card. */
function hasFailure({transaction, action}: TransactionPreviewInput): boolean {
    // The thread under the entry is a report of its own, found by `childReportID`; one failed
    // entry in it is enough.
    const thread = Object.values(getAllReportActions(action?.childReportID));
    // Errors on the entry itself make this false, even if the expense has errors too, so that one
    // failure is not told twice.
    return (
        isEmptyObject(action?.errors) &&
        (!isEmptyObject(getExpenseErrors(transaction ?? {})) || thread.some((entry) => !isEmptyObject(entry.errors)))
    );
}

/**
 * Decides which parts of the card appear. It needs no translator, so a caller can ask for the
 * flags without the texts.
 */
export function createTransactionPreviewConditionals(input: TransactionPreviewInput) {
    const {iouReport, transaction, action, transactionDetails, isBillSplit = false, isReportAPolicyExpenseChat = false} = input;
    const {amount = 0, category, tag} = transactionDetails ?? {};
    const {merchant, description} = getLines(input);
    const isDeleted = !!getReportActionMessage(action)?.deleted || !!getReportActionMessage(action)?.isDeletedParentAction;
    // Only a money request names its participants. For other entries this stays undefined, and the
    // user's share of a split is not shown.
    const sharers = isMoneyRequestAction(action) ? getOriginalMessage(action)?.participantAccountIDs : undefined;
    // An amount of 0 while the route is being fetched means the distance is not known yet, so the
    // merchant waits as well.
    const shouldShowMerchant =
        !TransactionUtils.isPartialMerchant(merchant) && !(TransactionUtils.isFetchingRoute(transaction) && amount === 0);
    // A deleted expense has no record either, so the skeleton appears only if nothing says that it
    // was deleted or is being deleted. Tag and category need a workspace chat. The description
    // takes the merchant's place and never joins it, and it stays away while a receipt is scanned.
    return {
        shouldShowSkeleton:
            isEmptyObject(transaction) && !isDeleted && action?.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
        shouldShowTag: !!tag && isReportAPolicyExpenseChat,
        shouldShowCategory: !TransactionUtils.isCategoryMissing(category) && isReportAPolicyExpenseChat,
        shouldShowRBR:
            hasViolationsToShow(input) ||
            TransactionUtils.hasMissingScanFields(transaction, iouReport) ||
            isOpenHold(input) ||
            (isReportOwner(iouReport) && hasReportViolations(iouReport?.reportID)) ||
            hasFailure(input),
        shouldShowKeepButton: !!input.areThereDuplicates,
        shouldShowSplitShare: isBillSplit && amount > 0 && !!sharers?.includes(getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID),
        shouldShowMerchant,
        shouldShowDescription: !!description && !shouldShowMerchant && !TransactionUtils.isReceiptBeingScanned(transaction),
    };
}

type Translate = typeof translateLocal;

/** The most pressing thing that is wrong, short enough for one line. */
function getProblem(input: TransactionPreviewInput, translate: Translate): string {
    const {iouReport, transaction, violations} = input;
    // The order of these checks is the order of urgency: an open hold hides missing details, and
    // those hide violations.
    if (isOpenHold(input)) {
        return translate('iou.expenseWasPutOnHold');
    }
    if (TransactionUtils.hasMissingScanFields(transaction, iouReport)) {
        const lacks = [
            TransactionUtils.isAmountMissing(transaction) && 'iou.missingAmount',
            TransactionUtils.isMerchantMissing(transaction) && 'iou.missingMerchant',
        ] as const;
        // One gap is named. With both gaps, or with neither although the scan lacks something, the
        // general message is used.
        const [lack, another] = lacks.filter((key) => key !== false);
        return translate(lack && !another ? lack : 'iou.receiptMissingDetails');
    }
    // Translations may hold markup, which the card would print as it is, so they become plain
    // text. Those left empty are dropped and do not count as a second problem.
    const [first, second] = violations
        .filter(({name}) => name !== CONST.VIOLATIONS.HOLD)
        .map((violation) => Parser.htmlToText(getViolationTranslation(violation, translate)))
        .filter(Boolean);
    // A message is quoted only when it is the sole one and fits the preview.
    if (first && !second && first.length <= CONST.REPORT_VIOLATIONS.RBR_MESSAGE_MAX_CHARACTERS_FOR_PREVIEW) {
        return first;
    }
    // Without any violation text a failure gets the general error. Two messages, one that is too
    // long, or a problem of the report as a whole all lead to the request for review.
    return translate(!first && hasFailure(input) ? 'iou.error.other' : 'violations.reviewRequired');
}

/**
 * The first match wins, so a distance expense that was split is called a split. What fits no other
 * kind counts as cash.
 */
function getKind({transaction, isBillSplit}: TransactionPreviewInput) {
    if (isBillSplit || TransactionUtils.isExpenseSplit(transaction)) {
        return 'iou.splitKind';
    }
    if (TransactionUtils.isDistanceRequest(transaction)) {
        return 'common.distance';
    }
    if (TransactionUtils.isPerDiemRequest(transaction)) {
        return 'workspace.common.perDiem';
    }
    return TransactionUtils.isCardTransaction(transaction) ? 'iou.card' : 'iou.cash';
}

/**
 * A placeholder takes the place of the amount, so that a figure which is not yet there is not
 * shown as money.
 */
function getAmountText({transaction, transactionDetails}: TransactionPreviewInput, translate: Translate): string {
    const placeholder = TransactionUtils.getAmountPlaceholder(transaction);
    return placeholder ? translate(placeholder) : convertToDisplayString(transactionDetails?.amount, transactionDetails?.currency);
}

/** The texts of the card: "Mar 4 • Cash • Approved" above, then merchant or description with the amount, and the red line. */
export function getTransactionPreviewTextAndTranslationPaths(input: TransactionPreviewInput, translate: Translate = translateLocal) {
    const {iouReport, transaction} = input;
    // The year appears only when it is not the current one and would otherwise be misread.
    const dateFormat = TransactionUtils.isTransactionDateInPastYear(transaction) ? 'MMM d, yyyy' : 'MMM d';
    // Marks that do not apply are false here and are filtered out before joining, so no separator
    // is left without a text.
    const marks = [
        TransactionUtils.isPendingCardTransaction(transaction) && translate('iou.pending'),
        isOpenHold(input) && translate('iou.onHold'),
        isReportApproved(iouReport) && translate('iou.approved'),
        isSettled(iouReport) && translate('iou.settledTallivo'),
    ];
    return {
        ...getLines(input),
        previewHeaderText: [TransactionUtils.getFormattedCreated(transaction, dateFormat), translate(getKind(input)), ...marks]
            .filter(Boolean)
            .join(SEPARATOR),
        displayAmountText: getAmountText(input, translate),
        RBRMessage: createTransactionPreviewConditionals(input).shouldShowRBR ? getProblem(input, translate) : '',
    };
}
