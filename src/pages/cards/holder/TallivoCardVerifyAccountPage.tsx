/*
 * Asks the holder for a magic code and, with it, requests the details of one virtual card. The
 * route names the card through useOwnCard, the form hands the code to the request, and
 * useRevealCard puts the reply or its error into the shared card details context before it goes
 * back to the card's page.
 */
import {ValidateCodeActionContent} from '@src/components/people/ValidateCodeAction';
import {revealVirtualCardDetails} from '@src/libs/actions/cards/ownCards';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {useCardMagicCode} from '../useCardMagicCode';
import {withOwnerOnly} from '../withOwnerOnly';
import {NoSuchCard} from './NoSuchCard';
import {useOwnCard} from './useOwnCard';
import {useRevealCard} from './useRevealCard';

/** The magic code before a card's number shows. The card's page tells how it went. */
function TallivoCardVerifyAccountPage({route}: PageProps) {
    const {cardID, card, isLoading, cardRoute} = useOwnCard(route);
    const code = useCardMagicCode('revealTallivoCardDetails');
    const reveal = useRevealCard(cardID, cardRoute);
    // One check covers a list that is still loading, an ID without an active card and a card that
    // is not virtual. The hooks stand above it because React needs them called in the same order
    // on each render.
    if (!card?.nameValuePairs?.isVirtual) {
        return <NoSuchCard {...{isLoading, cardRoute}} title={code.title} />;
    }
    return (
        <ValidateCodeActionContent
            {...code}
            handleSubmitForm={(validateCode) => void reveal(revealVirtualCardDetails(Number(cardID), validateCode))}
            clearError={() => {}}
            onClose={() => Navigation.goBack(cardRoute)}
        />
    );
}

export default withOwnerOnly(TallivoCardVerifyAccountPage);
