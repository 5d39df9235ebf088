import CONST from '@src/constants/CONST';
import {usePermissions} from '@src/hooks/people/usePermissions';

/** Gives the test whether a workspace in a currency can pay from a bank account. */
export function useIsReimbursableCurrency() {
    const isGlobal = usePermissions().isBetaEnabled(CONST.BETAS.GLOBAL_REIMBURSEMENTS_ON_NEWDECK);
    return (currency: string) =>
        currency === CONST.CURRENCY.USD || (isGlobal && CONST.DIRECT_REIMBURSEMENT_CURRENCIES.some((code) => code === currency));
}
