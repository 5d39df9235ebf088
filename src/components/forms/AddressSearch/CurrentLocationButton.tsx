/*
 * Draws the button that offers the current position, and leaves the work to onPress. It sits below
 * the options of the address field, whose list closes when the focus goes elsewhere, so a mouse
 * press must not move the focus. While disabled it is dimmed and its text cannot be selected.
 */
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getButtonState} from '@src/libs/platform/getButtonState';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';

interface CurrentLocationButtonProps {
    /**
     * Called without the press event, so that a handler cannot come to depend on it. Without a
     * handler a press does nothing.
     */
    onPress?: () => void;
    /**
     * The address field sets it while a position is being looked for, which keeps a second press
     * from starting another attempt.
     */
    isDisabled?: boolean;
}

/** Takes where the computer is in place of an address. */
export function CurrentLocationButton({onPress, isDisabled = false}: CurrentLocationButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    return (
        <PressableWithoutFeedback
            accessibilityLabel={translate('location.useCurrent')}
            disabled={isDisabled}
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.p3,
                styles.borderRadiusNormal,
                isDisabled && [styles.buttonOpacityDisabled, styles.userSelectNone],
            ]}
            hoverStyle={StyleUtils.getButtonBackgroundColorStyle(getButtonState(true), true)}
            // The address field keeps the caret
            onMouseDown={(event) => event.preventDefault()}
            onPress={() => onPress?.()}
        >
            <Icon src={icons['location-pin']} fill={theme.icon} />
            <Text>{translate('location.useCurrent')}</Text>
        </PressableWithoutFeedback>
    );
}
