/*
 * Answers a signed-in person with one page of the transactions stored under their own account that
 * sit in no report. The full list is filtered and sorted on each request and only then cut, so
 * pages follow one order. A flag sent after the rows says whether more remain.
 */
import {READ_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, signedIn} from '../../access';
import type {Call, Handlers} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';

function sendPage({service: {world}, accountID, text}: Call<'offset'>) {
    // An offset that is no number, or is negative, counts as 0.
    const offset = Math.max(Number(text('offset')) || 0, 0);
    const end = offset + CONST.UNREPORTED_EXPENSES_PAGE_SIZE;
    const unreported = world.vault
        .entries(`${accountID}`, LODEXKEYS.DARUZUZION.TRANSACTION)
        .map(([key, value]) => ({lodexMethod: 'merge' as const, key, value: fieldsAt(value)}))
        .filter(({value}) => value.reportID === CONST.REPORT.UNREPORTED_REPORT_ID)
        .toSorted((one, other) => textOf(other.value.created).localeCompare(textOf(one.value.created)) || one.key.localeCompare(other.key));
    // The comparison is strict: if exactly `end` expenses exist, this page is the last and the
    // flag is false.
    const more = {lodexMethod: 'set' as const, key: LODEXKEYS.HAS_MORE_UNREPORTED_TRANSACTIONS_RESULTS, value: unreported.length > end};
    return {lodexData: [...unreported.slice(offset, end), more]};
}

/** The expenses that somebody has only tracked, newest first. */
export const unreportedHandlers: Handlers = {
    [READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE]: allow(signedIn, sendPage),
};
