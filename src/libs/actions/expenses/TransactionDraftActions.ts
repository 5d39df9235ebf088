import {format} from 'date-fns';
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getDefaultAttendees} from '@src/libs/expenses/flow/getDefaultAttendees';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** The copies of an expense that exist on this client only: drafts, and the backup that is kept during an edit. */

const {SKIP_CONFIRMATION, TRANSACTION, TRANSACTION_DRAFT, TRANSACTION_BACKUP, SPLIT_TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;
const {OPTIMISTIC_TRANSACTION_ID} = CONST.IOU;

export const getTransactionKey = (transactionID: string, isDraft: boolean) =>
    `${isDraft ? TRANSACTION_DRAFT : TRANSACTION}${transactionID}` as const;

export function createDraftTransaction(transaction: Transaction | undefined) {
    if (transaction) {
        void Lodex.set(`${TRANSACTION_DRAFT}${transaction.transactionID}`, {...transaction});
    }
}

const remover =
    (family: typeof TRANSACTION_DRAFT | typeof TRANSACTION_BACKUP | typeof SPLIT_TRANSACTION_DRAFT) =>
    (transactionID: string | undefined) => {
        if (transactionID) {
            void Lodex.set(`${family}${transactionID}`, null);
        }
    };

export const removeDraftTransaction = remover(TRANSACTION_DRAFT);
export const removeDraftSplitTransaction = remover(SPLIT_TRANSACTION_DRAFT);
export const removeBackupTransaction = remover(TRANSACTION_BACKUP);

/** Without its first draft a flow is over, and with it the choice to leave out its confirmation. */
export function removeDraftTransactions(
    shouldKeepFirstDraft = false,
    drafts?: ReadonlyArray<Pick<Transaction, 'transactionID'>>,
): Promise<void> {
    const keys =
        drafts?.map(({transactionID}) => `${TRANSACTION_DRAFT}${transactionID}`) ?? Object.keys(Lodex.getCached(TRANSACTION_DRAFT) ?? {});
    const skipKey = `${SKIP_CONFIRMATION}${OPTIMISTIC_TRANSACTION_ID}`;
    const kept = shouldKeepFirstDraft ? [`${TRANSACTION_DRAFT}${OPTIMISTIC_TRANSACTION_ID}`, skipKey] : [];
    return Lodex.multiSet(Object.fromEntries([...keys, skipKey].filter((key) => !kept.includes(key)).map((key) => [key, null])));
}

/** A further draft of the flow takes the place of the first. */
export function replaceDefaultDraftTransaction(transaction: Transaction | undefined) {
    if (!transaction || transaction.transactionID === OPTIMISTIC_TRANSACTION_ID) {
        return;
    }
    void Lodex.update([
        setUpdate(`${TRANSACTION_DRAFT}${OPTIMISTIC_TRANSACTION_ID}`, {...transaction, transactionID: OPTIMISTIC_TRANSACTION_ID}),
        mergeUpdate(`${TRANSACTION_DRAFT}${transaction.transactionID}`, null),
    ]);
}

export function removeTransactionReceipt(transactionID: string | undefined) {
    if (transactionID) {
        void Lodex.merge(`${TRANSACTION_DRAFT}${transactionID}`, {receipt: null});
    }
}

interface FurtherDraftParams {
    initialTransaction: Partial<Transaction> | undefined;
    currentUserPersonalDetails: PersonalDetails | undefined;
    reportID: string;
}

/** Begins a draft beside the first, for one more receipt of the same flow. */
export function buildOptimisticTransactionAndCreateDraft({
    initialTransaction,
    currentUserPersonalDetails,
    reportID,
}: FurtherDraftParams): Transaction {
    const {currency = CONST.CURRENCY.USD, iouRequestType, isFromGlobalCreate, startReportID, flowID} = initialTransaction ?? {};
    const draft: Transaction = {
        transactionID: rand64(),
        reportID,
        amount: CONST.IOU.DEFAULT_AMOUNT,
        currency,
        created: format(new Date(), CONST.DATE.FNS_FORMAT_STRING),
        merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        comment: {attendees: getDefaultAttendees(currentUserPersonalDetails)},
        iouRequestType,
        isFromGlobalCreate,
        startReportID,
        flowID,
    };
    createDraftTransaction(draft);
    return draft;
}

/** Grows with every backup and restore, so that a restore which still waits for its backup sees that it was overtaken. */
let latestTurn = 0;

/** Keeps an expense as it is before an edit in several steps. A backup that an unfinished edit has left behind is put back instead. */
export async function createBackupTransaction(transaction: Transaction | undefined, isDraft: boolean): Promise<void> {
    if (!transaction) {
        return;
    }
    latestTurn += 1;
    const backupKey = `${TRANSACTION_BACKUP}${transaction.transactionID}` as const;
    const backup = await Lodex.get(backupKey);
    await (backup ? Lodex.set(getTransactionKey(transaction.transactionID, isDraft), backup) : Lodex.set(backupKey, {...transaction}));
}

/** Undoes an edit that was left without saving. Without a backup a draft goes, and a saved expense stays as it is. */
export async function restoreOriginalTransactionFromBackup(transactionID: string | undefined, isDraft: boolean): Promise<void> {
    if (!transactionID) {
        return;
    }
    latestTurn += 1;
    const turn = latestTurn;
    const backupKey = `${TRANSACTION_BACKUP}${transactionID}` as const;
    const backup = await Lodex.get(backupKey);
    if (turn === latestTurn && (backup || isDraft)) {
        await Lodex.update([setUpdate(getTransactionKey(transactionID, isDraft), backup), setUpdate(backupKey, null)]);
    }
}
