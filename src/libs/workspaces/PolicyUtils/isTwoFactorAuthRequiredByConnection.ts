import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isPolicyAdmin} from './roles';

/** Whether somebody administers a workspace whose accounting package insists on a second factor. */
export function isTwoFactorAuthRequiredByConnection(email: string): boolean {
    const policies = Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {});
    return policies.some((policy) => !!policy?.connections?.xero && isPolicyAdmin(policy, email));
}
