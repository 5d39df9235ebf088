/*
 * Draws the children in a bordered box behind an icon that tells what became of the message: a
 * turned arrow for a reversed transaction, an eye for a hidden message, and a trashcan otherwise.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toCSS} from '@src/styles';
import type {TagProps} from '../types';

/** Stands where a message was whose thread goes on. */
export function DeletedActionRenderer({node, children}: TagProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    let icon = icons.trashcan;
    // Attribute values are strings, so just the exact text true counts. If both attributes are
    // set, the reversed transaction wins because it is tested first.
    if (node.attribs[CONST.REVERSED_TRANSACTION_ATTRIBUTE] === 'true') {
        icon = icons['rotate-left'];
    } else if (node.attribs[CONST.HIDDEN_MESSAGE_ATTRIBUTE] === 'true') {
        icon = icons.eye;
    }
    const box = [styles.appBG, styles.border, styles.borderRadiusNormal, styles.pv2, styles.ph3, styles.gap2, styles.textStrong];
    return (
        <span style={toCSS([...box, {display: 'inline-flex', alignItems: 'center', maxWidth: '100%'}])}>
            <Icon src={icon} medium fill={theme.icon} />
            <span>{children}</span>
        </span>
    );
}
