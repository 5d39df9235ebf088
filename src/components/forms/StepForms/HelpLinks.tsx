/*
 * Renders an info icon and, beside it, two links in one line of small text, with addresses taken
 * from CONST. It keeps no state and reports nothing back, so a form can place it among its inputs
 * without affecting values or validation.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';

/** Why a bank wants to know all this, and what becomes of it. */
export function HelpLinks({containerStyles}: {containerStyles?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The caller's styles come last in the array so that they can adjust the row. The divider is
    // written as a text in braces because JSX trims the spaces around a bare one that stands on
    // its own line.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, containerStyles]}>
            <Icon src={icons.info} small fill={theme.icon} />
            <Text style={styles.textLabelSupporting}>
                <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.BANK_ACCOUNT_PERSONAL_DOCUMENTATION_INFO_URL}>
                    {translate('requestorStep.learnMore')}
                </TextLink>
                {' | '}
                <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.PERSONAL_DATA_PROTECTION_INFO_URL}>
                    {translate('requestorStep.isMyDataSafe')}
                </TextLink>
            </Text>
        </View>
    );
}
