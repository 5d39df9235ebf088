import {use, useEffect, useEffectEvent, useRef} from 'react';
import CONST from '@src/constants/CONST';
import {Modal} from '../Modal';
import type {ModalProps} from '../Modal';
import {View} from '@src/components/controls/View';
import {PopoverContext} from './PopoverContext';
import type {ElementRef} from './PopoverContext';

export interface PopoverProps extends Omit<ModalProps, 'type' | 'hasBackdrop'> {
    anchorRef?: ElementRef;
    /** The page around the popover can be used while it is open. */
    withoutOverlay?: boolean;
}

/** A small sheet at a fixed place of the window. Opening another one closes it. */
export function Popover({anchorRef, withoutOverlay = false, isVisible, onClose, children, ...props}: PopoverProps) {
    const {onOpen, popover} = use(PopoverContext);
    const content = useRef<HTMLDivElement>(null);
    const open = useEffectEvent((close: () => void) => onOpen({ref: content, anchorRef, close}));
    const requestClose = useEffectEvent(() => onClose());

    useEffect(() => {
        if (!isVisible) {
            return undefined;
        }
        let isOpen = true;
        const forget = open(() => {
            if (isOpen) {
                requestClose();
            }
        });
        return () => {
            isOpen = false;
            forget();
        };
    }, [isVisible]);

    // The provider sees clicks outside before the backdrop does
    const isWatched = popover?.ref === content;
    return (
        <Modal
            {...props}
            isVisible={isVisible}
            onClose={onClose}
            onBackdropPress={isWatched ? () => {} : props.onBackdropPress}
            type={CONST.MODAL.MODAL_TYPE.POPOVER}
            hasBackdrop={!withoutOverlay}
        >
            <View ref={content}>{children}</View>
        </Modal>
    );
}
