/*
 * Puts the account check in front of adding a bank account: going back leads to the invoices page,
 * and going on opens the page for adding one with the invoices page as its return address.
 */
import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import ROUTES, {getUrlWithBackToParam} from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

export default function WorkspaceInvoicesVerifyAccountPage() {
    const invoices = ROUTES.WORKSPACE_INVOICES.getRoute(useWorkspace().policyID);
    return (
        <VerifyAccountPageBase
            navigateBackTo={invoices}
            navigateForwardTo={getUrlWithBackToParam(ROUTES.SETTINGS_ADD_BANK_ACCOUNT, invoices)}
        />
    );
}
