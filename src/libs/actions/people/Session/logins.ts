import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {blameService} from './blameService';

const {ACCOUNT, CREDENTIALS} = LODEXKEYS;

/** Sends a link that takes the login being signed in out of the account that it belongs to. */
export function requestUnlinkValidationLink() {
    write(
        WRITE_COMMANDS.REQUEST_UNLINK_VALIDATION_LINK,
        {email: Lodex.getCached(CREDENTIALS)?.login},
        {
            optimisticData: [
                mergeUpdate(ACCOUNT, {isLoading: true, errors: null, message: null, loadingForm: CONST.FORMS.UNLINK_LOGIN_FORM}),
            ],
            successData: [mergeUpdate(ACCOUNT, {isLoading: false, message: 'unlinkLoginForm.linkSent', loadingForm: null})],
            failureData: [mergeUpdate(ACCOUNT, {isLoading: false, loadingForm: null}), blameService('common.genericErrorMessage')],
        },
    );
}

/** Takes a login out of its account, by the account and code of such a link. */
export function unlinkLogin(accountID: number, validateCode: string) {
    write(
        WRITE_COMMANDS.UNLINK_LOGIN,
        {accountID, validateCode},
        {
            optimisticData: [mergeUpdate(ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true})],
            successData: [
                mergeUpdate(ACCOUNT, {isLoading: false, message: 'unlinkLoginForm.successfullyUnlinkedLogin'}),
                mergeUpdate(CREDENTIALS, {login: ''}),
            ],
            failureData: [mergeUpdate(ACCOUNT, {isLoading: false}), blameService('common.genericErrorMessage')],
        },
    );
}

/** Asks the service to send text messages to a number again, after some have not arrived. */
export function resetSMSDeliveryFailureStatus(login: string) {
    const isNoLongerLoading = {smsDeliveryFailureStatus: {isLoading: false}};
    write(
        WRITE_COMMANDS.RESET_SMS_DELIVERY_FAILURE_STATUS,
        {login},
        {
            optimisticData: [mergeUpdate(ACCOUNT, {errors: null, smsDeliveryFailureStatus: {isLoading: true}})],
            successData: [mergeUpdate(ACCOUNT, isNoLongerLoading)],
            failureData: [mergeUpdate(ACCOUNT, {errors: errorWithTranslationKey('common.genericErrorMessage'), ...isNoLongerLoading})],
        },
    );
}
