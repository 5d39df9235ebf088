import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isSignedInToAccount} from '@src/libs/people/SessionUtils';
import * as SequentialQueue from '@src/libs/server/Network/SequentialQueue';
import {cancelPendingRequests} from '@src/libs/server/Network/transport';

const {ACCOUNT, CREDENTIALS, SESSION} = LODEXKEYS;

/** Shows an error on the sign-in page. */
export function putAccountError(message: string) {
    void Lodex.merge(ACCOUNT, {errors: errorWithMessage(message)});
}

export function clearAccountMessages() {
    void Lodex.merge(ACCOUNT, {success: '', errors: null, message: null, isLoading: false});
}

/** The sign-in page says why the last session ended, until somebody begins a new one. */
export function clearSessionErrors() {
    void Lodex.merge(SESSION, {errors: null});
}

/** Forgets the login that is being signed in, so that the sign-in page asks for one again. What it has sent must not sign it in later. */
export function discardSignInData() {
    if (!isSignedInToAccount()) {
        cancelPendingRequests();
        void SequentialQueue.clear();
    }
    void Lodex.multiSet({[ACCOUNT]: {...CONST.DEFAULT_ACCOUNT_DATA}, [CREDENTIALS]: null});
}

/** Takes the user back to the sign-in page after single sign-on has failed there. */
export function handleSAMLLoginError(message: string, shouldClearSignInData: boolean) {
    if (shouldClearSignInData) {
        discardSignInData();
    }
    putAccountError(message);
    Navigation.goBack(ROUTES.HOME, {compareParams: false});
}
