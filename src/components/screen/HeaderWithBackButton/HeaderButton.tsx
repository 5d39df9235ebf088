/*
 * Wraps an icon in a pressable and a tooltip, and recolours icon and ground while the pointer is
 * over it or presses it. What it isn't told about itself it hands on to the pressable.
 */
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {variables} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import type {PressableWithoutFeedbackProps} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';

/**
 * The three omitted props are set by the button itself. Others, such as ref, disabled or testID,
 * pass through.
 */
interface HeaderButtonProps extends Omit<PressableWithoutFeedbackProps, 'children' | 'style' | 'accessibilityLabel'> {
    icon: ImageAsset;
    /**
     * Serves twice: as the tooltip and as the name that a screen reader speaks.
     */
    label: string;
}

/** An icon in a header. Its ground reaches over its place in the row, so that icons line up with the text below. */
export function HeaderButton({icon, label, ...props}: HeaderButtonProps) {
    const theme = useTheme();
    // The margin of -8 takes back the padding of 8: an icon 20 wide gets a ground of 36 but still
    // fills 20 in the row. The pressed colour stands after the hovered one and so wins when both
    // hold.
    return (
        <Tooltip text={label}>
            <PressableWithoutFeedback
                {...props}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                style={({hovered, pressed}) => [
                    {padding: 8, margin: -8, borderRadius: variables.componentBorderRadius},
                    hovered && {backgroundColor: theme.hoverComponentBG},
                    pressed && {backgroundColor: theme.activeComponentBG},
                ]}
            >
                {({hovered}) => <Icon src={icon} fill={hovered ? theme.iconHovered : theme.icon} />}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
