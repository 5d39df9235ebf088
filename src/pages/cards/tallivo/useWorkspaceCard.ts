import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLodex} from '@src/hooks/useLodex';
import {getCardListKey, isActiveCard, listCards} from '@src/libs/cards/CardUtils';
import {getCardCurrency} from '@src/libs/cards/tallivoCard';
import {CARD_ACCESS, useCardProgramme} from './useCardProgramme';

/** The card in the address, and what a pane that changes it needs for its frame. */
export function useWorkspaceCard() {
    const programme = useCardProgramme();
    const {policyID, params, fundID} = programme;
    const [cards, {status}] = useLodex(getCardListKey(fundID, CONST.TALLIVO_CARD.BANK));
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const card = listCards(cards).find((issued) => String(issued.cardID) === params.cardID && isActiveCard(issued));
    const isLoading = !card && (status === 'loading' || !!isLoadingApp);
    const backButtonRoute = params.backTo ?? ROUTES.WORKSPACE_TALLIVO_CARD_DETAILS.getRoute(policyID, params.cardID ?? '');
    // Its amounts stay in the money of its programme, whatever the workspace counts in by now
    const currency = card ? getCardCurrency(card) : programme.currency;
    return {...programme, currency, card, frame: {...CARD_ACCESS, isLoading, shouldBeBlocked: !card && !isLoading, backButtonRoute}};
}
