/*
 * Asks the service to close the account and keeps the state of the form in CLOSE_ACCOUNT_FORM.
 * Sending sets isLoading, and the failure data takes it back so that the form can be used again.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';

const {CLOSE_ACCOUNT_FORM} = LODEXKEYS.FORMS;

/** Closes the account for good, with a word on why. */
export function closeAccount(message: string) {
    void write(
        WRITE_COMMANDS.CLOSE_ACCOUNT,
        {message},
        {
            optimisticData: [mergeUpdate(CLOSE_ACCOUNT_FORM, {isLoading: true})],
            failureData: [mergeUpdate(CLOSE_ACCOUNT_FORM, {isLoading: false})],
        },
    );
}

export function clearCloseAccountError() {
    // Merging null removes the errors and leaves the form's other fields.
    void Lodex.merge(CLOSE_ACCOUNT_FORM, {errors: null});
}

export function setDefaultCloseAccountData() {
    // A merge, so fields that the defaults do not name keep their values.
    void Lodex.merge(CLOSE_ACCOUNT_FORM, CONST.DEFAULT_CLOSE_ACCOUNT_DATA);
}
