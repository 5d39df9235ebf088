/*
 * Shows one subrate of a per-diem destination as four settings that can be edited: destination,
 * subrate name, amount and currency. The hook finds the rate and subrate that the address names,
 * and the pane gets them with the delete action, the pending state and the errors. Name, currency,
 * pending state and errors come from the rate, so its subrates share them, while the subrate name
 * and the amount belong to the subrate alone. Without a subrate the pane is told to block.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {convertAmountToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {EntryPane} from '../entries/EntryPane';
import {PER_DIEM_FEATURE, usePerDiem} from './usePerDiem';

/** One subrate of a destination. */
export default function WorkspacePerDiemDetailsPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, rateID, rate, subRateID, subRate, actions, dismissError} = usePerDiem();
    // The four edit routes take these IDs in this order. The `as const` makes it a tuple of known
    // length, which TypeScript needs to spread it into fixed parameters.
    const address = [policyID, rateID, subRateID] as const;
    return (
        <EntryPane
            testID="WorkspacePerDiemDetailsPage"
            title={translate('workspace.perDiem.editPerDiemRate')}
            featureName={PER_DIEM_FEATURE}
            shouldBeBlocked={!subRate}
            backButtonRoute={ROUTES.WORKSPACE_PER_DIEM.getRoute(policyID)}
            entryKey={subRateID}
            actions={actions}
            feedback={{pendingAction: rate?.pendingAction, errors: rate?.errors, onClose: () => dismissError(rateID)}}
            settings={[
                {
                    label: translate('common.destination'),
                    value: rate?.name,
                    route: ROUTES.WORKSPACE_PER_DIEM_EDIT_DESTINATION.getRoute(...address),
                },
                {
                    label: translate('common.subrate'),
                    value: subRate?.name,
                    route: ROUTES.WORKSPACE_PER_DIEM_EDIT_SUBRATE.getRoute(...address),
                },
                {
                    label: translate('workspace.perDiem.amount'),
                    value: consult(() => convertAmountToDisplayString(Number(subRate?.rate ?? 0), rate?.currency)),
                    route: ROUTES.WORKSPACE_PER_DIEM_EDIT_AMOUNT.getRoute(...address),
                },
                {
                    label: translate('common.currency'),
                    value: rate?.currency,
                    route: ROUTES.WORKSPACE_PER_DIEM_EDIT_CURRENCY.getRoute(...address),
                },
            ]}
        />
    );
}
