import CONST from '@src/constants/CONST';
import {clamp} from '@src/libs/basics/NumberUtils';
import type {Point, Size} from '../MultiGestureCanvas/utils';

const {MIN_SCALE, MAX_SCALE} = CONST.AVATAR_CROP_MODAL;

/** A picture under a square frame. The offset is how far its centre lies from the frame's, in pixels of the screen. */
export interface Crop {
    /** The picture as it stands now, turned or not. */
    image: Size;
    /** The frame's side. */
    frame: number;
    scale: number;
    offset: Point;
}

/** At the smallest scale the shorter side of the picture fills the frame. */
export function getDisplayedImageSize({image, frame, scale}: Omit<Crop, 'offset'>): Size {
    const side = frame * scale;
    const ratio = image.width / image.height;
    return ratio > 1 ? {width: side * ratio, height: side} : {width: side, height: side / ratio};
}

/** Keeps the picture under the whole frame. */
export function limitOffset({offset, ...crop}: Crop): Point {
    const {width, height} = getDisplayedImageSize(crop);
    const [maxX, maxY] = [(width - crop.frame) / 2, (height - crop.frame) / 2];
    return {x: clamp(offset.x, -maxX, maxX), y: clamp(offset.y, -maxY, maxY)};
}

/** Zooms around the middle of the frame. */
export function zoom(crop: Crop, wanted: number): Crop {
    const scale = clamp(wanted, MIN_SCALE, MAX_SCALE);
    const ratio = scale / crop.scale;
    const zoomed = {...crop, scale, offset: {x: crop.offset.x * ratio, y: crop.offset.y * ratio}};
    return {...zoomed, offset: limitOffset(zoomed)};
}

/** Turns the picture to the left by a quarter, around the middle of the frame. */
export function turn(crop: Crop): Crop {
    const {image, offset} = crop;
    return {...crop, image: {width: image.height, height: image.width}, offset: {x: offset.y, y: -offset.x}};
}

/** What lies in the frame, in pixels of the picture. */
export function getCropSquare({image, frame, scale, offset}: Crop) {
    const shorterSide = Math.min(image.width, image.height);
    const side = shorterSide / scale;
    const pixel = side / frame;
    return {
        originX: image.width / 2 - side / 2 - offset.x * pixel,
        originY: image.height / 2 - side / 2 - offset.y * pixel,
        width: side,
        height: side,
    };
}
