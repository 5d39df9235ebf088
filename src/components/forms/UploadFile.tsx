/*
 * Lets the user pick a document, checks it and lists what the parent holds, each with a button to
 * remove it. The parent owns the files and the error text; this component keeps no state and
 * reports through onUpload, onRemove and setError. A picked file goes through findError and then
 * readWhole, and reaches the parent only if both succeed. Object URLs are released here whenever a
 * file is replaced, refused or removed.
 */
import {icons} from '@src/assets/icons';
import {MEGABYTE} from '@src/constants/const/defaults';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {readWhole, releaseObjectURL, splitExtensionFromFileName} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {AttachmentPicker} from '@src/components/media/AttachmentPicker';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from './FormHelpMessage';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton';
import {Icon} from '@src/components/controls/Icon';
import {TextWithMiddleEllipsis} from '@src/components/controls/TextWithMiddleEllipsis';
import {View} from '@src/components/controls/View';
import {formatLabel} from '@src/libs/formats/Localize';

/** Bytes that a document may have. */
const MAX_SIZE = 5 * MEGABYTE;

interface UploadFileProps {
    buttonText: string;
    uploadedFiles: readonly FileObject[];
    /** Gets the file that takes the place of the one before. */
    onUpload: (file: FileObject) => void;
    /**
     * Gets only the name, which is also the key of the row, so two listed files must not share
     * one.
     */
    onRemove: (fileName: string) => void;
    /** Extensions in lower case. */
    acceptedFileTypes?: readonly string[];
    errorText?: string;
    /** Gets what is wrong with the chosen file; empty when nothing is. */
    setError: (error: string) => void;
}

/** A field of a form that takes a document: one file, since no more of them would be sent. */
export function UploadFile({
    buttonText,
    uploadedFiles,
    onUpload,
    onRemove,
    acceptedFileTypes = ['pdf', 'jpg', 'jpeg', 'png'],
    errorText = '',
    setError,
}: UploadFileProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();

    const findError = ({name, size}: FileObject): string => {
        // The extension is put in lower case to match the list, so "SCAN.PDF" passes as "pdf".
        if (!acceptedFileTypes.includes(splitExtensionFromFileName(name).fileExtension.toLowerCase())) {
            return translate('attachmentPicker.notAllowedExtension');
        }
        // The extension is judged first, so a file that fails both checks gets that message. A
        // file of exactly MAX_SIZE passes. The division turns the limit back into megabytes, here
        // 5, for the text.
        return size > MAX_SIZE ? translate('attachmentPicker.sizeExceededWithLimit', {maxUploadSizeInMB: MAX_SIZE / MEGABYTE}) : '';
    };
    // Takes the first file and ignores further ones. An empty choice changes nothing, not even an
    // error that is showing.
    const take = async ([file]: FileObject[]) => {
        if (!file) {
            return;
        }
        const error = findError(file);
        // A file that failed the check is not read. A failed read becomes undefined instead of a
        // rejection, because the caller drops this promise and would not handle one.
        const whole = error ? undefined : await readWhole(file).catch(() => undefined);
        if (whole) {
            setError('');
            // Releases the old files only now that the new one has been read, so a failed choice
            // leaves the present document usable. It comes before onUpload, which makes the parent
            // replace them.
            uploadedFiles.forEach(releaseObjectURL);
            onUpload(whole);
        } else {
            // Without an error from findError it was the reading that failed, and the general
            // message for a damaged file is used.
            setError(error || translate('attachmentPicker.errorWhileSelectingCorruptedAttachment'));
            // The parent never hears of a refused file, so its URL has to be released here.
            releaseObjectURL(file);
        }
    };
    return (
        <View style={styles.gap2}>
            <AttachmentPicker
                type={CONST.ATTACHMENT_PICKER_TYPE.FILE}
                acceptedFileTypes={acceptedFileTypes}
                accessibilityLabel={buttonText}
            >
                {({openPicker}) => (
                    <Button
                        medium
                        icon={icons.upload}
                        text={buttonText}
                        style={styles.alignSelfStart}
                        onPress={() => openPicker({onPicked: (files) => void take(files)})}
                    />
                )}
            </AttachmentPicker>
            {uploadedFiles.map((file) => (
                <View
                    key={file.name}
                    style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.border, styles.borderRadiusNormal, styles.p3]}
                >
                    <Icon src={icons.paperclip} fill={theme.icon} />
                    <View style={[styles.flex1, styles.flexRow, {minWidth: 0}]}>
                        <TextWithMiddleEllipsis text={file.name} />
                    </View>
                    <HeaderButton
                        icon={icons.close}
                        label={consult(() => formatLabel(translate('common.remove'), file.name))}
                        onPress={() => {
                            // Must happen while the file is still at hand, since onRemove passes
                            // on nothing but its name.
                            releaseObjectURL(file);
                            // Clears what an earlier refused choice may have left under the field.
                            setError('');
                            onRemove(file.name);
                        }}
                    />
                </View>
            ))}
            {!!errorText && <FormHelpMessage isAnswer message={errorText} />}
        </View>
    );
}
