import {avatarImages} from '@src/assets/avatars';
import {icons} from '@src/assets/icons';
import {DEFAULT_AVATAR_PREFIX, getAvatarAddress, PRESET_AVATAR_IDS} from '@src/constants/avatars';
import {getFirstAlphanumericLetter} from '@src/libs/text/getFirstAlphanumericLetter';
import {letterAvatars} from '@src/styles/letterAvatars';

/** A name that this client has no picture for gets the plain figure. */
const getImage = (name: string) => avatarImages.get(name) ?? icons['default-avatar'];

/** The avatars that come with the client. */
export const AvatarCatalogue = {
    presets: PRESET_AVATAR_IDS.map((id) => ({id, local: getImage(id)})),
    letterColors: letterAvatars,
    getDefaultName: (number: number) => `${DEFAULT_AVATAR_PREFIX}_${number}`,
    getAddress: getAvatarAddress,
    getImage,
    /** One of A to Z; empty for a name that has none, such as a phone number. */
    getLetter: (name: string) => getFirstAlphanumericLetter(name.replaceAll(/\d/g, '')),
};
