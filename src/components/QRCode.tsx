import qrcode from 'qrcode-generator';
import {useTheme} from '@src/hooks/useTheme';
import {View} from './View';

export interface QRCodeProps {
    /** The text that the code holds. */
    url: string;
    size?: number;
    color?: string;
    backgroundColor?: string;
    accessibilityLabel?: string;
}

/** One path for all dark squares, each as high and wide as one unit. */
function drawModules(text: string) {
    const code = qrcode(0, 'M');
    code.addData(text, 'Byte');
    code.make();
    const count = code.getModuleCount();
    const indexes = Array.from({length: count}, (_, index) => index);
    const path = indexes.flatMap((row) => indexes.flatMap((column) => (code.isDark(row, column) ? `M${column} ${row}h1v1h-1z` : [])));
    return {count, path: path.join('')};
}

/** A text as a code that a phone can read. */
export function QRCode({url, size = 120, color, backgroundColor, accessibilityLabel}: QRCodeProps) {
    const theme = useTheme();
    const {count, path} = drawModules(url);
    return (
        <View role="img" accessibilityLabel={accessibilityLabel} style={{width: size, height: size}}>
            <svg width={size} height={size} viewBox={`0 0 ${count} ${count}`} shapeRendering="crispEdges" aria-hidden>
                <rect width={count} height={count} fill={backgroundColor ?? theme.appBG} />
                <path d={path} fill={color ?? theme.text} />
            </svg>
        </View>
    );
}
