/*
 * Supplies the texts for adding a receipt by camera, file, drag and drop, mail or text message,
 * and for the permissions and failures met on the way. Single and multiple files have separate
 * entries, so the caller chooses by how many it accepts. The functions return markup with links,
 * while the plain entries can be shown as they are.
 */
import CONST from '@src/constants/CONST';

export const receipt = {
    addReceipt: 'Add receipt',
    allowLocationFromSetting:
        "Location access helps us keep your timezone and currency accurate wherever you go. Please allow location access from your device's permission settings.",
    // The link goes to the contact methods page, while the number in the sentence is where
    // receipts are texted, not the reader's own.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}: {phoneNumber: string; contactMethodsUrl: string}) =>
        `<label-text><a href="${contactMethodsUrl}">Add your number</a> to text receipts to ${phoneNumber}</label-text>`,
    // The caller supplies the download address, so it can differ by platform without a change to
    // the text.
    alternativeMethodsDownloadApp: ({downloadUrl}: {downloadUrl: string}) =>
        `<label-text><a href="${downloadUrl}">Download the app</a> to scan from your phone</label-text>`,
    // One address fills both the mail link and the visible text, so it must be a bare address
    // without a "mailto:" prefix, which is added here.
    alternativeMethodsForwardReceipts: ({email}: {email: string}) =>
        `<label-text>Forward receipts to <a href="mailto:${email}">${email}</a></label-text>`,
    // Shows the number as plain text with no link; formatting it for reading is left to the
    // caller.
    alternativeMethodsTextReceipts: ({phoneNumber}: {phoneNumber: string}) =>
        `<label-text>Text receipts to ${phoneNumber} (US numbers only)</label-text>`,
    alternativeMethodsTitle: 'Other ways to add receipts:',
    cameraAccess: 'Camera access is required to take pictures of receipts.',
    cameraErrorMessage: 'An error occurred while taking a photo. Please try again.',
    cameraErrorTitle: 'Camera error',
    chooseFile: 'Choose file',
    chooseFiles: 'Choose files',
    deleteConfirmation: 'Are you sure you want to delete this receipt?',
    deleteReceipt: 'Delete receipt',
    // Meant for a permission that is still refused after asking; the link to the instructions
    // comes from the constants and is read on each call.
    deniedCameraAccess: () =>
        `Camera access still hasn't been granted, please follow <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">these instructions</a>.`,
    desktopSubtitleMultiple: 'or drag and drop them here',
    desktopSubtitleSingle: 'or drag and drop it here',
    dropMessage: 'Drop your file here',
    dropTitle: 'Let it go',
    flash: 'flash',
    gallery: 'gallery',
    locationAccessMessage: 'Location access helps us keep your timezone and currency accurate wherever you go.',
    locationAccessTitle: 'Allow location access',
    locationErrorMessage: 'Location access helps us keep your timezone and currency accurate wherever you go.',
    locationErrorTitle: 'Allow location access',
    multiScan: 'multi-scan',
    noCamera: 'No camera answers. Connect one, or close the program that is using it.',
    fileGone: 'The file is no longer available in this window. Please add the receipt again.',
    report: 'Report',
    scanFailed: "The receipt couldn't be scanned, as it's missing a merchant, date, or amount.",
    shutter: 'shutter',
    takePhoto: 'Take a photo',
    upload: 'Upload receipt',
    uploadMultiple: 'Upload receipts',
};
