import {isEqual, uniqWith} from 'es-toolkit';
import {useRef, useState} from 'react';
import {Str} from '@commonkit/str';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import {useFullScreenLoader} from '@src/hooks/layout/useFullScreenLoader';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import Log from '@src/libs/diagnostics/Log';
import {
    convertImageToJpegWithCanvas,
    decodeHeic,
    getFileValidationErrorText,
    hasHeicOrHeifExtension,
    readWhole,
    releaseObjectURL,
    resizeImageIfTooLarge,
    splitExtensionFromFileName,
    validateAttachment,
    validateImageForCorruption,
    withObjectURL,
} from '@src/libs/files/FileUtils';
import type {FileObject, FileValidationError, ValidationOptions} from '@src/libs/files/FileUtils';

interface FileError {
    error: FileValidationError;
    fileExtension?: string;
}

interface PickedFile {
    file: FileObject;
    isFolder: boolean;
}

/** What has to be told before the accepted files go on. */
interface Report {
    errors: readonly FileError[];
    accepted: FileObject[];
    /** The files of a batch that was too long; they are checked once the user has read so. */
    waiting?: PickedFile[];
    isReceipts: boolean;
}

const {API_ATTACHMENT_VALIDATIONS, FILE_VALIDATION_ERRORS} = CONST;

/** Looks into a document: machines can't read one that asks for a password. Where the reader can't be fetched, as offline, nobody looks. */
async function checkPDF(file: FileObject): Promise<FileValidationError> {
    const reader = await import('@src/components/media/PDFView/openPDF').catch(() => undefined);
    if (!reader) {
        return '';
    }
    return new Promise((resolve) => {
        const task = reader.openPDF(withObjectURL(file).uri, () => finish(FILE_VALIDATION_ERRORS.PROTECTED_FILE));
        // A protected document would keep its reader waiting for the password
        const finish = (error: FileValidationError) => {
            resolve(error);
            void task.destroy();
        };
        task.promise.then(
            () => finish(''),
            // The other half of the reader is fetched only now
            (error: unknown) => finish(error instanceof reader.InvalidPDFException ? FILE_VALIDATION_ERRORS.FILE_CORRUPTED : ''),
        );
    });
}

/** Photographs of telephones become pictures that everything can show. Where they can't be read, they travel as plain files. */
async function convertHeicToJpeg(file: FileObject, isReceipt: boolean): Promise<FileObject> {
    try {
        return await decodeHeic(file).catch(() => convertImageToJpegWithCanvas(file, file.name));
    } catch (error) {
        if (isReceipt) {
            throw error;
        }
        return withObjectURL(new File([file], file.name, {type: 'application/octet-stream'}));
    }
}

async function prepare(file: FileObject, isReceipt: boolean): Promise<FileObject> {
    const readable = hasHeicOrHeifExtension(file) ? await convertHeicToJpeg(file, isReceipt) : file;
    const result = await resizeImageIfTooLarge(readable);
    for (const replaced of [file, readable]) {
        if (replaced !== result) {
            releaseObjectURL(replaced);
        }
    }
    return result;
}

/** Checks one file. Gives what to send in its place, or why it can't be sent. */
async function checkFile({file, isFolder}: PickedFile, options: Required<ValidationOptions>): Promise<FileObject | FileError> {
    const {isValidatingReceipts, isValidatingMultipleFiles} = options;
    const refuse = (error: FileValidationError): FileError => {
        releaseObjectURL(file);
        return error === FILE_VALIDATION_ERRORS.WRONG_FILE_TYPE_MULTIPLE
            ? {error, fileExtension: splitExtensionFromFileName(file.name).fileExtension}
            : {error};
    };
    if (isFolder) {
        return refuse(FILE_VALIDATION_ERRORS.FOLDER_NOT_ALLOWED);
    }
    try {
        const isHeic = hasHeicOrHeifExtension(file);
        if (!isHeic) {
            await validateImageForCorruption(withObjectURL(file));
        }
        const error = validateAttachment(file, options) || (isValidatingReceipts && Str.isPDF(file.name) ? await checkPDF(file) : '');
        if (error) {
            return refuse(error);
        }
        const prepared = await prepare(file, isValidatingReceipts).catch(() => undefined);
        if (!prepared) {
            return refuse(
                isValidatingMultipleFiles ? FILE_VALIDATION_ERRORS.WRONG_FILE_TYPE_MULTIPLE : FILE_VALIDATION_ERRORS.WRONG_FILE_TYPE,
            );
        }
        // A picture that can't be made smaller is too large after all
        if (prepared.size > API_ATTACHMENT_VALIDATIONS.MAX_SIZE) {
            releaseObjectURL(prepared);
            return refuse(
                isValidatingMultipleFiles ? FILE_VALIDATION_ERRORS.FILE_TOO_LARGE_MULTIPLE : FILE_VALIDATION_ERRORS.FILE_TOO_LARGE,
            );
        }
        return await readWhole(prepared);
    } catch {
        return refuse(FILE_VALIDATION_ERRORS.FILE_CORRUPTED);
    }
}

/**
 * Checks files before a screen uses them. What is wrong is said in dialogs, one after the other; then the callback gets the good ones in
 * their order. The screen draws `errorModal`.
 */
export function useFilesValidation(onFilesValidated: (files: FileObject[]) => void) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {setIsLoaderVisible} = useFullScreenLoader();
    const isValidating = useRef(false);
    const afterHiding = useRef<() => void>(undefined);
    const [report, setReport] = useState<Report>();
    const [errorIndex, setErrorIndex] = useState(0);
    const [isErrorShown, setIsErrorShown] = useState(false);

    const handOver = (files: FileObject[]) => {
        isValidating.current = false;
        if (files.length > 0) {
            onFilesValidated(files);
        }
    };
    const tell = (news: Report) => {
        setReport(news);
        setErrorIndex(0);
        setIsErrorShown(true);
    };
    const check = async (picked: PickedFile[], isReceipts: boolean) => {
        const isSlow = picked.some(({file}) => hasHeicOrHeifExtension(file) || file.size > API_ATTACHMENT_VALIDATIONS.RECEIPT_MAX_SIZE);
        setIsLoaderVisible(isSlow);
        const options = {isValidatingReceipts: isReceipts, isValidatingMultipleFiles: picked.length > 1};
        const results = await Promise.all(picked.map((file) => checkFile(file, options)));
        setIsLoaderVisible(false);
        const accepted = results.filter((result) => result instanceof File);
        const errors = uniqWith(
            results.filter((result) => 'error' in result),
            isEqual,
        );
        if (errors.length > 0) {
            tell({errors, accepted, isReceipts});
        } else {
            handOver(accepted);
        }
    };

    const validateFiles = (
        files: readonly FileObject[],
        /** What was dropped, in the same order: only it tells folders from files. */
        items: readonly DataTransferItem[] = [],
        {isValidatingReceipts = true}: Pick<ValidationOptions, 'isValidatingReceipts'> = {},
    ) => {
        if (isValidating.current) {
            Log.warn(
                'Files are already being validated. Please wait for the current validation to complete before calling `validateFiles` again.',
            );
            return;
        }
        if (files.length === 0) {
            return;
        }
        isValidating.current = true;
        // The browser forgets the items as soon as the drop is over
        const picked = files.map((file, index) => ({file, isFolder: !!items[index]?.webkitGetAsEntry()?.isDirectory}));
        if (picked.length > API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT) {
            tell({
                errors: [{error: FILE_VALIDATION_ERRORS.MAX_FILE_LIMIT_EXCEEDED}],
                accepted: [],
                waiting: picked.slice(0, API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT),
                isReceipts: isValidatingReceipts,
            });
            return;
        }
        void check(picked, isValidatingReceipts);
    };

    const confirmError = () => {
        if (!report) {
            return;
        }
        if (errorIndex < report.errors.length - 1) {
            setErrorIndex(errorIndex + 1);
            return;
        }
        const {accepted, waiting, isReceipts} = report;
        // What comes next may be a dialog too
        afterHiding.current = () => (waiting ? void check(waiting, isReceipts) : handOver(accepted));
        setIsErrorShown(false);
    };

    const {error = '', fileExtension} = report?.errors[errorIndex] ?? {};
    const {title, reason} = consult(() => getFileValidationErrorText(error, {fileType: fileExtension}, report?.isReceipts));
    return {
        validateFiles,
        errorModal: (
            <ConfirmModal
                isVisible={isErrorShown}
                title={title}
                prompt={reason}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={confirmError}
                // Whoever puts the message away has read it too: the good files go on.
                onCancel={confirmError}
                onModalHide={() => {
                    const next = afterHiding.current;
                    afterHiding.current = undefined;
                    next?.();
                }}
            />
        ),
    };
}
