import type {heicTo as HeicTo} from 'heic-to';
// oxlint-disable-next-line import/default -- the address of the file, and not what it exports
import decoder from 'heic-to?url';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {isUndrawableImage, splitExtensionFromFileName} from './names';
import type {FileObject, FileRecord} from './types';
import {getLiveAddress} from './keptFiles';

/** Gives a file an address on this device, unless it has one. Whoever holds the file releases it. */
export function withObjectURL(file: FileObject): FileObject & {uri: string} {
    return Object.assign(file, {uri: file.uri ?? URL.createObjectURL(file)});
}

/** Forgets the address of a file that is no longer shown. */
export function releaseObjectURL({uri}: FileRecord) {
    if (uri?.startsWith('blob:')) {
        URL.revokeObjectURL(uri);
    }
}

export function makeFile(contents: Blob, name: string, type = contents.type): FileObject & {uri: string} {
    return withObjectURL(new File([contents], name, {type, lastModified: Date.now()}));
}

/** A picked file only points to the disk, where it may change or be deleted before it is sent. This gives one that holds its bytes itself. */
export async function readWhole(file: FileObject): Promise<FileObject & {uri: string}> {
    const own = makeFile(new Blob([await file.arrayBuffer()]), file.name, file.type);
    releaseObjectURL(file);
    return own;
}

/** The file that a data URL holds, such as a picture of the camera. */
export function base64ToFile(dataURL: string, name: string): FileObject & {uri: string} {
    const comma = dataURL.indexOf(',');
    const type = /:([^;]*);/.exec(comma < 0 ? dataURL : dataURL.slice(0, comma))?.[1] ?? '';
    const bytes = Uint8Array.from(comma < 0 ? '' : atob(dataURL.slice(comma + 1)), (letter) => letter.charCodeAt(0));
    return makeFile(new Blob([bytes], {type}), name, type);
}

function loadImage(address: string): Promise<HTMLImageElement> {
    return new Promise((resolve, reject) => {
        const image = new Image();
        image.addEventListener('load', () => resolve(image));
        image.addEventListener('error', () => reject(new Error('The picture cannot be drawn')));
        image.src = address;
    });
}

/** Gives a picture to a function, and takes its address back afterwards. */
async function withImageOf<Result>(file: Blob, read: (image: HTMLImageElement) => Result | Promise<Result>): Promise<Result> {
    const address = URL.createObjectURL(file);
    try {
        return await read(await loadImage(address));
    } finally {
        URL.revokeObjectURL(address);
    }
}

/** The size of a picture in pixels. */
export async function getImageResolution(file: unknown): Promise<{width: number; height: number}> {
    if (!(file instanceof File)) {
        throw new TypeError('Object is not an instance of File');
    }
    return withImageOf(file, ({naturalWidth, naturalHeight}) => ({width: naturalWidth, height: naturalHeight}));
}

/** Lets a picture tell its size, so that its place is known before it loads. */
export async function addImageSize(file: FileObject): Promise<FileObject> {
    return Str.isImage(file.name) ? Object.assign(file, await getImageResolution(file).catch(() => ({}))) : file;
}

/** Rejects a picture that should be drawn and cannot. All other files pass. */
export async function validateImageForCorruption({name = '', uri}: FileRecord): Promise<void> {
    if (!Str.isImage(name) || isUndrawableImage(name) || !uri) {
        return;
    }
    const image = await loadImage(uri).catch(() => undefined);
    // A drawing may state no size of its own
    const hasSize = image && (name.toLowerCase().endsWith('.svg') || (image.naturalWidth > 0 && image.naturalHeight > 0));
    if (!hasSize) {
        throw new Error('Error reading file: The file is corrupted');
    }
}

export async function drawToFile(
    canvas: HTMLCanvasElement,
    name: string,
    type: string,
    quality?: number,
): Promise<FileObject & {uri: string}> {
    const blob = await new Promise<Blob | null>((resolve) => {
        canvas.toBlob(resolve, type, quality);
    });
    if (!blob) {
        throw new Error('The picture cannot be drawn');
    }
    return makeFile(blob, name, type);
}

const withExtension = (name: string, extension: string) => `${splitExtensionFromFileName(name).fileName}.${extension}`;

/** Draws a picture anew as a JPEG. */
export function convertImageToJpegWithCanvas(file: Blob, name: string, maxSide = Infinity): Promise<FileObject> {
    return withImageOf(file, (image) => {
        const {naturalWidth: width, naturalHeight: height} = image;
        const scale = Math.min(1, maxSide / Math.max(width, height));
        const canvas = document.createElement('canvas');
        canvas.width = Math.round(width * scale);
        canvas.height = Math.round(height * scale);
        const context = canvas.getContext('2d');
        if (!context) {
            throw new Error('The picture cannot be drawn');
        }
        // JPEG knows no transparency: it would turn black
        context.fillStyle = 'white';
        context.fillRect(0, 0, canvas.width, canvas.height);
        context.imageSmoothingQuality = 'high';
        context.drawImage(image, 0, 0, canvas.width, canvas.height);
        return drawToFile(canvas, withExtension(name, 'jpg'), CONST.IMAGE_FILE_FORMAT.JPEG, 0.9);
    });
}

/** A telephone's photograph as a JPEG. The decoder is large, and comes only when one is picked. */
export async function decodeHeic(file: File): Promise<FileObject> {
    const {JPEG} = CONST.IMAGE_FILE_FORMAT;
    const load = (address: string) => import(/* @vite-ignore */ address) as Promise<{heicTo: typeof HeicTo}>;
    // What didn't come once never comes by the same address again
    const {heicTo} = await load(decoder).catch(() => load(`${decoder}?${Date.now()}`));
    return makeFile(await heicTo({blob: file, type: JPEG, quality: 0.9}), withExtension(file.name, 'jpg'), JPEG);
}

/** Still shows the small print of a receipt. */
const RESIZED_SIDE = 4096;
/** Drawing these anew would lose what they are about. */
const KEPT_AS_THEY_ARE = /\.(gif|svg)$/i;

/** Draws a picture smaller when its file is too large. What cannot be drawn stays as it is. */
export async function resizeImageIfTooLarge(file: FileObject): Promise<FileObject> {
    const {RECEIPT_MAX_SIZE} = CONST.API_ATTACHMENT_VALIDATIONS;
    if (file.size <= RECEIPT_MAX_SIZE || !Str.isImage(file.name) || KEPT_AS_THEY_ARE.test(file.name)) {
        return file;
    }
    for (const side of [RESIZED_SIDE, RESIZED_SIDE / 2]) {
        const resized = await convertImageToJpegWithCanvas(file, file.name, side).catch(() => undefined);
        if (resized && resized.size <= RECEIPT_MAX_SIZE) {
            return resized;
        }
        releaseObjectURL(resized ?? {});
    }
    return file;
}

/** Fetches a file of the client or of this device. */
export function readFileFromUri(
    uri: string,
    name: string,
    onSuccess: (file: FileObject) => void,
    onFailure: (error: unknown) => void = () => {},
    type?: string,
) {
    const read = async () => {
        const response = await fetch(getLiveAddress(uri));
        if (!response.ok) {
            throw new Error(`The file cannot be read: ${response.status}`);
        }
        const contents = await response.blob();
        return new File([contents], name, {type: type || contents.type, lastModified: Date.now()});
    };
    void read().then(onSuccess, onFailure);
}
