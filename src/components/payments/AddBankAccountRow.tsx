/*
 * Draws the menu row that starts adding a bank account, leaving the action itself to the caller's
 * onPress.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';

/** Ends a list of bank accounts, its text in line with their names. */
export function AddBankAccountRow({onPress}: {onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Half the difference in size on either side makes the icon take up an avatar's width. With
    // sizes of 40 and 20, for example, the margins would be 10 each.
    return (
        <MenuItem
            icon={icons.plus}
            iconStyles={{marginInline: (variables.avatarSizeNormal - variables.iconSizeNormal) / 2}}
            titleStyle={styles.textStrong}
            title={translate('bankAccount.addBankAccount')}
            onPress={onPress}
        />
    );
}
