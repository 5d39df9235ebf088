/*
 * Shows a picture under a square frame in a docked dialog, lets the user move, zoom and turn it,
 * and hands over the part in the frame as a new file. The picture is first loaded once just to
 * learn its size, and until then there is no crop to edit or save. From there the crop is one
 * immutable value: each gesture puts a new one in its place, made by the functions of geometry,
 * and ImageCropView draws it. Saving translates the crop into pixels of the picture, calls onSave
 * and then onClose.
 */
import {useEffect, useState} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {cropOrRotateImage} from '@src/libs/files/cropOrRotateImage';
import type {FileObject} from '@src/libs/files/FileUtils';
import Log from '@src/libs/diagnostics/Log';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {HeaderButton, HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {Icon} from '@src/components/controls/Icon';
import {Modal} from '@src/components/layers/Modal';
import {Spinner} from '@src/components/feedback/Spinner';
import {View} from '@src/components/controls/View';
import {getCropSquare, limitOffset, turn, zoom} from './geometry';
import type {Crop} from './geometry';
import {ImageCropView} from './ImageCropView';

/**
 * The two scales bound the slider, and zoom clamps to the same constants, so the slider cannot
 * show a value that the crop refuses.
 */
const {MIN_SCALE, MAX_SCALE, INITIAL_SIZE, CONTAINER_VERTICAL_MARGIN} = CONST.AVATAR_CROP_MODAL;
/** Fits into the narrowest window. */
const FRAME = 280;

export interface AvatarCropModalProps {
    isVisible: boolean;
    /**
     * While this is empty the dialog has no editor in it.
     */
    imageUri: string;
    imageName: string;
    imageType: string;
    /** Workspaces are rounded squares. */
    isWorkspace?: boolean;
    onClose: () => void;
    /**
     * Called before onClose, and only once the picture has been cut.
     */
    onSave: (file: FileObject & {uri: string}) => void;
}

type EditorProps = Omit<AvatarCropModalProps, 'isVisible'>;

function Editor({imageUri, imageName, imageType, isWorkspace = false, onClose, onSave}: EditorProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Undefined until the picture has loaded. That state shows the spinner and keeps the save
    // button disabled.
    const [crop, setCrop] = useState<Crop>();
    // Degrees as a running total: each press takes away 90, so five presses give -450. It is
    // brought into one turn only when saving.
    const [rotation, setRotation] = useState(0);
    const [isSaving, setIsSaving] = useState(false);
    // Set both when the picture does not load and when cutting fails. In the second case the crop
    // is still there, so the message appears below the picture.
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
        const image = new Image();
        // A side that reports 0 counts as 280, which keeps getDisplayedImageSize from dividing by
        // zero.
        image.addEventListener('load', () =>
            setCrop({
                image: {width: image.naturalWidth || FRAME, height: image.naturalHeight || FRAME},
                frame: FRAME,
                scale: INITIAL_SIZE,
                offset: {x: 0, y: 0},
            }),
        );
        // The crop stays undefined here, so the message takes the place of the spinner and nothing
        // can be saved.
        image.addEventListener('error', () => setHasFailed(true));
        // Set after both listeners, so that neither event can be missed.
        image.src = imageUri;
    }, [imageUri]);

    const save = async () => {
        // Keeps a second press from cutting the picture again while the first is under way.
        if (isSaving || !crop) {
            return;
        }
        setIsSaving(true);
        setHasFailed(false);
        // An SVG is saved as a PNG, so both its name and its type are replaced. Other pictures
        // keep theirs.
        const isDrawing = imageType.includes('image/svg');
        const target = isDrawing ? {name: 'fileName.png', type: CONST.IMAGE_FILE_FORMAT.PNG} : {name: imageName, type: imageType};
        try {
            // The order matters: turn has already swapped the sides of the crop's image, so the
            // square is measured in the turned picture and must be cut after the rotation. The
            // remainder keeps its sign, so -450 becomes -90.
            onSave(await cropOrRotateImage(imageUri, [{rotate: rotation % 360}, {crop: getCropSquare(crop)}], {compress: 1, ...target}));
            onClose();
        } catch (error) {
            // An error thrown by onSave ends up here too. The dialog stays open with the crop
            // untouched, and clearing isSaving allows another try.
            Log.warn('[AvatarCropModal] The picture cannot be cut', {error});
            setHasFailed(true);
            setIsSaving(false);
        }
    };
    return (
        <>
            <HeaderWithBackButton title={translate('avatarWithImagePicker.editImage')} onBackButtonPress={onClose} />
            <View
                style={[
                    styles.flex1,
                    styles.alignItemsCenter,
                    styles.gap5,
                    styles.ph5,
                    {overflowY: 'auto', paddingBlock: CONTAINER_VERTICAL_MARGIN},
                ]}
            >
                {crop ? (
                    <>
                        <ImageCropView
                            imageUri={imageUri}
                            crop={crop}
                            rotation={rotation}
                            isRound={!isWorkspace}
                            accessibilityLabel={translate('avatarWithImagePicker.editImage')}
                            onMove={({x, y}) =>
                                setCrop({...crop, offset: limitOffset({...crop, offset: {x: crop.offset.x + x, y: crop.offset.y + y}})})
                            }
                        />
                        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, {width: FRAME}]}>
                            <Icon src={icons['zoom-in']} fill={theme.icon} />
                            <input
                                type="range"
                                aria-label={translate('common.zoom')}
                                title={translate('common.zoom')}
                                min={MIN_SCALE}
                                max={MAX_SCALE}
                                step={0.01}
                                value={crop.scale}
                                onChange={({currentTarget}) => setCrop(zoom(crop, Number(currentTarget.value)))}
                                style={{flex: 1, minWidth: 0, accentColor: theme.success}}
                            />
                            <HeaderButton
                                icon={icons['rotate-left']}
                                label={translate('common.rotate')}
                                onPress={() => {
                                    // Both states must change together: turn swaps the sides and
                                    // moves the offset, for instance from (-50, 0) to (0, 50),
                                    // while the rotation turns what is drawn and later what is
                                    // cut.
                                    setCrop(turn(crop));
                                    setRotation(rotation - 90);
                                }}
                            />
                        </View>
                    </>
                ) : (
                    !hasFailed && <Spinner size={40} />
                )}
                {hasFailed && <FormHelpMessage isAnswer message={translate('attachmentPicker.errorWhileSelectingCorruptedAttachment')} />}
            </View>
            <View style={styles.p5}>
                <Button
                    large
                    success
                    pressOnEnter
                    text={translate('common.save')}
                    isLoading={isSaving}
                    isDisabled={!crop}
                    onPress={() => void save()}
                />
            </View>
        </>
    );
}

/** Lets the user choose which part of a picture becomes an avatar. */
export function AvatarCropModal({isVisible, ...editor}: AvatarCropModalProps) {
    const {translate} = useLocalize();
    // The key makes a new Editor for each address, so zoom, rotation and messages of one picture
    // do not carry over to the next.
    return (
        <Modal
            isVisible={isVisible}
            type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
            onClose={editor.onClose}
            accessibilityLabel={translate('avatarWithImagePicker.editImage')}
        >
            {!!editor.imageUri && <Editor key={editor.imageUri} {...editor} />}
        </Modal>
    );
}
