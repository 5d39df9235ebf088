import {useLodex} from '@src/hooks/useLodex';
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {updateGeneralSettings} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';

/** Chooses what a workspace counts in. An open bank account holds it to the account's currency. */
export default function WorkspaceOverviewCurrencyPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const [hasOpenAccount = false] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT, {
        selector: (account) => account?.achData?.state === CONST.BANK_ACCOUNT.STATE.OPEN,
    });
    const label = translate('workspace.editor.currencyInputLabel');
    return (
        <WorkspacePane
            testID="WorkspaceOverviewCurrencyPage"
            title={label}
            shouldBeBlocked={hasOpenAccount}
            fullPageNotFoundViewProps={hasOpenAccount ? {onBackButtonPress: () => Navigation.goBack()} : undefined}
        >
            <CurrencySelectionList
                searchInputLabel={translate('common.search')}
                initiallySelectedCurrencyCode={policy?.outputCurrency}
                shouldSingleExecuteRowSelect
                onSelect={({currencyCode}) => {
                    clearDraftValues(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM);
                    updateGeneralSettings(policyID, policy?.name ?? '', currencyCode);
                    Navigation.goBack();
                }}
            />
        </WorkspacePane>
    );
}
