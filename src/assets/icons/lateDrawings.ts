import type {Drawing} from '../createImage';
import {createLateDrawings} from '../createLateDrawings';
import type drawings from './drawings.json';

type Groups = Record<keyof typeof drawings, Record<string, Drawing | undefined>>;

/** The icons that the first page does without. They load before the first signed-in screen. */
export const lateDrawings = createLateDrawings<Groups>('icons', () => import('./drawings.json'));
