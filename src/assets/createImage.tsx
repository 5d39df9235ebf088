import {useSyncExternalStore} from 'react';
import type {ComponentType, SVGProps} from 'react';

export interface ImageAssetProps extends Omit<SVGProps<SVGSVGElement>, 'children' | 'dangerouslySetInnerHTML'> {
    /** Told to every picture, read by none of ours. */
    hovered?: string;
    pressed?: string;
}

/** A vector picture. It draws itself with the properties it is given; one-colour pictures take their colour from `fill`. */
export type ImageAsset = ComponentType<ImageAssetProps>;

export interface Drawing {
    canvas: number[];
    /** The shapes, as SVG text of our own files. */
    body: string;
}

export function createImage(name: string, {canvas, body}: Drawing): ImageAsset {
    const [width = 0, height = 0] = canvas;
    const content = {__html: body};
    function Image({hovered: _hovered, pressed: _pressed, ...props}: ImageAssetProps) {
        return <svg xmlns="http://www.w3.org/2000/svg" viewBox={`0 0 ${width} ${height}`} {...props} dangerouslySetInnerHTML={content} />;
    }
    Image.displayName = name;
    return Image;
}

/** Makes a picture whose drawing may still be on its way; its place is empty until then. */
export function createLateImage(
    name: string,
    subscribe: (onChange: () => void) => () => void,
    getDrawing: () => Drawing | undefined,
): ImageAsset {
    function LateImage({hovered: _hovered, pressed: _pressed, ...props}: ImageAssetProps) {
        const drawing = useSyncExternalStore(subscribe, getDrawing);
        const [width = 0, height = 0] = drawing?.canvas ?? [];
        const content = {__html: drawing?.body ?? ''};
        return <svg xmlns="http://www.w3.org/2000/svg" viewBox={`0 0 ${width} ${height}`} {...props} dangerouslySetInnerHTML={content} />;
    }
    LateImage.displayName = name;
    return LateImage;
}

/** Makes a picture of an SVG file's text. */
export function createImageFromText(name: string, text: string): ImageAsset {
    const [, root = '', body = ''] = /^\s*<svg([^>]*)>(.*)<\/svg>\s*$/s.exec(text) ?? [];
    const canvas = /viewBox="0 0 ([\d.]+) ([\d.]+)"/.exec(root)?.slice(1).map(Number) ?? [];
    return createImage(name, {canvas, body});
}

/** Holds the place of a picture that is still on its way. */
export const PlaceholderIcon = createImage('PlaceholderIcon', {canvas: [24, 24], body: ''});
