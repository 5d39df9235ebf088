import {createImage, createLateImage} from '../createImage';
import type {ImageAsset} from '../createImage';
import type drawings from './drawings.json';
import start from './first.json';
import {lateDrawings} from './lateDrawings';

type Groups = typeof drawings;

const first: Partial<Record<string, {canvas: number[]; body: string}>> = start.first;

function createImages<Group extends keyof Groups>(group: Group): Record<keyof Groups[Group], ImageAsset> {
    const images: Record<string, ImageAsset> = {};
    for (const name of start.names[group]) {
        const drawing = group === 'icons' ? first[name] : undefined;
        images[name] = drawing ? createImage(name, drawing) : createLateImage(name, lateDrawings.subscribe, () => lateDrawings.getLoaded()?.[group][name]);
    }
    return images as Record<keyof Groups[Group], ImageAsset>;
}

/** Every icon of the client, by name: `icons.pencil`, `icons['chevron-right']`. */
export const icons = createImages('icons');

/** Square pictures of banks, for bank accounts. */
export const bankIcons = createImages('banks');

/** Card-shaped pictures of banks and card makers. */
export const cardIcons = createImages('cards');

export type IconName = keyof typeof icons;
export type {ImageAsset} from '../createImage';
