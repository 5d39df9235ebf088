/*
 * Draws one centred row with a small lock icon in the theme's icon colour and a translated line
 * about the data being secure. It takes no props and keeps no state; QuestionFlow passes it to its
 * question forms through FormNoteContext.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/** Reassures whoever is asked personal things. */
export function SecureNote() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flexRow, styles.justifyContentCenter, styles.alignItemsCenter, styles.gap2, styles.mv3]}>
            <Icon src={icons.lock} small fill={theme.icon} />
            <Text style={styles.textLabelSupporting}>{translate('bankAccount.yourDataIsSecure')}</Text>
        </View>
    );
}
