/*
 * Shows three amount boxes and sends what was typed in them as one comma-separated string for the
 * given bank account. The inner read function is the one path from typed text to amount: validate
 * uses it to find boxes without a usable amount, and onSubmit uses it again to build the string,
 * so the check and the command go by the same reading. The workspace's output currency and the
 * user's locale both feed into that reading.
 */
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {textOf} from '@src/components/forms/Questions';
import type {Answers} from '@src/components/forms/Questions';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {validateBankAccount} from '@src/libs/actions/payments/businessBankAccount';
import {getCurrencyDecimals} from '@src/libs/formats/CurrencyUtils';
import {toLocaleDigit} from '@src/libs/formats/LocaleDigitUtils';
import {readTestAmount} from '@src/libs/payments/usdAnswers';
import {Enable2FACard} from '../Enable2FACard';
import type {StepProps} from './types';

const FORM = LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM;
const {AMOUNT1, AMOUNT2, AMOUNT3} = REIMBURSEMENT_ACCOUNT_INPUT_IDS;
/**
 * This order sets the order of the boxes, their labels (place 0 is labelled 1) and the order of
 * the amounts in the submitted string, so reordering it changes what is sent.
 */
const AMOUNTS = [AMOUNT1, AMOUNT2, AMOUNT3];

/** Whoever can read the account's statement knows the three amounts that were sent to it. */
export function BankAccountValidationForm({policyID, bankAccountID}: Pick<StepProps, 'policyID' | 'bankAccountID'>) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {policy} = useWorkspace(policyID);
    // Takes the decimal sign from the user's locale and the number of decimals from the policy's
    // output currency. A falsy result counts as an invalid amount in validate, so a change to what
    // readTestAmount returns must keep falsy for unusable text.
    const read = (values: Answers, inputID: string) =>
        readTestAmount(textOf(values, inputID), toLocaleDigit(preferredLocale, '.'), getCurrencyDecimals(policy?.outputCurrency));
    return (
        <FormProvider
            formID={FORM}
            submitButtonText={translate('connectBankAccountStep.validateButtonText')}
            submitButtonStyles={[styles.ph5, styles.pb5]}
            shouldSubmitButtonStickToBottom
            validate={(values) =>
                Object.fromEntries(
                    AMOUNTS.filter((inputID) => !read(values, inputID)).map((inputID) => [inputID, 'common.error.invalidAmount']),
                )
            }
            onSubmit={(values) => validateBankAccount(bankAccountID, AMOUNTS.map((inputID) => read(values, inputID)).join(','), policyID)}
            shouldHideFixErrorsAlert
        >
            <View style={[styles.ph5, styles.gap4, styles.mb4]}>
                <Text style={styles.textSupporting}>{translate('connectBankAccountStep.description')}</Text>
                <Text>{translate('connectBankAccountStep.descriptionCTA')}</Text>
                {AMOUNTS.map((inputID, place) => (
                    <InputWrapper
                        key={inputID}
                        formID={FORM}
                        InputComponent={TextInput}
                        inputID={inputID}
                        label={`${translate('connectBankAccountStep.validationInputLabel')} ${place + 1}`}
                        inputMode="decimal"
                        maxLength={CONST.VALIDATION_REIMBURSEMENT_INPUT_LIMIT}
                        shouldSaveDraft
                    />
                ))}
            </View>
            <Enable2FACard policyID={policyID} />
        </FormProvider>
    );
}
