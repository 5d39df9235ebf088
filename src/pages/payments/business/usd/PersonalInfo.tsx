/*
 * Runs the admin's personal questions and sends the answers to the service. The stored values come
 * from the draft and the account, the questions from usePersonQuestions, and the suggestions from
 * the user's profile. Answers are saved along the way as not final, and finishing sends the whole
 * set as final.
 */
import {QuestionFlow} from '@src/components/forms/Questions';
import type {Answers} from '@src/components/forms/Questions';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useProfileAnswers} from '@src/hooks/payments/useProfileAnswers';
import {useLocalize} from '@src/hooks/useLocalize';
import {updatePersonalInformationForBankAccount} from '@src/libs/actions/payments/businessBankAccount';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getSubStepValues} from '@src/libs/payments/ReimbursementAccountStepUtils';
import {toParameters} from '@src/libs/payments/usdAnswers';
import type {StepProps} from './types';
import {usePersonQuestions} from './usePersonQuestions';

const IDS = REIMBURSEMENT_ACCOUNT_INPUT_IDS.PERSONAL_INFO_STEP;
/**
 * Maps profile fields to the form's input IDs. The last four digits of the SSN have no entry here,
 * so no suggestion is asked for them.
 */
const PROFILE_ANSWERS = {
    firstName: IDS.FIRST_NAME,
    lastName: IDS.LAST_NAME,
    dob: IDS.DOB,
    street: IDS.STREET,
    city: IDS.CITY,
    state: IDS.STATE,
    zipCode: IDS.ZIP_CODE,
};

/** Who asks for the account. */
export function PersonalInfo({policyID, bankAccountID, account, draft, onBackButtonPress}: StepProps) {
    const {translate} = useLocalize();
    const values = getSubStepValues(IDS, draft, account);
    const person = usePersonQuestions('personalInfoStep', IDS);
    const suggestions = useProfileAnswers(PROFILE_ANSWERS);
    // Both kinds of save use the same command, and only isFinal tells them apart.
    const save = (answers: Answers, isFinal: boolean) =>
        updatePersonalInformationForBankAccount(bankAccountID, toParameters(answers), policyID, isFinal);
    // A refused identity check is told on the summary, also under review
    const isUpdating = account.achData?.state === CONST.BANK_ACCOUNT.STATE.VERIFYING && !getLatestErrorMessage(account.errors);
    // An account in the verifying state without an error starts at question 0, so the details can
    // be gone through again. Otherwise startFrom is undefined and the choice is left to
    // QuestionFlow. The final save takes values from the current render, not an argument of
    // onFinished.
    return (
        <QuestionFlow
            {...person}
            formID={LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM}
            headerTitle={translate('personalInfoStep.personalInfo')}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            stepIndex={2}
            {...{values, suggestions}}
            startFrom={isUpdating ? 0 : undefined}
            onAnswered={(answers) => save(answers, false)}
            onFinished={() => save(values, true)}
            onBack={onBackButtonPress}
        />
    );
}
