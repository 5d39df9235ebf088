/*
 * Shows the live camera picture with a shutter, a flash switch where the device has a torch, and a
 * switch for taking several receipts. WebCamera fills the video ref and reports either a track or
 * an error; the track is what the shutter and the flash need. A press of the shutter hands the
 * parent a promise of a file, not the file, so the parent can keep count of pictures still in the
 * making. Errors while capturing or switching the light appear in a dialog, whereas a camera that
 * fails to start replaces the viewfinder with a message.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {FileObject} from '@src/libs/files/FileUtils';
import {takePicture} from './takePicture';
import {WebCamera} from './WebCamera';

interface CameraViewProps {
    isMultiScan: boolean;
    /** Absent where the step takes one receipt only. */
    onToggleMultiScan?: () => void;
    /** Called at once, though the file takes a moment to make. */
    onPicture: (making: Promise<FileObject | undefined>) => Promise<void>;
    /**
     * Called by the upload button; it is up to the parent to take the camera off the screen.
     */
    onLeave: () => void;
}

/**
 * getCapabilities is called optionally because not every browser has it; without it the answer is
 * false and the flash button is left out.
 */
const hasTorch = (track: MediaStreamTrack | undefined) => !!track && 'torch' in (track.getCapabilities?.() ?? {});

/** The viewfinder with its shutter. */
export function CameraView({isMultiScan, onToggleMultiScan, onPicture, onLeave}: CameraViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {tell} = useConfirmModal();
    const video = useRef<HTMLVideoElement>(null);
    // Undefined until WebCamera reports that it has started, and until then the shutter only
    // brings up the access message.
    const [track, setTrack] = useState<MediaStreamTrack>();
    // While this is set, WebCamera is not rendered. The retry link clears it, which mounts
    // WebCamera anew and so starts another attempt. A NotAllowedError counts as denied and gets
    // the text about permissions; any other error counts as missing.
    const [failure, setFailure] = useState<'denied' | 'missing'>();
    const [isFlashOn, setIsFlashOn] = useState(false);
    const [isTaking, setIsTaking] = useState(false);

    const tellError = (prompt: string) => tell({title: translate('receipt.cameraErrorTitle'), prompt});
    // Needs both the video element and a track. The dimming of the viewfinder starts with the
    // press and ends when the promise from onPicture settles, whether it succeeded or not.
    const capture = () => {
        if (!video.current || !track) {
            tellError(translate('receipt.cameraAccess'));
            return;
        }
        // One picture leads on to the next step. Where there are to be several, nobody has to wait for the last one.
        if (isTaking && !isMultiScan) {
            // With single receipts, a second press during the first would send two pictures to the
            // next step. With multi-scan on, the press goes through and the pictures are made side
            // by side.
            return;
        }
        setIsTaking(true);
        // The parent returns a promise that rejects when the picture fails, and that is what
        // brings up the dialog here. The catch comes before the finally, so the shutter is freed
        // after failures too.
        onPicture(takePicture(video.current))
            .catch(() => tellError(translate('receipt.cameraErrorMessage')))
            .finally(() => setIsTaking(false));
    };
    const toggleFlash = () => {
        // The intersection type adds torch, which the DOM typings for constraints lack. The wanted
        // state is held in light, and isFlashOn follows only after the track has accepted it, so a
        // rejected change leaves the switch as it was.
        const light: MediaTrackConstraintSet & {torch: boolean} = {torch: !isFlashOn};
        track?.applyConstraints({advanced: [light]}).then(
            () => setIsFlashOn(light.torch),
            () => tellError(translate('receipt.cameraErrorMessage')),
        );
    };
    // Used on both sides of the shutter, also around nothing on the right. Two equal flexible
    // halves keep the button in the middle whether or not the flash button shows.
    const side = [styles.flex1, styles.flexRow, styles.gap2];
    return (
        <View style={[styles.flex1, styles.gap3]}>
            <View
                style={[
                    styles.flex1,
                    styles.pRelative,
                    styles.overflowHidden,
                    styles.activeComponentBG,
                    styles.borderRadiusComponentLarge,
                    isTaking && styles.opacitySemiTransparent,
                ]}
            >
                {failure ? (
                    <BlockingMessageView
                        icon={icons.camera}
                        iconColor={theme.icon}
                        title={translate(failure === 'denied' ? 'receipt.takePhoto' : 'receipt.cameraErrorTitle')}
                        subtitle={translate('receipt.noCamera')}
                        CustomSubtitle={
                            failure === 'denied' ? (
                                <RenderHTML html={translateHTML('receipt.deniedCameraAccess')} style={styles.textAlignCenter} />
                            ) : undefined
                        }
                        linkTranslationKey="attachmentView.retry"
                        onLinkPress={() => setFailure(undefined)}
                    />
                ) : (
                    <WebCamera
                        ref={video}
                        onStarted={setTrack}
                        onFailed={(error) =>
                            setFailure(error instanceof DOMException && error.name === 'NotAllowedError' ? 'denied' : 'missing')
                        }
                    />
                )}
            </View>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                <View style={side}>
                    <HeaderButton icon={icons.gallery} label={translate('receipt.upload')} onPress={onLeave} />
                    {hasTorch(track) && <HeaderButton icon={icons.bolt} label={translate('receipt.flash')} onPress={toggleFlash} />}
                </View>
                <Button large success={!isMultiScan} icon={icons.camera} text={translate('receipt.takePhoto')} onPress={capture} />
                <View style={side} />
            </View>
            {onToggleMultiScan && (
                <SwitchRow
                    label={translate('iou.scanMultipleReceipts')}
                    isOn={isMultiScan}
                    onToggle={onToggleMultiScan}
                    style={styles.ph0}
                />
            )}
        </View>
    );
}
