/*
 * Shows a single card to a workspace admin: its holder, masked number and available spend, then
 * its limit, limit type and name, each of which leads to a page of its own. The card comes from
 * `useWorkspaceCard`; once that no longer yields one, a copy held in local state takes over, so
 * the pane still has something to draw while it leaves. Deactivation passes through a
 * confirmation, then keeps the copy, sends the action and navigates back, in that order. Someone
 * acting as a delegate gets a notice in place of the confirmation.
 */
import {use, useState} from 'react';
import {icons} from '@src/assets/icons';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearTallivoCardError, deactivateCard} from '@src/libs/actions/cards/tallivoCards';
import {awaitsShippingDetails} from '@src/libs/cards/cardHolder';
import {getTranslationKeyForLimitType} from '@src/libs/cards/CardUtils/cards';
import {maskLastFour} from '@src/libs/cards/tallivoCard';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import type {Card} from '@src/types/lodex/cards/Card';
import {CardPreview} from '../CardPreview';
import {ViewTransactionsItem} from '../ViewTransactionsItem';
import {useWorkspaceCard} from './useWorkspaceCard';

/** One card as its admin sees it. */
export default function WorkspaceTallivoCardDetailsPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {ask} = useConfirmModal();
    const {isActingAsDelegate, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const {policyID, params, fundID, currency, card: stored, frame} = useWorkspaceCard();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // A deactivated card stays in sight while the pane closes
    const [deactivated, setDeactivated] = useState<Card>();
    // The stored card wins for as long as there is one, so updates such as errors or pending
    // fields keep showing. The copy counts only when `stored` is null or undefined, and with
    // neither the pane has no body.
    const card = stored ?? deactivated;
    // Without a card these are all undefined. The lines from here to the JSX must cope with that,
    // because hooks and lookups run on each render and only the body waits for a card.
    const {cardTitle, limitType, unapprovedExpenseLimit, isVirtual, pendingFields} = card?.nameValuePairs ?? {};
    const holder = people?.[card?.accountID ?? CONST.DEFAULT_NUMBER_ID];
    // `||` lets an empty display name fall through to the login, which `??` would not. With no
    // known holder the formatter receives an empty string, never undefined.
    const holderName = formatPhoneNumber(holder?.displayName || (holder?.login ?? ''));
    const limitTypeKey = getTranslationKeyForLimitType(limitType);
    // The three edit routes below receive this as their way back. It is set only when the page was
    // opened under the `TALLIVO_CARD_DETAILS` route; under another route it stays undefined and
    // those pages get no explicit return address from here.
    const backTo =
        route.name === SCREENS.TALLIVO_CARD_DETAILS ? ROUTES.TALLIVO_CARD_DETAILS.getRoute(policyID, params.cardID ?? '') : undefined;

    // Works on the card handed in when the button was pressed, so the answer applies to that card
    // whatever happens to the store while the question is open. A refusal ends here with nothing
    // changed.
    const deactivate = async (leaving: Card) => {
        const isSure = await ask({
            title: translate('workspace.card.deactivateCardModal.deactivateCard'),
            prompt: translate('workspace.card.deactivateCardModal.deactivateConfirmation'),
            confirmText: translate('workspace.card.deactivateCardModal.deactivate'),
            danger: true,
        });
        if (isSure) {
            // The copy has to be set along with the action: if the store drops the card, `card`
            // falls back to this copy, and the pane below stays unblocked because `deactivated` is
            // set. The copy is not cleared again; it lives until the page unmounts.
            setDeactivated(leaving);
            deactivateCard(fundID, leaving);
            Navigation.goBack(params.backTo);
        }
    };
    // `shouldBeBlocked` must come after the spread of `frame`, since the later prop wins; placed
    // before it, the frame's own value would block the pane as soon as the card is gone. Pending
    // marks come from two places: available spend has its mark on the card itself, while limit,
    // limit type and name have theirs inside `nameValuePairs`. On the last item, `void` discards
    // the promise of `deactivate`, as the press handler does not wait for it.
    return (
        <WorkspacePane
            {...frame}
            testID="WorkspaceTallivoCardDetailsPage"
            title={translate('workspace.tallivoCard.cardDetails')}
            backButtonRoute={params.backTo}
            shouldBeBlocked={frame.shouldBeBlocked && !deactivated}
            shouldUseScrollView
        >
            {!!card && (
                <>
                    <OfflineWithFeedback
                        errors={card.errors}
                        errorRowStyles={[styles.ph5, styles.pb2]}
                        onClose={() => clearTallivoCardError(fundID, card.cardID)}
                    >
                        <CardPreview holder={holderName} />
                    </OfflineWithFeedback>
                    <SettingRow
                        label={translate('workspace.card.issueNewCard.cardholder')}
                        value={holderName}
                        hintText={
                            awaitsShippingDetails(card) ? translate('workspace.tallivoCard.cardPending', {name: holderName}) : undefined
                        }
                    />
                    <SettingRow
                        label={translate(isVirtual ? 'cardPage.virtualCardNumber' : 'cardPage.physicalCardNumber')}
                        value={maskLastFour(card.lastFourPAN)}
                        rightLabel={
                            card.state === CONST.TALLIVO_CARD.STATE.NOT_ACTIVATED ? translate('cardTransactions.notActivated') : undefined
                        }
                    />
                    <SettingRow
                        label={translate('cardPage.availableSpend')}
                        value={consult(() => convertToDisplayString(card.availableSpend, currency))}
                        pendingAction={card.pendingFields?.availableSpend}
                    />
                    <SettingRow
                        label={translate('workspace.tallivoCard.cardLimit')}
                        value={consult(() => convertToDisplayString(unapprovedExpenseLimit, currency))}
                        pendingAction={pendingFields?.unapprovedExpenseLimit}
                        route={ROUTES.WORKSPACE_TALLIVO_CARD_LIMIT.getRoute(policyID, card.cardID, backTo)}
                    />
                    <SettingRow
                        label={translate('workspace.card.issueNewCard.limitType')}
                        value={limitTypeKey && translate(limitTypeKey)}
                        pendingAction={pendingFields?.limitType}
                        route={ROUTES.WORKSPACE_TALLIVO_CARD_LIMIT_TYPE.getRoute(policyID, card.cardID, backTo)}
                    />
                    <SettingRow
                        label={translate('workspace.card.issueNewCard.cardName')}
                        value={cardTitle}
                        pendingAction={pendingFields?.cardTitle}
                        route={ROUTES.WORKSPACE_TALLIVO_CARD_NAME.getRoute(policyID, card.cardID, backTo)}
                    />
                    <ViewTransactionsItem cardID={card.cardID} />
                    <MenuItem
                        title={translate('workspace.tallivoCard.deactivate')}
                        icon={icons.trashcan}
                        onPress={() => (isActingAsDelegate ? showDelegateNoAccessModal() : void deactivate(card))}
                    />
                </>
            )}
        </WorkspacePane>
    );
}
