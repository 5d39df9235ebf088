/*
 * Lets the user pick a bank account through Plaid and connects it. The login result arrives in the
 * PLAID_DATA record, and the submit button is hidden until that holds at least one account. A pick
 * puts only the account's ID in the draft, and submitting looks up the full account by that ID.
 * Leaving Plaid, or losing focus before accounts arrive, resets the set-up through leave.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect} from 'react';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {textOf} from '@src/components/forms/Questions';
import {PlaidAccountPicker} from '@src/components/payments/PlaidAccountPicker';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {
    connectBankAccountWithPlaid,
    goToReimbursementAccountStep,
    setBankAccountSetupSubStep,
    updateReimbursementAccountDraft,
} from '@src/libs/actions/payments/businessBankAccount';
import {holdPlaidLogin} from '@src/libs/actions/payments/PlaidActions';
import {validatePlaidSelection} from '@src/libs/payments/validatePlaidSelection';
import type {StepProps} from './types';

const FORM = LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM;
const {PLAID_ACCOUNT_ID, SELECTED_PLAID_ACCOUNT_ID} = REIMBURSEMENT_ACCOUNT_INPUT_IDS.BANK_INFO_STEP;

/**
 * Clears both the sub-step and the step. Neither call is awaited, so callers can't rely on the
 * reset being done on return.
 */
function leave() {
    void setBankAccountSetupSubStep(null);
    void goToReimbursementAccountStep(null);
}

/** The account is chosen at the bank. Its number and the bank's token go from memory into the command, never into the draft. */
export function Plaid({policyID, bankAccountID, draft}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [plaidData] = useLodex(LODEXKEYS.PLAID_DATA);
    // The defaults let the screen render before there is any Plaid data. An empty list then also
    // means that no login has been completed.
    const {bankAccounts = [], bankName = '', plaidAccessToken = ''} = plaidData ?? {};

    // The function is given to the effect directly, so a function it returns would run as the
    // clean-up on unmount.
    useEffect(holdPlaidLogin, []);
    // The hook stands first in the condition so that it runs on each render. Behind the length
    // test it would be skipped once accounts exist, which breaks React's rule on the order of
    // hooks.
    const isAbandoned = !useIsFocused() && bankAccounts.length === 0;
    useEffect(() => (isAbandoned ? leave() : undefined), [isAbandoned]);

    return (
        <FormProvider
            formID={FORM}
            submitButtonText={translate('common.next')}
            isSubmitButtonVisible={bankAccounts.length > 0}
            validate={validatePlaidSelection}
            onSubmit={(values) => {
                // Spreading an undefined match adds no fields, so the command relies on
                // validatePlaidSelection having run first. The bankName comes after the spread and
                // wins over one in the chosen account.
                const chosen = bankAccounts.find(({plaidAccountID}) => plaidAccountID === values[SELECTED_PLAID_ACCOUNT_ID]);
                connectBankAccountWithPlaid(bankAccountID, {plaidAccessToken, ...chosen, bankName}, policyID);
            }}
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <InputWrapper
                formID={FORM}
                InputComponent={PlaidAccountPicker}
                inputID={SELECTED_PLAID_ACCOUNT_ID}
                text={translate('bankAccount.plaidBodyCopy')}
                allowDebit
                bankAccountID={bankAccountID}
                defaultValue={textOf(draft, PLAID_ACCOUNT_ID)}
                onSelect={(plaidAccountID) => void updateReimbursementAccountDraft({[PLAID_ACCOUNT_ID]: plaidAccountID})}
                onExitPlaid={leave}
            />
        </FormProvider>
    );
}
