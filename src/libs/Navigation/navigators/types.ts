import type {NavigationHelpers, ParamListBase, StackNavigationState} from '@react-navigation/core';
import type {ReactNode} from 'react';
import type {Style} from '@src/styles';

/** How a screen comes in; it leaves the same way. */
export const Animations = {
    SLIDE_FROM_LEFT: 'slide_from_left',
    SLIDE_FROM_RIGHT: 'slide_from_right',
    SLIDE_FROM_BOTTOM: 'slide_from_bottom',
    FADE: 'fade',
    NONE: 'none',
} as const;

/** What a screen does to those under it: a transparent one leaves them in sight. */
export const Presentation = {
    CARD: 'card',
    MODAL: 'modal',
    TRANSPARENT_MODAL: 'transparentModal',
} as const;

export type TransitionProps = {
    /** 0 while the card is away, 1 when it stands. */
    progress: number;
    /** -1 where the interface runs from right to left. */
    inverted: 1 | -1;
    layouts: {screen: {width: number; height: number}};
};

export type CardStyles = {cardStyle?: Style; containerStyle?: Style; overlayStyle?: Style; shadowStyle?: Style};

/** The look of a card at one moment of its transition. The card moves between the looks at 0 and at 1. */
export type CardStyleInterpolator = (props: TransitionProps) => CardStyles;

export type StackOptions = {
    headerShown?: false;
    keyboardHandlingEnabled?: boolean;
    gestureDirection?: 'horizontal';
    animation?: (typeof Animations)[keyof typeof Animations];
    /** Whether a screen that replaces another comes in over it, or the other one leaves. */
    animationTypeForReplace?: 'push' | 'pop';
    presentation?: (typeof Presentation)[keyof typeof Presentation];
    cardStyle?: Style;
    cardStyleInterpolator?: CardStyleInterpolator;
    /** Draws a veil over what lies under the card; a press on it goes back. */
    cardOverlayEnabled?: boolean;
};

export type StackEvents = {
    transitionStart: {data: {closing: boolean}};
    transitionEnd: {data: {closing: boolean}};
};

export type StackState = StackNavigationState<ParamListBase>;
export type StackNavigation = NavigationHelpers<ParamListBase, StackEvents>;

/** One screen as the stack draws it. */
export type Scene = {
    key: string;
    name: string;
    options: StackOptions;
    element: ReactNode;
};
