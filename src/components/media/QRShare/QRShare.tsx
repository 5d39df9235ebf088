/*
 * Draws a card with a QR code for an address, a wordmark above the code, and a title and subtitle
 * below it. The code takes the `size` it is given, or else follows the card's own width: an
 * estimate serves until the layout reports the real one, and the card then renders again. Callers
 * reach the drawn code through the ref, as QRShareWithDownload does to save it as a picture.
 */
import {useImperativeHandle, useRef, useState} from 'react';
import type {Ref} from 'react';
import {wordmarks} from '@src/assets/logo/wordmarks';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {colors} from '@src/styles/colors';
import {ImageSVG} from '../ImageSVG';
import {QRCode} from '../QRCode';
import type {QRCodeHandle, QRCodeProps} from '../QRCode';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface QRShareHandle {
    /** The drawn code. */
    getSvg: () => QRCodeHandle | null;
}

/**
 * Whatever is picked here and not taken out by name in QRShare travels in `...logo` to QRCode, for
 * example `svgLogo` and `logoRatio`. A new prop meant for the card itself has to be destructured
 * there, or it reaches QRCode too.
 */
export interface QRShareProps extends Pick<
    QRCodeProps,
    'url' | 'size' | 'logo' | 'svgLogo' | 'svgLogoFillColor' | 'logoBackgroundColor' | 'logoRatio' | 'logoMarginRatio'
> {
    title?: string;
    subtitle?: string;
    shouldShowTallivoLogo?: boolean;
    /**
     * Comes last in the card's style list, so it wins over the card's own values. PADDING does not
     * follow a horizontal padding set here.
     */
    additionalStyles?: StyleProp;
    ref?: Ref<QRShareHandle>;
}

/**
 * Both sides together, because the measured width of the card includes its padding and the code
 * has to fit between.
 */
const PADDING = 2 * variables.qrShareHorizontalPadding;

/** A card to hold out to somebody's phone. */
export function QRShare({
    url,
    title,
    subtitle,
    size,
    shouldShowTallivoLogo = true,
    additionalStyles,
    logoBackgroundColor = colors.white,
    ref,
    ...logo
}: QRShareProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {formatPhoneNumber} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {width: windowWidth} = useWindowDimensions();
    const code = useRef<QRCodeHandle>(null);
    const [measuredWidth, setMeasuredWidth] = useState<number>();
    // Without a dependency list the handle is renewed after each render. `getSvg` reads the ref
    // when it is called, so it gives null until QRCode has filled it.
    useImperativeHandle(ref, () => ({getSvg: () => code.current}));

    // Stands in for the measured width during the first render, so that the code starts close to
    // its final size.
    const expectedWidth = (shouldUseNarrowLayout ? windowWidth : variables.sideBarWidth) - 2 * variables.pageGutter;
    // The subtraction binds before `||`, so NaN becomes 0, and the maximum then lifts zero and
    // negative results to 1. With a PADDING of 40, a card of 300 gives 260 and a card of 30 gives
    // 1. A given `size` skips all this and is used as it is.
    const width = size ?? Math.max((measuredWidth ?? expectedWidth) - PADDING || 0, 1);
    return (
        <View
            style={[
                styles.alignItemsCenter,
                styles.pv5,
                {
                    paddingHorizontal: variables.qrShareHorizontalPadding,
                    backgroundColor: theme.cardBG,
                    borderRadius: variables.componentBorderRadiusXLarge,
                    border: `1px solid ${theme.border}`,
                },
                additionalStyles,
            ]}
            onLayout={({nativeEvent}) => setMeasuredWidth(nativeEvent.layout.width)}
        >
            {/* Many phones read only dark codes on a light ground, so this sheet is white in the dark theme too */}
            <View
                style={[
                    styles.alignItemsCenter,
                    styles.gap4,
                    styles.p4,
                    {marginHorizontal: -16, backgroundColor: colors.white, borderRadius: variables.componentBorderRadiusLarge},
                ]}
            >
                {shouldShowTallivoLogo && (
                    <ImageSVG
                        src={wordmarks.light}
                        contentFit="contain"
                        width={variables.signInLogoWidth}
                        height={variables.signInLogoHeight}
                        fill={theme.QRLogo}
                    />
                )}
                <QRCode
                    {...logo}
                    getRef={code}
                    url={url}
                    size={width}
                    color={colors.productLight900}
                    backgroundColor={colors.white}
                    logoBackgroundColor={logoBackgroundColor}
                    accessibilityLabel={url}
                />
            </View>
            {!!title && (
                <Text
                    family="TLV_NEW_KANSAS_MEDIUM"
                    fontSize={variables.fontSizeXLarge}
                    numberOfLines={2}
                    style={[styles.mt4, styles.textAlignCenter, {lineHeight: variables.lineHeightXLarge}]}
                >
                    {formatPhoneNumber(title)}
                </Text>
            )}
            {!!subtitle && (
                <Text
                    fontSize={variables.fontSizeLabel}
                    color={theme.textSupporting}
                    numberOfLines={2}
                    style={[styles.mt1, styles.textAlignCenter]}
                >
                    {formatPhoneNumber(subtitle)}
                </Text>
            )}
        </View>
    );
}
