/*
 * Draws a bordered card named after its title: an optional illustration, then a padded body with
 * heading, subtitle and children. The illustration is either a still picture or an animation, told
 * apart by its shape and drawn by the matching component at the same standard height. The wide
 * padding needs both a central pane and a layout that is not narrow, while the size of the heading
 * follows the central pane flag alone.
 */
import type {ReactNode} from 'react';
import type {Animation} from '@src/assets/animations';
import type {ImageAsset} from '@src/assets/icons';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {AnimationView} from '@src/components/media/AnimationView';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface SectionPanelProps {
    title: string;
    /**
     * Steps in when `renderSubtitle` is missing or returns null or undefined. A returned `false`
     * or empty string counts as an answer and leaves the place blank.
     */
    subtitle?: string;
    /** Drawn in place of the subtitle. */
    renderSubtitle?: () => ReactNode;
    subtitleMuted?: boolean;
    /** Whether the card stands by itself in the middle of a page. */
    isCentralPane?: boolean;
    /** A picture or an animation at the head of the card. */
    illustration?: ImageAsset | Animation;
    /**
     * Brings bottom padding along, so that the colour reaches below the picture too.
     */
    illustrationBackgroundColor?: string;
    /**
     * Goes to the picture itself, whereas the container style goes to the box around it. For an
     * animation it is listed after the standard height, so a height given here comes last.
     */
    illustrationStyle?: StyleProp;
    illustrationContainerStyle?: StyleProp;
    titleStyles?: StyleProp;
    /**
     * Listed after the standard padding and used only where `isWide` holds; any other card ignores
     * it.
     */
    contentPaddingOnLargeScreens?: StyleProp;
    children?: ReactNode;
}

const ILLUSTRATION_HEIGHT = 160;

/**
 * Anything with a `file` key is taken for an animation and the rest for pictures, so a picture
 * asset must not have a key of that name.
 */
const isAnimation = (illustration: ImageAsset | Animation): illustration is Animation => 'file' in illustration;

/** A card of a settings page, with a picture at its head where it presents something. */
export function SectionPanel({
    title,
    subtitle,
    renderSubtitle,
    subtitleMuted = false,
    isCentralPane = false,
    illustration,
    illustrationBackgroundColor,
    illustrationStyle,
    illustrationContainerStyle,
    titleStyles,
    contentPaddingOnLargeScreens,
    children,
}: SectionPanelProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isWide = isCentralPane && !shouldUseNarrowLayout;
    return (
        <View
            role="region"
            accessibilityLabel={title}
            style={[
                styles.overflowHidden,
                {
                    backgroundColor: theme.cardBG,
                    border: `1px solid ${theme.border}`,
                    borderRadius: variables.componentBorderRadiusLarge,
                },
            ]}
        >
            {!!illustration && (
                <View
                    style={[
                        styles.alignItemsCenter,
                        styles.justifyContentCenter,
                        styles.pt5,
                        !!illustrationBackgroundColor && [styles.pb5, {backgroundColor: illustrationBackgroundColor}],
                        illustrationContainerStyle,
                    ]}
                >
                    {isAnimation(illustration) ? (
                        <AnimationView autoPlay loop source={illustration} style={[{height: ILLUSTRATION_HEIGHT}, illustrationStyle]} />
                    ) : (
                        <ImageSVG src={illustration} width="100%" height={ILLUSTRATION_HEIGHT} style={illustrationStyle} />
                    )}
                </View>
            )}
            <View style={[isWide ? styles.p8 : styles.p5, isWide && contentPaddingOnLargeScreens]}>
                <Text role="heading" aria-level={2} style={[isCentralPane ? styles.textHeadlineH1 : styles.textHeadlineH2, titleStyles]}>
                    {title}
                </Text>
                {renderSubtitle?.() ?? (!!subtitle && <Text style={[styles.mt1, subtitleMuted && styles.textSupporting]}>{subtitle}</Text>)}
                {children}
            </View>
        </View>
    );
}
