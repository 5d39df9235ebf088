/*
 * Collects the details a virtual card's holder still lacks, then asks for a magic code in a modal
 * over the same page. Confirming the steps only opens the modal; submitting the code sends the
 * values and the card's ID in one command. Its promise goes to useRevealCard, which stores the
 * card's details or the error and returns to the card's page if this one still has focus.
 */
import {useState} from 'react';
import {ValidateCodeActionModal} from '@src/components/people/ValidateCodeAction';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {
    clearPersonalDetailsErrors,
    setPersonalDetailsAndRevealTallivoCard,
} from '@src/libs/actions/people/PersonalDetailsActions/cardHolder';
import type {PageProps} from '@src/libs/Navigation/types';
import {useCardMagicCode} from '../../useCardMagicCode';
import {withOwnerOnly} from '../../withOwnerOnly';
import {NoSuchCard} from '../NoSuchCard';
import {useOwnCard} from '../useOwnCard';
import {useRevealCard} from '../useRevealCard';
import {MissingPersonalDetailsContent} from './MissingPersonalDetailsContent';
import {useCardHolderValues} from './useCardHolderValues';

/** The British programme shows no number to a holder whom it does not know: one command gives the details and reveals. */
function TallivoCardMissingDetailsPage({route}: PageProps) {
    const title = useLocalize().translate('cardPage.cardDetails.revealDetails');
    const {cardID, card, isLoading, cardRoute} = useOwnCard(route);
    const {values, countryCode} = useCardHolderValues();
    const code = useCardMagicCode('personalDetails');
    const reveal = useRevealCard(cardID, cardRoute);
    // The modal is local state and not a route of its own, so the steps stay mounted beneath it
    // and closing it returns to the summary.
    const [isAsking, setIsAsking] = useState(false);

    // The draft is cleared only after the command has resolved. If it rejects, the clearing line
    // is skipped, what the holder entered remains, and the rejection passes on to reveal, which
    // turns it into an error text. The reply must be returned, since reveal reads the card's
    // number, expiration and code from it.
    const send = async (validateCode: string) => {
        const reply = await setPersonalDetailsAndRevealTallivoCard(values, validateCode, countryCode, Number(cardID));
        clearDraftValues(LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM);
        return reply;
    };
    // The steps are withheld until a virtual card is found, so the command is not sent for an ID
    // that matches none.
    if (!card?.nameValuePairs?.isVirtual) {
        return <NoSuchCard {...{isLoading, cardRoute}} title={title} />;
    }
    return (
        <>
            <MissingPersonalDetailsContent headerTitle={title} onConfirm={() => setIsAsking(true)} />
            <ValidateCodeActionModal
                {...code}
                isVisible={isAsking}
                clearError={clearPersonalDetailsErrors}
                handleSubmitForm={(validateCode) => void reveal(send(validateCode))}
                onClose={() => setIsAsking(false)}
            />
        </>
    );
}

export default withOwnerOnly(TallivoCardMissingDetailsPage);
