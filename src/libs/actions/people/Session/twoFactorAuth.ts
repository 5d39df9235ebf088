import Lodex, {mergeUpdate} from '@lodex';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {KEYS_TO_PRESERVE} from '@src/constants/keysToPreserve';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexData} from '@src/types/lodex/Request';
import {blameService} from './blameService';
import {updateAuthTokenAndOpenApp} from './tokenSignIn';

const {ACCOUNT} = LODEXKEYS;

const whileLoading = (...blame: LodexUpdate[]): LodexData => ({
    optimisticData: [mergeUpdate(ACCOUNT, {isLoading: true})],
    successData: [mergeUpdate(ACCOUNT, {isLoading: false})],
    failureData: [mergeUpdate(ACCOUNT, {isLoading: false}), ...blame],
});

/** Begins to set up the second factor, for which the service gives codes and a secret; or turns it off. */
export function toggleTwoFactorAuth(shouldEnable: boolean, twoFactorAuthCode = '') {
    if (shouldEnable) {
        write(WRITE_COMMANDS.ENABLE_TWO_FACTOR_AUTH, {}, whileLoading());
    } else {
        write(WRITE_COMMANDS.DISABLE_TWO_FACTOR_AUTH, {twoFactorAuthCode}, whileLoading(blameService('common.genericErrorMessage')));
    }
}

/**
 * Proves that the authenticator app is set up. The service may answer with another token: then the account is loaded with it, and with
 * `shouldClearData` what was stored of it before goes.
 */
export async function validateTwoFactorAuth(twoFactorAuthCode: string, shouldClearData: boolean): Promise<void> {
    try {
        const response = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.TWO_FACTOR_AUTH_VALIDATE,
            {twoFactorAuthCode},
            whileLoading(blameService('common.genericErrorMessage')),
        );
        if (!response?.authToken) {
            return;
        }
        if (shouldClearData) {
            // Changes that still wait belong to the same account.
            await Lodex.clear([...KEYS_TO_PRESERVE, LODEXKEYS.PRIVATE_PERSONAL_DETAILS, LODEXKEYS.PERSISTED_REQUESTS]);
        }
        await updateAuthTokenAndOpenApp(response.authToken, response.encryptedAuthToken);
    } catch (error) {
        Log.hmmm('[Session] The two-factor code could not be checked', {error});
    }
}

/** Forgets the codes and the secret; with the flag also that a set-up was under way. */
export function clearTwoFactorAuthData(shouldClearSetupInProgress = false) {
    void Lodex.merge(ACCOUNT, {
        recoveryCodes: null,
        twoFactorAuthSecretKey: null,
        codesAreCopied: false,
        ...(shouldClearSetupInProgress && {twoFactorAuthSetupInProgress: null}),
    });
}

export function setCodesAreCopied() {
    void Lodex.merge(ACCOUNT, {codesAreCopied: true, twoFactorAuthSetupInProgress: true});
}

/** Leaves the set-up. The codes go once the page that shows them has left the screen. */
export function quitAndNavigateBack(backTo?: string) {
    Navigation.goBack(backTo);
    const clear = () => clearTwoFactorAuthData();
    requestIdleCallback(clear, {timeout: 1000});
}

export function clearTwoFactorAuthRequirementError() {
    void Lodex.merge(ACCOUNT, {errorFields: {requiresTwoFactorAuth: null}});
}
