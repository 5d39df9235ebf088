/*
 * Decides whether a chosen picture can be used as an avatar, and if not, gives the translation key
 * and parameters that explain why. The checks run from cheap to costly and stop at the first that
 * fails: extension, size in bytes, damage, then measures in pixels. The first two need only the
 * file's name and size, while the later ones wait for helpers. Failures of these helpers become
 * results, too.
 */
import {MEGABYTE} from '@src/constants/const/defaults';
import CONST from '@src/constants/CONST';
import type {TranslationParameters} from '@src/languages/types';
import {getImageResolution, splitExtensionFromFileName, validateImageForCorruption} from './FileUtils';
import type {FileObject} from './FileUtils';

const {
    AVATAR_ALLOWED_EXTENSIONS,
    AVATAR_MAX_ATTACHMENT_SIZE,
    AVATAR_MIN_HEIGHT_PX: minHeightInPx,
    AVATAR_MIN_WIDTH_PX: minWidthInPx,
    AVATAR_MAX_HEIGHT_PX: maxHeightInPx,
    AVATAR_MAX_WIDTH_PX: maxWidthInPx,
} = CONST;
/**
 * Widened to plain strings, so that `includes` can be asked about whatever extension a file has.
 */
const EXTENSIONS: readonly string[] = AVATAR_ALLOWED_EXTENSIONS;

/**
 * The result type below makes one variant for each key, which ties the parameters to their
 * message.
 */
type ErrorKey =
    | 'avatarWithImagePicker.notAllowedExtension'
    | 'avatarWithImagePicker.sizeExceeded'
    | 'avatarWithImagePicker.resolutionConstraints'
    | 'attachmentPicker.errorWhileSelectingCorruptedAttachment';

/** `translate(result.errorKey, ...result.errorParams)` says what is wrong. */
export type AvatarValidation =
    | {isValid: true}
    | {[Key in ErrorKey]: {isValid: false; errorKey: Key; errorParams: TranslationParameters<Key>}}[ErrorKey];

/** Checks whether a picture can stand for a person, a group or a workspace. */
export async function validateAvatarImage(file: FileObject): Promise<AvatarValidation> {
    const {name, size} = file;
    // Lower case on this side only, so `ME.PNG` is looked up as `png`; the list has to be in lower
    // case.
    if (!EXTENSIONS.includes(splitExtensionFromFileName(name).fileExtension.toLowerCase())) {
        const errorParams = [{allowedExtensions: EXTENSIONS}] as const;
        return {isValid: false, errorKey: 'avatarWithImagePicker.notAllowedExtension', errorParams: [...errorParams]};
    }
    // A file of exactly the limit is refused already.
    if (size >= AVATAR_MAX_ATTACHMENT_SIZE) {
        const maxUploadSizeInMB = AVATAR_MAX_ATTACHMENT_SIZE / MEGABYTE;
        return {isValid: false, errorKey: 'avatarWithImagePicker.sizeExceeded', errorParams: [{maxUploadSizeInMB}]};
    }
    try {
        await validateImageForCorruption(file);
    } catch {
        return {isValid: false, errorKey: 'attachmentPicker.errorWhileSelectingCorruptedAttachment', errorParams: []};
    }
    // A picture that can't be measured counts as 0 × 0. That lies below any minimum above zero, so
    // it is refused for its resolution instead of making the promise fail.
    const {width, height} = await getImageResolution(file).catch(() => ({width: 0, height: 0}));
    // The limits themselves are allowed: a picture exactly as wide and high as the minimum or the
    // maximum passes.
    if (height < minHeightInPx || width < minWidthInPx || height > maxHeightInPx || width > maxWidthInPx) {
        const errorParams: TranslationParameters<'avatarWithImagePicker.resolutionConstraints'> = [
            {minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx},
        ];
        return {isValid: false, errorKey: 'avatarWithImagePicker.resolutionConstraints', errorParams};
    }
    return {isValid: true};
}
