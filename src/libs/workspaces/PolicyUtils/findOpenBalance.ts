import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** Says what money a workspace has still to receive or to pay. Until then it can't be deleted. */
export function findOpenBalance(policy: Policy | undefined) {
    if (policy?.invoice?.bankAccount?.stripeConnectAccountBalance) {
        return 'workspace.common.deleteWithBalance';
    }
    const programme = Lodex.getCached(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${policy?.workspaceAccountID}`);
    return programme?.currentBalance ? 'workspace.common.deleteWithCardBalance' : undefined;
}
