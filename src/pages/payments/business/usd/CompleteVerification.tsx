/*
 * Shows three checkboxes and sends the acceptance of the contract once all of them are ticked. The
 * boxes start from the draft or the account through getSubStepValues, and ticks are saved to the
 * draft as they are made. On submit, validate compares the form's values with the ERRORS table,
 * and the accepted values go out as plain booleans with the bank account and policy IDs.
 */
import {mapValues} from 'es-toolkit';
import {MarkedText} from '@src/components/controls/MarkedText';
import {View} from '@src/components/controls/View';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {StepHeading} from '@src/components/forms/StepForms';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import {acceptACHContractForBankAccount} from '@src/libs/actions/payments/businessBankAccount';
import {getSubStepValues} from '@src/libs/payments/ReimbursementAccountStepUtils';
import type {StepProps} from './types';

const FORM = LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM;
const IDS = REIMBURSEMENT_ACCOUNT_INPUT_IDS.COMPLETE_VERIFICATION;

/**
 * Doubles as the list of required boxes, since validate goes through these keys. An agreement
 * added to the form without an entry here would be optional. With just the first box ticked, the
 * other two keys remain and give two errors.
 */
const ERRORS = {
    [IDS.IS_AUTHORIZED_TO_USE_BANK_ACCOUNT]: 'completeVerificationStep.isAuthorizedToUseBankAccountError',
    [IDS.CERTIFY_TRUE_INFORMATION]: 'completeVerificationStep.certifyTrueAndAccurateError',
    [IDS.ACCEPT_TERMS_AND_CONDITIONS]: 'common.error.acceptTerms',
};

/**
 * Swaps the link inside the translated HTML, so the sentence needs no translations of its own.
 * This works as long as each translation contains exactly the URL in the constant; if it is
 * absent, replace returns the text unchanged and the link keeps its target.
 */
function TermsLabel() {
    const {translateHTML} = useLocalize();
    // The same sentence as for accounts abroad, but no payment provider has a part in this contract
    const html = translateHTML('agreementsStep.iAcceptTheTermsAndConditions');
    return <MarkedText html={html.replace(PAYMENT_PROVIDER_TERMS_URL, CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL)} />;
}

/** The three agreements under which money may be drawn from the account. */
export function CompleteVerification({policyID, bankAccountID, account, draft, onBackButtonPress}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Supplies the starting ticks, turned into booleans with a double negation below, so a value
    // that is absent shows as an unticked box.
    const values = getSubStepValues(IDS, draft, account);
    // The third entry brings a component as its label, because its text holds a link, and
    // therefore gives its accessibility text separately. The entries are spread into InputWrapper,
    // so their property names have to match what CheckboxWithLabel takes.
    const agreements = [
        {inputID: IDS.IS_AUTHORIZED_TO_USE_BANK_ACCOUNT, label: translate('completeVerificationStep.isAuthorizedToUseBankAccount')},
        {inputID: IDS.CERTIFY_TRUE_INFORMATION, label: translate('completeVerificationStep.certifyTrueAndAccurate')},
        {
            inputID: IDS.ACCEPT_TERMS_AND_CONDITIONS,
            LabelComponent: TermsLabel,
            accessibilityLabel: translate('agreementsStep.iAcceptTheTermsAndConditionsAccessibility'),
        },
    ];
    // The values passed to submit may hold something other than true or false, so mapValues runs
    // Boolean over each of them before the command. StepHeading and the boxes sit inside the
    // FormProvider, while the step header and back button belong to the wrapper around it.
    return (
        <InteractiveStepWrapper
            wrapperID="CompleteVerification"
            headerTitle={translate('completeVerificationStep.completeVerification')}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            startStepIndex={6}
            handleBackButtonPress={onBackButtonPress}
        >
            <FormProvider
                formID={FORM}
                submitButtonText={translate('common.confirm')}
                validate={(ticked) => Object.fromEntries(Object.entries(ERRORS).filter(([inputID]) => !ticked[inputID]))}
                onSubmit={(ticked) => acceptACHContractForBankAccount(bankAccountID, mapValues(ticked, Boolean), policyID)}
                shouldHideFixErrorsAlert
                style={styles.ph5}
            >
                <StepHeading>{translate('completeVerificationStep.confirmAgreements')}</StepHeading>
                <View style={styles.gap4}>
                    {agreements.map((agreement) => (
                        <InputWrapper
                            key={agreement.inputID}
                            {...agreement}
                            formID={FORM}
                            InputComponent={CheckboxWithLabel}
                            defaultValue={!!values[agreement.inputID]}
                            shouldSaveDraft
                        />
                    ))}
                </View>
            </FormProvider>
        </InteractiveStepWrapper>
    );
}
