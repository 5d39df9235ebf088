/*
 * Shows the cards of the workspace's selected feed in a searchable table, or the empty state when
 * there is no feed entry. Two effects request data from the server, one for the page and one for
 * the selected feed, and what is rendered comes from the hooks' stored data. Cards are turned into
 * rows once, joined with their holders' personal details, and the columns, search, opening and
 * error dismissal all work on those rows. Errors of the feed request are prepared before the
 * branch, so both outcomes can show them.
 */
import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {CardRowSkeleton} from '@src/components/cards/CardRowSkeleton';
import {useAssignCard} from '@src/components/cards/useAssignCard';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCompanyCardFeeds} from '@src/hooks/cards/useCompanyCardFeeds';
import {useFeed, useIsAllowedToIssueCompanyCard} from '@src/hooks/cards/useFeed';
import {useWorkspaceAccountIDOfPolicy} from '@src/hooks/cards/useWorkspaceAccountIDOfPolicy';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearFeedRequestError, openPolicyCompanyCardsFeed, openPolicyCompanyCardsPage} from '@src/libs/actions/cards/companyCardFeeds';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {getCardListKey, getPlaidInstitutionId, isCardConnectionBroken} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {dismissError} from '@src/libs/server/API/dismissError';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';
import {CARDS_ACCESS} from '../CardsPane';
import {FeedHeader} from './FeedHeader';
import {WorkspaceCompanyCardPageEmptyState} from './WorkspaceCompanyCardPageEmptyState';

const TEXTS = 'workspace.moreFeatures.companyCards';

/** The cards of one of a workspace's feeds, or why there are none yet. */
export default function WorkspaceCompanyCardsPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, localeCompare, formatPhoneNumber, wordSpace, fullStop} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {policyID, policy} = useWorkspace();
    const workspaceAccountID = useWorkspaceAccountIDOfPolicy(policyID);
    // Just the third element of the tuple is used: its errors feed the message shown above either
    // outcome.
    const [, , ownFeeds] = useCompanyCardFeeds(policyID);
    const {feed, entry, fundID, cards, isReading} = useFeed(policyID);
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const isAllowed = useIsAllowedToIssueCompanyCard({policyID});
    const assign = useAssignCard(policyID);

    // Collapsed to a boolean so that the effects do not rerun whenever the policy object changes.
    // Because being online is part of it, coming back online turns it from false to true and both
    // requests are sent again.
    const canRead = consult(() => isPolicyAdmin(policy)) && !!workspaceAccountID && !isOffline;
    useEffect(() => {
        if (canRead) {
            openPolicyCompanyCardsPage(policyID, workspaceAccountID);
        }
    }, [canRead, policyID, workspaceAccountID]);
    // Separate from the page request so that switching feeds repeats this one alone; a change of
    // feed or fund ID does not touch the other effect's dependencies.
    useEffect(() => {
        if (canRead && feed) {
            openPolicyCompanyCardsFeed(fundID, policyID, feed);
        }
    }, [canRead, policyID, fundID, feed]);

    // Spread into both the empty page and the table, so access rules, test ID and title stay the
    // same when the first feed arrives.
    const frame = {...CARDS_ACCESS, testID: 'WorkspaceCompanyCardsPage', title: translate('workspace.common.companyCards')};
    // One element for both branches: a feed request can fail before a feed exists as well as while
    // another feed's cards are on screen.
    const refusal = (
        <OfflineWithFeedback
            errors={ownFeeds?.errors}
            errorRowStyles={[styles.ph5, styles.pt3]}
            onClose={() => clearFeedRequestError(workspaceAccountID)}
        />
    );
    // This early return must stay below the hooks, since React needs them called in the same order
    // on each render. The entry is also absent while data is still being read, which is why the
    // loading flag is passed here too.
    if (!entry) {
        return (
            <WorkspacePage {...frame} isLoading={isReading} shouldUseScrollView>
                {refusal}
                {!!policy && <WorkspaceCompanyCardPageEmptyState policy={policy} />}
            </WorkspacePage>
        );
    }

    const rows = cards
        .map((card) => {
            // A card without an account ID is looked up under the default number ID, and the
            // optional chaining covers both a list that has not loaded and an unknown holder.
            const holder = people?.[card.accountID ?? CONST.DEFAULT_NUMBER_ID];
            // Uses || and not ??, so an empty display name also falls through to the login; with
            // neither, the text is an empty string.
            const text = formatPhoneNumber(holder?.displayName || holder?.login || '');
            // A row is marked wrong by a broken connection or by an error field on the card or on
            // its name-value pairs. The two sets are merged and their keys counted: one failed
            // field on the pairs and none on the card gives 1, which is enough. Spreading an
            // undefined set adds nothing.
            const isWrong =
                isCardConnectionBroken(card) || Object.keys({...card.errorFields, ...card.nameValuePairs?.errorFields}).length > 0;
            // The login is kept next to the displayed text so that search still finds a holder by
            // login when the display name is what the row shows. The card itself rides along for
            // the handlers.
            return {
                card,
                text,
                login: holder?.login ?? '',
                keyForList: `${card.cardID}`,
                alternateText: card.nameValuePairs?.cardTitle ?? card.cardName,
                icons: [{source: holder?.avatar, name: text, type: CONST.ICON_TYPE_AVATAR, id: card.accountID}],
                isWrong,
                pendingAction: card.pendingAction,
                errors: card.errors,
            };
        })
        .toSorted((one, other) => localeCompare(one.text, other.text));
    // Used in place of the plain empty state while the entry is pending; the assign button is
    // withheld under the same flag, so the two should be changed together.
    const underReview = {
        headerMedia: 'CompanyCardsPendingState',
        title: translate(`${TEXTS}.pendingFeedTitle`),
        subtitle: (
            <>
                {translate(`${TEXTS}.pendingFeedDescription`)}
                {wordSpace}
                <TextLink onPress={() => navigateToValetorChat()}>{CONST.VALETOR_CHAT_NAME}</TextLink>
                {fullStop}
            </>
        ),
    } as const;
    // The regulation note needs both conditions: the feed yields a Plaid institution ID and the
    // entry's country is GB. A feed that meets just one of them gets the title and subtitle alone.
    const withoutCards = {
        headerMedia: 'CompanyCardsEmptyState',
        title: translate(`${TEXTS}.emptyAddedFeedTitle`),
        subtitle: translate(`${TEXTS}.emptyAddedFeedDescription`),
        children: !!getPlaidInstitutionId(feed) && entry.country === CONST.COUNTRY.GB && (
            <Text style={[styles.textMicroSupporting, styles.mt5]}>{translate('workspace.companyCards.ukRegulation')}</Text>
        ),
    } as const;
    // The assign button has three states: absent while the feed is pending, disabled when issuing
    // is not allowed, and active otherwise. Search covers holder, card title or name, login and
    // last four digits; the defaults to an empty string are there because a card may lack a title,
    // a name or those digits.
    return (
        <WorkspaceTable
            {...frame}
            rows={rows}
            firstColumnTitle={translate('workspace.companyCards.cardholder')}
            columns={[
                {
                    title: '',
                    width: variables.iconSizeSmall,
                    render: ({isWrong}) => isWrong && <Icon src={icons['dot-indicator']} extraSmall fill={theme.danger} />,
                },
                {title: translate('workspace.tallivoCard.lastFour'), width: 72, isAtEnd: true, render: ({card}) => card.lastFourPAN ?? ''},
            ]}
            barContent={<FeedHeader policyID={policyID} />}
            findLabel={translate('workspace.companyCards.findCard')}
            getSearchTexts={({text, alternateText = '', login, card}) => [text, alternateText, login, card.lastFourPAN ?? '']}
            isLoading={isReading}
            mainButton={
                entry.pending
                    ? undefined
                    : {text: translate('workspace.companyCards.assignCard'), isDisabled: !isAllowed, onPress: () => assign()}
            }
            emptyState={{...(entry.pending ? underReview : withoutCards), SkeletonComponent: CardRowSkeleton}}
            onOpen={({card}) => Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policyID, feed, card.cardID))}
            onDismissError={({card}) => {
                // The error is dismissed under two keys, the feed's own card list and the general
                // card list, with the same path. The card ID is made a string because it serves as
                // a property key in that path.
                dismissError(getCardListKey(fundID, feed), {path: [`${card.cardID}`]});
                dismissError(LODEXKEYS.CARD_LIST, {path: [`${card.cardID}`]});
            }}
        >
            {refusal}
        </WorkspaceTable>
    );
}
