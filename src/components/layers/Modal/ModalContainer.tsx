/*
 * Translates the names of a modal's animations into the keyframes and times that AnimatedView
 * plays, and passes the remaining props through. The way in is sampled from a style function, the
 * way out comes from a ready keyframe. The end of each is reported through the open and close
 * callbacks.
 */
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {motion, toCSS} from '@src/styles';
import {AnimatedView} from './AnimatedView';
import type {AnimatedViewProps} from './AnimatedView';
import {getModalInAnimationStyle, getModalOutAnimation} from './animations';
import type {ModalAnimationIn, ModalAnimationOut, ModalKeyframe} from './animations';
import type {ModalType} from './types';

/**
 * The omitted props are the ones that the container works out itself.
 */
export interface ModalContainerProps extends Omit<
    AnimatedViewProps,
    'entering' | 'leaving' | 'enteringDuration' | 'leavingDuration' | 'onEntered' | 'onLeft'
> {
    animationIn: ModalAnimationIn;
    animationOut: ModalAnimationOut;
    animationInTiming?: number;
    animationOutTiming?: number;
    /** Called when the box has come in. */
    onOpenCallBack?: () => void;
    /** Called when the box has gone. */
    onCloseCallBack?: () => void;
    type?: ModalType;
}

/**
 * Samples the style at progress 0 and 1: slideInRight gives translateX(100%) to translateX(0%),
 * and fadeIn gives opacity 0 to 1. A style without a transform counts as a fade.
 */
function getEntering(name: ModalAnimationIn): ModalKeyframe {
    const getStyle = getModalInAnimationStyle(name);
    const {opacity, transform} = toCSS(getStyle(0)) ?? {};
    const end = toCSS(getStyle(1)) ?? {};
    return transform === undefined
        ? {from: {opacity: Number(opacity)}, to: {opacity: Number(end.opacity), easing: motion.easing}}
        : {from: {transform}, to: {transform: end.transform, easing: motion.easing}};
}

/** The keyframe of a fade starts at the strength of the veil; a box starts to fade at full strength. */
function getLeaving(name: ModalAnimationOut): ModalKeyframe {
    // Only the start is replaced; the end at opacity 0 and the easing stay.
    const keyframe = getModalOutAnimation(name);
    return name === 'fadeOut' ? {...keyframe, from: {opacity: 1}} : keyframe;
}

/** The box that moves in with a modal's content. */
export function ModalContainer({
    animationIn,
    animationOut,
    animationInTiming = CONST.MODAL.ANIMATION_TIMING.DEFAULT_IN,
    animationOutTiming = CONST.MODAL.ANIMATION_TIMING.DEFAULT_OUT,
    onOpenCallBack,
    onCloseCallBack,
    type,
    style,
    ...props
}: ModalContainerProps) {
    const styles = useThemeStyles();
    // Docked and popover boxes keep the width of their own style. A missing type counts as full
    // width.
    const isFullWidth = type !== CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED && type !== CONST.MODAL.MODAL_TYPE.POPOVER;
    return (
        <AnimatedView
            {...props}
            entering={getEntering(animationIn)}
            leaving={getLeaving(animationOut)}
            enteringDuration={animationInTiming}
            leavingDuration={animationOutTiming}
            onEntered={onOpenCallBack}
            onLeft={onCloseCallBack}
            style={[style, isFullWidth && styles.modalAnimatedContainer, {zIndex: 1}]}
        />
    );
}
