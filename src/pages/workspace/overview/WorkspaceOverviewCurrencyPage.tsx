/*
 * Lists currencies and makes the picked one the workspace's output currency. While a bank account
 * is open the pane is blocked and offers a way back instead. A pick resets the bank account forms,
 * updates the workspace and then either opens bank account setup or goes back. Which of the two
 * happens depends on a stored flag for a forced change and on whether the new currency is
 * reimbursable. That flag is dropped on a pick and when the page unmounts, so it doesn't reach a
 * later visit.
 */
import {useEffect} from 'react';
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useIsReimbursableCurrency} from '@src/hooks/workspaces/useIsReimbursableCurrency';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {useWorkspaceBankAccount} from '@src/hooks/workspaces/useWorkspaceBankAccount';
import {resetBusinessBankAccountForm} from '@src/libs/actions/payments/businessBankAccount';
import {clearCorpayBankAccountFields} from '@src/libs/actions/payments/corpay';
import {setIsForcedToChangeCurrency, updateGeneralSettings} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {openBankAccountSetup} from '../common/openBankAccountSetup';

/** Chooses what a workspace counts in. An open bank account holds it to the account's currency. */
export default function WorkspaceOverviewCurrencyPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const {hasOpenBankAccount} = useWorkspaceBankAccount(policy);
    const [isForced] = useLodex(LODEXKEYS.IS_FORCED_TO_CHANGE_CURRENCY);
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const isReimbursable = useIsReimbursableCurrency();

    // A change that was given up must not lead the next one to the bank
    useEffect(() => () => setIsForcedToChangeCurrency(false), []);

    const label = translate('workspace.editor.currencyInputLabel');
    const goBack = () => Navigation.goBack();
    // Handed to the pane only while it is blocked, so that the back button and the link both lead
    // out of it.
    const wayBack = {onBackButtonPress: goBack, onLinkPress: goBack, linkTranslationKey: 'common.goBack'} as const;
    return (
        <WorkspacePane
            testID="WorkspaceOverviewCurrencyPage"
            title={label}
            shouldBeBlocked={hasOpenBankAccount}
            fullPageNotFoundViewProps={hasOpenBankAccount ? wayBack : undefined}
        >
            <CurrencySelectionList
                searchInputLabel={label}
                initiallySelectedCurrencyCode={policy?.outputCurrency}
                shouldSingleExecuteRowSelect
                onSelect={({currencyCode}) => {
                    // The reset isn't awaited, so the update below starts without it having
                    // finished.
                    void resetBusinessBankAccountForm(policyID);
                    // The name is resent as it stands because the action takes both values.
                    updateGeneralSettings(policyID, policy?.name ?? '', currencyCode);
                    clearCorpayBankAccountFields();
                    if (isForced) {
                        setIsForcedToChangeCurrency(false);
                    }
                    // isForced is still the value from the render that made this handler, so the
                    // reset just above doesn't change this test.
                    if (isForced && isReimbursable(currencyCode)) {
                        openBankAccountSetup(policyID, currencyCode, accounts, true);
                    } else {
                        Navigation.goBack();
                    }
                }}
            />
        </WorkspacePane>
    );
}
