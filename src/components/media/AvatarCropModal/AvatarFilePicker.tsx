import {useState} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {releaseObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {validateAvatarImage} from '@src/libs/files/validateAvatarImage';
import {AttachmentPicker} from '../AttachmentPicker';
import {AvatarCropModal} from './AvatarCropModal';

interface AvatarFilePickerProps {
    /** Draws what opens the picker, and what was wrong with the last file. Whoever takes or removes a picture by other means clears that. */
    children: (picker: {openPicker: () => void; errorText: string; clearError: () => void}) => ReactNode;
    isWorkspace?: boolean;
    accessibilityLabel: string;
    /** Gets the square that the user has chosen, with an address to be released. */
    onPicked: (file: FileObject & {uri: string}) => void;
}

/** Turns a file of this computer into an avatar: chosen, checked and cut to a square. */
export function AvatarFilePicker({children, isWorkspace, accessibilityLabel, onPicked}: AvatarFilePickerProps) {
    const {translate} = useLocalize();
    const [file, setFile] = useState<FileObject>();
    const [isCropping, setIsCropping] = useState(false);
    const [errorText, setErrorText] = useState('');
    const clearError = () => setErrorText('');

    const take = async ([picked]: FileObject[]) => {
        if (!picked) {
            return;
        }
        const result = await validateAvatarImage(picked);
        if (!result.isValid) {
            releaseObjectURL(picked);
            setErrorText(translate(result.errorKey, ...result.errorParams));
            return;
        }
        releaseObjectURL(file ?? {});
        clearError();
        setFile(picked);
        setIsCropping(true);
    };
    return (
        <>
            <AttachmentPicker acceptedFileTypes={CONST.AVATAR_ALLOWED_EXTENSIONS} accessibilityLabel={accessibilityLabel}>
                {({openPicker}) => children({errorText, clearError, openPicker: () => openPicker({onPicked: (files) => void take(files)})})}
            </AttachmentPicker>
            <AvatarCropModal
                isVisible={isCropping}
                imageUri={file?.uri ?? ''}
                imageName={file?.name ?? ''}
                imageType={file?.type ?? ''}
                isWorkspace={isWorkspace}
                onClose={() => setIsCropping(false)}
                onSave={onPicked}
            />
        </>
    );
}
