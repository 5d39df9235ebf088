import type {Emoji} from '../reactions';
import rows from './emojis.json';

/** Stands before the emoji of a category; its code is the category's name. */
export interface EmojiHeader {
    header: true;
    code: string;
}

/** An emoji's name and what else people look for it by, in one language. */
interface EmojiNames {
    name: string;
    keywords: readonly string[];
}

type NameTable = ReadonlyMap<string, EmojiNames>;

function readRow([code = '', name, ...types]: readonly string[]): Emoji | EmojiHeader {
    if (name === undefined) {
        return {header: true, code};
    }
    return types.length > 0 ? {code, name, types} : {code, name};
}

/** All emoji in the order of their categories, each category after its header. */
export const emojiList: ReadonlyArray<Emoji | EmojiHeader> = rows.map(readRow);

export const emojis = emojiList.filter((entry): entry is Emoji => !('header' in entry));

const loaders = {en: () => import('./en.json'), es: () => import('./es.json')};
const tables: Partial<Record<EmojiLocale, NameTable>> = {};

export type EmojiLocale = keyof typeof loaders;

/** Emoji have names in two languages; everybody else gets the English ones. */
export const toEmojiLocale = (locale: string): EmojiLocale => (locale === 'es' ? 'es' : 'en');

export const getNameTable = (locale: EmojiLocale) => tables[locale];

/** The tables are large, and only whoever writes or looks for emoji needs them. */
export async function loadNameTable(locale: EmojiLocale) {
    tables[locale] ??= new Map((await loaders[locale]()).default.map(([code = '', name = '', ...keywords]) => [code, {name, keywords}]));
}
