/*
 * Collects name, birth date, address, phone number and SSN one question at a time, and sends them
 * when the flow is finished. The stored record, the saved draft and the SSN typed here are merged
 * into one set of values, which the flow shows and sendPersonalDetails takes. Two fields of the
 * stored record change the course: an error code asks for the full SSN, and a list of questions
 * puts IdologyQuestions in place of the whole flow. Until the draft is loaded, only a loading
 * indicator is drawn.
 */
import {useState} from 'react';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {askAddress, askBirthday, askName, askText, QuestionFlow, textOf} from '@src/components/forms/Questions';
import type {Question} from '@src/components/forms/Questions';
import {PatriotActLink, SingleFieldStep} from '@src/components/forms/StepForms';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useProfileAnswers} from '@src/hooks/payments/useProfileAnswers';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setAdditionalDetailsQuestions, updateCurrentStep} from '@src/libs/actions/payments/WalletActions';
import {formatE164PhoneNumber} from '@src/libs/people/LoginUtils';
import {isValidUSPhone} from '@src/libs/validation/contactChecks';
import {IdologyQuestions} from './IdologyQuestions';
import {getSSNError, PROFILE_ANSWERS, sendPersonalDetails, TRIAL_ENDINGS} from './personalDetails';

const {STEP, STEP_NAMES, ERROR} = CONST.WALLET;

/** All that the identity check needs to know, one question after the other. */
export function PersonalInfoPage() {
    const styles = useThemeStyles();
    const {translate, wordSpace} = useLocalize();
    const [record] = useLodex(LODEXKEYS.WALLET_ADDITIONAL_DETAILS);
    const [draft, {status}] = useLodex(LODEXKEYS.FORMS.WALLET_ADDITIONAL_DETAILS_DRAFT);
    // Never part of the draft, which lies on the disk.
    const [ssn, setSSN] = useState('');
    // This one flag switches the label, the disclaimer, the length limit and the check of the SSN
    // question from the last four digits to all nine. It is derived on each render, so the page
    // follows the record as soon as that changes.
    const isFullSSN = record?.errorCode === ERROR.SSN;
    // Later spreads win. A record with the city 'Austin' and a draft with 'Dallas' gives 'Dallas',
    // and the SSN from the state replaces any other ssn, even while it is still ''.
    const values = {...record, ...draft, ssn};
    const suggestions = useProfileAnswers(PROFILE_ANSWERS);
    const headerTitle = translate('personalInfoStep.personalInfo');
    const ssnLabel = translate(isFullSSN ? 'common.ssnFull9' : 'personalInfoStep.last4SSN');

    // This return has to stay below the hooks, which React needs called in the same order on each
    // render. Without the wait, the flow would start from values that lack the draft's answers.
    if (status !== 'loaded') {
        return <FullScreenLoadingIndicator />;
    }
    // An empty list counts as no list and falls through to the personal questions. The back button
    // clears the questions instead of leaving the page.
    if (record?.questions?.length) {
        return (
            <InteractiveStepWrapper
                wrapperID="PersonalInfoPage"
                headerTitle={headerTitle}
                stepNames={STEP_NAMES}
                startStepIndex={1}
                handleBackButtonPress={() => setAdditionalDetailsQuestions(null, '')}
            >
                <IdologyQuestions questions={record.questions} idNumber={record.idNumber ?? ''} />
            </InteractiveStepWrapper>
        );
    }
    // The list is built anew on each render, because the last question's functions close over ssn
    // and isFullSSN and would otherwise judge old values.
    const questions: Question[] = [
        askName({
            title: translate('personalInfoStep.whatsYourLegalName'),
            label: translate('personalInfoStep.legalName'),
            firstName: 'legalFirstName',
            lastName: 'legalLastName',
            shouldShowPatriotActLink: true,
        }),
        askBirthday({
            title: translate('personalInfoStep.whatsYourDOB'),
            label: translate('common.dob'),
            field: 'dob',
            footer: <PatriotActLink containerStyles={styles.mt4} />,
        }),
        askAddress({
            title: translate('personalInfoStep.whatsYourAddress'),
            label: translate('personalInfoStep.address'),
            ids: {street: 'addressStreet', city: 'addressCity', state: 'addressState', zipCode: 'addressZipCode'},
            formPOBoxDisclaimer: translate('common.noPO'),
            shouldShowPatriotActLink: true,
            shouldShowHelpLinks: true,
        }),
        askText({
            title: translate('personalInfoStep.whatsYourPhoneNumber'),
            label: translate('common.phoneNumber'),
            field: 'phoneNumber',
            formDisclaimer: translate('personalInfoStep.weNeedThisToVerify'),
            inputMode: 'tel',
            shouldShowPatriotActLink: true,
            shouldShowHelpLinks: true,
            // Only American numbers are taken here, wherever the device is at home
            clean: (phone) => phone && (formatE164PhoneNumber(phone, CONST.DEFAULT_COUNTRY_CODE) ?? phone),
            // A valid number makes the expression false, which stands for no error; otherwise it
            // is the key of the message.
            getError: (phone) => !isValidUSPhone(phone, true) && 'common.error.phoneNumber',
        }),
        {
            fields: [],
            label: ssnLabel,
            // This question names no fields, so its summary text and its answered test both read
            // the local state. That state starts as '' on each mount, so the digits have to be
            // typed again after the page was left.
            describe: () => ssn,
            isAnswered: () => !getSSNError(ssn, isFullSSN),
            render: ({formID, isEditing, onSubmit}) => (
                <SingleFieldStep
                    {...{formID, isEditing}}
                    formTitle={translate('personalInfoStep.whatsYourSSN')}
                    formDisclaimer={
                        isFullSSN
                            ? translate('additionalDetailsStep.needSSNFull9')
                            : `${translate('personalInfoStep.noPersonalChecks')}${wordSpace}${translate('trialProviders.ssnNotice', TRIAL_ENDINGS)}`
                    }
                    inputId="ssn"
                    inputLabel={ssnLabel}
                    inputMode="numeric"
                    maxLength={CONST.BANK_ACCOUNT.MAX_LENGTH[isFullSSN ? 'FULL_SSN' : 'SSN']}
                    defaultValue={ssn}
                    shouldSaveDraft={false}
                    shouldShowPatriotActLink
                    validate={(typed) => ({ssn: typed.ssn ? getSSNError(textOf(typed, 'ssn'), isFullSSN) : 'common.error.fieldRequired'})}
                    onSubmit={(typed) => {
                        // The digits go into the state, and the flow is handed an empty set of
                        // answers. Passing them to onSubmit would treat them like the other
                        // answers and undo the separation from the draft.
                        setSSN(textOf(typed, 'ssn'));
                        onSubmit({});
                    }}
                />
            ),
        },
    ];
    return (
        <QuestionFlow
            // The call for all nine digits opens that question again.
            key={String(isFullSSN)}
            formID={LODEXKEYS.FORMS.WALLET_ADDITIONAL_DETAILS}
            {...{headerTitle, questions, values, suggestions}}
            stepNames={STEP_NAMES}
            stepIndex={1}
            summary={{
                title: translate('personalInfoStep.letsDoubleCheck'),
                termsIntro: translate('personalInfoStep.byAddingThisBankAccount'),
            }}
            onFinished={() => sendPersonalDetails(values)}
            onBack={() => updateCurrentStep(STEP.ADD_BANK_ACCOUNT)}
        />
    );
}
