/*
 * Draws what lies behind a modal's box in two nested parts: an outer one that spans the window and
 * decides about presses, and an inner AnimatedView that fades. The prop isBackdropVisible drives
 * only the inner part, which removes itself after its leaving fade. The outer part stays until
 * AnimatedModal stops drawing it, once its box reports that it has closed.
 */
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {AnimatedView} from './AnimatedView';
import {getModalInAnimation, getModalOutAnimation} from './animations';

export interface BackdropProps {
    style?: StyleProp;
    /** Drawn in place of the dimmed layer; it takes no presses. */
    customBackdrop?: ReactNode;
    onBackdropPress?: () => void;
    animationInTiming?: number;
    animationOutTiming?: number;
    isBackdropVisible: boolean;
    /** Strength of the dimmed layer; one of 0 comes and goes at once. */
    backdropOpacity?: number;
}

const hiddenFromSelection = {[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true};

/** The dimmed layer behind a modal. A press on it asks the modal to close. */
export function Backdrop({
    style,
    customBackdrop,
    onBackdropPress,
    animationInTiming = CONST.MODAL.ANIMATION_TIMING.DEFAULT_IN,
    animationOutTiming = CONST.MODAL.ANIMATION_TIMING.DEFAULT_OUT,
    isBackdropVisible,
    backdropOpacity = variables.overlayOpacity,
}: BackdropProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Without a keyframe AnimatedView uses a duration of 0, whatever timings it gets: with an
    // opacity of 0 and a timing of 300, the layer goes after a timer of 0, not 300.
    const layer = (
        <AnimatedView
            isShown={isBackdropVisible}
            entering={backdropOpacity ? getModalInAnimation('fadeIn') : undefined}
            leaving={backdropOpacity ? getModalOutAnimation('fadeOut') : undefined}
            enteringDuration={animationInTiming}
            leavingDuration={animationOutTiming}
            style={[styles.modalBackdrop, {opacity: backdropOpacity}, style]}
        >
            {customBackdrop}
        </AnimatedView>
    );
    const wholeWindow = [styles.pAbsolute, {inset: 0}, styles.userSelectNone];
    // The prop onBackdropPress goes unused in this branch, so a modal with a custom backdrop needs
    // another way to close.
    if (customBackdrop) {
        return (
            <View dataSet={hiddenFromSelection} pointerEvents="none" style={wholeWindow}>
                {layer}
            </View>
        );
    }
    // The press handler outlives the fade; BaseModal ignores presses that come once isVisible is
    // false.
    return (
        <PressableWithoutFeedback
            accessible
            accessibilityLabel={translate('modal.backdropLabel')}
            dataSet={{...hiddenFromSelection, veil: true}}
            // Keys close a modal with Escape
            tabIndex={-1}
            onPress={onBackdropPress}
            style={[...wholeWindow, styles.cursorDefault]}
        >
            {layer}
        </PressableWithoutFeedback>
    );
}
