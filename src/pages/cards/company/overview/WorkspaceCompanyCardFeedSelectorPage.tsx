/*
 * Lists a workspace's company card feeds as single-choice rows and makes the pressed one the
 * current feed. The feeds and the present choice come from one hook and the workspace's cards from
 * another; together they are folded into rows that carry name, kind, health and pending state.
 * Pressing a row hands its key to the select action and then goes back. The footer leads to the
 * flow that adds another feed.
 */
import {icons} from '@src/assets/icons';
import {CardFeedIcon} from '@src/components/cards/CardFeedIcon';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useWorkspaceCards} from '@src/hooks/cards/useWorkspaceCards';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearErrorField, selectCompanyCardFeed} from '@src/libs/actions/cards/companyCardFeeds';
import {getFeedDisplayName, getFeedFundID, isFileBasedFeed, selectCompanyFeeds} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {CardsPane} from '../CardsPane';
import {isFeedBroken} from '@src/libs/cards/isFeedBroken';
import {openAddFeed} from './openAddFeed';

/** Chooses the feed whose cards the workspace's page shows. */
export default function WorkspaceCompanyCardFeedSelectorPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy} = useWorkspace();
    const {feeds, feed: selected, isReading} = useFeed(policyID);
    const {companyCards} = useWorkspaceCards(policyID);
    const backRoute = ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID);
    // The entry's key is the feed's identifier. It becomes keyForList, so the select and dismiss
    // handlers receive the feed itself and need no lookup.
    const rows = Object.entries(selectCompanyFeeds(feeds)).map(([feed, entry]) => {
        // Health is judged per feed: the workspace's cards are narrowed to those whose bank equals
        // this feed, so a broken card of one bank does not mark another bank's row.
        const isBroken = isFeedBroken(
            companyCards.filter(({bank}) => bank === feed),
            feeds?.settings?.oAuthAccountDetails?.[feed],
        );
        const kind = isFileBasedFeed(feed) ? 'workspace.companyCards.commercialFeed' : 'workspace.companyCards.directFeed';
        // The fund ID travels in the row because clearing an error needs it beside the feed. When
        // the name lookup gives nothing, the raw feed key is shown, so a row still has a text. A
        // feed whose deletion is pending stays listed but cannot be picked.
        return {
            keyForList: feed,
            fundID: getFeedFundID(policy?.workspaceAccountID ?? CONST.DEFAULT_NUMBER_ID, entry),
            text: consult(() => getFeedDisplayName(feed, feeds?.settings?.companyCardNicknames)) ?? feed,
            alternateText: translate(isBroken ? 'workspace.moreFeatures.companyCards.bankConnectionError' : kind),
            leftElement: <CardFeedIcon feed={feed} />,
            isSelected: feed === selected,
            isDisabled: entry.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
            brickRoadIndicator: isBroken ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined,
            pendingAction: entry.pendingAction,
            errors: entry.errors,
        };
    });
    return (
        <CardsPane
            testID="WorkspaceCompanyCardFeedSelectorPage"
            title={translate('workspace.companyCards.selectCards')}
            backButtonRoute={backRoute}
            isLoading={isReading}
        >
            <SelectionList
                data={rows}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={selected}
                shouldSingleExecuteRowSelect
                onSelectRow={({keyForList}) => {
                    // The choice is made before going back, so the page underneath is returned to
                    // with the new feed already requested.
                    selectCompanyCardFeed(keyForList, policyID);
                    Navigation.goBack(backRoute);
                }}
                onDismissError={({keyForList, fundID}) => clearErrorField(keyForList, fundID)}
                listFooterContent={
                    <MenuItem
                        icon={icons.plus}
                        title={translate('workspace.companyCards.addCards')}
                        onPress={() => openAddFeed(policyID)}
                    />
                }
                addBottomSafeAreaPadding
            />
        </CardsPane>
    );
}
