/*
 * Builds the questions about a company's registration number, its kind and its payment volumes.
 * The number is checked against the given country, while the other answers are picked from lists
 * that come with the onboarding fields. The table PICKERS ties each of those inputs to its list
 * and its texts, and an inner builder turns a group of them into one question.
 */
import {textOf} from '@src/components/forms/Questions';
import type {Question} from '@src/components/forms/Questions';
import {PushRowFieldsStep, RegistrationNumberStep} from '@src/components/forms/StepForms';
import {displayStringValue, getCorpayPicklistOptions} from '@src/libs/payments/foreignAccount';
import {isValidRegistrationNumber} from '@src/libs/validation/registrationNumbers';
import type {CorpayOnboardingFields} from '@src/types/lodex/payments/Corpay';
import {IDS} from '../step';
import type {Translate} from '../step';

type Picklists = CorpayOnboardingFields['picklists'];

/**
 * The country is fixed when the question is built, so it has to be built again if the country
 * changes.
 */
export function askRegistrationNumber(translate: Translate, country: string): Question {
    const inputID = IDS.BUSINESS_REGISTRATION_INCORPORATION_NUMBER;
    return {
        fields: [inputID],
        label: translate('businessInfoStep.registrationNumber'),
        // A saved number is checked again and not just looked for: one that was entered for
        // another country counts as unanswered if it doesn't fit this one.
        isAnswered: (values) => !!values[inputID] && isValidRegistrationNumber(textOf(values, inputID), country),
        // The values are taken out of the props because the step gets the one text it needs as
        // defaultValue.
        render: ({values, ...props}) => (
            <RegistrationNumberStep
                {...props}
                inputID={inputID}
                country={country}
                defaultValue={textOf(values, inputID)}
                shouldDelayAutoFocus
            />
        ),
    };
}

/** Each input with its list, and the ending that the keys of its pane's texts share. */
const PICKERS = {
    [IDS.APPLICANT_TYPE_ID]: {list: 'ApplicantType', texts: 'IncorporationType'},
    [IDS.BUSINESS_CATEGORY]: {list: 'NatureOfBusiness', texts: 'BusinessCategory'},
    [IDS.BUSINESS_TYPE]: {list: 'BusinessType', texts: 'BusinessType'},
    [IDS.ANNUAL_VOLUME]: {list: 'AnnualVolumeRange', texts: 'AnnualPaymentVolume'},
    [IDS.TRADE_VOLUME]: {list: 'TradeVolumeRange', texts: 'AverageReimbursement'},
} as const;

/**
 * The id must be a key of PICKERS, since both the list and the texts are looked up by it.
 */
type Picker = [inputID: keyof typeof PICKERS, description: string];

/** What kind of business it is and how much it will pay, all chosen from the provider's lists. */
export function askBusinessKindAndVolumes(
    translate: Translate,
    picklists: Picklists | undefined,
    currencyCode: string,
    needsBusinessType: boolean,
) {
    // Turns a title and its pickers into one question on one page. It holds on to the picklists of
    // the outer call, so the questions must be built again once the lists arrive.
    const askPicks = (title: string, ...pickers: Picker[]): Question => ({
        fields: pickers.map(([inputID]) => inputID),
        // The lists may still be missing when a summary is drawn, hence the optional lookup;
        // displayStringValue gets the saved value together with the list it was chosen from.
        getRows: (values) =>
            pickers.map(([inputID, description]) => ({
                description,
                title: displayStringValue(picklists?.[PICKERS[inputID].list], textOf(values, inputID)),
            })),
        // Nothing is rendered until the lists are there, as there would be nothing to choose from.
        // The text keys are put together from the table: BUSINESS_CATEGORY gives
        // businessInfoStep.selectBusinessCategory for the header and
        // businessInfoStep.findBusinessCategory for the search.
        render: ({values, ...props}) =>
            picklists && (
                <PushRowFieldsStep
                    {...props}
                    formTitle={title}
                    pushRowFields={pickers.map(([inputID, description]) => ({
                        inputID,
                        description,
                        options: getCorpayPicklistOptions(picklists[PICKERS[inputID].list]),
                        defaultValue: textOf(values, inputID),
                        modalHeaderTitle: translate(`businessInfoStep.select${PICKERS[inputID].texts}`),
                        searchInputTitle: translate(`businessInfoStep.find${PICKERS[inputID].texts}`),
                    }))}
                />
            ),
    });
    // An empty array spreads into no pickers, so the first question has two of them, or three with
    // the business type. The result holds three questions either way.
    const businessType: Picker[] = needsBusinessType ? [[IDS.BUSINESS_TYPE, translate('businessInfoStep.businessType')]] : [];
    return [
        askPicks(
            translate('businessInfoStep.whatTypeOfBusinessIsIt'),
            [IDS.APPLICANT_TYPE_ID, translate('businessInfoStep.incorporationTypeName')],
            [IDS.BUSINESS_CATEGORY, translate('businessInfoStep.businessCategory')],
            ...businessType,
        ),
        askPicks(translate('businessInfoStep.whatsTheBusinessAnnualPayment'), [
            IDS.ANNUAL_VOLUME,
            translate('businessInfoStep.annualPaymentVolumeInCurrency', {currencyCode}),
        ]),
        askPicks(translate('businessInfoStep.whatsYourExpectedAverageReimbursements'), [
            IDS.TRADE_VOLUME,
            translate('businessInfoStep.averageReimbursementAmountInCurrency', {currencyCode}),
        ]),
    ];
}
