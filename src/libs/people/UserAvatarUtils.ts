import {md5} from '@commonkit/md5';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {isPresetAvatarID} from '@src/constants/avatars';
import CONST from '@src/constants/CONST';
import {StringUtils} from '@src/libs/text/StringUtils';
import {AvatarCatalogue} from './AvatarCatalogue';

/** An address, or one of the client's own pictures. */
export type AvatarSource = string | ImageAsset;

interface Account {
    accountID?: number;
    accountEmail?: string;
}

type DefaultAvatarOf = Account & {avatarURL?: string};
type AvatarOf<Source> = Account & {avatarSource: Source};

const DEFAULT_MARKERS = ['images/avatars/avatar_', 'images/avatars/default-avatar_', 'images/avatars/user/default'];
const VALETOR_ADDRESSES: readonly unknown[] = [CONST.VALETOR_ICON_URL, CONST.VALETOR_ICON_URL_2021];
const SMALL = '_128';

function getAvatarNumber({accountID = CONST.DEFAULT_NUMBER_ID, accountEmail, avatarURL}: DefaultAvatarOf): number {
    if (avatarURL) {
        return Number(/avatar_(\d+)\./.exec(avatarURL)?.[1] ?? 1);
    }
    const spread = accountEmail ? Number.parseInt(md5(accountEmail).slice(0, 4), 16) : Math.max(accountID, 0);
    return (spread % CONST.DEFAULT_AVATAR_COUNT) + 1;
}

/** Which default avatar an account has: the one that its address names, else one that follows from its e-mail or its ID. */
export const getDefaultAvatarName = (account: DefaultAvatarOf) => AvatarCatalogue.getDefaultName(getAvatarNumber(account));

export function getDefaultAvatarURL(account: DefaultAvatarOf): string {
    return account.accountID === CONST.ACCOUNT_ID.VALETOR
        ? CONST.VALETOR_ICON_URL
        : AvatarCatalogue.getAddress(getDefaultAvatarName(account));
}

export function getPresetAvatarNameFromURL(source?: AvatarSource) {
    const [name = ''] = typeof source === 'string' ? source.slice(source.lastIndexOf('/') + 1).split('.') : [];
    return isPresetAvatarID(name) ? name : undefined;
}

export function isDefaultAvatar(source?: AvatarSource): boolean {
    return VALETOR_ADDRESSES.includes(source) || (typeof source === 'string' && DEFAULT_MARKERS.some((marker) => source.includes(marker)));
}

/** @public */
export const isPresetAvatar = (source?: AvatarSource) => !!getPresetAvatarNameFromURL(source);

export const isLetterAvatar = (fileName = '') => /^letter-avatar-#[0-9A-F]{6}-#[0-9A-F]{6}-[A-Z]\.png$/.test(fileName);

/** What to draw: the client's own picture where it has one, which needs no connection. */
export function getAvatar({avatarSource, accountID}: AvatarOf<AvatarSource | undefined>): AvatarSource | undefined {
    if (typeof avatarSource !== 'string') {
        return avatarSource;
    }
    if (!isDefaultAvatar(avatarSource)) {
        const preset = getPresetAvatarNameFromURL(avatarSource);
        return preset ? AvatarCatalogue.getImage(preset) : avatarSource;
    }
    // The agent's whispers and menu entries name the picture without the account
    if (accountID === CONST.ACCOUNT_ID.VALETOR || VALETOR_ADDRESSES.includes(avatarSource)) {
        return icons['valetor-avatar'];
    }
    return AvatarCatalogue.getImage(
        accountID === CONST.ACCOUNT_ID.NOTIFICATIONS ? 'notifications' : getDefaultAvatarName({avatarURL: avatarSource}),
    );
}

/** The same picture as an address, for what can't draw the client's own. */
export function getAvatarURL({avatarSource, ...account}: AvatarOf<string | undefined>): string | undefined {
    if (isDefaultAvatar(avatarSource)) {
        return getDefaultAvatarURL({...account, avatarURL: avatarSource});
    }
    const preset = getPresetAvatarNameFromURL(avatarSource);
    return preset ? AvatarCatalogue.getAddress(preset) : avatarSource;
}

export function getFullSizeAvatar(avatar: AvatarOf<AvatarSource | undefined>): AvatarSource | undefined {
    const source = getAvatar(avatar);
    return typeof source === 'string' ? source.replace(SMALL, '') : source;
}

/** The image host keeps a small copy of every picture. */
export function getSmallSizeAvatar(avatar: AvatarOf<AvatarSource | undefined>): AvatarSource | undefined {
    const source = getAvatar(avatar);
    if (typeof source !== 'string' || !CONST.CLOUDFRONT_DOMAIN_REGEX.test(source)) {
        return source;
    }
    return source.replace(/(?:_128)?(\.[^./]*)$/, `${SMALL}$1`);
}

/** A picture for a contact who has none: the same one for the same key. */
export function getAvatarForContact(key = ''): ImageAsset {
    return AvatarCatalogue.getImage(AvatarCatalogue.getDefaultName(StringUtils.hash(key, CONST.DEFAULT_AVATAR_COUNT) + 1));
}
