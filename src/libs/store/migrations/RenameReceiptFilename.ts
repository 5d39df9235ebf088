/*
 * Loads the transactions as one family, builds a partial change for each that has a top-level
 * `filename`, logs the names and merges the changes together. It returns early, with a log line,
 * when nothing is stored or nothing is to be moved.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Earlier versions kept the name of the receipt's file beside the receipt. */
type StoredTransaction = Transaction & {filename?: string};

/** Moves the name of each receipt's file into the receipt. */
export async function RenameReceiptFilename(): Promise<void> {
    const transactions: Record<string, StoredTransaction | undefined> = (await Lodex.get(TRANSACTION)) ?? {};
    if (Object.keys(transactions).length === 0) {
        Log.info('[Migrate Lodex] Skipped migration RenameReceiptFilename because there are no transactions');
        return;
    }
    // The truthy check passes over an empty `filename`, which stays where it is. For 'r.jpg' the
    // change is {receipt: {filename: 'r.jpg'}, filename: null}, and the null removes the old
    // field.
    const outdated = Object.entries(transactions).flatMap(([key, transaction]) =>
        transaction?.filename ? [[key, {receipt: {filename: transaction.filename}, filename: null}] as const] : [],
    );
    if (outdated.length === 0) {
        Log.info('[Migrate Lodex] Skipped migration RenameReceiptFilename because there were no transactions with the filename property');
        return;
    }
    Log.info('[Migrate Lodex] Running  RenameReceiptFilename migration');
    for (const [, {receipt}] of outdated) {
        Log.info(`[Migrate Lodex] Renaming filename ${receipt.filename} to receipt.filename`);
    }
    // A merge, not a set, so that other receipt fields such as `source` survive.
    await Lodex.mergeDaruzuzion(TRANSACTION, Object.fromEntries(outdated));
    Log.info(`[Migrate Lodex] Ran migration RenameReceiptFilename and renamed ${outdated.length} properties`);
}
