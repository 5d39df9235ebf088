/*
 * Edits the company name on invoices, giving TextPane the stored value, a check and the action
 * that saves.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {updateInvoiceCompanyName} from '@src/libs/actions/workspaces';
import {getNameLengthError} from '@src/libs/workspaces/PolicyUtils';

export default function WorkspaceInvoicingDetailsName() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    // An empty name is refused as a required field before its length is looked at; any other goes
    // to getNameLengthError with CONST.MAX_LENGTH_256 as the limit.
    return (
        <TextPane
            testID="WorkspaceInvoicingDetailsName"
            title={translate('workspace.invoices.companyName')}
            featureName="areInvoicesEnabled"
            value={policy?.invoice?.companyName}
            getError={(name) => (name ? getNameLengthError(name, CONST.MAX_LENGTH_256) : 'common.error.fieldRequired')}
            onSave={(name) => updateInvoiceCompanyName(policyID, name)}
        />
    );
}
