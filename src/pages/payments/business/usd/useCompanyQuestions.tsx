/*
 * Builds the list of questions about a company, in the order of the array. Most are made by the
 * shared ask helpers, while the incorporation date and the industry code bring their own screens
 * through render. Each question names the form fields it fills, and those with a check give a
 * translation key as the error. Session and user data serve only to suggest a website, and
 * lockedFields can disable the name and the tax ID.
 */
import {askAddress, askChoice, askText, textOf} from '@src/components/forms/Questions';
import type {Question} from '@src/components/forms/Questions';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {usePlaceNames} from '@src/hooks/formats/usePlaceNames';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDefaultCompanyWebsite} from '@src/libs/payments/BankAccountSetupUtils';
import {isValidCompanyName, isValidIndustryCode, isValidUSPhone, isValidWebsite} from '@src/libs/validation/contactChecks';
import {isValidTaxID} from '@src/libs/validation/registrationNumbers';
import {completeWebsite} from '@src/libs/workspaces/getCompanyWebsiteError';
import {IncorporationCode} from './IncorporationCode';
import {IncorporationDateBusiness} from './IncorporationDateBusiness';

const IDS = REIMBURSEMENT_ACCOUNT_INPUT_IDS.BUSINESS_INFO_STEP;
/**
 * Object.keys is typed as plain strings, so the cast restores the exact keys. The translation key
 * built from each type below needs them to type-check.
 */
const TYPES = Object.keys(CONST.INCORPORATION_TYPES) as Array<keyof typeof CONST.INCORPORATION_TYPES>;

/** What a bank asks about a company. */
export function useCompanyQuestions(lockedFields: readonly string[]): Question[] {
    const {translate} = useLocalize();
    const {states} = usePlaceNames();
    const [session] = useLodex(LODEXKEYS.SESSION);
    const [user] = useLodex(LODEXKEYS.ACCOUNT);
    // The array is built anew on each render, so titles and options follow the current language
    // and the disabled flags follow lockedFields.
    return [
        askText({
            title: translate('businessInfoStep.enterTheNameOfYourBusiness'),
            label: translate('businessInfoStep.businessName'),
            field: IDS.COMPANY_NAME,
            disabled: lockedFields.includes(IDS.COMPANY_NAME),
            // The checks in this list share one form: a valid answer gives false, and an invalid
            // one gives the error's translation key.
            getError: (name) => !isValidCompanyName(name) && 'bankAccount.error.companyName',
        }),
        askText({
            title: translate('businessInfoStep.enterYourCompanyTaxIdNumber'),
            label: translate('businessInfoStep.taxIDNumber'),
            placeholder: translate('businessInfoStep.taxIDNumberPlaceholder'),
            field: IDS.COMPANY_TAX_ID,
            disabled: lockedFields.includes(IDS.COMPANY_TAX_ID),
            inputMode: 'numeric',
            // The field is locked by lockedFields in the same way as the name, but it still
            // carries its check.
            getError: (number) => !isValidTaxID(number) && 'bankAccount.error.taxID',
        }),
        askText({
            title: translate('businessInfoStep.enterYourCompanyWebsite'),
            formDisclaimer: translate('common.websiteExample'),
            label: translate('businessInfoStep.companyWebsite'),
            field: IDS.COMPANY_WEBSITE,
            inputMode: 'url',
            suggestion: getDefaultCompanyWebsite(session, user, true),
            clean: completeWebsite,
            // The stored text is completed before the test, with the same function that clean
            // uses. A website that becomes valid only once completed therefore counts as answered.
            isAnswered: (values) => isValidWebsite(completeWebsite(textOf(values, IDS.COMPANY_WEBSITE))),
            // The text is tested here as it is received, without completing it in this callback.
            getError: (website) => !isValidWebsite(website) && 'bankAccount.error.website',
        }),
        askText({
            title: translate('businessInfoStep.enterYourCompanyPhoneNumber'),
            label: translate('common.phoneNumber'),
            placeholder: translate('common.phoneNumberPlaceholder'),
            field: IDS.COMPANY_PHONE,
            inputMode: 'tel',
            // The phone number has no isAnswered of its own here, unlike the website, so getError
            // is the one check this list supplies for it.
            getError: (number) => !isValidUSPhone(number, true) && 'bankAccount.error.phoneNumber',
        }),
        askAddress({
            title: translate('businessInfoStep.enterYourCompanyAddress'),
            formPOBoxDisclaimer: translate('common.noPO'),
            label: translate('businessInfoStep.companyAddress'),
            streetTranslationKey: 'common.companyAddress',
            ids: {street: IDS.STREET, city: IDS.CITY, state: IDS.STATE, zipCode: IDS.ZIP_CODE},
        }),
        askChoice({
            title: translate('businessInfoStep.selectYourCompanyType'),
            label: translate('businessInfoStep.companyType'),
            field: IDS.INCORPORATION_TYPE,
            // A press beside the list closes the whole modal. The options are pairs turned into an
            // object, with the type as the key that is stored and its translation as the text that
            // is shown.
            onBackdropPress: () => Navigation.dismissModal(),
            options: Object.fromEntries(TYPES.map((type) => [type, translate(`businessInfoStep.incorporationType.${type}`)])),
        }),
        {
            fields: [IDS.INCORPORATION_DATE],
            label: translate('businessInfoStep.incorporationDate'),
            // This question has no getError because the screen validates the day itself, both in
            // its form and in its picker.
            render: (props) => <IncorporationDateBusiness {...props} />,
        },
        askChoice({
            title: translate('businessInfoStep.pleaseSelectTheStateYourCompanyWasIncorporatedIn'),
            label: translate('businessInfoStep.incorporationState'),
            searchLabel: translate('businessInfoStep.findIncorporationState'),
            field: IDS.INCORPORATION_STATE,
            options: states,
        }),
        {
            fields: [IDS.INCORPORATION_CODE],
            label: translate('companyStep.industryClassificationCode'),
            // The industry screen saves its draft while the user types, unless an answer is being
            // edited, so the draft may hold half a code. A filled field is therefore not enough,
            // and only a valid code counts as answered.
            isAnswered: (values) => isValidIndustryCode(textOf(values, IDS.INCORPORATION_CODE)),
            // The screen receives the question's props unchanged and does its own check on submit,
            // so no getError is given here.
            render: (props) => <IncorporationCode {...props} />,
        },
    ];
}
