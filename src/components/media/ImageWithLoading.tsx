/*
 * Follows a picture from `loading` to `loaded` or `failed`, and lays a spinner or an offline note
 * over it if that takes long. The hook owns the state and returns a key and two handlers, which
 * its user must put on the image element; without them the state stays at `loading`. A retry, by
 * call or when the network returns, leads from `failed` back to `loading`.
 */
import {useEffect, useState} from 'react';
import type {SyntheticEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {AttachmentOfflineIndicator} from './AttachmentOfflineIndicator';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {Image} from './Image';
import type {ImageProps} from './Image';
import {View} from '@src/components/controls/View';

/** Pictures that come sooner than this need no spinner. */
const DELAY = 200;

interface ImageLoadingOptions {
    onLoad?: (event: SyntheticEvent<HTMLImageElement>) => void;
    onError?: (event: SyntheticEvent<HTMLImageElement>) => void;
}

/** Follows how a picture loads; `isSlow` says that the user ought to be told. */
export function useImageLoading({onLoad, onError}: ImageLoadingOptions) {
    const {isOffline} = useNetwork();
    const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
    const [isLate, setIsLate] = useState(false);
    // Serves as the key of the image: going from 0 to 1 makes React drop the failed element and
    // create a new one, which asks for the picture again.
    const [attempt, setAttempt] = useState(0);
    // Does nothing unless the picture has failed, so a reconnect leaves loaded pictures and those
    // under way alone.
    const retry = () => {
        if (state === 'failed') {
            setState('loading');
            setAttempt((count) => count + 1);
        }
    };
    useNetwork({onReconnect: retry});
    // Runs once for the mounted component, not for each attempt. A picture that loads after 150 ms
    // never counts as slow, while a retry after the delay counts as slow at once.
    useEffect(() => {
        const timer = window.setTimeout(() => setIsLate(true), DELAY);
        return () => window.clearTimeout(timer);
    }, []);
    return {
        isLoaded: state === 'loaded',
        /** What the browser draws in place of a lost picture is not for people. */
        isBroken: state === 'failed',
        /** Offline a picture is not lost: it comes with the connection. */
        hasFailed: state === 'failed' && !isOffline,
        isSlow: isLate && (state === 'loading' || (state === 'failed' && isOffline)),
        retry,
        imageProps: {
            key: attempt,
            onLoad: (event: SyntheticEvent<HTMLImageElement>) => {
                setState('loaded');
                onLoad?.(event);
            },
            onError: (event: SyntheticEvent<HTMLImageElement>) => {
                setState('failed');
                onError?.(event);
            },
        },
    };
}

/**
 * The two handlers are taken from the loading options, because they go through the hook and not
 * straight to the image.
 */
export interface ImageWithLoadingProps extends Omit<ImageProps, 'onLoad' | 'onError'>, ImageLoadingOptions {
    containerStyles?: StyleProp;
    shouldShowOfflineIndicator?: boolean;
    loadingIconSize?: (typeof CONST.ACTIVITY_INDICATOR_SIZE)[keyof typeof CONST.ACTIVITY_INDICATOR_SIZE];
    loadingIndicatorStyles?: StyleProp;
}

/** A picture that says so when it takes its time. */
export function ImageWithLoading({
    onLoad,
    onError,
    containerStyles,
    shouldShowOfflineIndicator = true,
    loadingIconSize = CONST.ACTIVITY_INDICATOR_SIZE.SMALL,
    loadingIndicatorStyles,
    style,
    ...image
}: ImageWithLoadingProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    // `isBroken` hides a failed picture online and offline alike, but its box keeps its size.
    // There is no retry button here; a reconnect starts the next attempt.
    const {isSlow, isBroken, imageProps} = useImageLoading({onLoad, onError});
    const {key, ...handlers} = imageProps;
    return (
        <View style={[styles.w100, styles.h100, styles.pRelative, containerStyles]}>
            <Image key={key} {...image} {...handlers} style={[styles.w100, styles.h100, isBroken && {visibility: 'hidden'}, style]} />
            {isSlow && !isOffline && (
                <FullScreenLoadingIndicator iconSize={loadingIconSize} style={[{backgroundColor: 'transparent'}, loadingIndicatorStyles]} />
            )}
            {isSlow && shouldShowOfflineIndicator && <AttachmentOfflineIndicator isPreview />}
        </View>
    );
}
