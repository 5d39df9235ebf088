import type {CardStyleInterpolator} from '../types';

/** The card comes in from the right edge of what holds it. */
export const forHorizontalSlide: CardStyleInterpolator = ({progress, inverted}) => ({
    containerStyle: {overflow: 'hidden'},
    cardStyle: {transform: `translateX(${(1 - progress) * 100 * inverted}%)`},
});

export const forFade: CardStyleInterpolator = ({progress}) => ({cardStyle: {opacity: progress}});
