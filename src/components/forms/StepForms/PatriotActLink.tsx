import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';

/** Leads to the law that makes these questions necessary. */
export function PatriotActLink({containerStyles}: {containerStyles?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, containerStyles]}>
            <Icon
                src={icons['question-mark']}
                width={variables.iconSizeExtraSmall}
                height={variables.iconSizeExtraSmall}
                fill={theme.icon}
            />
            <TextLink style={styles.textLabel} href={CONST.HELP_LINK_URL}>
                {translate('additionalDetailsStep.helpLink')}
            </TextLink>
        </View>
    );
}
