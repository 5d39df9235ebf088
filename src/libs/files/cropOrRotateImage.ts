/*
 * Turns and cuts a picture on canvases and encodes the outcome as a new file. The picture is first
 * drawn at its natural size; each action then takes the canvas of the one before it and hands on
 * its own, so a crop after a turn is measured on the turned picture. The last canvas goes to
 * drawToFile.
 */
import CONST from '@src/constants/CONST';
import {drawToFile} from './FileUtils';
import type {FileObject} from './FileUtils';

export type ImageAction = {rotate: number} | {crop: {originX: number; originY: number; width: number; height: number}};

interface SaveOptions {
    /** The quality, from 0 to 1. */
    compress: number;
    name?: string;
    type?: string;
}

const {JPEG, PNG, WEBP} = CONST.IMAGE_FILE_FORMAT;

function createCanvas(width: number, height: number) {
    const canvas = document.createElement('canvas');
    // A side that rounds to 0 would leave a canvas that cannot be encoded.
    canvas.width = Math.max(1, Math.round(width));
    canvas.height = Math.max(1, Math.round(height));
    const context = canvas.getContext('2d');
    if (!context) {
        throw new Error('The picture cannot be drawn');
    }
    return {canvas, context};
}

function rotate(source: HTMLCanvasElement, degrees: number) {
    const angle = (degrees * Math.PI) / 180;
    // Absolute values keep the new sides positive for every angle: 400 by 300 turned by 90 degrees
    // becomes 300 by 400.
    const [sine, cosine] = [Math.abs(Math.sin(angle)), Math.abs(Math.cos(angle))];
    const {canvas, context} = createCanvas(source.width * cosine + source.height * sine, source.width * sine + source.height * cosine);
    // Rotation goes around the origin, so that is moved to the middle first and the picture is
    // drawn centred on it.
    context.translate(canvas.width / 2, canvas.height / 2);
    context.rotate(angle);
    context.drawImage(source, -source.width / 2, -source.height / 2);
    return canvas;
}

/** JPEG knows no transparency: it would turn black. */
function layOnWhite(source: HTMLCanvasElement) {
    const {canvas, context} = createCanvas(source.width, source.height);
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.drawImage(source, 0, 0);
    return canvas;
}

/** Turns and cuts a picture, in the order given, and makes a new file of it. */
export async function cropOrRotateImage(
    uri: string,
    actions: readonly ImageAction[],
    {compress, name = 'fileName.jpeg', type = JPEG}: SaveOptions,
): Promise<FileObject & {uri: string}> {
    const image = new Image();
    image.src = uri;
    await image.decode();
    const start = createCanvas(image.naturalWidth, image.naturalHeight);
    start.context.drawImage(image, 0, 0, start.canvas.width, start.canvas.height);
    const result = actions.reduce((source, action) => {
        if ('rotate' in action) {
            // Whole turns change nothing and skip a redraw.
            return action.rotate % 360 ? rotate(source, action.rotate) : source;
        }
        const {originX, originY, width, height} = action.crop;
        const {canvas, context} = createCanvas(width, height);
        context.drawImage(source, -originX, -originY);
        return canvas;
    }, start.canvas);
    // Any type but PNG and WebP is written as JPEG, while the name stays as given.
    return type === PNG || type === WEBP ? drawToFile(result, name, type, compress) : drawToFile(layOnWhite(result), name, JPEG, compress);
}
