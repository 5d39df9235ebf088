/*
 * Asks for the company's details and sends them together with the bank's parameters. Locked values
 * from the account data lie over the draft, and their keys go to the question hook. The same save
 * function serves two moments: after answers, as a provisional update, and at the end, as the
 * final one. The final save waits for a checkbox that confirms the company is not on the
 * restricted list.
 */
import {useState} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {QuestionFlow} from '@src/components/forms/Questions';
import type {Answers} from '@src/components/forms/Questions';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateCompanyInformationForBankAccount} from '@src/libs/actions/payments/businessBankAccount';
import {getSubStepValues} from '@src/libs/payments/ReimbursementAccountStepUtils';
import {getBankParameters, getCompanyParameters, getLockedCompanyValues} from '@src/libs/payments/usdAnswers';
import type {StepProps} from './types';
import {useCompanyQuestions} from './useCompanyQuestions';

function ConfirmCompanyLabel() {
    const {translate, wordSpace, fullStop} = useLocalize();
    return (
        <Text>
            {`${translate('businessInfoStep.confirmCompanyIsNot')}${wordSpace}`}
            <TextLink href={CONST.LIST_OF_RESTRICTED_BUSINESSES}>{translate('businessInfoStep.listOfRestrictedBusinesses')}</TextLink>
            {fullStop}
        </Text>
    );
}

/** The company that owns the account. */
export function BusinessInfo({policyID, bankAccountID, account, draft, onBackButtonPress}: StepProps) {
    const {translate} = useLocalize();
    const locked = getLockedCompanyValues(account.achData);
    const questions = useCompanyQuestions(Object.keys(locked));
    // Held in component state and not in the draft, so the confirmation has to be given again each
    // time the step is mounted.
    const [isUnrestricted, setIsUnrestricted] = useState(false);
    const [hasTried, setHasTried] = useState(false);
    // Locked values are spread last, so a draft entry for the same field can't replace them in the
    // summary or in the final save.
    const values = {...getSubStepValues(REIMBURSEMENT_ACCOUNT_INPUT_IDS.BUSINESS_INFO_STEP, draft, account), ...locked};
    // The bank's parameters go along with the company's in both kinds of save; where both have the
    // same key, the company's value wins. isFinal tells the command whether the user has confirmed
    // the summary.
    const save = (answers: Answers, isFinal: boolean) =>
        updateCompanyInformationForBankAccount(
            bankAccountID,
            {...getBankParameters(draft, account.achData), ...getCompanyParameters(answers)},
            policyID,
            isFinal,
        );

    // The error appears after an attempt to finish without the tick, and goes away as soon as the
    // box is ticked, because both conditions are read on each render.
    const confirmation = (
        <CheckboxWithLabel
            value={isUnrestricted}
            onInputChange={setIsUnrestricted}
            LabelComponent={ConfirmCompanyLabel}
            accessibilityLabel={`${translate('businessInfoStep.confirmCompanyIsNot')} ${translate('businessInfoStep.listOfRestrictedBusinesses')}`}
            errorText={hasTried && !isUnrestricted ? 'bankAccount.error.restrictedBusiness' : undefined}
        />
    );
    // An account in the VERIFYING state starts from the first question, index 0; otherwise
    // undefined leaves the starting point to QuestionFlow. Finishing without the tick sends
    // nothing and just sets hasTried, which brings up the checkbox's error.
    return (
        <QuestionFlow
            formID={LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM}
            headerTitle={translate('businessInfoStep.businessInfo')}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            stepIndex={4}
            questions={questions}
            values={values}
            summary={{title: translate('businessInfoStep.letsDoubleCheck'), consent: confirmation}}
            startFrom={account.achData?.state === CONST.BANK_ACCOUNT.STATE.VERIFYING ? 0 : undefined}
            onAnswered={(answers) => save(answers, false)}
            onFinished={() => (isUnrestricted ? save(values, true) : setHasTried(true))}
            onBack={onBackButtonPress}
        />
    );
}
