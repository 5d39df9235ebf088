/*
 * Adds a work e-mail address during onboarding and can then merge the current account into the one
 * behind that address. Progress and errors go into Lodex, where a blocked merge is marked in the
 * onboarding data and a message is kept as a translation key. The merge runs in a fixed order:
 * pending writes, the request, queued work, clearing of local data, navigation, and last the new
 * tokens. A refused merge stops before the clearing, so the present account stays as it is.
 */
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import {waitForIdle, waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import Navigation from '@src/libs/Navigation/Navigation';
import {KEYS_TO_PRESERVE_DELEGATE_ACCESS} from '../delegateSession';
import {updateAuthTokenAndOpenApp} from './tokenSignIn';

const {ACCOUNT, NVP_ONBOARDING, ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY} = LODEXKEYS;
const {ONBOARDING_WORK_EMAIL_FORM} = LODEXKEYS.FORMS;

/** Names the work e-mail address of a new user, who is sent a code there. */
export function AddWorkEmail(workEmail: string) {
    // The mark of an earlier blocked attempt is lifted at the start, and a failure sets it again.
    // The address stays in the form either way.
    write(
        WRITE_COMMANDS.ADD_WORK_EMAIL,
        {workEmail},
        {
            optimisticData: [
                mergeUpdate(ONBOARDING_WORK_EMAIL_FORM, {onboardingWorkEmail: workEmail, isLoading: true}),
                mergeUpdate(NVP_ONBOARDING, {isMergingAccountBlocked: null}),
            ],
            successData: [mergeUpdate(ONBOARDING_WORK_EMAIL_FORM, {isLoading: false})],
            failureData: [
                mergeUpdate(ONBOARDING_WORK_EMAIL_FORM, {isLoading: false}),
                mergeUpdate(NVP_ONBOARDING, {isMergingAccountBlocked: true}),
            ],
        },
    );
}

/** Joins this account with the one that the work e-mail address belongs to, and goes on in that one. */
export async function MergeIntoAccountAndLogin(workEmail: string, validateCode: string, accountID: number): Promise<void> {
    // Shared by the success and failure lists, so that both outcomes release the form in the same
    // way.
    const isNoLongerLoading = mergeUpdate(ACCOUNT, {isLoading: false, loadingForm: null});
    try {
        // The service ends the account that they belong to.
        await waitForWrites();
        const response = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.MERGE_INTO_ACCOUNT_AND_LOGIN,
            {workEmail, validateCode, accountID},
            {
                optimisticData: [
                    mergeUpdate(ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, null),
                    mergeUpdate(ACCOUNT, {isLoading: true, loadingForm: CONST.FORMS.VALIDATE_CODE_FORM}),
                ],
                successData: [
                    mergeUpdate(ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, null),
                    mergeUpdate(NVP_ONBOARDING, {isMergeAccountStepCompleted: true}),
                    isNoLongerLoading,
                ],
                failureData: [isNoLongerLoading, mergeUpdate(ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, 'common.genericErrorMessage')],
            },
        );
        // This refusal arrives as a normal response and not as an exception, so it has to be
        // sorted out here and not in the catch below.
        if (response?.jsonCode === CONST.JSON_CODE.TLV_ERROR) {
            // The text may be in either field, and it has to match as a whole, not as a part of a
            // longer message.
            const isWrongCode = [response.message, response.title].includes(CONST.MERGE_ACCOUNT_INVALID_CODE_ERROR);
            // A wrong code only shows a message about the code. Any other refusal with this
            // jsonCode clears the message and sets the same blocked mark as a failed AddWorkEmail.
            await Lodex.update(
                isWrongCode
                    ? [mergeUpdate(ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, 'contacts.genericFailureMessages.validateSecondaryLogin')]
                    : [
                          mergeUpdate(ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, null),
                          mergeUpdate(NVP_ONBOARDING, {isMergingAccountBlocked: true}),
                      ],
            );
            return;
        }
        // What was changed before belongs to the account that ends here.
        await waitForIdle();
        // Both tokens are required. If one is missing, nothing is cleared and the user stays where
        // they are.
        if (response?.authToken && response.encryptedAuthToken) {
            // Has to finish before the other account is loaded, or it would wipe the data that has
            // just come in. Only the listed keys survive.
            await Lodex.clear([...KEYS_TO_PRESERVE_DELEGATE_ACCESS, LODEXKEYS.CREDENTIALS, LODEXKEYS.ONBOARDING_LAST_VISITED_PATH]);
            // The chat behind the questions has ended with it.
            Navigation.dismissModal();
            Navigation.resetToHome();
            // Comes last, as it stores the new tokens and then opens the app with them on the
            // emptied store.
            await updateAuthTokenAndOpenApp(response.authToken, response.encryptedAuthToken);
        }
    } catch (error) {
        // Errors from any step above end here, so the returned promise resolves even then. Callers
        // learn the outcome from Lodex, not from a rejection.
        Log.hmmm('[Session] The accounts could not be joined', {error});
    }
}
