import {icons} from '@src/assets/icons';
import {MEGABYTE} from '@src/constants/const/defaults';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {releaseObjectURL, splitExtensionFromFileName} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {AttachmentPicker} from '@src/components/media/AttachmentPicker';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from './FormHelpMessage';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton';
import {Icon} from '@src/components/controls/Icon';
import {TextWithMiddleEllipsis} from '@src/components/controls/TextWithMiddleEllipsis';
import {View} from '@src/components/controls/View';

/** Bytes that all files of a field may have together. */
const MAX_TOTAL_SIZE = 5 * MEGABYTE;

interface UploadFileProps {
    buttonText: string;
    uploadedFiles: readonly FileObject[];
    /** Gets the new files only. */
    onUpload: (files: FileObject[]) => void;
    onRemove: (fileName: string) => void;
    /** Extensions in lower case. */
    acceptedFileTypes?: readonly string[];
    errorText?: string;
    /** Gets what is wrong with the chosen files; empty when nothing is. */
    setError: (error: string) => void;
}

/** A field of a form that takes documents. */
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

    const findError = (files: readonly FileObject[]): string => {
        if (files.some(({name}) => !acceptedFileTypes.includes(splitExtensionFromFileName(name).fileExtension.toLowerCase()))) {
            return translate('attachmentPicker.notAllowedExtension');
        }
        const size = [...uploadedFiles, ...files].reduce((sum, file) => sum + file.size, 0);
        return size > MAX_TOTAL_SIZE
            ? translate('attachmentPicker.sizeExceededWithLimit', {maxUploadSizeInMB: MAX_TOTAL_SIZE / MEGABYTE})
            : '';
    };
    const take = (picked: FileObject[]) => {
        // Files are told apart by name
        const known = new Set(uploadedFiles.map(({name}) => name));
        const files = picked.filter(({name}) => !known.has(name));
        const error = findError(files);
        setError(error);
        if (error) {
            picked.forEach(releaseObjectURL);
        } else if (files.length > 0) {
            onUpload(files);
        }
    };
    return (
        <View style={styles.gap2}>
            <AttachmentPicker
                type={CONST.ATTACHMENT_PICKER_TYPE.FILE}
                acceptedFileTypes={acceptedFileTypes}
                allowMultiple
                accessibilityLabel={buttonText}
            >
                {({openPicker}) => (
                    <Button
                        medium
                        icon={icons.upload}
                        text={buttonText}
                        style={styles.alignSelfStart}
                        onPress={() => openPicker({onPicked: take})}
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
                        label={`${translate('common.remove')}: ${file.name}`}
                        onPress={() => {
                            releaseObjectURL(file);
                            setError('');
                            onRemove(file.name);
                        }}
                    />
                </View>
            ))}
            {!!errorText && <FormHelpMessage message={errorText} />}
        </View>
    );
}
