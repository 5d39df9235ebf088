import {createContext, use} from 'react';
import type {ReactNode} from 'react';
import type {StyleProp} from '@src/styles';

export const CustomStylesForChildrenContext = createContext<StyleProp>(null);

/** Restyles every text below it, also texts that somebody else draws. Without a style it hands on the one around it. */
export function CustomStylesForChildrenProvider({children, style}: {children: ReactNode; style: StyleProp}) {
    const inherited = use(CustomStylesForChildrenContext);
    return <CustomStylesForChildrenContext value={style || inherited}>{children}</CustomStylesForChildrenContext>;
}
