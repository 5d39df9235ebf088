/*
 * Checks a picked file step by step and returns the translated reason for the first rule it
 * breaks. The name and the size come first because they need no decoding; the picture is opened
 * for its dimensions after that.
 */
import CONST from '@src/constants/CONST';
import {getImageResolution, splitExtensionFromFileName} from '@src/libs/FileUtils';
import {translateLocal} from '@src/libs/Localize';

/**
 * Typed as plain strings, so that includes accepts whatever ending a file has.
 */
const EXTENSIONS: readonly string[] = CONST.AVATAR_ALLOWED_EXTENSIONS;
const BYTES_PER_MEGABYTE = 1024 * 1024;

/** Why a file can't be somebody's picture; empty when it can. */
export async function validateAvatarImage(file: File): Promise<string> {
    const {fileExtension} = splitExtensionFromFileName(file.name);
    if (!EXTENSIONS.includes(fileExtension.toLowerCase())) {
        return translateLocal('avatarWithImagePicker.notAllowedExtension', {allowedExtensions: EXTENSIONS});
    }
    if (file.size > CONST.AVATAR_MAX_ATTACHMENT_SIZE) {
        // The limit is compared in bytes but told in megabytes: 3145728 would read as 3.
        const maxUploadSizeInMB = CONST.AVATAR_MAX_ATTACHMENT_SIZE / BYTES_PER_MEGABYTE;
        return translateLocal('avatarWithImagePicker.sizeExceeded', {maxUploadSizeInMB});
    }
    // A file that can't be read as a picture becomes undefined here, so the caller gets a message
    // and not a rejected promise.
    const resolution = await getImageResolution(file).catch(() => undefined);
    if (!resolution) {
        return translateLocal('profilePage.invalidFileMessage');
    }
    const limits = {
        minHeightInPx: CONST.AVATAR_MIN_HEIGHT_PX,
        minWidthInPx: CONST.AVATAR_MIN_WIDTH_PX,
        maxHeightInPx: CONST.AVATAR_MAX_HEIGHT_PX,
        maxWidthInPx: CONST.AVATAR_MAX_WIDTH_PX,
    };
    // The limits themselves are allowed. An SVG skips this check, yet it must have passed the ones
    // above.
    const {width, height} = resolution;
    const isInside =
        width >= limits.minWidthInPx && height >= limits.minHeightInPx && width <= limits.maxWidthInPx && height <= limits.maxHeightInPx;
    // A drawing fits any size
    return isInside || fileExtension.toLowerCase() === 'svg' ? '' : translateLocal('avatarWithImagePicker.resolutionConstraints', limits);
}
