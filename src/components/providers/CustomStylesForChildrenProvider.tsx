import {createContext} from 'react';
import type {ReactNode} from 'react';
import type {StyleProp} from '@src/styles';

export const CustomStylesForChildrenContext = createContext<StyleProp>(null);

/** Restyles every text below it, also texts that somebody else draws. */
export function CustomStylesForChildrenProvider({children, style}: {children: ReactNode; style: StyleProp}) {
    return <CustomStylesForChildrenContext value={style}>{children}</CustomStylesForChildrenContext>;
}
