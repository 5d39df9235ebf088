/*
 * Lets the user pick an account through PlaidStep and adds it, then shows AccountAdded in place of
 * the form. The chosen account comes from useChosenAccount, while the stored flow record supplies
 * the policy and source and reports how the command went. The exported page is wrapped in two
 * guards.
 */
import {useEffect, useState} from 'react';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors, setErrors} from '@src/libs/actions/interface/FormActions';
import {addPersonalBankAccount} from '@src/libs/actions/payments/personalBankAccount';
import {holdPlaidLogin} from '@src/libs/actions/payments/PlaidActions';
import {errorWithMessage, getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {withValidatedAccount} from '../withValidatedAccount';
import {AccountAdded} from './AccountAdded';
import {PlaidStep} from './PlaidStep';
import {useChosenAccount} from './useChosenAccount';

/** Adds an account in the United States by logging in at its bank. */
function AddPersonalBankAccountPage() {
    const {translate} = useLocalize();
    const [flow] = useLodex(LODEXKEYS.PERSONAL_BANK_ACCOUNT);
    const chosen = useChosenAccount();
    const [isAdded, setIsAdded] = useState(false);
    // The record has to ask for the success screen and carry no error. The local flag then keeps
    // that screen up, whatever the record says later.
    useCommandSuccess(flow?.isLoading, flow?.shouldShowSuccess && !getLatestErrorMessage(flow.errors), () => setIsAdded(true));
    // holdPlaidLogin is itself the effect, so it runs once on mount, and a function it returns
    // would be run by React on unmount.
    useEffect(holdPlaidLogin, []);

    if (isAdded) {
        return <AccountAdded />;
    }
    const leave = () => {
        // Errors live in the store under the form's key, not in this component, so leaving has to
        // clear them or they would outlast the page.
        clearErrors(LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM);
        Navigation.goBack();
    };
    const add = () => {
        // An account that was added before gives an error on the form and sends no command. With
        // nothing chosen, pressing the button does nothing.
        if (chosen?.isAdded) {
            setErrors(LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM, errorWithMessage('addPersonalBankAccountPage.alreadyAdded'));
        } else if (chosen) {
            addPersonalBankAccount(chosen, flow?.policyID, flow?.source);
        }
    };
    return (
        <InteractiveStepWrapper
            wrapperID="AddPersonalBankAccountPage"
            headerTitle={translate('bankAccount.addBankAccount')}
            handleBackButtonPress={leave}
            shouldShowOfflineIndicatorInWideScreen
        >
            <PlaidStep buttonText={translate('common.confirm')} onNext={add} onExit={leave} />
        </InteractiveStepWrapper>
    );
}

export default withAccountGuard(withValidatedAccount(AddPersonalBankAccountPage));
