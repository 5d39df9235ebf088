import {createContext} from 'react';
import type {ThemeColors, ThemeStyles} from '@src/styles';
import type {StyleUtilsType} from '@src/styles/utils';

export const ThemeContext = createContext<ThemeColors | null>(null);

export const ThemeStylesContext = createContext<{styles: ThemeStyles; StyleUtils: StyleUtilsType} | null>(null);
