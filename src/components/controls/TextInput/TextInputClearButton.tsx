/*
 * Draws a small icon button with a tooltip and passes each press on to its owner, who does the
 * emptying. It holds no text and no state. Preventing the default of the mouse press keeps the
 * browser from moving the focus to the button, so the field stays focused and its caret is kept.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from '../Icon';
import {PressableWithoutFeedback} from '../Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';

interface TextInputClearButtonProps {
    /**
     * Comes last in the list of styles, after the margin and the corner radius set here.
     */
    style?: StyleProp;
    onPressButton: () => void;
}

/** Empties its field. The caret stays where it is. */
export function TextInputClearButton({style, onPressButton}: TextInputClearButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <Tooltip text={translate('common.clear')}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.clear')}
                style={[styles.mh1, {borderRadius: variables.componentBorderRadiusSmall}, style]}
                onMouseDown={(event) => event.preventDefault()}
                onPress={onPressButton}
            >
                <Icon src={icons.close} width={20} height={20} fill={theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
