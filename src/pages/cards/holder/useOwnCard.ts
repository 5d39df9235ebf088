/*
 * Finds the card named by the route in the stored list and works out which page to return to, so
 * that the holder's card pages agree on both.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useLodex} from '@src/hooks/useLodex';
import {isActiveCard, isTallivoCard, listCards} from '@src/libs/cards/CardUtils';
import {getNewestCardID} from '@src/libs/cards/tallivoCard';
import type {PageProps} from '@src/libs/Navigation/types';

/** The user's card that the address names. Pages that were reached from outside the wallet lead back there. */
export function useOwnCard({name, params}: PageProps['route']) {
    // Without the parameter the ID is an empty string, which matches no numeric card ID, so the
    // card stays undefined.
    const cardID = params?.cardID ?? '';
    const [cards, {status}] = useLodex(LODEXKEYS.CARD_LIST);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    // The route carries text, hence the comparison as strings. A card of another kind or one no
    // longer active is treated as not found.
    const card = listCards(cards).find((held) => String(held.cardID) === cardID && isTallivoCard(held) && isActiveCard(held));
    const isFromDomain = Object.values<string>(SCREENS.DOMAIN_CARD).includes(name);
    // A card that was found is shown at once, even while the app is still loading; only its
    // absence has to wait before it means that there is none.
    return {
        cardID,
        card,
        newestCardID: getNewestCardID(cards),
        isLoading: !card && (status === 'loading' || !!isLoadingApp),
        isFromDomain,
        cardRoute: (isFromDomain ? ROUTES.SETTINGS_DOMAIN_CARD_DETAIL : ROUTES.SETTINGS_WALLET_DOMAIN_CARD).getRoute(cardID),
    };
}
