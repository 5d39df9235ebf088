/*
 * Turns the current frame of a video into an image file. The frame is drawn on a canvas and stored
 * whole as PNG, then cut to the viewfinder as JPEG; without a crop, or when cutting fails, the
 * whole picture is the result.
 */
import CONST from '@src/constants/CONST';
import {cropOrRotateImage} from '@src/libs/files/cropOrRotateImage';
import {drawToFile, releaseObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {getViewfinderCrop} from '@src/libs/files/getViewfinderCrop';

/** What the camera shows now, cut to the viewfinder; whole where that fails. Nothing while the camera has no picture. */
export async function takePicture(video: HTMLVideoElement): Promise<FileObject | undefined> {
    // These are the pixels of the stream, not the size on the page, and both are 0 until the video
    // knows its dimensions.
    const canvas = Object.assign(document.createElement('canvas'), {width: video.videoWidth, height: video.videoHeight});
    if (!canvas.width || !canvas.height) {
        return undefined;
    }
    canvas.getContext('2d')?.drawImage(video, 0, 0);
    // Needs both sizes: the canvas has the frame's pixels, the rectangle the size at which the
    // video is laid out.
    const crop = getViewfinderCrop(canvas, video.getBoundingClientRect());
    const {JPEG, PNG} = CONST.IMAGE_FILE_FORMAT;
    const whole = await drawToFile(canvas, `receipt_${Date.now()}.png`, PNG);
    const options = {compress: 1, name: `receipt_cropped_${Date.now()}.jpeg`, type: JPEG};
    const cropped = crop && (await cropOrRotateImage(whole.uri, [{crop}], options).catch(() => undefined));
    // Released only once the cut file exists, because cutting reads whole.uri. Without a cut the
    // whole file is returned, and its URL must stay usable.
    if (cropped) {
        releaseObjectURL(whole);
    }
    return cropped ?? whole;
}
