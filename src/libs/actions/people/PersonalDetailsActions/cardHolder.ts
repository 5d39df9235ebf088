/*
 * Sends who a card is for together with a magic code, either to have cards shipped or to see one
 * card's numbers. Both ways build their parameters with the same helper. Shipping is a write whose
 * outcome shows only in the stored loading flag and errors. Revealing waits for the reply and
 * hands it to the caller, turning each failure into an error that carries a translation key.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TranslationPath} from '@src/languages/types';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import {SPEND_ACTION_CODE} from '@src/libs/actions/people/UserAccountActions/validateActionCode';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import type {CardHolderValues} from '@src/libs/cards/cardHolder';
import {appendCountryCode} from '@src/libs/people/LoginUtils';
import type {Response} from '@src/types/lodex/Response';

const {ACCOUNT, CARD_LIST, PRIVATE_PERSONAL_DETAILS} = LODEXKEYS;

/**
 * Missing text becomes an empty string, while the country and the date of birth go out exactly as
 * given.
 */
function getCardHolderParameters(values: CardHolderValues, validateCode: string, countryCode: number) {
    const trim = (text: string | undefined) => text?.trim() ?? '';
    // Trimmed ahead of the check below, so a number of blanks becomes '' and is sent like that,
    // without a country code being put before it.
    const phoneNumber = trim(values.phoneNumber);
    return {
        legalFirstName: trim(values.legalFirstName),
        legalLastName: trim(values.legalLastName),
        phoneNumber: phoneNumber && appendCountryCode(phoneNumber, countryCode),
        addressCity: trim(values.city),
        addressStreet: trim(values.addressLine1),
        addressStreet2: trim(values.addressLine2),
        addressZip: trim(values.zipPostCode).toUpperCase(),
        addressCountry: values.country,
        addressState: trim(values.state),
        dob: values.dob,
        validateCode,
    };
}

const setPrivateLoading = (isLoading: boolean) => mergeUpdate(PRIVATE_PERSONAL_DETAILS, {isLoading});

/** Keeps who the cards are for, and has them sent. */
export function updatePersonalDetailsAndShipTallivoCards(values: CardHolderValues, validateCode: string, countryCode: number) {
    // `finallyData` takes the loading flag off, so the failure data needs only the error. The code
    // counts as spent from the optimistic step on, not from success.
    void write(WRITE_COMMANDS.SET_PERSONAL_DETAILS_AND_SHIP_TALLIVO_CARDS, getCardHolderParameters(values, validateCode, countryCode), {
        optimisticData: [mergeUpdate(PRIVATE_PERSONAL_DETAILS, {isLoading: true, errors: null}), SPEND_ACTION_CODE],
        failureData: [mergeUpdate(PRIVATE_PERSONAL_DETAILS, {errors: errorWithTranslationKey('common.genericErrorMessage')})],
        finallyData: [setPrivateLoading(false)],
    });
}

/** Says why a card can't be shown, as the key of a text. */
export class CardRevealError extends Error {
    /**
     * The message is the same for each cause, so only the key tells them apart.
     */
    constructor(readonly translationKey: TranslationPath) {
        super('The details of the card were not given');
    }
}

/** Keeps whose card it is, and gives the reply that shows the card's numbers. */
export async function setPersonalDetailsAndRevealTallivoCard(
    values: CardHolderValues,
    validateCode: string,
    countryCode: number,
    cardID: number,
): Promise<Response> {
    // Two loading flags, on the private details and on the account, are switched together.
    const setLoading = (isLoading: boolean) => [setPrivateLoading(isLoading), mergeUpdate(ACCOUNT, {isLoading})];
    const response = await makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.SET_PERSONAL_DETAILS_AND_REVEAL_TALLIVO_CARD,
        {...getCardHolderParameters(values, validateCode, countryCode), cardID},
        {
            optimisticData: [...setLoading(true), SPEND_ACTION_CODE],
            successData: [mergeUpdate(CARD_LIST, {[cardID]: {errors: null}})],
            finallyData: setLoading(false),
        },
    ).catch(() => {
        // Only a rejected request ends here. A reply that carries an error code goes on to the
        // checks below.
        throw new CardRevealError('cardPage.cardDetailsLoadingFailure');
    });
    // A missing reply fails this check as well, and ends as the unexpected error.
    if (response?.jsonCode === CONST.JSON_CODE.SUCCESS) {
        return response;
    }
    throw new CardRevealError(
        response?.jsonCode === CONST.JSON_CODE.INCORRECT_MAGIC_CODE
            ? 'validateCodeForm.error.incorrectMagicCode'
            : 'cardPage.unexpectedError',
    );
}

export function clearPersonalDetailsErrors() {
    void Lodex.merge(PRIVATE_PERSONAL_DETAILS, {errors: null});
}
