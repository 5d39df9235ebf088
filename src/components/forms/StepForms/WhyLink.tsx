/*
 * Draws a small icon beside a translated text link that leads to the help address in
 * CONST.HELP_LINK_URL. Callers may change the icon, the wording and the outer style, but the
 * target is fixed.
 */
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import type {StyleProp} from '@src/styles';

interface WhyLinkProps {
    /**
     * Added after the row's own styles, for such things as the space above it.
     */
    containerStyles?: StyleProp;
    icon?: ImageAsset;
    /**
     * A translation key and not finished text: it is translated here, so pass no sentence that is
     * already translated.
     */
    text?: PlainTranslationPath;
}

/** Leads to the reasons for a personal question. */
export function WhyLink({containerStyles, icon = icons.info, text = 'common.whyDoWeAskForThis'}: WhyLinkProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, containerStyles]}>
            <Icon src={icon} extraSmall fill={theme.icon} />
            <TextLink style={styles.textLabel} href={CONST.HELP_LINK_URL}>
                {translate(text)}
            </TextLink>
        </View>
    );
}
