import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';

const {VALIDATE_ACTION_CODE} = LODEXKEYS;
const SETTLED = {isLoading: false, pendingFields: {actionVerified: null}};

/** Sends a magic code to the primary login, for something sensitive that the user is about to do. */
export function requestValidateCodeAction() {
    write(
        WRITE_COMMANDS.RESEND_VALIDATE_CODE,
        {},
        {
            optimisticData: [
                mergeUpdate(VALIDATE_ACTION_CODE, {
                    isLoading: true,
                    // Not with the answer: the page may be left by then, and the next one needs a code of its own.
                    validateCodeSent: true,
                    pendingFields: {actionVerified: 'add'},
                    errorFields: {actionVerified: null},
                }),
            ],
            successData: [mergeUpdate(VALIDATE_ACTION_CODE, {...SETTLED, errorFields: {actionVerified: null}})],
            failureData: [
                mergeUpdate(VALIDATE_ACTION_CODE, {
                    ...SETTLED,
                    validateCodeSent: null,
                    errorFields: {
                        actionVerified: errorWithTranslationKey('contacts.genericFailureMessages.requestContactMethodValidateCode'),
                    },
                }),
            ],
        },
    );
}

/** The next page that needs a magic code asks for a new one. */
export function resetActionCodeSentState() {
    void Lodex.merge(VALIDATE_ACTION_CODE, {validateCodeSent: null, errorFields: {actionVerified: null}});
}

/** For a command that uses up the code, so that the next page asks for a new one even if this window closes first. */
export const SPEND_ACTION_CODE = mergeUpdate(VALIDATE_ACTION_CODE, {validateCodeSent: null});
