/*
 * Frames a sign-in step, which comes in as children, with the wordmark above it and the terms,
 * licenses and social links below, and adds a hero panel. The form is built once as an element and
 * then placed in one of two arrangements: one scrolling page when the layout is narrow, otherwise
 * a form of fixed width beside a panel that takes the rest. The copy props are only handed through
 * to the hero.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {colors, variables} from '@src/styles';
import {BackgroundImage} from './BackgroundImage';
import {Licenses} from './Licenses';
import type {SignInHeroCopyProps} from './SignInHeroCopy';
import {SignInGradient} from './SignInGradient';
import {SignInPageHero} from './SignInPageHero';
import {Socials} from './Socials';
import {Terms} from './Terms';
import {Wordmark} from './Wordmark';

const FORM_WIDTH = 520;
const FORM_WIDTH_MEDIUM_SCREEN = 420;

function HeroPanel(copy: SignInHeroCopyProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Starts at 0 and is set by onLayout, so BackgroundImage renders first with 0 and again once
    // the panel has been measured.
    const [width, setWidth] = useState(0);
    return (
        <View
            style={[
                styles.pRelative,
                styles.overflowHidden,
                styles.ph5,
                shouldUseNarrowLayout ? styles.m3 : [styles.flex1, styles.mv3, styles.mr3, styles.mnw0],
                {borderRadius: variables.componentBorderRadiusXLarge, backgroundColor: colors.productDark200},
            ]}
            onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        >
            <BackgroundImage width={width} isSmallScreen={shouldUseNarrowLayout} />
            <SignInGradient direction={shouldUseNarrowLayout ? 'down' : 'right'} />
            <SignInPageHero {...copy} />
        </View>
    );
}

/** The frame of everything that leads to a session: the form, and beside or under it what the product is for. */
export function SignInPageLayout({children, ...copy}: SignInHeroCopyProps & {children: ReactNode}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isMediumScreenWidth, isInNarrowPaneModal} = useResponsiveLayout();
    // The full minimum height pushes the terms to the bottom under a short step, while a tall step
    // makes the form grow. The empty View keeps the number of children at three, so the step does
    // not move to the top when the wordmark is left out.
    const form = (
        <View
            role="main"
            style={[
                styles.justifyContentBetween,
                styles.gap8,
                {minHeight: '100%', padding: shouldUseNarrowLayout ? 20 : '40px 40px 24px'},
                styles.flexShrink0,
            ]}
        >
            {isInNarrowPaneModal ? <View /> : <Wordmark />}
            {children}
            <View style={styles.gap2}>
                <Terms />
                <Licenses>
                    <Socials />
                </Licenses>
            </View>
        </View>
    );
    // The outer View scrolls here, so form and hero move together.
    if (shouldUseNarrowLayout) {
        return (
            <View style={[styles.flex1, styles.overflowAuto, {backgroundColor: theme.signInPage}]}>
                {form}
                {!isInNarrowPaneModal && <HeroPanel {...copy} />}
            </View>
        );
    }
    // Only the form scrolls here, and the hero stays in place. The form is 420 wide on a medium
    // screen and 520 otherwise.
    return (
        <View style={[styles.flex1, styles.flexRow, styles.overflowHidden, {backgroundColor: theme.signInPage}]}>
            <View style={[styles.overflowAuto, {width: isMediumScreenWidth ? FORM_WIDTH_MEDIUM_SCREEN : FORM_WIDTH}]}>{form}</View>
            <HeroPanel {...copy} />
        </View>
    );
}
