import {TextPane} from '@src/components/workspaces/TextPane';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {updateInvoiceCompanyName} from '@src/libs/actions/workspaces';

export default function WorkspaceInvoicingDetailsName() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    return (
        <TextPane
            testID="WorkspaceInvoicingDetailsName"
            title={translate('workspace.invoices.companyName')}
            featureName="areInvoicesEnabled"
            value={policy?.invoice?.companyName}
            getError={(name) => (name ? undefined : 'common.error.fieldRequired')}
            onSave={(name) => updateInvoiceCompanyName(policyID, name)}
        />
    );
}
