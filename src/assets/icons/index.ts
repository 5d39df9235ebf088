import {createImage} from '../createImage';
import type {ImageAsset} from '../createImage';
import drawings from './drawings.json';

type Drawings = Record<string, {canvas: number[]; body: string}>;

function createImages<Group extends Drawings>(group: Group): Record<keyof Group, ImageAsset> {
    const images: Record<string, ImageAsset> = {};
    for (const [name, drawing] of Object.entries(group)) {
        images[name] = createImage(name, drawing);
    }
    return images as Record<keyof Group, ImageAsset>;
}

/** Every icon of the client, by name: `icons.pencil`, `icons['chevron-right']`. */
export const icons = createImages(drawings.icons);

/** Square pictures of banks, for bank accounts. */
export const bankIcons = createImages(drawings.banks);

/** Card-shaped pictures of banks and card makers. */
export const cardIcons = createImages(drawings.cards);

export type IconName = keyof typeof icons;
export type {ImageAsset, ImageAssetProps} from '../createImage';
