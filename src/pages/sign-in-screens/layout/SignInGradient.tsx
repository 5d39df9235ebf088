import {useId} from 'react';
import {colors} from '@src/styles';

interface SignInGradientProps {
    /** Runs from left to right beside the form, from top to bottom under it. */
    direction: 'right' | 'down';
}

/** Lets the background come out of the dark at the side of the form. */
export function SignInGradient({direction}: SignInGradientProps) {
    const id = useId();
    const end = direction === 'right' ? {x2: 540, y2: 0} : {x2: 0, y2: 540};
    return (
        <svg
            aria-hidden
            viewBox="0 0 540 540"
            preserveAspectRatio="none"
            width="100%"
            height="100%"
            style={{position: 'absolute', inset: 0, pointerEvents: 'none'}}
        >
            <linearGradient id={id} gradientUnits="userSpaceOnUse" x1="0" y1="0" {...end}>
                <stop stopColor={colors.productDark200} />
                <stop offset="1" stopColor={colors.green800} stopOpacity="0" />
            </linearGradient>
            <rect width="540" height="540" fill={`url(#${id})`} />
        </svg>
    );
}
