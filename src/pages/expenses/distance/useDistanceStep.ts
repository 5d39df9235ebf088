import type {StepProps} from '@src/components/expenses/steps';
import CONST from '@src/constants/CONST';
import {useThreadExpense} from '@src/hooks/expenses/useThreadExpense';
import {useDefaultExpensePolicy} from '@src/hooks/workspaces/useDefaultExpensePolicy';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {completeDraft} from '@src/libs/expenses/flow';
import {isDistanceRequest} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {useRule} from '@src/hooks/useRule';

/** What the steps of a distance share: whether they may open, and the rate at which the way is paid. */
export function useDistanceStep({route: {params}, report, transaction, isLoadingTransaction, isTab}: StepProps) {
    const isEditing = params.action === CONST.IOU.ACTION.EDIT;
    const {canEditField} = useThreadExpense(isEditing ? report : undefined);
    const defaultPolicy = useDefaultExpensePolicy();
    const ownPolicy = usePolicy(transaction?.participants?.[0]?.policyID ?? report?.policyID);
    const policy = ownPolicy ?? (params.iouType === CONST.IOU.TYPE.CREATE ? defaultPolicy : undefined);
    // In the unit that the confirmation counts in.
    const consult = useRule();
    const expense = transaction && !isEditing ? consult(() => completeDraft(transaction, policy ?? undefined)) : transaction;
    const query = {transaction: expense, policy};
    const ownRate = DistanceRequestUtils.getRate(query);
    const isMissing = !isDistanceRequest(transaction) && !isLoadingTransaction && !isTab;
    return {
        isEditing,
        isRefused: isMissing || (isEditing && !canEditField(CONST.EDIT_REQUEST_FIELD.DISTANCE)),
        expense,
        /** The one that the expense counts in, and in which a distance is typed. */
        unit: ownRate.unit,
        rate: {
            ...ownRate,
            unit: DistanceRequestUtils.getUpdatedDistanceUnit(query),
            ...(isEditing && DistanceRequestUtils.getKeptRate(query)),
        },
        goBack: () => Navigation.goBack(params.backTo),
    };
}
