/*
 * Takes the card's ID from the entry and looks it up in two stored lists. The workspace's list is
 * read only if the user is an admin of the policy and the policy has a workspaceAccountID; the
 * user's own list is read in any case. A card found in the workspace's list wins.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {getCardListKey, isCardEntry} from '@src/libs/cards/CardUtils';
import {getOriginalMessage, isCardIssuedAction} from '@src/libs/reports/ReportActionsUtils';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Card, WorkspaceCardsList} from '@src/types/lodex/cards/Card';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/**
 * A workspace's list can also hold values that aren't cards; those count as not found.
 */
const asCard = (entry: WorkspaceCardsList[string]) => (isCardEntry(entry) ? entry : undefined);

/** The card that an entry is about: admins know all cards of their workspace, everybody knows their own. */
export function useCardFromReportAction({
    reportAction,
    policyID,
}: {
    reportAction: ReportAction | undefined;
    policyID: string | undefined;
}): Card | undefined {
    // Entries of another kind, or without a cardID, get the default ID instead of an early return,
    // since the hooks below must run on every render.
    const cardID = (isCardIssuedAction(reportAction) ? getOriginalMessage(reportAction)?.cardID : undefined) ?? CONST.DEFAULT_NUMBER_ID;
    const consult = useRule();
    const policy = usePolicy(policyID);
    const accountID = consult(() => isPolicyAdmin(policy)) ? policy?.workspaceAccountID : undefined;
    const [workspaceCard] = useLodex(
        accountID ? getCardListKey(accountID, CONST.TALLIVO_CARD.BANK) : undefined,
        {selector: (cards) => asCard(cards?.[cardID])},
        [cardID],
    );
    // The selector closes over cardID, so it is named as a dependency; otherwise the card of an
    // earlier entry could stay.
    const [ownCard] = useLodex(LODEXKEYS.CARD_LIST, {selector: (cards) => cards?.[cardID]}, [cardID]);
    return workspaceCard ?? ownCard;
}
