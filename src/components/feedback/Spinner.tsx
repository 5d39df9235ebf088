/*
 * Draws a ring as a `span` whose shape and motion come from the `spinner` class, while size and
 * colour are set inline. The caller's `style` comes last in the list.
 */
import {toCSS, variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {useTheme} from '@src/hooks/theme/useTheme';

export interface SpinnerProps {
    /** Width and height in pixels. */
    size?: number;
    /**
     * Falls back to the theme's spinner colour.
     */
    color?: string;
    style?: StyleProp;
    testID?: string;
    /**
     * Without it the ring is hidden from screen readers.
     */
    accessibilityLabel?: string;
}

/** The turning ring of everything that is under way. */
export function Spinner({size = variables.iconSizeNormal, color, style, testID, accessibilityLabel}: SpinnerProps) {
    const theme = useTheme();
    // The line grows with the ring: a size of 40 gives a border of 5.
    return (
        <span
            className="spinner"
            role="progressbar"
            aria-label={accessibilityLabel}
            aria-hidden={!accessibilityLabel}
            data-testid={testID}
            style={toCSS([{display: 'block', width: size, height: size, borderWidth: size / 8, color: color ?? theme.spinner}, style])}
        />
    );
}
