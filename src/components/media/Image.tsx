import {useLayoutEffect, useRef} from 'react';
import type {ComponentPropsWithoutRef} from 'react';
import {toCSS} from '@src/styles';
import {domProps} from '@src/components/controls/domProps';
import type {KitProps} from '@src/components/controls/domProps';

export interface ImageProps extends KitProps, Omit<ComponentPropsWithoutRef<'img'>, 'style' | 'src'> {
    source: string | {uri: string} | undefined;
    /** How the picture fills its box. */
    resizeMode?: 'cover' | 'contain' | 'fill' | 'none';
}

/** A picture from a file or an address. Pictures without an `alt` text are decoration. */
export function Image({source, resizeMode = 'cover', style, alt, ...props}: ImageProps) {
    const element = useRef<HTMLImageElement>(null);
    const wasShown = useRef(false);
    const address = typeof source === 'string' ? source : source?.uri;
    // Nobody heard what came, or failed, while its screen was being made in the background: the browser says it again. A screen that only
    // lay under another one has heard, and keeps its pictures as they are.
    useLayoutEffect(() => {
        if (address && !wasShown.current && element.current?.complete) {
            element.current.src = address;
        }
        wasShown.current = true;
    }, [address]);
    if (!address) {
        return null;
    }
    return (
        <img
            {...domProps(props, 'image')}
            ref={element}
            alt={alt ?? ''}
            draggable={false}
            src={address}
            style={toCSS([{objectFit: resizeMode}, style])}
        />
    );
}
