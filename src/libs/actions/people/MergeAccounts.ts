import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {write} from '@src/libs/server/API';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';
import type {Account} from '@src/types/lodex/people/Account';

const {ACCOUNT, LOGIN_LIST} = LODEXKEYS;

const changeRequest = (getValidateCodeForAccountMerge: Account['getValidateCodeForAccountMerge']) =>
    mergeUpdate(ACCOUNT, {getValidateCodeForAccountMerge});
const changeMerge = (mergeWithValidateCode: Account['mergeWithValidateCode']) => mergeUpdate(ACCOUNT, {mergeWithValidateCode});

/** The service says why two accounts can't become one, but not when it fails itself. */
const failure = () => errorWithTranslationKey('common.genericErrorMessage');

const NO_CODE = {isLoading: false, validateCodeSent: false, validateCodeResent: false};

/** Sends a magic code to the account that is to become a part of this one. */
export function requestValidationCodeForAccountMerge(email: string, isResend = false) {
    write(
        WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE,
        {email},
        {
            optimisticData: [changeRequest({...NO_CODE, isLoading: true, errors: null})],
            successData: [changeRequest({isLoading: false, validateCodeSent: !isResend, validateCodeResent: isResend, errors: null})],
            failureData: [changeRequest(NO_CODE), asFallback(changeRequest({errors: failure()}))],
        },
    );
}

export function clearGetValidateCodeForAccountMerge() {
    void Lodex.merge(ACCOUNT, {getValidateCodeForAccountMerge: {...NO_CODE, errors: null}});
}

/** Makes the other account a part of this one. That can't be undone. */
export function mergeWithValidateCode(email: string, validateCode: string) {
    write(
        WRITE_COMMANDS.MERGE_WITH_VALIDATE_CODE,
        {email, validateCode},
        {
            optimisticData: [changeMerge({isLoading: true, isAccountMerged: false, errors: null})],
            successData: [
                changeMerge({isLoading: false, isAccountMerged: true, errors: null}),
                // It may have been refused as a further login, since it had an account of its own
                mergeUpdate(LOGIN_LIST, {[email]: {errorFields: null}}),
            ],
            failureData: [changeMerge({isLoading: false, isAccountMerged: false}), asFallback(changeMerge({errors: failure()}))],
        },
    );
}

export function clearMergeWithValidateCode() {
    void Lodex.merge(ACCOUNT, {mergeWithValidateCode: {isLoading: false, isAccountMerged: false, errors: null}});
}
