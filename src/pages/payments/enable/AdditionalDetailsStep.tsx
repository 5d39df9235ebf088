/*
 * Collects the personal details for the identity check in one form, and gives way to follow-up
 * questions when the stored record holds some. Stored profile answers prefill the inputs, validate
 * checks them, and sendPersonalDetails receives the submitted values. The reply comes back through
 * the stored record and not through a return value: its questions switch the screen to
 * IdologyQuestions, and its error code can switch the form to asking for the full SSN. The back
 * button undoes the first of these switches before it leaves the page.
 */
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {DatePicker} from '@src/components/forms/DatePicker/DatePicker';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {textOf} from '@src/components/forms/Questions';
import type {Answers} from '@src/components/forms/Questions';
import {PatriotActLink, PickListRow} from '@src/components/forms/StepForms';
import {getDateOfBirthError} from '@src/components/forms/StepForms/getDateOfBirthError';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useProfileAnswers} from '@src/hooks/payments/useProfileAnswers';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setAdditionalDetailsQuestions} from '@src/libs/actions/payments/WalletActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {isValidAddress, isValidUSPhone, isValidZipCode} from '@src/libs/validation/contactChecks';
import {usePlaceNames} from '@src/hooks/formats/usePlaceNames';
import {IdologyQuestions} from './IdologyQuestions';
import {getSSNError, PROFILE_ANSWERS, sendPersonalDetails, TRIAL_ENDINGS} from './personalDetails';

/**
 * IdologyQuestions uses this same form key, so a change here has to be made there too if the two
 * are to go on sharing one form.
 */
const FORM = LODEXKEYS.FORMS.WALLET_ADDITIONAL_DETAILS;
/**
 * Besides marking what may not be empty, this list drives validate: a check for an id that is
 * absent here would not run. The ids must equal the inputID of the inputs below.
 */
const REQUIRED = [
    'legalFirstName',
    'legalLastName',
    'addressStreet',
    'addressCity',
    'addressZipCode',
    'phoneNumber',
    'dob',
    'addressState',
    'ssn',
];

/** All that the identity check needs to know, in one form. */
export function AdditionalDetailsStep() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {states} = usePlaceNames();
    const [record] = useLodex(LODEXKEYS.WALLET_ADDITIONAL_DETAILS);
    // Looked up by inputID for the default values, so an input whose id has no entry here starts
    // without one.
    const known = useProfileAnswers(PROFILE_ANSWERS);
    // One flag changes four things together: the rule in getSSNError, the label, the maximum
    // length and the extra help message. They have to agree, or the input could refuse the length
    // that the check demands.
    const isFullSSN = record?.errorCode === CONST.WALLET.ERROR.SSN;
    // No record, or a record with null questions, counts as an empty list and therefore shows the
    // form.
    const questions = record?.questions ?? [];

    // Each check receives text that is already known to be non-empty and returns undefined when it
    // is acceptable. Ids without an entry, such as the names and the city, need only be filled in.
    const checks: Record<string, (text: string) => string | undefined> = {
        dob: getDateOfBirthError,
        addressStreet: (text) => (isValidAddress(text) ? undefined : 'bankAccount.error.addressStreet'),
        addressZipCode: (text) => (isValidZipCode(text) ? undefined : translate('bankAccount.error.zipCode')),
        phoneNumber: (text) => (isValidUSPhone(text, true) ? undefined : 'bankAccount.error.phoneNumber'),
        ssn: (text) => getSSNError(text, isFullSSN),
    };
    // An empty addressCity gives 'common.error.fieldRequired'. A filled one gives undefined,
    // because checks has no entry for it and the optional call stops there. A filled dob goes on
    // to getDateOfBirthError, whose result becomes the entry. The emptiness test comes first so
    // that a blank input is reported as missing and not as malformed.
    const validate = (values: Answers) =>
        Object.fromEntries(
            REQUIRED.map((id) => [id, textOf(values, id) ? checks[id]?.(textOf(values, id)) : 'common.error.fieldRequired']),
        );
    // Builds the plain text inputs, with one id serving both as the form's key and as the key of
    // the prefilled answer. It returns an element and is not used as a component, so the inputs
    // keep their identity and focus when the page renders again. The ssn input is written out
    // separately: it has no default value and does not ask for its draft to be saved, so don't
    // fold it into this helper.
    const field = (inputID: string, label: string) => (
        <InputWrapper
            formID={FORM}
            InputComponent={TextInput}
            {...{inputID, label}}
            defaultValue={known[inputID]}
            spellCheck={false}
            shouldSaveDraft
        />
    );
    // While questions are shown, back clears them and so returns to the form instead of leaving
    // the page. The same length test chooses the content, which keeps the button and the screen in
    // step.
    return (
        <InteractiveStepWrapper
            wrapperID="EnablePaymentsPage"
            headerTitle={translate('additionalDetailsStep.headerTitle')}
            handleBackButtonPress={() => (questions.length > 0 ? setAdditionalDetailsQuestions(null, '') : Navigation.goBack())}
            shouldShowOfflineIndicatorInWideScreen
        >
            {questions.length > 0 ? (
                <IdologyQuestions questions={questions} idNumber={record?.idNumber ?? ''} />
            ) : (
                <FormProvider
                    formID={FORM}
                    submitButtonText={translate('common.continue')}
                    validate={validate}
                    onSubmit={sendPersonalDetails}
                    style={[styles.ph5, styles.gap4]}
                >
                    <Text style={styles.textSupporting}>{translate('additionalDetailsStep.helpText')}</Text>
                    {field('legalFirstName', translate('additionalDetailsStep.legalFirstNameLabel'))}
                    {field('legalLastName', translate('additionalDetailsStep.legalLastNameLabel'))}
                    {field('addressStreet', translate('common.personalAddress'))}
                    {field('addressCity', translate('common.city'))}
                    <InputWrapper
                        formID={FORM}
                        InputComponent={PickListRow}
                        inputID="addressState"
                        defaultValue={known.addressState}
                        isField
                        optionsList={states}
                        description={translate('common.state')}
                        modalHeaderTitle={translate('common.state')}
                        searchInputTitle={translate('common.search')}
                        shouldSaveDraft
                    />
                    {field('addressZipCode', translate('common.zipPostCode'))}
                    {field('phoneNumber', translate('common.phoneNumber'))}
                    <InputWrapper
                        formID={FORM}
                        InputComponent={DatePicker}
                        inputID="dob"
                        label={translate('common.dob')}
                        placeholder={translate('common.dateFormat')}
                        defaultValue={known.dob}
                        shouldSaveDraft
                    />
                    <InputWrapper
                        formID={FORM}
                        InputComponent={TextInput}
                        inputID="ssn"
                        label={translate(isFullSSN ? 'common.ssnFull9' : 'common.ssnLast4')}
                        inputMode="numeric"
                        maxLength={CONST.BANK_ACCOUNT.MAX_LENGTH[isFullSSN ? 'FULL_SSN' : 'SSN']}
                    />
                    {isFullSSN && <FormHelpMessage message="additionalDetailsStep.needSSNFull9" />}
                    <Text style={styles.textLabelSupporting}>{translate('trialProviders.ssnNotice', TRIAL_ENDINGS)}</Text>
                    <PatriotActLink />
                </FormProvider>
            )}
        </InteractiveStepWrapper>
    );
}
