import {useRef} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/Icon';
import {PressableWithoutFeedback} from '@src/components/Pressable';
import {Tooltip} from '@src/components/Tooltip';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/useTheme';
import {useThemeStyles} from '@src/hooks/useThemeStyles';

/** Chooses files to send. */
export function AttachmentButton({onFilesChosen}: {onFilesChosen: (files: File[]) => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const input = useRef<HTMLInputElement>(null);
    const label = translate('dropzone.addAttachments');
    return (
        <>
            <input
                ref={input}
                type="file"
                multiple
                hidden
                aria-label={label}
                onChange={({currentTarget}) => {
                    onFilesChosen([...(currentTarget.files ?? [])]);
                    // The same file may be chosen again
                    currentTarget.value = '';
                }}
            />
            <Tooltip text={label}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={label}
                    onPress={() => input.current?.click()}
                    style={({hovered, pressed}) => [
                        styles.alignItemsCenter,
                        styles.justifyContentCenter,
                        styles.borderRadiusNormal,
                        {width: 38, height: 38},
                        hovered && styles.hoveredComponentBG,
                        pressed && styles.activeComponentBG,
                    ]}
                >
                    {({hovered}) => <Icon src={icons.plus} fill={hovered ? theme.iconHovered : theme.icon} />}
                </PressableWithoutFeedback>
            </Tooltip>
        </>
    );
}
