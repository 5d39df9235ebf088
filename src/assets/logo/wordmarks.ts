import {createImageFromText} from '../createImage';
import wordmark from './wordmark.svg?raw';

/** The product's name with its mark, by the colour scheme that it is drawn for. */
export const wordmarks = {
    light: createImageFromText('WordmarkLight', wordmark),
    dark: createImageFromText('WordmarkDark', wordmark.replace('#008C59', '#03D47C').replace('#002E22', '#FCFBF9')),
};
