import {motion, variables} from '@src/styles';
import {parseStyleFromFunction} from '@src/styles/utils/layout';
import {BasePressable} from './BasePressable';
import type {BasePressableProps} from './BasePressable';

export interface PressableWithDimmingProps extends BasePressableProps {
    /** Opacity while hovered; 1 for none. */
    hoverDimmingValue?: number;
    /** Opacity while pressed; 1 for none. */
    pressDimmingValue?: number;
    dimAnimationDuration?: number;
    /** The page's drawing blends a dimmed element as one picture anyway. */
    needsOffscreenAlphaCompositing?: boolean;
    shouldBlendOpacity?: boolean;
}

/** A pressable whose content grows paler while it is pressed. */
export function PressableWithDimming({
    hoverDimmingValue = variables.hoverDimValue,
    pressDimmingValue = variables.pressDimValue,
    dimAnimationDuration = motion.hover,
    needsOffscreenAlphaCompositing: _needsOffscreenAlphaCompositing,
    shouldBlendOpacity: _shouldBlendOpacity,
    style,
    ...props
}: PressableWithDimmingProps) {
    return (
        <BasePressable
            {...props}
            style={(state) => {
                const dimming = (state.pressed && pressDimmingValue) || (state.hovered && hoverDimmingValue) || 1;
                return [
                    {transition: `opacity ${dimAnimationDuration}ms, background-color ${motion.hover}ms`},
                    parseStyleFromFunction(style, state),
                    dimming !== 1 && {opacity: dimming},
                ];
            }}
        />
    );
}
