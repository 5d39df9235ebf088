import {useEffect, useRef} from 'react';
import {useFocusAfterScreenTransition} from '@src/hooks/focus/useFocusAfterScreenTransition';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './MenuItem';

/** A row that takes the keyboard focus while the arrow keys stand on it. */
export function FocusableMenuItem({focused = false, ...props}: Omit<MenuItemProps, 'ref'>) {
    const element = useRef<HTMLDivElement>(null);
    useFocusAfterScreenTransition(element, focused);
    useEffect(() => {
        if (focused) {
            element.current?.scrollIntoView({block: 'nearest'});
        }
    }, [focused]);
    return <MenuItem {...props} ref={element} focused={focused} />;
}
