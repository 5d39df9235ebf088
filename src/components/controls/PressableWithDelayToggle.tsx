/*
 * Shows a text, an icon or both that can be pressed, and swaps them for their checked variants
 * while the throttle hook reports that it is not ready. A press in the ready state first starts
 * that pause through rest and then calls onPress. The flag isReady steers the text, the icon, the
 * tooltip, the accessibility label and the colours, so they change together.
 */
import type {Ref} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useThrottledButtonState} from '@src/hooks/timing/useThrottledButtonState';
import {getButtonState} from '@src/libs/platform/getButtonState';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {InteractionState} from '@src/styles/utils/layout';
import {Icon} from './Icon';
import {PressableWithoutFeedback} from './Pressable';
import type {PressableWithoutFeedbackProps} from './Pressable';
import {Text} from './Text';
import {Tooltip} from '@src/components/layers/Tooltip';

export interface PressableWithDelayToggleProps {
    text?: string;
    /** Shown for a moment after a press; the same goes for the other properties that end in `Checked`. */
    textChecked?: string;
    tooltipText?: string;
    tooltipTextChecked?: string;
    /**
     * Decides what a press turns into: with an icon the text stays beside the checked icon,
     * without one the checked icon stands alone.
     */
    icon?: ImageAsset;
    iconChecked?: ImageAsset;
    iconWidth?: number;
    iconHeight?: number;
    /** Flows inside the text around it. */
    inline?: boolean;
    onPress?: () => void;
    styles?: StyleProp;
    textStyles?: StyleProp;
    iconStyles?: StyleProp;
    accessibilityRole?: PressableWithoutFeedbackProps['role'];
    shouldUseButtonBackground?: boolean;
    /**
     * Has an effect only together with shouldUseButtonBackground, as the background is the one
     * place where it is looked at.
     */
    shouldHaveActiveBackground?: boolean;
    ref?: Ref<HTMLDivElement>;
}

/**
 * Stands between the text and the icon. Under normal white space rules an ordinary space at the
 * end of the text would be dropped, and the two would touch.
 */
const NO_BREAK_SPACE = '\u00A0';

/** Acts once and says so in place; until that is read a further press does nothing. */
export function PressableWithDelayToggle({
    text = '',
    textChecked = '',
    tooltipText = '',
    tooltipTextChecked = '',
    icon,
    iconChecked = icons.checkmark,
    iconWidth = variables.iconSizeSmall,
    iconHeight = variables.iconSizeSmall,
    inline = true,
    onPress,
    styles: pressableStyles,
    textStyles,
    iconStyles,
    accessibilityRole = CONST.ROLE.BUTTON,
    shouldUseButtonBackground = false,
    shouldHaveActiveBackground = false,
    ref,
}: PressableWithDelayToggleProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const [isReady, rest] = useThrottledButtonState();

    // Also the second part of the accessibility label. With an icon, text 'Copy' and
    // tooltipTextChecked 'Copied', the label after a press is 'Copy, Copied'; without an icon it
    // is just 'Copied'.
    const tooltip = isReady ? tooltipText : tooltipTextChecked;
    const shownIcon = isReady ? icon : iconChecked;
    // A text without an icon gives way to the checked icon entirely, so textChecked is seen only
    // where icon is set.
    const isCheckMarkAlone = !isReady && !icon;
    const hasText = !!(text || textChecked) && !isCheckMarkAlone;

    // Used for the background alone; the icon's fill asks getButtonState directly and so ignores
    // shouldHaveActiveBackground.
    const getState = ({hovered, pressed}: InteractionState) => {
        // Here the background follows the hover only: neither a press nor the pause after it
        // changes the state.
        if (shouldHaveActiveBackground) {
            return hovered ? CONST.BUTTON_STATES.PRESSED : CONST.BUTTON_STATES.ACTIVE;
        }
        return getButtonState(hovered, pressed, !isReady);
    };
    return (
        <Tooltip text={tooltip}>
            <PressableWithoutFeedback
                ref={ref}
                role={accessibilityRole}
                accessibilityLabel={[!isCheckMarkAlone && text, tooltip].filter(Boolean).join(', ')}
                onPress={() => {
                    // The pressable is not disabled during the pause; further presses still arrive
                    // and are dropped here.
                    if (isReady) {
                        // Comes before onPress, so the pause has begun even if the callback
                        // throws.
                        rest();
                        onPress?.();
                    }
                }}
                style={(state) => [
                    styles.flexRow,
                    styles.alignItemsCenter,
                    inline && {display: 'inline-flex', verticalAlign: 'bottom', maxWidth: '100%'},
                    {borderRadius: variables.componentBorderRadiusSmall},
                    pressableStyles,
                    !isReady && styles.cursorDefault,
                    shouldUseButtonBackground && StyleUtils.getButtonBackgroundColorStyle(getState(state), true),
                ]}
            >
                {({hovered, pressed}) => (
                    <>
                        {hasText && (
                            <Text style={textStyles}>
                                {(!isReady && textChecked) || text}
                                {!!shownIcon && NO_BREAK_SPACE}
                            </Text>
                        )}
                        {!!shownIcon && (
                            <Icon
                                src={shownIcon}
                                width={iconWidth}
                                height={iconHeight}
                                fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed, !isReady))}
                                additionalStyles={iconStyles}
                            />
                        )}
                    </>
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
