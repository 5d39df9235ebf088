import {mergeUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {read, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {isAnonymousUser} from '@src/libs/people/SessionUtils';
import type {PrivateNote} from '@src/types/lodex/reports/Report';

/** What people note down about a chat for themselves. */

const {REPORT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

/** Saves a note in comment HTML. One that is refused stays, with its error. */
export function updatePrivateNotes(reportID: string, accountID: number, note: string) {
    const change = (fields: {[Field in keyof PrivateNote]: PrivateNote[Field] | null}) => [
        mergeUpdate(`${REPORT}${reportID}`, {privateNotes: {[accountID]: fields}}),
    ];
    // A first one is nowhere else once it is refused
    const isFirst = !getReport(reportID)?.privateNotes?.[accountID]?.note;
    const errors = errorWithTranslationKey('privateNotes.error.genericFailureMessage');
    void write(
        WRITE_COMMANDS.UPDATE_REPORT_PRIVATE_NOTE,
        {reportID, privateNotes: note},
        {
            optimisticData: change({pendingAction: isFirst ? 'add' : 'update', errors: null, note}),
            successData: change({pendingAction: null, errors: null}),
            failureData: change({...(!isFirst && {pendingAction: null}), errors}),
        },
    );
}

/** Loads the notes of a chat. */
export function getReportPrivateNote(reportID: string | undefined) {
    if (isAnonymousUser() || !reportID) {
        return;
    }
    const setLoading = (isLoadingPrivateNotes: boolean) => [mergeUpdate(`${REPORT_METADATA}${reportID}`, {isLoadingPrivateNotes})];
    read(
        READ_COMMANDS.GET_REPORT_PRIVATE_NOTE,
        {reportID},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}
