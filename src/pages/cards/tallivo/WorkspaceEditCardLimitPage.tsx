/*
 * Lets the limit of one card be edited, and puts a question between the form and the update when
 * the new limit would leave nothing to spend. LimitForm hands over the amount in minor units; save
 * compares it with the card's, asks if needed, updates and goes back.
 */
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateTallivoCardLimit} from '@src/libs/actions/cards/tallivoCards';
import {getAvailableSpendUnder} from '@src/libs/cards/tallivoCard';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {keepAttached} from '@src/libs/server/API';
import {withOwnerOnly} from '../withOwnerOnly';
import {LimitForm} from './LimitForm';
import {useWorkspaceCard} from './useWorkspaceCard';

const {SMART, MONTHLY, FIXED} = CONST.TALLIVO_CARD.LIMIT_TYPES;

/**
 * Keyed by limit type, so a new type needs its own warning here.
 */
const WARNINGS = {
    [SMART]: 'workspace.tallivoCard.pacewiseLimitWarning',
    [MONTHLY]: 'workspace.tallivoCard.monthlyLimitWarning',
    [FIXED]: 'workspace.tallivoCard.fixedLimitWarning',
} as const;

/** Asks first when the card has spent the new limit already. */
function WorkspaceEditCardLimitPage() {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const {fundID, currency, card, frame} = useWorkspaceCard();
    // A card without a limit type is warned as a fixed one. The default only picks the text and
    // isn't saved.
    const {unapprovedExpenseLimit: current, limitType = FIXED, isVirtual} = card?.nameValuePairs ?? {};

    const confirm = (limit: number) =>
        ask({
            title: translate('workspace.tallivoCard.changeCardLimit'),
            prompt: translate(WARNINGS[limitType], {limit: convertToDisplayString(limit, currency)}),
            confirmText: translate('workspace.tallivoCard.changeLimit'),
            danger: true,
        });
    // An available spend of exactly 0 already asks, while 1 saves at once. Refusing returns before
    // goBack, so the form stays open with the typed amount. An unchanged limit, or a card that
    // isn't there, goes back without an update.
    const save = async (limit: number) => {
        // Taken before the question is awaited, and used afterwards to run the update.
        const withTypedLimit = keepAttached();
        if (card && limit !== current) {
            const availableSpend = getAvailableSpendUnder(card, limit);
            if (availableSpend <= 0 && !(await confirm(limit))) {
                return;
            }
            withTypedLimit(() => updateTallivoCardLimit(fundID, card.cardID, limit, availableSpend, isVirtual));
        }
        Navigation.goBack(frame.backButtonRoute);
    };
    return (
        <WorkspacePane {...frame} testID="WorkspaceEditCardLimitPage" title={translate('workspace.tallivoCard.cardLimit')}>
            <LimitForm limit={current} currency={currency} buttonText={translate('common.save')} onSubmit={(limit) => void save(limit)} />
        </WorkspacePane>
    );
}

export default withOwnerOnly(WorkspaceEditCardLimitPage);
