/*
 * Draws its children in the style that MentionUserRenderer gives to a mention of the current user.
 */
import type {ReactNode} from 'react';
import {toCSS} from '@src/styles';
import {useMentionStyle} from '../useMentionStyle';

/** Means everybody who reads it. */
export function MentionHereRenderer({children}: {children: ReactNode}) {
    return <span style={toCSS(useMentionStyle(true))}>{children}</span>;
}
