/** Reads icon shapes from the icon package, for the scripts that draw illustrations and animations. */
import fs from 'node:fs';
import path from 'node:path';
import svgpath from 'svgpath';
import {colors} from '../styles/colors';

const assets = path.resolve(import.meta.dirname, '../../node_modules/@phosphor-icons/core/assets');

export type Weight = 'light' | 'regular' | 'bold' | 'duotone';

/** One icon in a picture: ivory shape, one area in colour, dark lines. */
export interface Item {
    icon: string;
    at: [x: number, y: number];
    size: number;
    /** Colour of the icon's inner part. */
    area?: string;
    /** Colour of the whole shape. */
    body?: string;
    line?: string;
    weight?: Weight;
    rotate?: number;
    flip?: boolean;
}

export interface Paint {
    color: string;
    d: string;
}

export function colorOf(name: string) {
    return Object.entries(colors).find(([key]) => key === name)?.[1] ?? name;
}

function readShapes(icon: string, weight: Weight) {
    const svg = fs.readFileSync(path.join(assets, weight, `${icon}${weight === 'regular' ? '' : `-${weight}`}.svg`), 'utf8');
    return [...svg.matchAll(/<path d="([^"]+)"( opacity="0.2")?/g)].map(([, d = '', area]) => ({d, isArea: !!area}));
}

/** Every contour by itself, so that holes fill up and the whole silhouette takes the body's colour. */
function splitContours(d: string) {
    const contours: string[] = [];
    svgpath(d)
        .abs()
        .unshort()
        .iterate((segment) => {
            if (segment[0] === 'M') {
                contours.push('');
            }
            contours.push(`${contours.pop() ?? ''}${segment.join(' ')}`);
        });
    return contours;
}

/** The coloured shapes of an item, from back to front. */
export function paintItem({icon, at: [x, y], size, area, body = 'ivory', line = 'blue800', weight = 'light', rotate = 0, flip = false}: Item): Paint[] {
    const place = (d: string) => {
        const shape = svgpath(d);
        if (flip) {
            shape.scale(-1, 1).translate(256, 0);
        }
        shape.scale(size / 256).rotate(rotate, size / 2, size / 2);
        return shape.translate(x, y).round(2).toString();
    };
    const lines = readShapes(icon, weight).map((shape) => shape.d);
    const areas = area ? readShapes(icon, 'duotone').filter((shape) => shape.isArea) : [];
    return [
        ...lines.flatMap(splitContours).map((d) => ({color: colorOf(body), d: place(d)})),
        ...areas.map(({d}) => ({color: colorOf(area ?? body), d: place(d)})),
        ...lines.map((d) => ({color: colorOf(line), d: place(d)})),
    ];
}
