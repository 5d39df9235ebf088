import type {ComponentPropsWithRef} from 'react';
import {toCSS} from '@src/styles';
import {domProps} from '@src/components/controls/domProps';
import type {KitProps} from '@src/components/controls/domProps';

export interface ImageProps extends KitProps, Omit<ComponentPropsWithRef<'img'>, 'style' | 'src'> {
    source: string | {uri: string} | undefined;
    /** How the picture fills its box. */
    resizeMode?: 'cover' | 'contain' | 'fill' | 'none';
}

/** A picture from a file or an address. Pictures without an `alt` text are decoration. */
export function Image({source, resizeMode = 'cover', style, alt, ...props}: ImageProps) {
    const address = typeof source === 'string' ? source : source?.uri;
    if (!address) {
        return null;
    }
    return (
        <img
            {...domProps(props, 'image')}
            alt={alt ?? ''}
            draggable={false}
            src={address}
            style={toCSS([{objectFit: resizeMode}, style])}
        />
    );
}
