import type {Style} from './flattenStyle';

/** Keeps the names of a table of styles and checks its values. */
export function defineStyles<Name extends string>(entries: Record<Name, Style>): Record<Name, Style> {
    return entries;
}
