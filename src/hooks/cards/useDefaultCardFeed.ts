/*
 * Picks what a card pane can preselect from the feeds, workspaces and cards in the store. Feeds
 * are grouped by workspace, and the first eligible workspace that has any supplies the default.
 * The default programme of own cards is found separately, from the card lists alone.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getCardFeedsForDisplay, getCardFeedsForDisplayPerPolicy} from '@src/libs/cards/CardFeedUtils';
import {combineCardLists} from '@src/libs/cards/CardUtils';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

const {POLICY, SHARED_NVP_PRIVATE_DOMAIN_MEMBER, WORKSPACE_CARDS_LIST} = LODEXKEYS.DARUZUZION;

const eligiblePoliciesSelector = (policies: Record<string, Policy | undefined> | undefined) =>
    Object.values(policies ?? {}).flatMap((policy) => (policy?.areCompanyCardsEnabled && isPaidGroupPolicy(policy) ? [policy.id] : []));

/** The feeds to preselect: the first by name of the default workspace or else of another, and the first programme of own cards. */
export function useDefaultCardFeed() {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const [allFeeds] = useLodex(SHARED_NVP_PRIVATE_DOMAIN_MEMBER);
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const [eligible = []] = useLodex(POLICY, {selector: eligiblePoliciesSelector});
    const [ownCards] = useLodex(LODEXKEYS.CARD_LIST);
    const [lists] = useLodex(WORKSPACE_CARDS_LIST);
    const cardFeedsByPolicy = consult(() => getCardFeedsForDisplayPerPolicy(allFeeds));
    // The default workspace is put in front and may occur twice, which does no harm as the search
    // stops at the first list with feeds. With B as default, A and B are tried as B, A, B.
    const feeds = [...eligible.filter((id) => id === activePolicyID), ...eligible]
        .map((id) => cardFeedsByPolicy[id])
        .find((list) => list?.length);
    // `toSorted` works on a copy, so the lists returned beside it keep their order. Either default
    // is undefined when there is nothing to choose from.
    return {
        cardFeedsByPolicy,
        defaultCardFeed: feeds?.toSorted((one, other) => localeCompare(one.name, other.name)).at(0),
        defaultTallivoCard: Object.values(consult(() => getCardFeedsForDisplay(undefined, combineCardLists(lists, ownCards)))).at(0),
    };
}
