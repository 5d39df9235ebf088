/*
 * Draws the product name as a picture, with a small pill beside it in test environments. The
 * theme's colour scheme picks the picture, the environment picks the pill, and the layout sets the
 * height; width and indent depend on both layout and environment.
 */
import {wordmarks} from '@src/assets/logo/wordmarks';
import CONST from '@src/constants/CONST';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {ImageSVG} from './ImageSVG';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

/** What the pill beside the name says, so that nobody takes a test for the real thing. */
const PILL_TEXTS: Partial<Record<string, string>> = {
    [CONST.ENVIRONMENT.DEV]: 'dev',
    [CONST.ENVIRONMENT.STAGING]: 'stg',
    [CONST.ENVIRONMENT.ADHOC]: 'test',
};
/**
 * These get a left margin in the narrow layout. ADHOC has a pill too but no indent, so the two
 * lists have to be kept apart.
 */
const INDENTED_ENVIRONMENTS = new Set<string>([CONST.ENVIRONMENT.DEV, CONST.ENVIRONMENT.STAGING]);

/** The name of the product. */
export function TallivoWordmark({style}: {style?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {environment} = useEnvironment();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Undefined for an environment that the table lacks, and then no pill is drawn. STAGING gives
    // 'stg'.
    const pillText = PILL_TEXTS[environment];
    // The picture's box may shrink while the pill keeps its width, so a tight row costs the
    // picture and not the text. `xMinYMid meet` keeps the whole picture in proportion and against
    // the left edge, where it would otherwise be centred in a wider box.
    return (
        <View
            role="img"
            accessibilityLabel="New Tallivo"
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                StyleUtils.getSignInWordmarkWidthStyle(shouldUseNarrowLayout, environment),
                StyleUtils.getHeight(shouldUseNarrowLayout ? variables.signInLogoHeightSmallScreen : variables.signInLogoHeight),
                shouldUseNarrowLayout && INDENTED_ENVIRONMENTS.has(environment) && styles.ml3,
                style,
            ]}
        >
            <View style={[styles.flex1, styles.h100, styles.mnw0]}>
                <ImageSVG src={wordmarks[theme.colorScheme]} preserveAspectRatio="xMinYMid meet" />
            </View>
            {!!pillText && (
                <Text
                    style={[
                        styles.textMicroBold,
                        styles.ph1,
                        styles.flexShrink0,
                        {backgroundColor: theme.border, borderRadius: variables.componentBorderRadiusSmall},
                    ]}
                >
                    {pillText}
                </Text>
            )}
        </View>
    );
}
