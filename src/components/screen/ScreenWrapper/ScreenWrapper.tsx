/*
 * Frames a screen with its background, safe area paddings, focus trap and offline indicators. The
 * content comes first, then the indicators, then bottomContent. The layout hook decides which kind
 * of indicator may show, and the paddings are shared out so that the foot isn't padded twice.
 * useEntryTransition watches the outer element, and its result reaches the content both as an
 * argument to a children function and through ScreenWrapperStatusContext.
 */
import {NavigationRouteContext} from '@react-navigation/core';
import {use, useRef} from 'react';
import type {ReactNode, Ref} from 'react';
import {ModalContext} from '@src/hooks/layout/ModalContext';
import {SafeAreaPaddingContext} from '@src/hooks/layout/SafeAreaPaddingContext';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useStyledSafeAreaInsets} from '@src/hooks/layout/useStyledSafeAreaInsets';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {FocusTrapForScreen} from '@src/components/layers/FocusTrap';
import type {FocusTrapForScreenProps} from '@src/components/layers/FocusTrap';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {View} from '@src/components/controls/View';
import {ScreenWrapperOfflineIndicators} from './ScreenWrapperOfflineIndicators';
import type {ScreenWrapperOfflineIndicatorsProps} from './ScreenWrapperOfflineIndicators';
import {useEntryTransition} from './useEntryTransition';

export interface ScreenWrapperChildrenProps {
    insets: ReturnType<typeof useStyledSafeAreaInsets>['insets'];
    /** What the content has to keep free at its foot. */
    safeAreaPaddingBottomStyle: {paddingBottom: number};
    /**
     * False while the screen is still moving in, then true. Content can wait for it before doing
     * work that would disturb the movement.
     */
    didScreenTransitionEnd: boolean;
}

/** What screens say for telephones, whose keyboards and pickers cover the content. A desktop window has none of these. */
interface TelephoneProps {
    shouldKeyboardOffsetBottomSafeAreaPadding?: boolean;
    shouldEnableKeyboardAvoidingView?: boolean;
    shouldEnableMaxHeight?: boolean;
    shouldEnableMinHeight?: boolean;
    shouldEnablePickerAvoiding?: boolean;
    shouldDismissKeyboardBeforeClose?: boolean;
}

/**
 * These go on to the indicators, but the two shouldShow switches are first combined with the
 * layout.
 */
type IndicatorProps = Pick<
    ScreenWrapperOfflineIndicatorsProps,
    | 'offlineIndicatorStyle'
    | 'shouldShowOfflineIndicator'
    | 'shouldShowOfflineIndicatorInWideScreen'
    | 'shouldMobileOfflineIndicatorStickToBottom'
    | 'isOfflineIndicatorTranslucent'
>;

export interface ScreenWrapperProps extends IndicatorProps, TelephoneProps {
    /**
     * A function is called on each render with the insets and the transition state; nodes are
     * drawn as they are.
     */
    children: ReactNode | ((screen: ScreenWrapperChildrenProps) => ReactNode);
    /** Stands below the content, such as the tab bar of a narrow window. */
    bottomContent?: ReactNode;
    /**
     * Applied last to the outer box, so it can override the background and the top padding.
     */
    style?: StyleProp;
    testID?: string;
    includePaddingTop?: boolean;
    /**
     * Has no effect while the content runs edge to edge, which then takes care of its own foot.
     */
    includeSafeAreaPaddingBottom?: boolean;
    /** The content runs to the foot of the window and keeps clear of its unsafe edge, and of the offline line, by itself. */
    enableEdgeToEdgeBottomSafeAreaPadding?: boolean;
    /**
     * Takes the bottom padding away from the offline indicators, and not from the content.
     */
    disableOfflineIndicatorSafeAreaPadding?: boolean;
    /** Called once, when the screen has come to rest: the moment to put the caret into a field. */
    onEntryTransitionEnd?: () => void;
    focusTrapSettings?: FocusTrapForScreenProps['focusTrapSettings'];
    forwardedFSClass?: string;
    ref?: Ref<HTMLDivElement>;
}

/** The frame that every screen stands in. */
export function ScreenWrapper({
    children,
    bottomContent,
    style,
    testID,
    includePaddingTop = true,
    includeSafeAreaPaddingBottom = true,
    enableEdgeToEdgeBottomSafeAreaPadding = false,
    disableOfflineIndicatorSafeAreaPadding = false,
    shouldShowOfflineIndicator = true,
    shouldShowOfflineIndicatorInWideScreen = false,
    shouldMobileOfflineIndicatorStickToBottom = enableEdgeToEdgeBottomSafeAreaPadding,
    offlineIndicatorStyle,
    isOfflineIndicatorTranslucent,
    onEntryTransitionEnd,
    focusTrapSettings,
    forwardedFSClass,
    ref,
}: ScreenWrapperProps) {
    // Unless given, shouldMobileOfflineIndicatorStickToBottom follows
    // enableEdgeToEdgeBottomSafeAreaPadding, so the latter has to stay before it in the parameter
    // list.
    const styles = useThemeStyles();
    // The frame needs the element for itself, to watch the transition. It is merged with the
    // caller's ref below, so both receive it.
    const element = useRef<HTMLDivElement>(null);
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {paddingTop, paddingBottom, insets, safeAreaPaddingBottomStyle} = useStyledSafeAreaInsets();
    const didScreenTransitionEnd = useEntryTransition(element, onEntryTransitionEnd);
    // Without a route, as when a test draws the frame outside a navigator, there is no focus trap.
    const route = use(NavigationRouteContext);
    const {activeModalType} = use(ModalContext);
    // A modal keeps the focus by itself
    const isTrapped = !!route && !activeModalType;

    // True by default. Edge to edge makes it false even if the padding is asked for, and the duty
    // to keep the foot free passes to the content and the indicators.
    const isBottomPadded = includeSafeAreaPaddingBottom && !enableEdgeToEdgeBottomSafeAreaPadding;
    // Lets what stands inside know which edges the frame has dealt with, so that it needn't pad
    // them again.
    const status = {didScreenTransitionEnd, isSafeAreaTopPaddingApplied: includePaddingTop, isSafeAreaBottomPaddingApplied: isBottomPadded};
    // With bottomContent the padding is left out, because the content no longer touches the foot
    // and would show a gap above what stands there.
    const content = (
        <View style={[styles.flex1, isBottomPadded && !bottomContent && {paddingBottom}]}>
            {typeof children === 'function' ? children({insets, safeAreaPaddingBottomStyle, didScreenTransitionEnd}) : children}
        </View>
    );

    // The two indicator switches exclude each other: with the defaults a narrow layout gives true
    // and false, a wide one false and false until the wide indicator is asked for. The indicators
    // get bottom padding only if the content's box didn't claim it. They also receive
    // bottomContent as extraContent, although it is drawn separately after them, so a change to
    // one use should consider the other.
    return (
        <View
            ref={mergeRefs(element, ref)}
            testID={testID}
            fsClass={forwardedFSClass}
            style={[styles.flex1, styles.appBG, includePaddingTop && {paddingTop}, style]}
        >
            <ScreenWrapperStatusContext value={status}>
                <SafeAreaPaddingContext value={{addSafeAreaPadding: shouldMobileOfflineIndicatorStickToBottom}}>
                    {isTrapped ? <FocusTrapForScreen focusTrapSettings={focusTrapSettings}>{content}</FocusTrapForScreen> : content}
                </SafeAreaPaddingContext>
                <ScreenWrapperOfflineIndicators
                    offlineIndicatorStyle={offlineIndicatorStyle}
                    shouldShowOfflineIndicator={shouldShowOfflineIndicator && shouldUseNarrowLayout}
                    shouldShowOfflineIndicatorInWideScreen={shouldShowOfflineIndicatorInWideScreen && !shouldUseNarrowLayout}
                    shouldMobileOfflineIndicatorStickToBottom={shouldMobileOfflineIndicatorStickToBottom}
                    isOfflineIndicatorTranslucent={isOfflineIndicatorTranslucent}
                    extraContent={bottomContent}
                    addBottomSafeAreaPadding={!disableOfflineIndicatorSafeAreaPadding && !isBottomPadded}
                />
                {bottomContent}
            </ScreenWrapperStatusContext>
        </View>
    );
}
