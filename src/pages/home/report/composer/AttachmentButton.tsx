/*
 * A button that opens the file picker and hands the chosen files to its parent. The picker wraps
 * the button and provides openPicker through a render function; pressing the button calls it with
 * onFilesChosen as the callback. Nothing is kept here, so what becomes of the files is up to the
 * parent, which must expect several at once.
 */
import {icons} from '@src/assets/icons';
import {AttachmentPicker} from '@src/components/media/AttachmentPicker';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {FileObject} from '@src/libs/files/FileUtils';

/** Chooses files to send. */
export function AttachmentButton({onFilesChosen}: {onFilesChosen: (files: FileObject[]) => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // One label serves the picker, the tooltip and the button, so sighted users and screen readers
    // get the same words.
    const label = translate('dropzone.addAttachments');
    return (
        <AttachmentPicker allowMultiple accessibilityLabel={label}>
            {({openPicker}) => (
                <Tooltip text={label}>
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={label}
                        onPress={() => openPicker({onPicked: onFilesChosen})}
                        style={({hovered, pressed}) => [
                            styles.composerButton,
                            hovered && styles.hoveredComponentBG,
                            pressed && styles.activeComponentBG,
                        ]}
                    >
                        {({hovered}) => <Icon src={icons.plus} fill={hovered ? theme.iconHovered : theme.icon} />}
                    </PressableWithoutFeedback>
                </Tooltip>
            )}
        </AttachmentPicker>
    );
}
