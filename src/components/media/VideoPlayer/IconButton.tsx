/*
 * Wraps an icon in a pressable button with a tooltip, and gives the video controls their shared
 * look and hover style.
 */
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import type {PressableWithoutFeedbackProps} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';

/**
 * These props are spread before the fixed ones, so role, label and style can't be replaced through
 * them.
 */
interface IconButtonProps extends Pick<PressableWithoutFeedbackProps, 'onPress' | 'ref' | 'aria-expanded' | 'aria-haspopup'> {
    src: ImageAsset;
    fill?: string;
    style?: StyleProp;
    /**
     * Applied after `style` and while the pointer is over the button, so it wins there.
     */
    hoverStyle?: StyleProp;
    /**
     * Serves as the tooltip and as the button's accessible name, so an icon without it has no name
     * to be read out.
     */
    tooltipText?: string;
    small?: boolean;
}

/** A control of a video. */
export function IconButton({src, fill = 'white', style, hoverStyle, tooltipText = '', small = false, ...props}: IconButtonProps) {
    const styles = useThemeStyles();
    return (
        <Tooltip text={tooltipText}>
            <PressableWithoutFeedback
                {...props}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={tooltipText}
                style={({hovered}) => [styles.videoIconButton, style, hovered && [styles.videoIconButtonHovered, hoverStyle]]}
            >
                <Icon src={src} fill={fill} small={small} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
