/*
 * Builds the form that asks for a bank account abroad, and checks the answers that come back.
 * bankFieldsFor settles the currency, refuses what is not served and picks the fields from the
 * tables above it by country, currency and kind of holder. answersTo then applies the rules those
 * fields carry, so a form and its check agree as long as both use the same field list. Patterns
 * are kept as text and compiled only when an answer is tested.
 */
import CONST from '@src/constants/CONST';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import type {CorpayFields, CorpayFormField} from '@src/types/lodex/payments/Corpay';
import {refuse} from '../../../access';

const {EXCLUDED_COUNTRIES, EXCLUDED_CURRENCIES, ACCOUNT_TYPE_KEY, ACCOUNT_HOLDER_COUNTRY_KEY} = CONST.CORPAY_FIELDS;

const text = (id: string, label: string, isRequired = true): CorpayFormField => ({id, label, isRequired});
const shaped = (id: string, label: string, regEx: string, errorMessage: string): CorpayFormField => ({
    ...text(id, label),
    validationRules: [{regEx, errorMessage}],
});
/**
 * Each digit may be followed by one space or dash, which does not count: a six-digit sort code
 * fits as "123456" and as "12-34-56". Without `most`, the length is exact.
 */
const digits = (id: string, label: string, least: number, most = least) =>
    shaped(id, label, `^(?:\\d[ -]?){${least},${most}}$`, `Please enter ${least === most ? least : `${least} to ${most}`} digits`);
const choice = (id: string, label: string, choices: Record<string, string>): CorpayFormField => ({
    ...text(id, label),
    valueSet: Object.entries(choices).map(([code, name]) => ({code, text: name})),
});

const SWIFT = shaped(
    'swiftBicCode',
    'SWIFT/BIC code',
    '^[A-Za-z]{6}[A-Za-z\\d]{2}(?:[A-Za-z\\d]{3})?$',
    'Please enter 8 or 11 letters and digits',
);
/**
 * Two letters, two digits and 11 to 30 further characters make 15 to 34 in all, not counting
 * single spaces between them. The ID is the same as in ANY_NUMBER, so a form may hold only one of
 * the two.
 */
const IBAN = shaped('accountNumber', 'IBAN', '^[A-Za-z]{2}\\d{2}(?: ?[A-Za-z\\d]){11,30}$', 'Please enter a valid IBAN');
const ANY_NUMBER = shaped('accountNumber', 'Account number', '^(?:[A-Za-z\\d][ -]?){4,34}$', 'Please enter a valid account number');

const EURO_COUNTRIES = 'AT BE BG CY DE EE ES FI FR GR HR IE IT LT LU LV MT NL PT SI SK'.split(' ');
const IBAN_COUNTRIES = new Set([...EURO_COUNTRIES, ...'AE CH CZ DK HU IL IS LI NO PL RO SA SE TR'.split(' ')]);

/** Where an account in the country's own currency is found by a national code. */
const LOCAL_NUMBERS: Record<string, CorpayFormField[] | undefined> = {
    GB_GBP: [digits('accountNumber', 'Account number', 8), digits('routingCode', 'Sort code', 6)],
    CA_CAD: [digits('accountNumber', 'Account number', 5, 12), digits('routingCode', 'Institution and transit number', 8, 9)],
    AU_AUD: [digits('accountNumber', 'Account number', 5, 9), digits('routingCode', 'BSB number', 6)],
};

/**
 * Asked of individuals only, as bankFieldsFor passes these through ofPeople.
 */
const TAX_NUMBERS: Record<string, CorpayFormField | undefined> = {
    BR: text('BeneficiaryCPF', 'CPF'),
    CL: text('BeneficiaryRUT', 'RUT'),
    CO: text('BeneficiaryCedulaID', 'Cédula'),
};
const COUNTRIES_WITH_ACCOUNT_TYPES = new Set(['BR', 'CL', 'CO', 'JP', 'CA']);
const COUNTRIES_WITH_REGIONS = new Set(['AU', 'BR', 'CA', 'IN', 'MX']);

/**
 * Outside the euro, the country is read from the first two letters of the currency: CHF gives CH.
 * A currency may be added to this list only if that holds for it; euro countries need their own
 * entries.
 */
const CURRENCIES = new Map([
    ...EURO_COUNTRIES.map((country) => [country, 'EUR'] as const),
    ...'AED AUD BRL CAD CHF CLP CNY COP CZK DKK GBP HKD HUF ILS INR ISK JPY KRW MXN NGN NOK NZD PHP PLN RON SAR SEK SGD THB TRY ZAR'
        .split(' ')
        .map((currency) => [currency.slice(0, 2), currency] as const),
]);

/** What the trial provider asks about an account. Where it does not know a country's currency, it pays US dollars. */
export function bankFieldsFor(
    country: string,
    wantedCurrency: string,
    isBusiness: boolean,
): Required<Pick<CorpayFields, 'formFields' | 'bankCountry' | 'bankCurrency'>> & CorpayFields {
    // `||` rather than `??`, so that an empty wish also falls back to the country's currency.
    const currency = wantedCurrency || (CURRENCIES.get(country) ?? CONST.CURRENCY.USD);
    const isExcluded = [...EXCLUDED_COUNTRIES, ...EXCLUDED_CURRENCIES].some((code) => code === country || code === currency);
    // Object.hasOwn keeps inherited names such as "constructor" from passing as a country, which
    // also protects the table lookups below.
    if (isExcluded || !Object.hasOwn(ALL_COUNTRIES, country) || !/^[A-Z]{3}$/.test(currency)) {
        refuse('The payment provider does not serve this country and currency');
    }
    // Both parts must match. GB with GBP asks for a sort code, while GB with EUR finds no entry
    // and gets the general account number and SWIFT fields.
    const localNumbers = LOCAL_NUMBERS[`${country}_${currency}`];
    const hasRegions = COUNTRIES_WITH_REGIONS.has(country);
    const ofPeople = (...fields: Array<CorpayFormField | false | undefined>) => (isBusiness ? [] : fields);
    // Questions that don't apply leave false or undefined in the list, and the filter on
    // formFields takes them out. The order here is the order of the form.
    const fields = [
        ...(localNumbers ?? [IBAN_COUNTRIES.has(country) ? IBAN : ANY_NUMBER, SWIFT]),
        COUNTRIES_WITH_ACCOUNT_TYPES.has(country) && choice(ACCOUNT_TYPE_KEY, 'Account type', {CHECKING: 'Checking', SAVINGS: 'Savings'}),
        text('bankName', 'Bank name'),
        ...ofPeople(
            text('bankAddressLine1', 'Bank address'),
            text('bankCity', 'Bank city'),
            hasRegions && text('bankRegion', 'Bank state or province'),
            text('bankPostal', 'Bank postal code', false),
        ),
        text('accountHolderName', 'Account holder name'),
        text('accountHolderAddress1', 'Account holder address'),
        text('accountHolderCity', 'Account holder city'),
        hasRegions && text('accountHolderRegion', 'Account holder state or province'),
        text('accountHolderPostal', 'Account holder postal code'),
        {...choice(ACCOUNT_HOLDER_COUNTRY_KEY, 'Account holder country', ALL_COUNTRIES), defaultValue: country},
        ...ofPeople(TAX_NUMBERS[country]),
    ];
    // Local numbers or euros lead to EFT, everything else to Wire: DE with EUR gives EFT, JP with
    // JPY gives Wire.
    return {
        bankCountry: country,
        bankCurrency: currency,
        classification: isBusiness ? 'Business' : 'Individual',
        destinationCountry: country,
        preferredMethod: localNumbers || currency === CONST.CURRENCY.EUR ? 'EFT' : 'Wire',
        formFields: fields.filter((field) => !!field),
    };
}

/** The answers to the provider's questions, and no others. Refuses the command when one is missing or malformed. */
export function answersTo(fields: CorpayFormField[], inputs: Record<string, unknown>): Record<string, string> {
    // Going through the fields instead of the inputs is what drops unasked answers.
    const answers = fields.map(({id, label, isRequired, valueSet, validationRules = []}) => {
        const value = inputs[id];
        // A value that is not a text counts as no answer, so it is refused for a required field
        // and becomes empty for an optional one.
        const answer = typeof value === 'string' ? value.trim() : '';
        // A field without rules or without a list of choices passes that part. With a list, the
        // code has to be sent, not the name: "SAVINGS" fits, "Savings" does not.
        const fits =
            validationRules.every(({regEx}) => new RegExp(regEx).test(answer)) && (valueSet?.some(({code}) => code === answer) ?? true);
        // An optional field may stay empty without meeting its rules, but once filled in it has to
        // fit like any other.
        return (answer ? fits : !isRequired) ? [id, answer] : refuse(`${label} is missing or not valid`);
    });
    return Object.fromEntries(answers);
}
