import type {ThemeName} from '@src/styles';
import {createImageFromText} from '../createImage';
import type {ImageAsset} from '../createImage';
import GenericCompanyCardLargeLight from './GenericCompanyCardLarge.svg?raw';
import GenericCompanyCardLargeDark from './GenericCompanyCardLargeDark.svg?raw';

export type ThemedIllustrations = Record<'GenericCompanyCardLarge', ImageAsset>;

/** Pictures that need other colours on a dark ground. */
export const themedIllustrations: Record<ThemeName, ThemedIllustrations> = {
    light: {GenericCompanyCardLarge: createImageFromText('GenericCompanyCardLarge', GenericCompanyCardLargeLight)},
    dark: {GenericCompanyCardLarge: createImageFromText('GenericCompanyCardLarge', GenericCompanyCardLargeDark)},
};
