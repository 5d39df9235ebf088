import {ASSET_HOST} from './hosts';

/** The names of the avatars that come with the client, and where the service keeps them for everybody else. */

export const DEFAULT_AVATAR_PREFIX = 'default-avatar';

/** In the order in which they are offered. An address is known as a preset's by its file name alone, so no photo is likely to share one. */
export const PRESET_AVATAR_IDS = [
    'preset-bicycle',
    'preset-sailboat',
    'preset-rocket',
    'preset-airplane',
    'preset-guitar',
    'preset-headphones',
    'preset-palette',
    'preset-camera',
    'preset-coffee',
    'preset-pizza',
    'preset-basketball',
    'preset-crown',
] as const;

export type PresetAvatarID = (typeof PRESET_AVATAR_IDS)[number];

export const isPresetAvatarID = (name: string): name is PresetAvatarID => PRESET_AVATAR_IDS.some((id) => id === name);

/** The address of a default or preset avatar. */
export const getAvatarAddress = (name: string) => `${ASSET_HOST}/images/avatars/${name}.svg`;
