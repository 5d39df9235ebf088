/**
 * Supplies the English texts for editing an avatar, including upload errors that state the limits.
 * The limits come in as arguments, so the wording does not need changing when they do.
 */
export const avatarWithImagePicker = {
    deleteWorkspaceError: 'Sorry, there was an unexpected problem deleting your workspace avatar',
    editImage: 'Edit photo',
    imageUploadFailed: 'Image upload failed',
    // Extensions are listed in the order given, joined by commas: ["jpg", "png"] ends in "jpg,
    // png."
    notAllowedExtension: ({allowedExtensions}: {allowedExtensions: readonly string[]}) =>
        `Profile picture must be one of the following types: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Remove photo',
    // Height comes before width in both pairs: minimums of 80 high and 100 wide read "80x100".
    resolutionConstraints: ({
        minHeightInPx,
        minWidthInPx,
        maxHeightInPx,
        maxWidthInPx,
    }: {
        minHeightInPx: number;
        minWidthInPx: number;
        maxHeightInPx: number;
        maxWidthInPx: number;
    }) =>
        `Please upload an image larger than ${minHeightInPx}x${minWidthInPx} pixels and smaller than ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    sizeExceeded: ({maxUploadSizeInMB}: {maxUploadSizeInMB: number}) =>
        `The selected image exceeds the maximum upload size of ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Upload photo',
    viewPhoto: 'View photo',
};
