/*
 * Collects a routing number and an account number, either through the Plaid component or through a
 * typed form followed by a summary. On the typed path, values are merged from the sent numbers,
 * the draft and the account, and are then compared with the saved achData. That comparison decides
 * both whether the format checks apply and what finishing does: unchanged numbers just move on to
 * the requestor step, while changed ones go out with the connect command.
 */
import {useState} from 'react';
import {isValidAccountNumber, isValidRoutingNumber} from '@commonkit/bankNumbers';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {QuestionFlow, textOf} from '@src/components/forms/Questions';
import type {Answers, Question, QuestionProps} from '@src/components/forms/Questions';
import {StepHeading, useStepButtonText} from '@src/components/forms/StepForms';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {connectBankAccountManually, goToReimbursementAccountStep} from '@src/libs/actions/payments/businessBankAccount';
import {getSubStepValues} from '@src/libs/payments/ReimbursementAccountStepUtils';
import {ExampleCheckImage} from './ExampleCheckImage';
import {Plaid} from './Plaid';
import type {StepProps} from './types';

const {STEP, STEP_NAMES, SETUP_TYPE} = CONST.BANK_ACCOUNT;
const {ROUTING_NUMBER, ACCOUNT_NUMBER} = REIMBURSEMENT_ACCOUNT_INPUT_IDS.BANK_INFO_STEP;
/**
 * The form's boxes, the summary rows and the comparison with the saved account all run over this
 * list, whereas readNumbers and getErrors name the two fields themselves and have to be extended
 * separately.
 */
const FIELDS = [ROUTING_NUMBER, ACCOUNT_NUMBER] as const;

const readNumbers = (values: Answers) => ({routingNumber: textOf(values, ROUTING_NUMBER), accountNumber: textOf(values, ACCOUNT_NUMBER)});

/** The service gives the account's number back masked; left as they are, the two numbers stand. */
const areUnchanged = (values: Answers, saved: Answers = {}) => FIELDS.every((field) => !!saved[field] && saved[field] === values[field]);

/**
 * Later spreads win, so an account number that equals the routing number and is also invalid gets
 * the accountNumber message, not the one about equal numbers. A valid pair gives an empty object,
 * which isAnswered relies on when it counts the keys.
 */
function getErrors(values: Answers) {
    const {routingNumber, accountNumber} = readNumbers(values);
    return {
        ...(!isValidRoutingNumber(routingNumber) && {[ROUTING_NUMBER]: 'bankAccount.error.routingNumber'}),
        ...(accountNumber === routingNumber && {[ACCOUNT_NUMBER]: 'bankAccount.error.routingAndAccountNumberCannotBeSame'}),
        ...(!isValidAccountNumber(accountNumber) && {[ACCOUNT_NUMBER]: 'bankAccount.error.accountNumber'}),
    };
}

/**
 * Numbers identical to the saved ones skip getErrors, because a masked account number can't be
 * expected to pass a format check. Changing either number brings both under the checks again.
 * While editing, typed text is not saved to the draft as it is entered.
 */
function Manual({formID, values, isEditing, onSubmit, saved}: QuestionProps & {saved?: Answers}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={(typed) => (areUnchanged(typed, saved) ? {} : getErrors(typed))}
            onSubmit={onSubmit}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <StepHeading>{translate('bankAccount.manuallyAdd')}</StepHeading>
            <View style={styles.gap4}>
                <Text style={styles.textSupporting}>{translate('bankAccount.checkHelpLine')}</Text>
                <ExampleCheckImage />
                {FIELDS.map((field) => (
                    <InputWrapper
                        key={field}
                        formID={formID}
                        InputComponent={TextInput}
                        inputID={field}
                        label={translate(`bankAccount.${field}`)}
                        inputMode="numeric"
                        defaultValue={textOf(values, field)}
                        autoFocus={field === ROUTING_NUMBER}
                        shouldSaveDraft={!isEditing}
                    />
                ))}
            </View>
        </FormProvider>
    );
}

/** Gets the account's numbers, from the bank or from a check. */
export function BankInfo(props: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, bankAccountID, account, draft, onBackButtonPress} = props;
    // Fixed when the component mounts, because useState keeps its first value. If a bank account
    // ID arrives or the subStep changes while this is open, the user stays on the path they
    // started on instead of being switched midway.
    const [isByLogin] = useState(account.subStep === SETUP_TYPE.PLAID && !bankAccountID);
    const [sent, setSent] = useState<Answers>();
    const frame = {headerTitle: translate('bankAccount.bankInfo'), stepNames: STEP_NAMES};
    if (isByLogin) {
        return (
            <InteractiveStepWrapper {...frame} wrapperID="BankInfo" startStepIndex={1} handleBackButtonPress={onBackButtonPress}>
                <Plaid {...props} />
            </InteractiveStepWrapper>
        );
    }

    // The numbers leave the draft with the command, and stay in sight until the account is there
    const values = getSubStepValues(FIELDS, {...sent, ...draft}, account);
    // Needs both saved numbers to be present and equal to the current values. For a new account
    // achData has no numbers, so this is false and the typed numbers must pass getErrors.
    const isKept = areUnchanged(values, account.achData);
    const numbers: Question = {
        fields: FIELDS,
        // Applies the same exemption as the form's validate. If the two differed, the flow could
        // hold a saved, masked number to be unanswered although the form accepts it.
        isAnswered: () => isKept || Object.keys(getErrors(values)).length === 0,
        render: (question) => <Manual {...question} saved={account.achData} />,
    };
    return (
        <QuestionFlow
            {...frame}
            formID={LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM}
            stepIndex={1}
            questions={[numbers]}
            values={values}
            summary={{
                title: translate('bankAccount.letsDoubleCheck'),
                footer: (
                    <Text style={[styles.textLabelSupporting, styles.ph5, styles.mt3]}>{translate('bankAccount.thisBankAccount')}</Text>
                ),
                getItems: (edit) =>
                    FIELDS.map((field) => ({
                        description: translate(`bankAccount.${field}`),
                        title: textOf(values, field),
                        shouldShowRightIcon: true,
                        // Both rows open the same place, as one question holds both numbers.
                        onPress: () => edit(CONST.REIMBURSEMENT_ACCOUNT.SUBSTEP_INDEX.BANK_ACCOUNT.ACCOUNT_NUMBERS),
                    })),
            }}
            onFinished={() => {
                // Kept numbers are not sent again: the account number among them may be masked,
                // and sending it would put the mask in place of the real number.
                if (isKept) {
                    void goToReimbursementAccountStep(STEP.REQUESTOR);
                    return;
                }
                // Remembers the numbers before the command goes out, so values still has something
                // to show once the draft loses them. Draft entries are spread over these, so newer
                // typing replaces what was sent.
                setSent(values);
                connectBankAccountManually(bankAccountID, readNumbers(values), policyID);
            }}
            onBack={onBackButtonPress}
        />
    );
}
