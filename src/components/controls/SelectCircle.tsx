/*
 * Draws a circle that holds a small check mark when chosen and is empty otherwise. It handles no
 * presses and sets no role, so both are left to the row around it.
 */
import {icons} from '@src/assets/icons';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Icon} from './Icon';
import {View} from './View';

/** The round mark of a row that can be chosen. */
export function SelectCircle({isChecked = false, selectCircleStyles}: {isChecked?: boolean; selectCircleStyles?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.selectCircle, styles.alignSelfCenter, selectCircleStyles]}>
            {isChecked && <Icon src={icons.checkmark} small fill={theme.iconSuccessFill} />}
        </View>
    );
}
