import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import type {Response} from '@src/types/lodex/Response';

const {ACCOUNT, SESSION} = LODEXKEYS;

/** Locks the account of whoever has noticed something odd about it. Gives the reply, which says whether it is locked. */
export function lockAccount(): Promise<Response | undefined> {
    return makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.LOCK_ACCOUNT,
        {accountID: Lodex.getCached(SESSION)?.accountID ?? CONST.DEFAULT_NUMBER_ID},
        {
            optimisticData: [mergeUpdate(ACCOUNT, {isLoading: true, errors: null})],
            successData: [mergeUpdate(ACCOUNT, {isLoading: false})],
            failureData: [
                mergeUpdate(ACCOUNT, {
                    isLoading: false,
                    errors: errorWithTranslationKey('failedToLockAccountPage.failedToLockAccountDescription'),
                }),
            ],
        },
    );
}

/** Asks for the review after which a locked account is opened again. */
export function requestAccountUnlock() {
    write(WRITE_COMMANDS.REQUEST_UNLOCK_ACCOUNT, {}, {});
}
