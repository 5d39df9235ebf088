/*
 * Maps the commands that create, convert, share or split expenses to their handlers. Each handler
 * is joined by `allow` to a check on the sender and, except when an offer is dismissed, to a check
 * on the IDs that the client sent. Commands that start from a tracked expense ask for its
 * ownership instead of a mere sign-in. Several commands share one handler, so a change to
 * `splitBill` or `requestMoney` reaches all of them.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import {adminOf, allow, memberOf, ownsExpense, seesEntry, signedIn, unusedIDs} from '../../../access';
import type {Handlers} from '../../../Command';
import {listOf, textOf} from '../../../store/records';
import {createEmptyReport, requestMoney, sendInvoice} from './request';
import {completeSplitBill, splitBill} from './splits';
import {categorizeTracked, dismissOffer, shareTracked, submitTracked, trackExpense} from './tracked';

/**
 * For a single expense. A distance request takes this check and the next, since its `splits`
 * decide only afterwards which handler runs.
 */
const isNew = unusedIDs('transactionID', 'moneyRequestPreviewReportActionID');
const isNewBill = unusedIDs('transactionID', 'reportActionID');
/**
 * The shares' IDs sit inside the JSON list `splits`, not in parameters of their own, so they are
 * picked out here: shares with transactionID 7 and 8 give '7' and '8'.
 */
const hasNewShares = unusedIDs<'splits'>(({json}) => listOf(json('splits')).map(({transactionID}) => textOf(transactionID)));

/** The chat that a command names may be new, so each checks the sender's rights as it finds its place. */
export const creatingHandlers: Handlers = {
    [WRITE_COMMANDS.REQUEST_MONEY]: allow(signedIn, isNew, requestMoney),
    [WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST]: allow(memberOf(), isNew, requestMoney),
    [WRITE_COMMANDS.CREATE_DISTANCE_REQUEST]: allow(signedIn, isNew, isNewBill, (call) =>
        call.json('splits') ? splitBill(call) : requestMoney(call),
    ),
    [WRITE_COMMANDS.SEND_INVOICE]: allow(adminOf(), isNew, sendInvoice),
    [WRITE_COMMANDS.CREATE_APP_REPORT]: allow(memberOf(), unusedIDs('moneyRequestReportID'), createEmptyReport),

    [WRITE_COMMANDS.TRACK_EXPENSE]: allow(signedIn, isNew, trackExpense),
    [WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST]: allow(ownsExpense(), isNew, submitTracked),
    [WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY]: allow(ownsExpense(), isNew, submitTracked),
    [WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE]: allow(ownsExpense(), isNew, categorizeTracked),
    [WRITE_COMMANDS.SHARE_TRACKED_EXPENSE]: allow(ownsExpense(), isNew, shareTracked),
    [WRITE_COMMANDS.DISMISS_TRACK_EXPENSE_ACTIONABLE_WHISPER]: allow(seesEntry(), dismissOffer),

    [WRITE_COMMANDS.SPLIT_BILL]: allow(signedIn, isNewBill, splitBill),
    [WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT]: allow(signedIn, isNewBill, splitBill),
    [WRITE_COMMANDS.START_SPLIT_BILL]: allow(signedIn, isNewBill, splitBill),
    [WRITE_COMMANDS.COMPLETE_SPLIT_BILL]: allow(ownsExpense(), hasNewShares, completeSplitBill),
};
