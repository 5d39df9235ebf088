/*
 * Renders the component given as `src` with size, state, style and accessibility attributes. Fill,
 * pointer events and aspect ratio are spread in when they have a value, so none of them arrives as
 * `undefined`.
 */
import type {Ref} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import {toCSS} from '@src/styles';
import type {StyleProp} from '@src/styles';

export interface ImageSVGProps {
    /** Without a picture nothing is drawn. */
    src?: ImageAsset;
    width?: number | string;
    height?: number | string;
    fill?: string;
    /**
     * This and `pressed` are passed on as the words "true" and "false", since a DOM attribute
     * holds text.
     */
    hovered?: boolean;
    pressed?: boolean;
    contentFit?: 'contain' | 'cover';
    style?: StyleProp;
    pointerEvents?: 'none' | 'auto';
    /**
     * A value given here wins over `contentFit`. Otherwise `cover` becomes `xMidYMid slice` and
     * `contain` sets nothing. The default reads `contentFit`, which therefore has to be
     * destructured first.
     */
    preserveAspectRatio?: string;
    testID?: string;
    /** Names the picture for screen readers; without it the picture is decoration. */
    accessibilityLabel?: string;
    ref?: Ref<SVGSVGElement>;
}

/** Draws a vector picture at the size and in the colour given. */
export function ImageSVG({
    src: Picture,
    width = '100%',
    height = '100%',
    fill,
    hovered = false,
    pressed = false,
    contentFit = 'contain',
    style,
    pointerEvents,
    preserveAspectRatio = contentFit === 'cover' ? 'xMidYMid slice' : undefined,
    testID,
    accessibilityLabel,
    ref,
}: ImageSVGProps) {
    if (!Picture) {
        return null;
    }
    return (
        <Picture
            ref={ref}
            width={width}
            height={height}
            hovered={String(hovered)}
            pressed={String(pressed)}
            style={toCSS([{display: 'block', flexShrink: 0}, style])}
            data-testid={testID}
            {...(accessibilityLabel ? {role: 'img', 'aria-label': accessibilityLabel} : {'aria-hidden': true})}
            {...(fill && {fill})}
            {...(pointerEvents && {pointerEvents})}
            {...(preserveAspectRatio && {preserveAspectRatio})}
        />
    );
}
