import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getMemberLogins} from './members';
import {isPolicyAdmin} from './roles';

/** What keeps an admin from closing their account: a workspace would leave others without an admin, or lose money as it ends. */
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
        if (policy.invoice?.bankAccount?.stripeConnectAccountBalance) {
            return {title: policy.name, prompt: translateLocal('workspace.common.deleteWithBalance')};
        }
    }
    return undefined;
}
