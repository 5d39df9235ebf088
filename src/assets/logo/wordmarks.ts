import {createImageFromText} from '../createImage';
import wordmarkDark from './wordmark-dark.svg?raw';
import wordmarkLight from './wordmark-light.svg?raw';

/** The product's name with its mark, by the colour scheme that it is drawn for. */
export const wordmarks = {
    light: createImageFromText('WordmarkLight', wordmarkLight),
    dark: createImageFromText('WordmarkDark', wordmarkDark),
};
