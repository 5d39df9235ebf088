/*
 * Lists the active cards that one member holds in a workspace and offers to issue or assign
 * another. Cards of both kinds are merged into one list, and each opens the details route of its
 * kind. Two separate conditions decide about the two buttons below the list. Every route gets the
 * member's page as the place to return to, and nothing is drawn when there are neither cards nor
 * buttons.
 */
import {icons} from '@src/assets/icons';
import {CardFeedIcon} from '@src/components/cards/CardFeedIcon';
import {useAssignCard} from '@src/components/cards/useAssignCard';
import {Text} from '@src/components/controls/Text';
import {MenuItem} from '@src/components/lists/MenuItem';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useFeed, useIsAllowedToIssueCompanyCard} from '@src/hooks/cards/useFeed';
import {useDefaultFundID} from '@src/hooks/cards/useTallivoCardFund';
import {useWorkspaceCards} from '@src/hooks/cards/useWorkspaceCards';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {startIssuingCardTo} from '@src/libs/actions/cards/tallivoCards';
import {getCardDescription, isActiveCard, isTallivoCard} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Card} from '@src/types/lodex/cards/Card';

/**
 * Prefixes of the store's keys: the policy ID or the fund ID is appended to read a single entry.
 */
const {POLICY, PRIVATE_TALLIVO_CARD_SETTINGS} = LODEXKEYS.DARUZUZION;

/** The cards of both kinds that a workspace has given to one member. */
export function MemberCards({policyID, accountID, login}: {policyID: string; accountID: number; login: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {companyCards, tallivoCards} = useWorkspaceCards(policyID);
    const {entry, name} = useFeed(policyID);
    // Besides the permission, a feed must exist and must not be pending.
    const canAssign = useIsAllowedToIssueCompanyCard({policyID}) && !!entry && !entry.pending;
    const assign = useAssignCard(policyID);
    const [policy] = useLodex(`${POLICY}${policyID}`);
    // The fund's ID comes from a hook called inside the key. That is allowed because this line
    // runs at every render; moving it below the early return would change the order of hooks.
    const [programme] = useLodex(`${PRIVATE_TALLIVO_CARD_SETTINGS}${useDefaultFundID(policyID)}`);
    // Issuing needs the feature switched on in the workspace and a bank account from which the
    // programme pays. One without the other hides the button.
    const canIssue = !!policy?.areTallivoCardsEnabled && !!programme?.paymentBankAccountID;
    // Tallivo cards come first because they are spread first; the filter keeps that order.
    const cards = [...tallivoCards, ...companyCards].filter((card) => card.accountID === accountID && isActiveCard(card));
    const backTo = ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policyID, accountID);
    // The route of a company card also needs its bank, as the card's ID alone isn't enough there.
    const routeOf = (card: Card) =>
        isTallivoCard(card)
            ? ROUTES.WORKSPACE_TALLIVO_CARD_DETAILS.getRoute(policyID, card.cardID, backTo)
            : ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policyID, card.bank, card.cardID, backTo);
    // Stands after all the hooks, which must run whether or not anything is drawn. It also keeps
    // the heading from showing above an empty section.
    if (cards.length === 0 && !canAssign && !canIssue) {
        return null;
    }
    return (
        <>
            <Text role="heading" aria-level={3} style={[styles.textLabelSupporting, styles.ph5, styles.pt5, styles.pb1]}>
                {translate('walletPage.assignedCards')}
            </Text>
            {cards.map((card) => (
                <MenuItem
                    key={card.cardID}
                    leftComponent={<CardFeedIcon feed={card.bank} />}
                    shouldShowRightIcon
                    title={card.nameValuePairs?.cardTitle ?? card.cardName}
                    description={consult(() => getCardDescription(card))}
                    pendingAction={card.pendingAction}
                    onPress={() => Navigation.navigate(routeOf(card))}
                />
            ))}
            {canIssue && (
                <MenuItem
                    icon={icons.plus}
                    title={translate('workspace.tallivoCard.issueCard')}
                    description={translate('cardPage.tallivoCard')}
                    onPress={() => {
                        // The route carries no login, so the member is handed over by this call,
                        // and it comes first so that it has run before the form opens.
                        startIssuingCardTo(policyID, login);
                        Navigation.navigate(ROUTES.WORKSPACE_TALLIVO_CARD_ISSUE_NEW.getRoute(policyID, backTo));
                    }}
                />
            )}
            {canAssign && (
                <MenuItem
                    icon={icons.plus}
                    title={translate('workspace.companyCards.assignCard')}
                    description={name}
                    onPress={() => assign({login, backTo})}
                />
            )}
        </>
    );
}
