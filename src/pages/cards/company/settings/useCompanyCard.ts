/*
 * Turns a pane's address into the workspace, feed and card it is about, plus the export options
 * and routes built on them. The bank parameter picks the feed, and the card is then looked up
 * among that feed's cards.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getCardExportOptions} from '@src/libs/cards/getCardExportOptions';
import {getConnectedIntegration} from '@src/libs/workspaces/PolicyUtils';
import {CARDS_ACCESS} from '../CardsPane';

/** The card that a pane's address names, and the frame that guards the pane. */
export function useCompanyCard() {
    const {policyID, policy, params} = useWorkspace();
    const {cardID = '', bank = '', backTo} = params;
    const {feed, fundID, cards, signIn, isReading} = useFeed(policyID, bank);
    // The address gives the ID as text, so a cardID of 42 has to become '42' before it can match.
    const card = cards.find((known) => `${known.cardID}` === cardID);
    const connection = getConnectedIntegration(policy) ?? CONST.POLICY.CONNECTIONS.NAME.QBO;
    // A card that is not found blocks the pane only once reading has ended.
    return {
        policyID,
        cardID,
        feed,
        fundID,
        card,
        signIn,
        backTo,
        connection,
        exportOptions: policy?.connections?.[connection] && getCardExportOptions(policy.connections, connection),
        detailsRoute: ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policyID, feed, cardID, backTo),
        frame: {...CARDS_ACCESS, isLoading: isReading, shouldBeBlocked: !card && !isReading},
    };
}
