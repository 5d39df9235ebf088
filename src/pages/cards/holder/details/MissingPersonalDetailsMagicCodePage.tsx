/*
 * Sends the collected details with a magic code and closes the flow when the stored data shows
 * that it worked. The submit handler does not wait for a reply: the command's progress and errors
 * are read from the personal details in the store, and isComplete, computed there from details and
 * cards, triggers the effect that clears the draft and dismisses the modal.
 */
import {useEffect} from 'react';
import {ValidateCodeActionContent} from '@src/components/people/ValidateCodeAction';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {
    clearPersonalDetailsErrors,
    updatePersonalDetailsAndShipTallivoCards,
} from '@src/libs/actions/people/PersonalDetailsActions/cardHolder';
import Navigation from '@src/libs/Navigation/Navigation';
import {useCardMagicCode} from '../../useCardMagicCode';
import {withOwnerOnly} from '../../withOwnerOnly';
import {useCardHolderValues} from './useCardHolderValues';

/** The magic code that has the waiting cards sent. It closes once none waits any more. */
function MissingPersonalDetailsMagicCodePage() {
    const {details, values, countryCode, isComplete} = useCardHolderValues();
    const code = useCardMagicCode('personalDetails', 'contacts.enterMagicCode');
    useEffect(() => {
        // Stored errors keep isComplete false, so after a refused code the page stays open and the
        // draft survives for another try. If everything is complete at the first render, the page
        // closes at once.
        if (isComplete) {
            clearDraftValues(LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM);
            Navigation.dismissModal();
        }
    }, [isComplete]);

    // The props after the spread replace those of the same name from the shared code hook, so
    // loading and errors come from the personal details.
    return (
        <ValidateCodeActionContent
            {...code}
            isLoading={details?.isLoading}
            validateError={details?.errors}
            clearError={clearPersonalDetailsErrors}
            handleSubmitForm={(validateCode) => updatePersonalDetailsAndShipTallivoCards(values, validateCode, countryCode)}
            onClose={() => Navigation.goBack(ROUTES.MISSING_PERSONAL_DETAILS)}
        />
    );
}

export default withOwnerOnly(MissingPersonalDetailsMagicCodePage);
