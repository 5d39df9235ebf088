/*
 * Builds the questions about one person and the texts of their summary, for either the admin or an
 * owner. The texts argument picks the set of translations and ids says which form fields the
 * answers fill, so the same four questions serve both cases. The result is an object with
 * questions and summary, which PersonalInfo spreads into its QuestionFlow.
 */
import {askAddress, askBirthday, askName, askText} from '@src/components/forms/Questions';
import type {Question} from '@src/components/forms/Questions';
import {HelpLinks} from '@src/components/forms/StepForms';
import type {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {isValidSSNLastFour} from '@src/libs/validation/contactChecks';

/**
 * Requires the same keys as the personal step but accepts any string as a field name. A caller can
 * thus give each person separate fields.
 */
type PersonInputIDs = Record<keyof typeof REIMBURSEMENT_ACCOUNT_INPUT_IDS.PERSONAL_INFO_STEP, string>;

/**
 * Holds the title keys that differ in more than their prefix between the two sets. The const
 * assertion keeps them as literal keys, which translate can check. A new set needs all three
 * titles here, and also the keys built from its name further down.
 */
const TITLES = {
    personalInfoStep: {
        name: 'personalInfoStep.enterYourLegalFirstAndLast',
        birthday: 'personalInfoStep.enterYourDateOfBirth',
        address: 'personalInfoStep.enterYourAddress',
    },
    beneficialOwnerInfoStep: {
        name: 'beneficialOwnerInfoStep.enterLegalFirstAndLastName',
        birthday: 'beneficialOwnerInfoStep.enterTheDateOfBirthOfTheOwner',
        address: 'beneficialOwnerInfoStep.enterTheOwnersAddress',
    },
} as const;

/** What a bank asks about a person, be it the admin or an owner of the company, and the summary of it. */
export function usePersonQuestions(texts: keyof typeof TITLES, ids: PersonInputIDs) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const titles = TITLES[texts];
    // Help links appear under the birthday and the SSN question only when users answer about
    // themselves. For an owner the footer is false, which React renders as nothing.
    const isAboutSelf = texts === 'personalInfoStep';
    // The order of the array is name, birthday, last four digits of the SSN, then address. Keys
    // that differ only by prefix are built from texts, so beneficialOwnerInfoStep gives
    // beneficialOwnerInfoStep.address as the label of the last one.
    const questions: Question[] = [
        askName({
            title: translate(titles.name),
            label: translate(`${texts}.legalName`),
            firstName: ids.FIRST_NAME,
            lastName: ids.LAST_NAME,
        }),
        askBirthday({
            title: translate(titles.birthday),
            label: translate('common.dob'),
            field: ids.DOB,
            footer: isAboutSelf && <HelpLinks containerStyles={styles.mt4} />,
        }),
        askText({
            title: translate(`${texts}.enterTheLast4`),
            formDisclaimer: translate(`${texts}.dontWorry`),
            label: translate(`${texts}.last4SSN`),
            field: ids.SSN_LAST_4,
            inputMode: 'numeric',
            maxLength: CONST.BANK_ACCOUNT.MAX_LENGTH.SSN,
            shouldShowHelpLinks: isAboutSelf,
            // A valid answer yields false, which stands for no error, and any other yields the
            // translation key.
            getError: (digits) => !isValidSSNLastFour(digits) && 'bankAccount.error.ssnLast4',
        }),
        askAddress({
            title: translate(titles.address),
            formPOBoxDisclaimer: translate('common.noPO'),
            label: translate(`${texts}.address`),
            ids: {street: ids.STREET, city: ids.CITY, state: ids.STATE, zipCode: ids.ZIP_CODE},
        }),
    ];
    // The summary texts are built from the same prefix, so they match the person the questions
    // were about.
    return {questions, summary: {title: translate(`${texts}.letsDoubleCheck`), termsIntro: translate(`${texts}.byAddingThisBankAccount`)}};
}
