/*
 * Loads one of two background pictures and fades it in behind the sign-in page. The effect fetches
 * the address and puts it into state, which switches both the image and the opacity. A failed load
 * is only logged, and the layer stays transparent.
 */
import {useEffect, useState} from 'react';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {isAnonymousUser} from '@src/libs/actions/people/Session';
import Log from '@src/libs/diagnostics/Log';

/**
 * Each import stands in its own branch, so only the picture for the current width is fetched.
 */
const loadPicture = async (isSmallScreen: boolean) =>
    (isSmallScreen ? await import('./background-narrow.svg?url') : await import('./background-wide.svg?url')).default;

/** The quiet pattern behind the picture. It fades in when it is there; nobody waits for it. */
export function BackgroundImage({width, isSmallScreen = false}: {width: number; isSmallScreen?: boolean}) {
    const [picture, setPicture] = useState<string>();

    useEffect(() => {
        let isGone = false;
        const load = () => {
            loadPicture(isSmallScreen)
                .then((address) => !isGone && setPicture(address))
                .catch((error: unknown) => Log.warn('The background of the sign-in page did not load', {error: String(error)}));
        };
        // For an anonymous user the load waits until the browser is idle; for others it starts at
        // once.
        const wait = isAnonymousUser() ? window.requestIdleCallback(load) : undefined;
        if (wait === undefined) {
            load();
        }
        // An import cannot be called back, so the flag makes a late answer be ignored. This also
        // keeps the narrow picture from replacing the wide one after isSmallScreen has changed.
        return () => {
            isGone = true;
            if (wait !== undefined) {
                window.cancelIdleCallback(wait);
            }
        };
    }, [isSmallScreen]);

    return (
        <View
            aria-hidden
            style={{
                position: 'absolute',
                top: 0,
                bottom: 0,
                left: 0,
                width,
                opacity: picture ? 1 : 0,
                transition: `opacity ${CONST.BACKGROUND_IMAGE_TRANSITION_DURATION}ms`,
                backgroundImage: picture && `url("${picture}")`,
            }}
        />
    );
}
