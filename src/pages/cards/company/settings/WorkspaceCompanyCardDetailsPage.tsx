/*
 * Shows a single company card with its holder, number, name, export account and last update, and
 * offers refreshing it or taking it back from its holder. Everything about the card comes from the
 * shared card hook, with the holder's details joined from the personal details list. Name and
 * export account are edited on pages of their own, which get backTo passed along. Unassigning
 * keeps a local copy of the card, so the pane stays filled while it closes.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {CardFeedIcon} from '@src/components/cards/CardFeedIcon';
import {View} from '@src/components/controls/View';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearCompanyCardErrorField, unassignWorkspaceCompanyCard, updateWorkspaceCompanyCard} from '@src/libs/actions/cards/companyCards';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import {isCardConnectionBroken, maskCardNumber, needsBankReconnection} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Card} from '@src/types/lodex/cards/Card';
import {ViewTransactionsItem} from '../../ViewTransactionsItem';
import {CardsPane} from '../CardsPane';
import {useCompanyCard} from './useCompanyCard';

const TEXTS = 'workspace.moreFeatures.companyCards';

/** One card of a feed: who holds it, how it is exported, and when its charges came last. */
export default function WorkspaceCompanyCardDetailsPage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, datetimeToCalendarTime} = useLocalize();
    const {isOffline} = useNetwork();
    const {ask} = useConfirmModal();
    const {policyID, card: stored, cardID, feed, fundID, signIn, backTo, connection, exportOptions, frame} = useCompanyCard();
    // The closing pane keeps showing the card that was taken back
    const [unassigned, setUnassigned] = useState<Card>();
    // The local copy wins once it is set, so the rows below do not go blank when the stored card
    // disappears.
    const card = unassigned ?? stored;
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const holder = people?.[card?.accountID ?? CONST.DEFAULT_NUMBER_ID];
    // An explicit backTo takes precedence; the workspace's card page is the fallback, and both the
    // back button and a finished unassignment use the result.
    const backRoute = backTo ?? ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID);
    // Which field holds the export account depends on the connection's export type, so there is
    // nothing to read without export options.
    const account = exportOptions && card?.nameValuePairs?.[exportOptions.exportType];
    // Binds a row's marks and its dismissal to the same field name, so that closing an error
    // clears the field it was shown for. It reads from the name-value pairs, so it does not suit
    // fields on the card itself, such as lastScrape, whose row builds its own marks.
    const marksOf = (field: string) => ({
        ...getSettingMarks(card?.nameValuePairs, field),
        // Placed after the spread so that this handler wins over a property of the same name.
        onClose: () => clearCompanyCardErrorField(fundID, cardID, feed, field),
    });

    // When the sign-in needs renewing, pressing update leads to the bank connection page and no
    // refresh is requested; otherwise the card is refreshed directly.
    const update = () =>
        needsBankReconnection(signIn)
            ? Navigation.goOn(ROUTES.WORKSPACE_COMPANY_CARDS_BANK_CONNECTION.getRoute(policyID, feed))
            : updateWorkspaceCompanyCard(fundID, cardID, feed);
    // Nothing happens without a card or when the question is declined. The card used after the
    // wait is the one that was on screen when the button was pressed.
    const unassign = async () => {
        const question = {title: translate(`${TEXTS}.unassignCard`), prompt: translate(`${TEXTS}.unassignCardDescription`)};
        if (card && (await ask({...question, confirmText: translate(`${TEXTS}.unassign`), danger: true}))) {
            // Must precede the unassignment: the copy has to be in place before the stored card
            // can vanish, or the pane could be blocked while it is still closing.
            setUnassigned(card);
            unassignWorkspaceCompanyCard(fundID, feed, card);
            Navigation.goBack(backRoute);
        }
    };
    // The override has to follow the spread of frame. It lifts the block as long as a card is at
    // hand, which includes the local copy. Further down, the export row shows the default label
    // both when no account is stored and when the stored value is the default type itself, and a
    // running update replaces the last date with a text and disables the update item.
    return (
        <CardsPane
            {...frame}
            shouldBeBlocked={frame.shouldBeBlocked && !card}
            testID="WorkspaceCompanyCardDetailsPage"
            title={translate(`${TEXTS}.cardDetails`)}
            backButtonRoute={backRoute}
            shouldUseScrollView
        >
            <View style={[styles.alignItemsCenter, styles.pt2, styles.pb4]}>
                <CardFeedIcon feed={feed} isLarge />
            </View>
            <SettingRow label={translate(`${TEXTS}.cardholder`)} value={formatPhoneNumber(holder?.displayName || holder?.login || '')} />
            <SettingRow label={translate(`${TEXTS}.cardNumber`)} value={maskCardNumber(card?.cardName, feed, true)} />
            <SettingRow
                label={translate(`${TEXTS}.cardName`)}
                value={card?.nameValuePairs?.cardTitle}
                route={ROUTES.WORKSPACE_COMPANY_CARD_NAME.getRoute(policyID, feed, cardID, backTo)}
                {...marksOf('cardTitle')}
            />
            {!!exportOptions && (
                <SettingRow
                    label={translate(`${TEXTS}.integrationExport`, {integration: CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connection]})}
                    value={account && account !== CONST.COMPANY_CARDS.DEFAULT_EXPORT_TYPE ? account : translate(`${TEXTS}.defaultCard`)}
                    route={ROUTES.WORKSPACE_COMPANY_CARD_EXPORT.getRoute(policyID, feed, cardID, backTo)}
                    {...marksOf(exportOptions.exportType)}
                />
            )}
            <SettingRow
                label={translate(`${TEXTS}.lastUpdated`)}
                value={
                    card?.isLoadingLastUpdated
                        ? translate(`${TEXTS}.updating`)
                        : card?.lastScrape && datetimeToCalendarTime(card.lastScrape)
                }
                {...getSettingMarks(card, 'lastScrape')}
                onClose={() => clearCompanyCardErrorField(fundID, cardID, feed, 'lastScrape', true)}
            />
            <ViewTransactionsItem cardID={cardID} />
            <MenuItem
                icon={icons.sync}
                title={translate(`${TEXTS}.updateCard`)}
                disabled={isOffline || card?.isLoadingLastUpdated}
                {...(card &&
                    isCardConnectionBroken(card) && {
                        description: translate(`${TEXTS}.bankConnectionError`),
                        brickRoadIndicator: CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR,
                    })}
                onPress={update}
            />
            <MenuItem icon={icons['user-minus']} title={translate(`${TEXTS}.unassignCard`)} onPress={() => void unassign()} />
        </CardsPane>
    );
}
