import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {translateLocal} from '@src/libs/formats/Localize';
import type {CorpayFormField} from '@src/types/lodex/payments/Corpay';

const isCountry = (code: string): code is keyof typeof ALL_COUNTRIES => Object.hasOwn(ALL_COUNTRIES, code);

/** The shown text of each value that a field offers. Countries carry their names in the user's language. */
export function getProviderChoices({id, valueSet = []}: CorpayFormField): Record<string, string> {
    const nameOf = (code: string, text: string) =>
        id === CONST.CORPAY_FIELDS.ACCOUNT_HOLDER_COUNTRY_KEY && isCountry(code)
            ? translateLocal(`allCountries.${code}`)
            : Str.recapitalize(text);
    return Object.fromEntries(valueSet.flatMap(({code, text}) => (code && text ? [[code, nameOf(code, text)]] : [])));
}

/** An answer as a summary shows it. */
export function describeProviderAnswer(field: CorpayFormField, answer: string): string {
    return (field.valueSet && getProviderChoices(field)[answer]) ?? answer;
}

/** What is wrong with an answer by the provider's own rules: a text, or the key of one. */
export function getProviderAnswerError({isRequired, validationRules = []}: CorpayFormField, answer = ''): string | undefined {
    if (!answer) {
        return isRequired ? 'common.error.fieldRequired' : undefined;
    }
    return validationRules.find(({regEx}) => !new RegExp(regEx).test(answer))?.errorMessage;
}

/** Where the parts of an address go that was found for its first line: into the fields beside it, as far as the provider asks for them. */
export function getAddressInputs(lineID: string, fields: readonly CorpayFormField[]) {
    const owner = lineID.replace(/Address.*/, '');
    const find = (id: string) => (fields.some((field) => field.id === id) ? id : '');
    return {
        street: lineID,
        street2: find(lineID.replace('1', '2')),
        city: find(`${owner}City`),
        state: find(`${owner}Region`),
        zipCode: find(`${owner}Postal`),
        country: find(`${owner}Country`),
        address: '',
        lat: '',
        lng: '',
        name: '',
    };
}
