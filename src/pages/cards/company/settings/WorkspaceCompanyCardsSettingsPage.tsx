/*
 * Shows and changes the settings of the opened feed: name, statement close date and transaction
 * liability, plus the feed's removal. The first two rows lead to their own pages, while the
 * liability switch writes directly. Errors are cleared per setting, by naming the field, except
 * for the entry's own errors, which are shown on the name row. Removal asks first, then hands a
 * successor feed to the delete action and leaves the page.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useOpenedFeed} from '@src/hooks/cards/useFeed';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {
    clearErrorField,
    deleteWorkspaceCompanyCardFeed,
    setWorkspaceCompanyCardTransactionLiability,
} from '@src/libs/actions/cards/companyCardFeeds';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import {selectCompanyFeeds} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {CardsPane} from '../CardsPane';

const TEXTS = 'workspace.moreFeatures.companyCards';
/**
 * The switch maps to these two values: on writes ALLOW and off writes RESTRICT. A feed without a
 * liability type is shown as off.
 */
const {ALLOW, RESTRICT} = CONST.COMPANY_CARDS.DELETE_TRANSACTIONS;

/** The settings of the selected feed. */
export default function WorkspaceCompanyCardsSettingsPage() {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const {policyID} = useWorkspace();
    // The closing pane keeps showing the feed that was removed
    const [isRemoved, setIsRemoved] = useState(false);
    const {feeds, feed, entry, fundID, name, cards, isReading} = useOpenedFeed(policyID);
    const backRoute = ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID);
    // Either a number or a named choice. A number such as 15 is shown as "15", a string is used as
    // the last part of a translation key, and an unset date leaves the row without a value.
    const closeDate = entry?.statementPeriodEndDay;

    // Declining the question leaves the feed and the page untouched.
    const remove = async () => {
        const isSure = await ask({
            title: translate(`${TEXTS}.removeCardFeedTitle`, {feedName: name}),
            prompt: translate(`${TEXTS}.removeCardFeedDescription`),
            confirmText: translate('common.remove'),
            danger: true,
        });
        if (isSure) {
            // The first remaining feed other than this one is passed as the successor: with feeds
            // a and b, removing a gives b. It is undefined when this is the last feed.
            const next = Object.keys(selectCompanyFeeds(feeds, true)).find((other) => other !== feed);
            // Set before the deletion, because the entry may be gone by the next render and the
            // pane would otherwise be blocked while closing.
            setIsRemoved(true);
            // The IDs of the feed's cards are passed along as strings, taken from the cards that
            // the hook holds at this moment.
            deleteWorkspaceCompanyCardFeed(
                policyID,
                fundID,
                feed,
                cards.map(({cardID}) => `${cardID}`),
                next,
            );
            Navigation.goBack(backRoute);
        }
    };
    // Blocking needs all three conditions: no entry, reading finished, and no removal begun here.
    // The pending mark wraps the settings as a group, while the remove item sits outside it.
    return (
        <CardsPane
            testID="WorkspaceCompanyCardsSettingsPage"
            title={translate('common.settings')}
            backButtonRoute={backRoute}
            isLoading={isReading}
            shouldBeBlocked={!entry && !isReading && !isRemoved}
            shouldUseScrollView
        >
            <OfflineWithFeedback pendingAction={entry?.pendingAction}>
                <SettingRow
                    label={translate(`${TEXTS}.cardFeedName`)}
                    value={name}
                    errors={entry?.errors}
                    onClose={() => clearErrorField(feed, fundID)}
                    route={ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS_FEED_NAME.getRoute(policyID)}
                />
                <SettingRow
                    label={translate(`${TEXTS}.statementCloseDateTitle`)}
                    value={
                        typeof closeDate === 'string'
                            ? translate(`workspace.companyCards.statementCloseDate.${closeDate}`)
                            : closeDate?.toString()
                    }
                    route={ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS_STATEMENT_CLOSE_DATE.getRoute(policyID)}
                    {...getSettingMarks(entry, 'statementPeriodEndDay')}
                    onClose={() => clearErrorField(feed, fundID, 'statementPeriodEndDay')}
                />
                <SwitchRow
                    label={translate(`${TEXTS}.personal`)}
                    explanation={translate(`${TEXTS}.setTransactionLiabilityDescription`)}
                    isOn={entry?.liabilityType === ALLOW}
                    onToggle={(isOn) => setWorkspaceCompanyCardTransactionLiability(fundID, policyID, feed, isOn ? ALLOW : RESTRICT)}
                    {...getSettingMarks(entry, 'liabilityType')}
                    onClose={() => clearErrorField(feed, fundID, 'liabilityType')}
                />
            </OfflineWithFeedback>
            <MenuItem icon={icons.trashcan} title={translate(`${TEXTS}.removeCardFeed`)} onPress={() => void remove()} />
        </CardsPane>
    );
}
