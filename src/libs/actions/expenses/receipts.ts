/*
 * Takes receipts off expenses, replaces them, and checks whether a picked file can still be read.
 * `detachReceipt` and `replaceReceipt` each describe the expense as it will be and pass it with
 * the old one to `changeReceipt`, which makes the lists that both changes have in common. A
 * replacement also keeps its file under its address, so that a failed upload can be repeated from
 * the data in its error. The check at the end works on drafts instead, and leads the user back to
 * a step where a receipt can be picked.
 */
import {mapValues} from 'es-toolkit';
import Lodex, {mergeUpdate} from '@lodex';
import type {ChangeOf} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {withBooking} from '@src/libs/expenses/receipts/withBooking';
import {getStoredMerchant, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {readFileFromUri} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {keepFile} from '@src/libs/files/FileUtils/keptFiles';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildOptimisticDetachReceipt} from '@src/libs/reports/ReportUtils';
import {getCurrentSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {LodexData} from '@src/types/lodex/Request';
import type {SearchResultsData} from '@src/types/lodex/Search';
import type {IOURequestType, Transaction} from '@src/types/lodex/expenses/Transaction';
import {openCreateStartStep, setMoneyRequestReceipt} from './draft';
import {removeDraftTransactions} from './TransactionDraftActions';
import {addSystemEntry, bookChanges, changeExpense, EDIT_ERROR, recheckViolations} from './updates';

const {SNAPSHOT, TRANSACTION} = LODEXKEYS.DARUZUZION;
/** What only the receipt has brought up goes with it. */
const SEEN_ON_RECEIPT = [CONST.VIOLATIONS.PROHIBITED_EXPENSE, CONST.VIOLATIONS.MODIFIED_AMOUNT, CONST.VIOLATIONS.MODIFIED_DATE];

function changeReceipt(
    before: Transaction,
    after: Transaction,
    errors: Transaction['errors'],
    policyCategories: PolicyCategories | undefined,
): LodexData {
    // The expense is stored with `errors: null`, so that an earlier failure does not stand beside
    // the new attempt. The new error is in `failureData` alone and appears when the request fails.
    // `before` and `after` go to the books as a pair, with the violations worked out from `after`.
    return joinUpdates(
        changeExpense(before, {...after, errors: null}, {pendingFields: ['receipt']}),
        {failureData: [mergeUpdate(`${TRANSACTION}${before.transactionID}`, {errors})]},
        bookChanges([{before, after, violations: recheckViolations(after, {policyCategories}, SEEN_ON_RECEIPT)}]),
    );
}

export function detachReceipt(transactionID: string | undefined, transactionPolicyCategories?: PolicyCategories) {
    const before = getTransaction(transactionID);
    if (!before) {
        return;
    }
    // Built from the expense as it was. An empty merchant counts as none.
    const entry = buildOptimisticDetachReceipt(before.reportID, before.transactionID, getStoredMerchant(before) || undefined);
    const errors = errorWithTranslationKey('iou.error.receiptDeleteFailureError') as Record<string, string>;
    // Two errors are in play: the expense gets the one about the receipt, the entry in the report
    // gets the general `EDIT_ERROR`.
    void write(
        WRITE_COMMANDS.DETACH_RECEIPT,
        {transactionID, reportActionID: entry.reportActionID},
        joinUpdates(
            changeReceipt(
                before,
                {...before, receipt: withBooking(undefined, before.receipt), filename: ''},
                errors,
                transactionPolicyCategories,
            ),
            addSystemEntry(before.reportID, entry, EDIT_ERROR),
        ),
    );
}

interface ReplaceReceiptParams {
    transactionID: string;
    file: File | undefined;
    /** Shows the file until the service has it. */
    source: string;
    transactionPolicyCategories?: PolicyCategories;
}

function showInSearch({transactionID, receipt, filename}: Transaction): LodexData {
    const hash = getCurrentSearchQueryJSON()?.hash;
    // Without a current search this key ends in `undefined`, but it goes unused, because `hash` is
    // tested first below.
    const key = `${SNAPSHOT}${hash}` as const;
    const row = `${TRANSACTION}${transactionID}` as const;
    const data: ChangeOf<SearchResultsData> = {};
    data[row] = {receipt, filename};
    // A search result that has no row for this expense is left alone; merging would add a row of
    // just two fields to it.
    return hash && Lodex.getCached(key)?.data?.[row] ? optimisticMerge(key, {data}) : {};
}

/** A file that does not arrive stays with the error, from where it can be sent again or saved. */
export function replaceReceipt({transactionID, file, source, transactionPolicyCategories}: ReplaceReceiptParams) {
    const before = getTransaction(transactionID);
    if (!file || !before) {
        return;
    }
    // Has to be kept under `source`, since the retry data below names the address and does not
    // hold the file itself.
    keepFile(source, file);
    const {name: filename} = file;
    const receipt = withBooking({source, filename, state: CONST.IOU.RECEIPT_STATE.OPEN}, before.receipt);
    const after = {...before, receipt, filename};
    const retry = {action: CONST.IOU.ACTION_PARAMS.REPLACE_RECEIPT, retryParams: {transactionID, source}};
    // Each message is replaced by an object that says which file failed and which action repeats
    // the upload, with the parameters for it. The keys of the error stay as they were.
    const errors = mapValues(errorWithTranslationKey(EDIT_ERROR), () => ({error: CONST.IOU.RECEIPT_ERROR, source, filename, ...retry}));
    void write(
        WRITE_COMMANDS.REPLACE_RECEIPT,
        {transactionID, receipt: file, receiptFilename: filename},
        joinUpdates(changeReceipt(before, after, errors, transactionPolicyCategories), showInSearch(after)),
    );
}

/** The address of a picked file dies with its window. Settles once one of the two callbacks has run. */
function checkScanFileReadable(
    receiptName: string | undefined,
    receiptSource: string | undefined,
    receiptType: string | undefined,
    onSuccess: (file: FileObject) => void,
    onFailure: () => void,
): Promise<void> {
    // A failed read resolves to `undefined` instead of rejecting. One `then` can thus choose
    // between the callbacks, and a missing name or address takes the same way as an unreadable
    // file.
    const reading = new Promise<FileObject | undefined>((resolve) => {
        if (receiptName && receiptSource) {
            readFileFromUri(receiptSource, receiptName, resolve, () => resolve(undefined), receiptType);
        } else {
            resolve(undefined);
        }
    });
    return reading.then((file) => (file ? onSuccess(file) : onFailure()));
}

/** Sends the user back to pick the receipt again when its file can't be read any more. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function navigateToStartStepIfScanFileCannotBeRead(
    receiptName: string | undefined,
    receiptSource: string | undefined,
    onSuccess: (file: FileObject) => void,
    requestType: IOURequestType,
    iouType: Parameters<typeof openCreateStartStep>[1],
    transactionID: string,
    reportID: string,
    receiptType: string | undefined,
    onUnreadable?: () => void,
) {
    // With no receipt there is nothing to check, so neither callback runs. The check itself would
    // count this as a failure and send the user back.
    if (!receiptName || !receiptSource) {
        return;
    }
    void checkScanFileReadable(receiptName, receiptSource, receiptType, onSuccess, () => {
        // Emptied before any navigation, so that the draft no longer carries the dead address when
        // the next step opens.
        setMoneyRequestReceipt(transactionID, '', '', true);
        // An expense that is not manual starts over at its first step. A manual one keeps its
        // draft: `onUnreadable` takes over where the caller gave it, and otherwise the scan step
        // opens with the present route as the one to return to.
        if (requestType !== CONST.IOU.REQUEST_TYPE.MANUAL) {
            // Receipts that were picked together have died together.
            void removeDraftTransactions(true);
            openCreateStartStep(requestType, iouType, transactionID, reportID);
        } else if (onUnreadable) {
            onUnreadable();
        } else {
            Navigation.navigate(
                ROUTES.MONEY_REQUEST_STEP_SCAN.getRoute(
                    CONST.IOU.ACTION.CREATE,
                    iouType,
                    transactionID,
                    reportID,
                    Navigation.getActiveRouteWithoutParams(),
                ),
            );
        }
    });
}
