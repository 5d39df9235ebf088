/*
 * Checks the list of a user's contact methods and the mark on the profile that sums up their
 * state. Both read the same login list, keyed by login, together with the name of the default one.
 */
import {expect, it} from 'vitest';
import {getContactMethodsOptions, getProfilePageBrickRoadIndicator, hasLoginListError} from './UserUtils';

const PROVED = {validatedDate: '2024-02-01 09:00:00.000'};
const first = {first: {partnerUserID: 'first'}};
const home = {home: {partnerUserID: 'home', ...PROVED}};

it('lists the default login first, and says what each of the others needs', () => {
    // String stands in for the translator, so descriptions come out as bare translation keys. The
    // default login is given last to show that it is moved up; the empty entry is dropped, while
    // the one being deleted stays and shows its key as its name.
    const rows = getContactMethodsOptions(
        String,
        {
            ...first,
            gone: {partnerUserID: '', pendingFields: {deletedLogin: 'delete'}, ...PROVED},
            empty: {},
            refused: {partnerUserID: 'refused', errorFields: {addedLogin: {1: 'no'}}},
            ...home,
        },
        'home',
    );
    expect(
        rows.map(({partnerUserID, description, indicator, pendingAction}) => [partnerUserID, description, indicator, pendingAction]),
    ).toEqual([
        ['home', 'contacts.getInTouch', undefined, undefined],
        ['first', 'contacts.pleaseVerify', 'info', undefined],
        ['gone', '', undefined, 'delete'],
        ['refused', 'contacts.failedNewContact', 'error', undefined],
    ]);
});

it('marks the profile for what failed before what only waits, and for neither when all is well', () => {
    const phoneError = {errorFields: {phoneNumber: {1: 'no'}}};
    expect(getProfilePageBrickRoadIndicator({...home, ...first}, phoneError, undefined, 'home')).toBe('error');
    // The unproved login alone causes "info" here, because an empty errors object counts as no
    // failure.
    expect(getProfilePageBrickRoadIndicator({...home, ...first}, undefined, {errors: {}}, 'home')).toBe('info');
    expect(getProfilePageBrickRoadIndicator(home, undefined, undefined, 'home')).toBeUndefined();
    expect(hasLoginListError({home: {errorFields: {addedLogin: {}, deletedLogin: null}}})).toBe(false);
});
