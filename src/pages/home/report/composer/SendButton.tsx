/*
 * Draws the composer's send button and passes a press on to its caller, which does the sending.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface SendButtonProps {
    /**
     * Blocks presses of this button and nothing more; a submit from the field calls the caller's
     * handler directly.
     */
    isDisabled: boolean;
    /**
     * Gets no text, so the caller has to read the current one itself.
     */
    handleSendMessage: () => void;
}

export function SendButton({isDisabled, handleSendMessage}: SendButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Cancelling the mouse down keeps the focus where it is, but the click still follows.
    // Background and icon change together: while pressed, the button loses its success colour, and
    // the icon goes from light to the normal icon colour.
    return (
        <Tooltip text={translate('common.send')}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.send')}
                disabled={isDisabled}
                onPress={handleSendMessage}
                // The text field keeps the focus, so that the next message can be typed at once
                onMouseDown={(event) => event.preventDefault()}
                style={({pressed, hovered}) => [
                    styles.composerButton,
                    !isDisabled && !pressed && {backgroundColor: hovered ? theme.successHover : theme.success},
                    isDisabled && [styles.cursorDisabled, {backgroundColor: theme.buttonDefaultBG}],
                ]}
            >
                {({pressed}) => <Icon src={icons.send} fill={isDisabled || pressed ? theme.icon : theme.textLight} />}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
