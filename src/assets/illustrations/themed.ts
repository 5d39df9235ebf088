/*
 * Holds the illustrations that are looked up by theme, each theme offering the same names. A
 * caller picks the record of the current theme and then reads the picture, without knowing whether
 * it differs between themes.
 */
import type {ThemeName} from '@src/styles';
import {createImageFromText} from '../createImage';
import type {ImageAsset} from '../createImage';
import GenericCSVCompanyCardLarge from './cards/GenericCSVCompanyCardLarge.svg?raw';
import GenericCompanyCardLargeLight from './cards/GenericCompanyCardLarge.svg?raw';
import GenericCompanyCardLargeDark from './cards/GenericCompanyCardLargeDark.svg?raw';

/**
 * Each theme must supply every name listed here, so adding one calls for a picture in both light
 * and dark.
 */
export type ThemedIllustrations = Record<'GenericCompanyCardLarge' | 'GenericCSVCompanyCardLarge', ImageAsset>;

/**
 * Created once and spread into both themes, which therefore share the very same asset.
 */
const inBoth = {GenericCSVCompanyCardLarge: createImageFromText('GenericCSVCompanyCardLarge', GenericCSVCompanyCardLarge)};

/** Pictures that need other colours on a dark ground. */
export const themedIllustrations: Record<ThemeName, ThemedIllustrations> = {
    light: {...inBoth, GenericCompanyCardLarge: createImageFromText('GenericCompanyCardLarge', GenericCompanyCardLargeLight)},
    dark: {...inBoth, GenericCompanyCardLarge: createImageFromText('GenericCompanyCardLarge', GenericCompanyCardLargeDark)},
};
