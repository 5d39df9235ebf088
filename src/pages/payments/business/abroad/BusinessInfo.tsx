/*
 * Asks for the company's name, website, address, contacts, registration and tax numbers and line
 * of business, then saves them for the bank account. The starting values combine what was saved
 * before with the draft, and the questions are rebuilt from them on each render. The list of
 * questions also decides what is sent at the end. The step does not move on when the save is
 * called, but when useAccepted sees that it was accepted.
 */
import {pick} from 'es-toolkit';
import {isSupportedCountry} from 'libphonenumber-js/max';
import {Str} from '@commonkit/str';
import {askText, QuestionFlow, textOf} from '@src/components/forms/Questions';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {saveCorpayOnboardingCompanyDetails} from '@src/libs/actions/payments/corpay';
import {parsePhoneNumber} from '@src/libs/formats/PhoneNumber';
import {getDefaultCompanyWebsite} from '@src/libs/payments/BankAccountSetupUtils';
import {isValidCompanyName, isValidWebsite} from '@src/libs/validation/contactChecks';
import {isValidTaxNumber} from '@src/libs/validation/registrationNumbers';
import {askAddressAbroad} from './questions/askAddressAbroad';
import {askFields} from './questions/askFields';
import {askBusinessKindAndVolumes, askRegistrationNumber} from './questions/business';
import {FORM_ID, IDS} from './step';
import type {StepProps} from './step';
import {useAccepted} from './useAccepted';
import {usePicklists} from './usePicklists';

/**
 * Maps the parts of the shared address question to this form's own field IDs, so the answers land
 * under the names that are saved.
 */
const ADDRESS_IDS = {
    street: IDS.COMPANY_STREET,
    city: IDS.COMPANY_CITY,
    state: IDS.COMPANY_STATE,
    zipCode: IDS.COMPANY_POSTAL_CODE,
    country: IDS.COMPANY_COUNTRY_CODE,
};

/** What the provider must know of the company. */
export function BusinessInfo({
    policyCurrency,
    country,
    bankAccountID,
    account,
    draft,
    stepNames,
    stepIndex,
    onBackButtonPress,
    onSubmit,
}: StepProps) {
    const {translate} = useLocalize();
    const [session] = useLodex(LODEXKEYS.SESSION);
    const [user] = useLodex(LODEXKEYS.ACCOUNT);
    const picklists = usePicklists(country);
    // Used twice: useAccepted follows it to see the save through, and the summary shows it as
    // loading.
    const isSaving = account?.isSavingCorpayOnboardingCompanyFields;
    useAccepted(account, isSaving, onSubmit);

    // Later entries win: the draft overrides saved answers, and the chosen country overrides both.
    // If the saved country is DE, the draft says FR and the step was given CA, the value is CA.
    const values = {...account?.achData?.corpay, ...draft, [IDS.COMPANY_COUNTRY_CODE]: country};
    // For USD and CAD the website must be given. For other currencies it may be left empty.
    const needsWebsite = policyCurrency === CONST.CURRENCY.USD || policyCurrency === CONST.CURRENCY.CAD;
    // Tells a website left empty on purpose from one never asked about. For EUR with an empty
    // answer stored, the key exists, so the question counts as answered and no suggestion fills it
    // again. Without the key the question is still open, and a website is suggested.
    const hasWebsiteAnswer = IDS.COMPANY_WEBSITE in values;
    // The country is passed as the region only if the phone library supports it, so that a number
    // in national form can be read. Otherwise the text is parsed without a region.
    const readPhone = (text: string) => parsePhoneNumber(text, isSupportedCountry(country) ? {regionCode: country} : {});
    const questions = [
        askText({
            title: translate('businessInfoStep.whatsTheBusinessName'),
            field: IDS.COMPANY_NAME,
            label: translate('businessInfoStep.legalBusinessName'),
            // The checks give false for a good answer and otherwise the message, here as a
            // translation key.
            getError: (name) => !isValidCompanyName(name) && 'bankAccount.error.companyName',
        }),
        askText({
            title: translate('businessInfoStep.enterYourCompanyWebsite'),
            formDisclaimer: translate('common.websiteExample'),
            field: IDS.COMPANY_WEBSITE,
            label: translate('businessInfoStep.companyWebsite'),
            inputMode: 'url',
            suggestion: hasWebsiteAnswer ? undefined : (account?.achData?.website ?? getDefaultCompanyWebsite(session, user, true)),
            isOptional: !needsWebsite,
            isAnswered: !needsWebsite && !textOf(values, IDS.COMPANY_WEBSITE) ? () => hasWebsiteAnswer : undefined,
            // An empty answer is passed through as it is, since adding a scheme to it would turn
            // no website into a broken one.
            clean: (address) => address && Str.sanitizeURL(address, CONST.COMPANY_WEBSITE_DEFAULT_SCHEME),
            getError: (address) => !isValidWebsite(address) && 'bankAccount.error.website',
        }),
        askAddressAbroad(translate('businessInfoStep.businessAddress'), {
            title: translate('businessInfoStep.whatsTheBusinessAddress'),
            ids: ADDRESS_IDS,
            companyCountry: country,
        }),
        askFields(translate('businessInfoStep.whatsTheBusinessContactInformation'), [
            {
                id: IDS.BUSINESS_CONTACT_NUMBER,
                label: translate('common.phoneNumber'),
                inputMode: 'tel',
                // Being possible is enough here; the number is not required to be one in use.
                getError: (text) => !readPhone(text).possible && 'common.error.phoneNumber',
                // Stores the number in E.164 form: with CA as region, "(604) 555-0123" becomes
                // "+16045550123". Text that gives no such form is kept as typed.
                clean: (text) => readPhone(text).number?.e164 ?? text,
            },
            {
                id: IDS.BUSINESS_CONFIRMATION_EMAIL,
                label: translate('common.email'),
                inputMode: 'email',
                suggestion: Str.isSMSLogin(user?.primaryLogin ?? '') ? undefined : user?.primaryLogin,
                // The login is suggested for this field unless it is a phone number, which would
                // fail this check.
                getError: (text) => !Str.isValidEmail(text) && 'common.error.email',
            },
        ]),
        askRegistrationNumber(translate, country),
        askText({
            title: translate('businessInfoStep.whatsTheBusinessTaxIDEIN', {country}),
            field: IDS.TAX_ID_EIN_NUMBER,
            label: translate('businessInfoStep.taxIDEIN', {country}),
            // This message names the country, so it is translated here instead of being returned
            // as a bare key.
            getError: (number) => !isValidTaxNumber(number, country) && translate('businessInfoStep.error.taxIDEIN', {country}),
        }),
        ...askBusinessKindAndVolumes(translate, picklists, policyCurrency, country !== CONST.COUNTRY.CA),
    ];
    // Only fields that belong to a question are sent. The values may hold other saved or drafted
    // entries, and pick leaves those out. A new question is therefore saved without further
    // changes, as long as it lists its field IDs in fields.
    return (
        <QuestionFlow
            formID={FORM_ID}
            headerTitle={translate('businessInfoStep.businessInfoTitle')}
            stepNames={stepNames}
            stepIndex={stepIndex}
            questions={questions}
            values={values}
            summary={{title: translate('businessInfoStep.letsDoubleCheck'), isLoading: !!isSaving}}
            onFinished={() =>
                void saveCorpayOnboardingCompanyDetails(
                    pick<Record<string, unknown>, string>(
                        values,
                        questions.flatMap(({fields}) => fields),
                    ),
                    bankAccountID,
                )
            }
            onBack={onBackButtonPress}
        />
    );
}
