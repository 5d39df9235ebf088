import qrcode from 'qrcode-generator';
import {useImperativeHandle, useRef} from 'react';
import type {Ref} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {drawQRPicture} from '@src/libs/files/drawQRPicture';
import {Image} from './Image';
import {ImageSVG} from './ImageSVG';
import {View} from '@src/components/controls/View';

export interface QRCodeHandle {
    /** The code as a PNG picture, at a size that can be printed. */
    toDataURL: () => Promise<string>;
}

export interface QRCodeProps {
    /** The text that the code holds. */
    url: string;
    size?: number;
    /** A picture in the middle. */
    logo?: string;
    /** A vector picture in the middle. */
    svgLogo?: ImageAsset;
    svgLogoFillColor?: string;
    logoBackgroundColor?: string;
    /** Sizes of the logo and of the ground around it, as parts of the code's size. */
    logoRatio?: number;
    logoMarginRatio?: number;
    color?: string;
    backgroundColor?: string;
    accessibilityLabel?: string;
    getRef?: Ref<QRCodeHandle>;
}

/** One path for all dark squares, each as high and wide as one unit. A logo hides some: then the code repeats more. */
function drawModules(text: string, hasLogo: boolean) {
    const code = qrcode(0, hasLogo ? 'H' : 'M');
    code.addData(text, 'Byte');
    code.make();
    const count = code.getModuleCount();
    const indexes = Array.from({length: count}, (_, index) => index);
    const path = indexes.flatMap((row) => indexes.flatMap((column) => (code.isDark(row, column) ? `M${column} ${row}h1v1h-1z` : [])));
    return {count, path: path.join('')};
}

/** A text as a code that a phone can read. */
export function QRCode({
    url,
    size = 120,
    logo,
    svgLogo,
    svgLogoFillColor,
    logoBackgroundColor,
    logoRatio = CONST.QR.DEFAULT_LOGO_SIZE_RATIO,
    logoMarginRatio = CONST.QR.DEFAULT_LOGO_MARGIN_RATIO,
    color,
    backgroundColor,
    accessibilityLabel,
    getRef,
}: QRCodeProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const vectorLogo = useRef<SVGSVGElement>(null);
    const hasLogo = !!logo || !!svgLogo;
    const {count, path} = drawModules(url, hasLogo);
    const ground = backgroundColor ?? theme.appBG;
    const ink = color ?? theme.text;
    const logoGround = logoBackgroundColor ?? theme.appBG;
    const logoSize = size * logoRatio;
    const margin = size * logoMarginRatio;

    useImperativeHandle(getRef, () => ({
        toDataURL: () =>
            drawQRPicture({
                count,
                path,
                color: ink,
                backgroundColor: ground,
                logo: hasLogo
                    ? {picture: vectorLogo.current ?? logo, ratio: logoRatio, marginRatio: logoMarginRatio, ground: logoGround}
                    : undefined,
            }),
    }));

    return (
        <View role="img" accessibilityLabel={accessibilityLabel} style={{position: 'relative', width: size, height: size}}>
            <svg width={size} height={size} viewBox={`0 0 ${count} ${count}`} shapeRendering="crispEdges" aria-hidden>
                <rect width={count} height={count} fill={ground} />
                <path d={path} fill={ink} />
            </svg>
            {hasLogo && (
                <View
                    style={[
                        styles.pAbsolute,
                        {
                            top: (size - logoSize) / 2 - margin,
                            left: (size - logoSize) / 2 - margin,
                            padding: margin,
                            borderRadius: size,
                            backgroundColor: logoGround,
                        },
                    ]}
                >
                    {svgLogo ? (
                        <ImageSVG ref={vectorLogo} src={svgLogo} fill={svgLogoFillColor} width={logoSize} height={logoSize} />
                    ) : (
                        <Image source={logo} style={{width: logoSize, height: logoSize, borderRadius: size}} />
                    )}
                </View>
            )}
        </View>
    );
}
