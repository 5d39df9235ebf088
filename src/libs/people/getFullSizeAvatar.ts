/** Avatars are kept in two sizes; the small one says so in its name. */
export const getFullSizeAvatar = (source: string | null | undefined) => (source ?? '').replace('_128', '');
