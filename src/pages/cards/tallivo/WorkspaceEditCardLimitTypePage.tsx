/*
 * Lets the limit type of one card be changed by picking from a list, with no separate save button.
 * A pick goes straight to save, which asks first if the card would decline under the new type,
 * then updates the card and goes back. The selected value is read from the card and not held here,
 * so a refused pick leaves the selection as it was.
 */
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateTallivoCardLimitType} from '@src/libs/actions/cards/tallivoCards';
import {wouldDeclineUnder} from '@src/libs/cards/tallivoCard';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {CardLimitType} from '@src/types/lodex/cards/Card';
import {withOwnerOnly} from '../withOwnerOnly';
import {LimitTypeList} from './LimitTypeList';
import {useWorkspaceCard} from './useWorkspaceCard';

/** Asks first when the card would decline its next purchase under the new type. */
function WorkspaceEditCardLimitTypePage() {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const {fundID, currency, card, frame} = useWorkspaceCard();
    // Both are undefined until the card is there, and the list then shows nothing selected.
    const {limitType: current, unapprovedExpenseLimit} = card?.nameValuePairs ?? {};

    // The amount quoted is the card's present limit, because this pane changes only the type and
    // leaves the amount alone.
    const confirm = (limitType: CardLimitType) =>
        ask({
            title: translate('workspace.tallivoCard.changeCardLimitType'),
            prompt: translate(
                limitType === CONST.TALLIVO_CARD.LIMIT_TYPES.SMART
                    ? 'workspace.tallivoCard.changeCardPacewiseLimitTypeWarning'
                    : 'workspace.tallivoCard.changeCardMonthlyLimitTypeWarning',
                {limit: convertToDisplayString(unapprovedExpenseLimit, currency)},
            ),
            confirmText: translate('workspace.tallivoCard.changeLimitType'),
            danger: true,
        });
    // The check runs before the question, so a harmless change is saved without one. Refusing
    // keeps the pane open; picking the current type just goes back.
    const save = async (limitType: CardLimitType) => {
        if (card && limitType !== current) {
            if (wouldDeclineUnder(card, limitType) && !(await confirm(limitType))) {
                return;
            }
            updateTallivoCardLimitType(fundID, card.cardID, limitType);
        }
        Navigation.goBack(frame.backButtonRoute);
    };
    return (
        <WorkspacePane {...frame} testID="WorkspaceEditCardLimitTypePage" title={translate('workspace.card.issueNewCard.limitType')}>
            <LimitTypeList value={current} onSelect={(limitType) => void save(limitType)} />
        </WorkspacePane>
    );
}

export default withOwnerOnly(WorkspaceEditCardLimitTypePage);
