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
    /** Draws what opens the picker, and what was wrong with the last file. */
    children: (picker: {openPicker: () => void; errorText: string}) => ReactNode;
    /** The picture that stands there now. Another one puts away what was wrong with the last file. */
    picture: string | null | undefined;
    isWorkspace?: boolean;
    accessibilityLabel: string;
    /** Gets the square that the user has chosen, with an address to be released. */
    onPicked: (file: FileObject & {uri: string}) => void;
}

/** Turns a file of this computer into an avatar: chosen, checked and cut to a square. */
export function AvatarFilePicker({children, picture, isWorkspace, accessibilityLabel, onPicked}: AvatarFilePickerProps) {
    const {translate} = useLocalize();
    const [file, setFile] = useState<FileObject>();
    const [isCropping, setIsCropping] = useState(false);
    const [error, setError] = useState<{text: string; picture: typeof picture}>();
    const errorText = error && error.picture === picture ? error.text : '';

    const take = async ([picked]: FileObject[]) => {
        if (!picked) {
            return;
        }
        const result = await validateAvatarImage(picked);
        if (!result.isValid) {
            releaseObjectURL(picked);
            setError({text: translate(result.errorKey, ...result.errorParams), picture});
            return;
        }
        releaseObjectURL(file ?? {});
        setError(undefined);
        setFile(picked);
        setIsCropping(true);
    };
    return (
        <>
            <AttachmentPicker acceptedFileTypes={CONST.AVATAR_ALLOWED_EXTENSIONS} accessibilityLabel={accessibilityLabel}>
                {({openPicker}) => children({errorText, openPicker: () => openPicker({onPicked: (files) => void take(files)})})}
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
