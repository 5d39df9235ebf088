// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {clearCustomStatus, saveCustomStatus} from '@src/libs/actions/people/UserAccountActions';
import {dismissError} from '@src/libs/server/API';
import {getKeptFileKey} from '@src/libs/files/FileUtils/keptFiles';
import type {PrivateField, PublicField} from '@src/types/lodex/people/PersonalDetails';
import {ILSE, startSignedInClient, untilAnswered} from '../../../../../tests/signedInClient';
import {testWholeActions} from '../../../../../tests/wholeAction';
import {
    updateAddress,
    updateAvatar,
    updateDateOfBirth,
    updateDisplayName,
    updateLegalName,
    updatePhoneNumber,
    updatePronouns,
    updateSelectedTimezone,
} from '.';

/**
 * The account that startSignedInClient signs in is the one whose details the actions below change,
 * so its number is the key into the list and its login the fallback for a name.
 */
const {PERSONAL_DETAILS_LIST, PRIVATE_PERSONAL_DETAILS} = LODEXKEYS;
const {accountID, login} = ILSE;

// Vitest runs a function that beforeAll returns once the tests of the file are over, so handing
// back stop is what shuts the client down.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * No object URL is made for this address. It serves as a plain string: the picture to show, and
 * the key under which the file is kept.
 */
const PICTURE = 'blob:http://localhost/picture';
const picture = new File(['picture'], 'me.png', {type: 'image/png'});

const getPrivate = () => Lodex.getCached(PRIVATE_PERSONAL_DETAILS);
const getPublic = () => Lodex.getCached(PERSONAL_DETAILS_LIST)?.[accountID];
/**
 * The public details lie in a list by account, so an error is put away under the path of that
 * account. The private ones are a single record and need no path.
 */
const ofPublic = (field: PublicField) => ({dismiss: () => dismissError(PERSONAL_DETAILS_LIST, {path: [`${accountID}`], fields: [field]})});
const ofPrivate = (field: PrivateField) => ({dismiss: () => dismissError(PRIVATE_PERSONAL_DETAILS, {fields: [field]})});

testWholeActions([
    {
        name: 'another name',
        // String stands in for the phone number formatter and gives the login back unchanged.
        run: () => updateDisplayName('Ilse', 'Moss', String, accountID, login),
        shows: () => expect(getPublic()?.displayName).toBe('Ilse Moss'),
        ...ofPublic('displayName'),
    },
    {name: 'pronouns', run: () => updatePronouns(`${CONST.PRONOUNS.PREFIX}perPers`, accountID), ...ofPublic('pronouns')},
    {
        name: 'a picture',
        // The details are read when the action runs, so that they hold the picture that a refusal
        // has to bring back.
        run: () => updateAvatar({uri: PICTURE, name: picture.name, file: picture}, {accountID, ...getPublic()}),
        // A restart before it has left must not lose it
        shows: () => expect(!!Lodex.getCached(getKeptFileKey(PICTURE))).toBe(getPublic()?.avatar === PICTURE),
        // Once the service has the picture, its own address takes the place of the local one.
        accepted: () => expect(getPublic()?.avatar).not.toBe(PICTURE),
        ignore: ['avatarThumbnail', 'fallbackIcon'],
        ...ofPublic('avatar'),
    },
    {name: 'a time zone', run: () => updateSelectedTimezone('Asia/Tokyo', accountID), ...ofPublic('timezone')},
    {name: 'a status', run: () => saveCustomStatus({text: 'At the harbour', emojiCode: '⛵', clearAfter: ''}), ...ofPublic('status')},
    {name: 'no status', run: clearCustomStatus, ...ofPublic('status')},
    {
        name: 'a legal name',
        run: () => updateLegalName('Ilse Marie', 'Moss', String, {accountID, ...getPublic()}),
        ...ofPrivate('legalName'),
    },
    {
        name: 'a phone number in place of a refused one',
        // The refusal of an earlier number is put into the store by hand, since the action has to
        // clear it at once, before the service answers.
        prepare: () => Lodex.merge(PRIVATE_PERSONAL_DETAILS, {phoneNumber: '', errorFields: {phoneNumber: {1: 'Refused'}}}),
        run: () => updatePhoneNumber('+4755512345', ''),
        shows: () => expect(getPrivate()?.errorFields?.phoneNumber ?? {}).toEqual({}),
    },
    {name: 'a date of birth', run: () => updateDateOfBirth({dob: '1990-02-03'}), ...ofPrivate('dob')},
    {
        name: 'an address',
        // The new address is put behind those already stored, which is why the check looks at the
        // last one.
        run: () => updateAddress(getPrivate()?.addresses ?? [], 'Bryggen 7', '', 'Bergen', '', '5003', 'NO'),
        shows: () => expect(getPrivate()?.addresses?.at(-1)).toMatchObject({city: 'Bergen', current: true}),
        ...ofPrivate('addresses'),
    },
]);

// The three changes follow each other without waiting, so the last has to work from what the first
// two put in the store. In January noon in Oslo (UTC+1) is 11:00 UTC, which in Tokyo (UTC+9) is
// 20:00: the moment stays and the text changes.
test('a status ends when it would have, also in another time zone', async () => {
    updateSelectedTimezone('Europe/Oslo', accountID);
    saveCustomStatus({text: 'At the harbour', emojiCode: '⛵', clearAfter: '2099-01-01 12:00:00'});
    updateSelectedTimezone('Asia/Tokyo', accountID);
    await untilAnswered();
    expect(getPublic()).toMatchObject({
        timezone: {selected: 'Asia/Tokyo'},
        status: {text: 'At the harbour', clearAfter: '2099-01-01 20:00:00'},
    });
});
