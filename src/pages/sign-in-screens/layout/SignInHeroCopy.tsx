/*
 * Shows a centred headline and a paragraph below it, taking the caller's texts where given and the
 * translated ones otherwise. The layout decides the size of the headline only. The colours are
 * fixed and do not come from the theme, as the ground behind them is the same in both.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {colors, variables} from '@src/styles';

export interface SignInHeroCopyProps {
    /**
     * Only a missing value brings in the translated headline; an empty string is kept and leaves
     * the heading blank. The body text follows the same rule.
     */
    customHeadline?: string;
    customHeroBody?: string;
}

/** What the product is for. It stands on dark green in both themes. */
export function SignInHeroCopy({customHeadline, customHeroBody}: SignInHeroCopyProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isMediumScreenWidth} = useResponsiveLayout();
    // The first match wins, so a narrow layout on a medium screen gets the narrow size. If neither
    // applies, the value is false, which adds no style, and textHero keeps its own size.
    const size =
        (shouldUseNarrowLayout && {fontSize: variables.fontSizeXXXLarge, lineHeight: variables.lineHeightXXXLarge}) ||
        (isMediumScreenWidth && {fontSize: variables.fontSizeSignInHeroMedium, lineHeight: variables.lineHeightSignInHeroMedium});
    return (
        <View style={styles.gap3}>
            <Text
                role="heading"
                aria-level={2}
                style={[
                    styles.textHero,
                    styles.textAlignCenter,
                    {color: colors.productLight100, letterSpacing: variables.letterSpacingHero, textWrap: 'balance'},
                    size,
                ]}
            >
                {customHeadline ?? translate('login.hero.header')}
            </Text>
            <Text style={[styles.textLarge, styles.textAlignCenter, {color: colors.productDark800, textWrap: 'balance'}]}>
                {customHeroBody ?? translate('login.hero.body')}
            </Text>
        </View>
    );
}
