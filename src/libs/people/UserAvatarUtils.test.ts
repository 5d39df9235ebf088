/*
 * Checks how an account or a stored address becomes a picture, and how that picture becomes an
 * address again. Default numbers come from the address first, then the e-mail, then the ID. The
 * expected pictures are taken from the same asset maps that the code draws from, so the tests
 * compare identities and not file contents.
 */
import {expect, test} from 'vitest';
import {avatarImages} from '@src/assets/avatars';
import {icons} from '@src/assets/icons';
import {getAvatarAddress, PRESET_AVATAR_IDS} from '@src/constants/avatars';
import CONST from '@src/constants/CONST';
import {AvatarCatalogue} from './AvatarCatalogue';
import * as Avatars from './UserAvatarUtils';

const {VALETOR, NOTIFICATIONS} = CONST.ACCOUNT_ID;
const HOST = CONST.CLOUDFRONT_URL;

// The remainder after dividing by the number of default avatars, plus one, is the avatar's number:
// ID 27 leaves 3 and gives 4. A negative ID counts as 0 and gives 1, as does a default address
// without a number.
test.each([
    [{avatarURL: 'https://a.example/images/avatars/avatar_7.png', accountEmail: 'a', accountID: 3}, 7],
    [{avatarURL: 'https://a.example/images/avatars/user/default.png', accountID: 3}, 1],
    // The digest of "a" begins with 0cc1, which is 3265
    [{accountEmail: 'a', accountID: 3}, 2],
    [{accountID: 27}, 4],
    [{accountID: -1}, 1],
    [{}, 1],
])('the default avatar of %j is number %i', (account, number) => {
    expect(Avatars.getDefaultAvatarName(account)).toBe(`default-avatar_${number}`);
});

test('every address of the catalogue leads back to a picture of its own', () => {
    const defaults = Array.from({length: CONST.DEFAULT_AVATAR_COUNT}, (_, index) => Avatars.getDefaultAvatarURL({accountID: index + 1}));
    const addresses = [...defaults, ...PRESET_AVATAR_IDS.map(getAvatarAddress)];
    const pictures = new Set(addresses.map((avatarSource) => Avatars.getAvatar({avatarSource})));
    // Names without a picture share one fallback, so two missing ones would shrink the set. A
    // single missing one would not, hence the search in avatarImages below.
    expect(pictures.size).toBe(addresses.length);
    expect([...avatarImages.values()]).toEqual(expect.arrayContaining([...pictures]));
    expect(addresses.map((avatarSource) => Avatars.getAvatarURL({avatarSource}))).toEqual(addresses);
});

test("the service's own accounts have their own pictures, unless they were given a photo", () => {
    const avatarSource = Avatars.getDefaultAvatarURL({accountID: 5});
    expect(Avatars.getAvatar({avatarSource, accountID: VALETOR})).toBe(icons['valetor-avatar']);
    expect(Avatars.getAvatar({avatarSource, accountID: NOTIFICATIONS})).toBe(avatarImages.get('notifications'));
    expect(Avatars.getAvatarURL({avatarSource, accountID: VALETOR})).toBe(CONST.VALETOR_ICON_URL);
    // An account's own picture replaces default addresses only; this path holds no default marker
    // and comes back unchanged.
    expect(Avatars.getAvatar({avatarSource: '/files/1/me.png', accountID: VALETOR})).toBe('/files/1/me.png');
});

// A suffix that is already there is replaced, so me_128.jpg does not become me_128_128.jpg. Other
// hosts get no suffix, as they may have no small copy.
test.each([
    [`${HOST}/me.jpg`, `${HOST}/me_128.jpg`, `${HOST}/me.jpg`],
    [`${HOST}/me_128.jpg`, `${HOST}/me_128.jpg`, `${HOST}/me.jpg`],
    ['https://a.example/me.jpg', 'https://a.example/me.jpg', 'https://a.example/me.jpg'],
])('the two sizes of %s', (avatarSource, small, full) => {
    expect([Avatars.getSmallSizeAvatar({avatarSource}), Avatars.getFullSizeAvatar({avatarSource})]).toEqual([small, full]);
});

test('letters and contacts', () => {
    const names = [
        'letter-avatar-#003C73-#B0D9FF-I.png',
        'letter-avatar-#003c73-#b0d9ff-I.png',
        'letter-avatar-#003C73-#B0D9FF-IB.png',
        '',
    ];
    expect(names.map((name) => Avatars.isLetterAvatar(name))).toEqual([true, false, false, false]);
    // Digits are dropped before the first letter is sought, so "3 dots" gives D and a phone number
    // gives nothing.
    expect(['élan', '3 dots', '+1 555 0100'].map(AvatarCatalogue.getLetter)).toEqual(['E', 'D', '']);
    expect(Avatars.getAvatarForContact('abc')).toBe(avatarImages.get('default-avatar_6'));
    expect(Avatars.getAvatarForContact('')).toBe(avatarImages.get('default-avatar_1'));
});
