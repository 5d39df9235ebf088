/*
 * Draws text as a span, or as an anchor when it has an href, with an inline style merged from the
 * theme, the props, the caller and a surrounding provider. The line height and the emoji font are
 * settled after that merge, since one depends on its result and the other overrides it.
 */
import {use} from 'react';
import type {ComponentPropsWithRef, ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {containsOnlyEmojis} from '@src/libs/text/containsOnlyEmojis';
import {flattenStyle, FontUtils, toCSS, variables} from '@src/styles';
import type {FontFamilyKey, Style, StyleProp} from '@src/styles';
import {CustomStylesForChildrenContext} from '@src/components/providers/CustomStylesForChildrenProvider';
import {domProps, pointerEventsStyle} from './domProps';
import type {KitProps} from './domProps';
import {useLayoutRef} from './useLayoutRef';
import type {LayoutHandler} from './useLayoutRef';

export interface TextProps extends KitProps, Omit<ComponentPropsWithRef<'span'>, 'style' | 'color'> {
    color?: string;
    fontSize?: number;
    textAlign?: Style['textAlign'];
    family?: FontFamilyKey;
    /** Lines after which the text is cut with an ellipsis; 0 sets no limit. */
    numberOfLines?: number;
    /** Whether text of the normal size gets the normal line height. */
    shouldUseDefaultLineHeight?: boolean;
    /** Where the text leads, for the browser's own menu and a middle click. */
    href?: string;
    /**
     * Takes the place of onClick when both are given.
     */
    onPress?: ComponentPropsWithRef<'span'>['onClick'];
    onLayout?: LayoutHandler;
}

/**
 * In a list, null and undefined pass as gaps, while false, a number or an element makes the answer
 * false. An empty list is not emoji either.
 */
function isOnlyEmojis(children: ReactNode) {
    if (typeof children === 'string') {
        return containsOnlyEmojis(children.replace(CONST.UNICODE.LTR, ''));
    }
    return (
        Array.isArray(children) &&
        children.length > 0 &&
        children.every((child) => child === null || child === undefined || (typeof child === 'string' && containsOnlyEmojis(child)))
    );
}

/**
 * Without the g flag, test keeps no position between calls, so this one expression can be shared.
 */
const RIGHT_TO_LEFT_LETTER = /[\p{Script=Arabic}\p{Script=Hebrew}]/u;
const runsFromRight = (child: ReactNode) => typeof child === 'string' && RIGHT_TO_LEFT_LETTER.test(child);

function cutAfter(lines: number | undefined, children: ReactNode) {
    if (!lines) {
        return {};
    }
    if (lines > 1) {
        return {className: 'text text-clamped', style: {WebkitLineClamp: lines}};
    }
    // Wrapping and flattening treats a single child and a list alike, one level deep; letters
    // inside a child element are not seen.
    return {className: [children].flat().some(runsFromRight) ? 'text text-first-line' : 'text text-cut'};
}

/** Every text of the client. */
export function Text({
    color,
    fontSize = variables.fontSizeNormal,
    textAlign = 'left',
    family = 'TLV_NEUE',
    numberOfLines,
    shouldUseDefaultLineHeight = true,
    onPress,
    onClick,
    onLayout,
    style,
    children,
    ref,
    ...props
}: TextProps) {
    const theme = useTheme();
    const customStyle = use(CustomStylesForChildrenContext);
    const layoutRef = useLayoutRef(onLayout, ref);
    const cut = cutAfter(numberOfLines, children);

    const base: StyleProp = {color: color ?? theme.text, fontSize, textAlign, ...FontUtils.fontFamily.platform[family]};
    // Later entries win, so the provider's style overrides the caller's, which overrides the
    // props.
    const ownStyle = flattenStyle([base, cut.style, pointerEventsStyle(props.pointerEvents), style, customStyle]);
    // Reads the merged style, so a size or line height that came from style or the provider counts
    // too.
    if (ownStyle.lineHeight === undefined && ownStyle.fontSize === variables.fontSizeNormal && shouldUseDefaultLineHeight) {
        ownStyle.lineHeight = variables.fontSizeNormalHeight;
    }
    if (isOnlyEmojis(children)) {
        // Set last, and so it beats family, style and the provider.
        ownStyle.fontFamily = FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT.fontFamily;
    }

    const Element = props.href === undefined ? 'span' : 'a';
    return (
        <Element {...domProps({...props, onClick: onPress ?? onClick}, cut.className ?? 'text')} ref={layoutRef} style={toCSS(ownStyle)}>
            {children}
        </Element>
    );
}
