/*
 * Turns the cards of the current programme into a searchable table sorted by holder name, and
 * offers the ways on from there: issuing a card, settings, another programme, or one card's
 * details. Card list, personal details and bank accounts are read from the store separately and
 * joined here by account ID. The state of the settlement account decides whether cards can be
 * issued and which empty state appears. The frame props come from the caller and are passed on to
 * the table unchanged.
 */
import {icons} from '@src/assets/icons';
import {CardRowSkeleton} from '@src/components/cards/CardRowSkeleton';
import type {WorkspaceFrameProps} from '@src/components/workspaces/WorkspaceFrame';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useTallivoCardFeedSettings} from '@src/hooks/cards/useTallivoCardFund';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearTallivoCardError, updateIssueNewCardFlow} from '@src/libs/actions/cards/tallivoCards';
import {cardsListSelector, getCardListKey, getDomainFeedLabel, listCards} from '@src/libs/cards/CardUtils';
import {getCardCurrency} from '@src/libs/cards/tallivoCard';
import {convertToShortDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {IssuerDisclaimer} from './IssuerDisclaimer';
import {useCardProgramme} from './useCardProgramme';
import {WorkspaceCardListLabels} from './WorkspaceCardListLabels';

const TEXTS = 'workspace.tallivoCard';

/** The cards of a programme, by their holders' names. */
export function WorkspaceTallivoCardListPage(frame: Pick<WorkspaceFrameProps, 'testID' | 'title' | 'featureName'>) {
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {policyID, fundID, settings, currency} = useCardProgramme();
    // The programme in use is normally one of these entries, so a choice exists from two upwards:
    // one entry gives false, two give true. The result governs both the subtitle that names the
    // programme and the menu item that switches it.
    const hasOtherFunds = Object.keys(useTallivoCardFeedSettings(policyID)).length > 1;
    const [list] = useLodex(getCardListKey(fundID, CONST.TALLIVO_CARD.BANK), {selector: cardsListSelector});
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    // Of another admin's account nothing is known but that the service took it
    const {state = CONST.BANK_ACCOUNT.STATE.OPEN} = accounts?.[settings?.paymentBankAccountID ?? 0]?.accountData ?? {};
    // An account missing from the list, or one without a state, has already become `OPEN` through
    // the default above. Only a known state other than `OPEN` makes this false, which removes the
    // issue button and turns the empty state into the one about verification.
    const isVerified = state === CONST.BANK_ACCOUNT.STATE.OPEN;

    // Each row carries its whole card next to the derived texts, because the columns, the search
    // and the dismissal of errors read from it. Sorting comes after mapping, as the name it
    // compares exists only on the row, and `toSorted` returns a new array instead of reordering in
    // place.
    const rows = listCards(list)
        .map((card) => {
            const holder = people?.[card.accountID ?? CONST.DEFAULT_NUMBER_ID];
            // A holder without a display name is listed, and sorted, under the login. A card whose
            // holder is unknown gets whatever the formatter makes of an empty string.
            const name = formatPhoneNumber(holder?.displayName || (holder?.login ?? ''));
            return {
                card,
                keyForList: String(card.cardID),
                text: name,
                alternateText: card.nameValuePairs?.cardTitle ?? '',
                login: holder?.login ?? '',
                icons: [{source: holder?.avatar, name, type: CONST.ICON_TYPE_AVATAR, id: card.accountID}],
                pendingAction: card.pendingAction,
                errors: card.errors,
            };
        })
        .toSorted((one, other) => localeCompare(one.text, other.text));
    // Returns a handler instead of navigating at once, so the result can be given directly to a
    // menu item. That is why `issue` needs the second pair of brackets to set off.
    const open = (route: {getRoute: (policyID: string) => string}) => () => Navigation.navigate(route.getRoute(policyID));
    const issue = () => {
        // Written before navigating, so that the issue page starts with a cardholder that can be
        // changed. A `true` left in the flow would lock the cardholder row on the confirmation
        // step and shorten the row of step circles.
        updateIssueNewCardFlow({policyID, isChangeAssigneeDisabled: false});
        open(ROUTES.WORKSPACE_TALLIVO_CARD_ISSUE_NEW)();
    };
    // The labels above the table appear when there are rows or a balance other than zero, so a
    // programme without cards but with money outstanding still shows them. Their currency is that
    // of the first row after sorting; the programme's currency serves only when there are no rows.
    // `keyForList` is the card ID as a string, which is why opening a row can put it straight into
    // the details route.
    return (
        <WorkspaceTable
            {...frame}
            subtitle={hasOtherFunds ? consult(() => getDomainFeedLabel(settings?.domainName)) : undefined}
            rows={rows}
            columns={[
                {
                    title: translate('workspace.card.issueNewCard.cardType'),
                    // A card without `nameValuePairs`, or without the flag in them, is shown as
                    // physical.
                    render: ({card}) => translate(card.nameValuePairs?.isVirtual ? `${TEXTS}.virtual` : `${TEXTS}.physical`),
                    width: 120,
                    isWideOnly: true,
                },
                {title: translate(`${TEXTS}.lastFour`), render: ({card}) => card.lastFourPAN ?? '', width: 56, isQuiet: true},
                {
                    title: translate(`${TEXTS}.limit`),
                    // A missing limit is shown as an amount of zero. The currency is asked of each
                    // card and not of the programme, so the rows need not share one.
                    render: ({card}) =>
                        convertToShortDisplayString(card.nameValuePairs?.unapprovedExpenseLimit ?? 0, getCardCurrency(card)),
                    width: 96,
                    isAtEnd: true,
                },
            ]}
            findLabel={translate(`${TEXTS}.findCard`)}
            getSearchTexts={({text, alternateText, login, card}) => [text, alternateText, login, card.lastFourPAN ?? '']}
            mainButton={isVerified ? {text: translate(`${TEXTS}.issueCard`), onPress: issue} : undefined}
            moreItems={[
                {text: translate('common.settings'), icon: icons.settings, onSelected: open(ROUTES.WORKSPACE_TALLIVO_CARD_SETTINGS)},
                ...(hasOtherFunds
                    ? [
                          {
                              text: translate('workspace.companyCards.selectCards'),
                              icon: icons['credit-card'],
                              onSelected: open(ROUTES.WORKSPACE_TALLIVO_CARD_SELECT_FEED),
                          },
                      ]
                    : []),
            ]}
            emptyState={{
                headerMedia: isVerified ? 'EmptyCardState' : 'CompanyCardsPendingState',
                title: translate(isVerified ? `${TEXTS}.issueAndManageCards` : `${TEXTS}.verificationInProgress`),
                subtitle: translate(isVerified ? `${TEXTS}.getStartedIssuing` : `${TEXTS}.verifyingTheDetails`),
                children: <IssuerDisclaimer policyID={policyID} />,
                SkeletonComponent: CardRowSkeleton,
            }}
            onOpen={({keyForList}) => Navigation.navigate(ROUTES.WORKSPACE_TALLIVO_CARD_DETAILS.getRoute(policyID, keyForList))}
            onDismissError={({card}) => clearTallivoCardError(fundID, card.cardID)}
        >
            {(rows.length > 0 || !!settings?.currentBalance) && (
                <WorkspaceCardListLabels currency={rows[0] ? getCardCurrency(rows[0].card) : currency} />
            )}
        </WorkspaceTable>
    );
}
