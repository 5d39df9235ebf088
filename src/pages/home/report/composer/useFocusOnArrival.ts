/*
 * Registers the field with the shared focus manager and focuses it, once on mount if the screen is
 * already in front and again at each navigation focus event. On touch screens, or while a modal is
 * open, it registers the field but leaves the focus alone. Leaving undoes the registration.
 */
import {useNavigation} from '@react-navigation/core';
import {use, useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {isFocusReturning} from '@src/components/layers/FocusTrap/returnTarget';
import {LastFocusContext} from '@src/hooks/focus/LastFocusContext';
import {areAllModalsHidden} from '@src/libs/actions/interface/ModalActions';
import {focusComposerWithDelay} from '@src/libs/focus/composerFocus';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';

/** Makes a field the composer of the screen in front, and gives it the focus each time that screen comes up. */
export function useFocusOnArrival(input: RefObject<TextInputElement | null>) {
    const navigation = useNavigation();
    const lastFocus = use(LastFocusContext);
    const takeFocus = useEffectEvent((isTakenElsewhere = false) => {
        const element = input.current;
        ComposerFocusManager.composerRef.current = element;
        ComposerFocusManager.onComposerFocus(() => void focusComposerWithDelay(element)(true));
        if (!canUseTouchScreen() && areAllModalsHidden()) {
            // Whoever has opened something by key goes on from there
            const place = lastFocus.current?.isByKey ? lastFocus.current.find() : undefined;
            // A place last used by key comes first. Without one, the composer gets the focus,
            // unless it is returning elsewhere, in which case nothing is focused here.
            (place ?? (isTakenElsewhere ? undefined : element))?.focus({preventScroll: true});
        }
    });
    useEffect(() => {
        // Kept for the cleanup, because React has already emptied the ref by the time an unmount
        // runs it.
        const element = input.current;
        if (navigation.isFocused()) {
            takeFocus();
        }
        const stop = navigation.addListener('focus', () => takeFocus(isFocusReturning({isByKey: true})));
        return () => {
            stop();
            // Another composer may have registered meanwhile, and its entry must survive this
            // cleanup.
            if (ComposerFocusManager.composerRef.current === element) {
                ComposerFocusManager.composerRef.current = null;
                ComposerFocusManager.clear();
            }
        };
    }, [navigation, input]);
}
