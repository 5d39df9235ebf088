/*
 * Draws one `svg` in which the children are not painted themselves but cut holes through which a
 * single full-size rectangle shows. That rectangle carries a gradient from ground to light and
 * back, shifted without end while `animate` is on. One sweep therefore runs across all the shapes
 * together.
 */
import {useId} from 'react';
import type {ReactNode, SVGProps} from 'react';
import {useTheme} from '@src/hooks/theme/useTheme';
import {motion, toCSS} from '@src/styles';
import type {StyleProp} from '@src/styles';

interface SkeletonViewContentLoaderProps extends Omit<SVGProps<SVGSVGElement>, 'style' | 'speed'> {
    /** The shapes of what comes: `rect` and `circle` elements. */
    children: ReactNode;
    backgroundColor?: string;
    foregroundColor?: string;
    /**
     * False paints the shapes in the plain ground colour.
     */
    animate?: boolean;
    /** Seconds that the light takes to cross the shapes. */
    speed?: number;
    style?: StyleProp;
}

/** The shapes of content that is still on its way, with a light that passes over them. */
export function SkeletonViewContentLoader({
    children,
    backgroundColor,
    foregroundColor,
    animate = true,
    speed = motion.skeletonSweep / 1000,
    width = '100%',
    style,
    ...props
}: SkeletonViewContentLoaderProps) {
    const theme = useTheme();
    // References such as `url(#...)` are looked up in the whole document, so skeletons sharing an
    // id would take on each other's shapes.
    const id = useId();
    const ground = backgroundColor ?? theme.skeletonLHNIn;
    const light = foregroundColor ?? theme.skeletonLHNOut;
    // Gradient offsets are fractions of the rectangle's width. Shifted by -1 or by 1 the light
    // lies wholly outside, and the ground colour fills the rest, so the loop restarts without a
    // visible jump.
    return (
        <svg {...props} aria-hidden width={width} style={toCSS([{display: 'block', flexShrink: 0}, style])}>
            <defs>
                <clipPath id={`${id}-shapes`}>{children}</clipPath>
                <linearGradient id={`${id}-light`}>
                    <stop offset="0" stopColor={ground} />
                    <stop offset="0.5" stopColor={light} />
                    <stop offset="1" stopColor={ground} />
                    {animate && (
                        <animateTransform
                            attributeName="gradientTransform"
                            type="translate"
                            from="-1"
                            to="1"
                            dur={`${speed}s`}
                            repeatCount="indefinite"
                        />
                    )}
                </linearGradient>
            </defs>
            <rect width="100%" height="100%" clipPath={`url(#${id}-shapes)`} fill={animate ? `url(#${id}-light)` : ground} />
        </svg>
    );
}
