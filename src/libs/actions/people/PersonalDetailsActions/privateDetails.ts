/*
 * Changes the details that only the user sees: each update shows in the store at once and is sent
 * as one write, with what to do if it is refused. Legal name, address and date of birth leave that
 * to changePrivate, which files a general error under the field. The phone number spells its
 * updates out, because it has its own error text and gets the old number from the caller. The
 * other three updates go back a screen without waiting for the answer, so a refusal has to be read
 * from the stored error.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildDisplayName, joinStreetLines} from '@src/libs/people/PersonalDetailsUtils';
import type {Address} from '@src/types/lodex/people/PersonalDetails';
import {changePrivate, changePublic} from './changes';
import type {CurrentUser, FormatPhoneNumber} from './changes';

const {PRIVATE_PERSONAL_DETAILS} = LODEXKEYS;

/** Keeps the name that stands in documents. Who has no other name is shown by it too. */
export function updateLegalName(legalFirstName: string, legalLastName: string, formatPhoneNumber: FormatPhoneNumber, user: CurrentUser) {
    const names = {firstName: legalFirstName, lastName: legalLastName};
    // One of the two names is enough to count as named. A user with just a last name keeps the
    // display name as it is.
    const isNamed = !!user.firstName || !!user.lastName;
    // Both changes travel with one command, so they are accepted or refused together. For a user
    // without names, "Ilse Marie" and "Moss" become the legal name and the public name in the same
    // step.
    write(
        WRITE_COMMANDS.UPDATE_LEGAL_NAME,
        {legalFirstName, legalLastName},
        joinUpdates(
            changePrivate('legalName', {legalFirstName, legalLastName}),
            isNamed
                ? {}
                : changePublic(user.accountID, 'displayName', {
                      ...names,
                      displayName: buildDisplayName(user.email ?? '', names, formatPhoneNumber),
                  }),
        ),
    );
    Navigation.goBack();
}

/**
 * The caller passes the number that a refusal puts back. An error from an earlier try is cleared
 * as soon as the new number shows.
 */
export function updatePhoneNumber(phoneNumber: string, previousPhoneNumber: string) {
    void write(
        WRITE_COMMANDS.UPDATE_PHONE_NUMBER,
        {phoneNumber},
        {
            optimisticData: [mergeUpdate(PRIVATE_PERSONAL_DETAILS, {phoneNumber, errorFields: {phoneNumber: null}})],
            failureData: [
                mergeUpdate(PRIVATE_PERSONAL_DETAILS, {
                    phoneNumber: previousPhoneNumber,
                    errorFields: {phoneNumber: errorWithTranslationKey('privatePersonalDetails.error.invalidPhoneNumber')},
                }),
            ],
        },
    );
}

/**
 * Touches the stored error alone: the number stays, and nothing is sent.
 */
export function clearPhoneNumberError() {
    void Lodex.merge(PRIVATE_PERSONAL_DETAILS, {errorFields: {phoneNumber: null}});
}

/** Adds an address, which is the one that counts from now on. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function updateAddress(
    addresses: readonly Address[],
    street: string,
    street2: string,
    city: string,
    state: string,
    zip: string,
    country: string,
) {
    // The store keeps both street lines joined in one field, while the command below sends them
    // apart.
    const address = {street: joinStreetLines(street, street2), city, state, zip, country, current: true};
    // Outside the US the state goes along a second time as addressStateLong. For the US the
    // condition is false, and spreading false adds no field.
    write(
        WRITE_COMMANDS.UPDATE_HOME_ADDRESS,
        {
            homeAddressStreet: street,
            addressStreet2: street2,
            homeAddressCity: city,
            addressState: state,
            addressZipCode: zip,
            addressCountry: country,
            ...(country !== CONST.COUNTRY.US && {addressStateLong: state}),
        },
        changePrivate('addresses', {addresses: [...addresses, address]}),
    );
    Navigation.goBack();
}

export function updateDateOfBirth({dob}: {dob: string}) {
    write(WRITE_COMMANDS.UPDATE_DATE_OF_BIRTH, {dob}, changePrivate('dob', {dob}));
    Navigation.goBack();
}
