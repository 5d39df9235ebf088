import {useNavigation} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef} from 'react';
import type {RefObject} from 'react';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {areAllModalsHidden} from '@src/libs/actions/interface/ModalActions';
import {focusComposerWithDelay} from '@src/libs/focus/composerFocus';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';

/** Makes a field the composer of the screen in front, and gives it the focus each time that screen comes up. */
export function useFocusOnArrival(input: RefObject<TextInputElement | null>) {
    const navigation = useNavigation();
    /** What was opened by key among the messages; from there the user reads on. */
    const readingPlace = useRef<HTMLElement>(null);
    const takeFocus = useEffectEvent(() => {
        const element = input.current;
        ComposerFocusManager.composerRef.current = element;
        ComposerFocusManager.onComposerFocus(() => void focusComposerWithDelay(element)(true));
        if (!canUseTouchScreen() && areAllModalsHidden()) {
            (readingPlace.current?.isConnected ? readingPlace.current : element)?.focus({preventScroll: true});
        }
    });
    useEffect(() => {
        const element = input.current;
        if (navigation.isFocused()) {
            takeFocus();
        }
        const stop = navigation.addListener('focus', () => takeFocus());
        const stopLeaving = navigation.addListener('blur', () => {
            readingPlace.current = document.querySelector<HTMLElement>('[data-testid="report-actions-list"] :focus-visible');
        });
        return () => {
            stop();
            stopLeaving();
            if (ComposerFocusManager.composerRef.current === element) {
                ComposerFocusManager.composerRef.current = null;
                ComposerFocusManager.clear();
            }
        };
    }, [navigation, input]);
}
