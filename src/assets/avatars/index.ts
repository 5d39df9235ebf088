/*
 * Gives each avatar name a picture at once from the small recipe list, while the drawings
 * themselves load when the first avatar is shown.
 */
import {createLateImage} from '../createImage';
import type {Drawing, ImageAsset} from '../createImage';
import {createLateDrawings} from '../createLateDrawings';
import recipes from './recipes.json';

/**
 * Partial, because a recipe may have no drawing; its picture then stays empty.
 */
const drawings = createLateDrawings<Partial<Record<string, Drawing>>>('avatars', () => import('./drawings.json'));

/** The default and preset avatars, by name. */
export const avatarImages: ReadonlyMap<string, ImageAsset> = new Map(
    Object.keys(recipes).map((name) => [name, createLateImage(name, drawings.subscribe, () => drawings.getLoaded()?.[name])]),
);
