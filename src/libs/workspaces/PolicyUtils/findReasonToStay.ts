import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {findOpenBalance} from './findOpenBalance';
import {getMemberLogins} from './members';
import {isPolicyAdmin} from './roles';

/** What keeps an admin from closing their account: a workspace would leave others without an admin, or end with money still to be moved. */
export function findReasonToStay(policies: ReadonlyArray<Policy | undefined>, login: string) {
    for (const policy of policies) {
        const others = getMemberLogins(policy).filter((other) => other !== login);
        const hasOtherAdmin = others.some((other) => isPolicyAdmin(policy, other));
        if (!policy || policy.type === CONST.POLICY.TYPE.PERSONAL || !isPolicyAdmin(policy) || hasOtherAdmin) {
            continue;
        }
        if (others.length > 0) {
            return {title: policy.name, prompt: translateLocal('closeAccountPage.onlyAdmin', {workspaceName: policy.name})};
        }
        const openBalance = findOpenBalance(policy);
        if (openBalance) {
            return {title: policy.name, prompt: translateLocal(openBalance)};
        }
    }
    return undefined;
}
