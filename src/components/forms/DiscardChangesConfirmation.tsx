import {useNavigation} from '@react-navigation/core';
import type {NavigationAction} from '@react-navigation/core';
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {isField} from '@src/libs/focus/focusedElement';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';

interface DiscardChangesConfirmationProps {
    /** Asked anew whenever the screen is about to be left. */
    getHasUnsavedChanges: () => boolean;
    /** Called when the dialog is gone. */
    onCancel?: () => void;
}

interface LeaveEvent {
    data: {action: NavigationAction};
    preventDefault: () => void;
}

/** Keeps a screen with unsaved changes open until the user agrees to lose them. Stands inside that screen. */
export function DiscardChangesConfirmation({getHasUnsavedChanges, onCancel}: DiscardChangesConfirmationProps) {
    const navigation = useNavigation();
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const blockedAction = useRef<NavigationAction>(null);

    const ask = useEffectEvent((event: LeaveEvent) => {
        if (getHasUnsavedChanges()) {
            event.preventDefault();
            blockedAction.current = event.data.action;
            setIsVisible(true);
        }
    });
    // Ended while another screen covers this one, where nobody would see the question
    useLayoutEffect(() => navigation.addListener('beforeRemove', (event) => ask(event)), [navigation]);

    // What was pressed to leave has the focus by now
    const lastField = useRef<HTMLElement>(null);
    useEffect(() => {
        const remember = ({target}: FocusEvent) => {
            lastField.current = isField(target) ? target : lastField.current;
        };
        document.addEventListener('focusout', remember);
        return () => document.removeEventListener('focusout', remember);
    }, []);

    return (
        <ConfirmModal
            isVisible={isVisible}
            danger
            title={translate('discardChangesConfirmation.title')}
            prompt={translate('discardChangesConfirmation.body')}
            confirmText={translate('discardChangesConfirmation.confirmText')}
            cancelText={translate('common.cancel')}
            shouldIgnoreBackHandlerDuringTransition
            onConfirm={() => setIsVisible(false)}
            onCancel={() => {
                blockedAction.current = null;
                setIsVisible(false);
            }}
            onModalHide={() => {
                onCancel?.();
                // The container has already asked this screen: the same action passes now
                if (blockedAction.current) {
                    navigationRef.dispatch(blockedAction.current);
                    blockedAction.current = null;
                } else if (lastField.current?.isConnected) {
                    lastField.current.focus({preventScroll: true});
                }
            }}
        />
    );
}
