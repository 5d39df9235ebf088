/*
 * Edits the company website on invoices, giving TextPane the stored address, a check and the
 * action that saves.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {updateInvoiceCompanyWebsite} from '@src/libs/actions/workspaces';
import {completeWebsite, getCompanyWebsiteError} from '@src/libs/workspaces/getCompanyWebsiteError';

export default function WorkspaceInvoicingDetailsWebsite() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    // The check gets the text without completeWebsite, which is applied only on saving, so the
    // saved address can differ from the one checked. Empty input has no rule of its own here and
    // is left to getCompanyWebsiteError.
    return (
        <TextPane
            testID="WorkspaceInvoicingDetailsWebsite"
            title={translate('workspace.invoices.companyWebsite')}
            featureName="areInvoicesEnabled"
            value={policy?.invoice?.companyWebsite}
            input={{inputMode: 'url', spellCheck: false}}
            getError={getCompanyWebsiteError}
            onSave={(website) => updateInvoiceCompanyWebsite(policyID, completeWebsite(website))}
        />
    );
}
