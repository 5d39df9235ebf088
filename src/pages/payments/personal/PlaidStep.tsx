/*
 * Shows the bank login inside a form and records which account the user picks there. A selection
 * is written to the personal bank account draft by its ID alone, and useChosenAccount reads that
 * ID back to give the picker its starting value. Submitting passes through validatePlaidSelection
 * and then calls onNext, while leaving the login calls onExit.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {PlaidAccountPicker} from '@src/components/payments/PlaidAccountPicker';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {updateAddPersonalBankAccountDraft} from '@src/libs/actions/payments/personalBankAccount';
import {validatePlaidSelection} from '@src/libs/payments/validatePlaidSelection';
import {useChosenAccount} from './useChosenAccount';

const FORM = LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM;

interface PlaidStepProps {
    buttonText: string;
    onNext: () => void;
    /** The user has left the bank's login. */
    onExit: () => void;
}

/** The login at a bank, and the choice of a personal account there. */
export function PlaidStep({buttonText, onNext, onExit}: PlaidStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // A missing login, a missing account list and an empty list all give false, so the submit
    // button stays hidden until there is at least one account to choose.
    const [hasAccounts = false] = useLodex(LODEXKEYS.PLAID_DATA, {selector: (login) => !!login?.bankAccounts?.length});
    // Undefined until the draft's ID matches an account of the present login; the picker then
    // starts without a default.
    const chosen = useChosenAccount();
    return (
        <FormProvider
            formID={FORM}
            submitButtonText={buttonText}
            isSubmitButtonVisible={hasAccounts}
            validate={validatePlaidSelection}
            onSubmit={onNext}
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <InputWrapper
                formID={FORM}
                InputComponent={PlaidAccountPicker}
                inputID="selectedPlaidAccountID"
                text={translate('walletPage.chooseAccountBody')}
                allowDebit
                defaultValue={chosen?.plaidAccountID}
                onSelect={(plaidAccountID) => updateAddPersonalBankAccountDraft({plaidAccountID})}
                onExitPlaid={onExit}
            />
        </FormProvider>
    );
}
