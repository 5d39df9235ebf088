/*
 * Holds the contexts for colours and styles. Both start as null, which lets the hooks that read
 * them detect a missing provider.
 */
import {createContext} from 'react';
import type {ThemeColors, ThemeStyles} from '@src/styles';
import type {StyleUtilsType} from '@src/styles/utils';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

export const ThemeContext = aroundScreens(createContext<ThemeColors | null>(null));

export const ThemeStylesContext = aroundScreens(createContext<{styles: ThemeStyles; StyleUtils: StyleUtilsType} | null>(null));
