import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {usePersonalPolicy} from '@src/hooks/workspaces/usePersonalPolicy';

/** The workspace that the user has for personal expenses, and what these are converted to. */
export function usePaymentCurrency() {
    const policyID = usePersonalPolicy()?.id;
    const [policy] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY}${policyID ?? CONST.DEFAULT_NUMBER_ID}`);
    return {
        policyID,
        policyName: policy?.name ?? '',
        currency: policy?.outputCurrency ?? CONST.CURRENCY.USD,
        errors: policy?.errorFields?.outputCurrency,
    };
}
