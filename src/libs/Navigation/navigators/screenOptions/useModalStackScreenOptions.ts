/*
 * Gives each screen of a pane's inner stack its options, choosing the card's look by whether its
 * route is listed as wide.
 */
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWideRHPContext} from '@src/hooks/layout/WideRHPContext';
import {forHorizontalSlide} from './interpolators';
import type {CardStyleInterpolator, StackOptions} from '../types';

/** The options of a screen inside a stack of the right-hand pane. */
export function useModalStackScreenOptions() {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {wideRHPRouteKeys} = useWideRHPContext();

    // Keeps the slide and its clipping container, then lays the wide pane's styles over the card.
    // They are spread last, so they win wherever both set the same property.
    const forWidePane: CardStyleInterpolator = (props) => {
        const slide = forHorizontalSlide(props);
        return {...slide, cardStyle: {...slide.cardStyle, ...styles.wideRHPExtendedCardInterpolatorStyles}};
    };
    // The options depend on the route's key, so this is a function to be called for each route. A
    // listed route on a small window still gets the plain slide.
    return ({route}: {route: {key: string}}): StackOptions => ({
        keyboardHandlingEnabled: true,
        headerShown: false,
        animationTypeForReplace: 'pop',
        cardStyle: styles.navigationScreenCardStyle,
        cardStyleInterpolator: wideRHPRouteKeys.includes(route.key) && !isSmallScreenWidth ? forWidePane : forHorizontalSlide,
    });
}
