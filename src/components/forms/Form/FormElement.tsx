/*
 * Draws a View with the form role and, once mounted, sets the form attributes and a submit
 * listener on its element.
 */
import {useEffect, useRef} from 'react';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {View} from '@src/components/controls/View';
import type {ViewProps} from '@src/components/controls/View';

const cancel = (event: Event) => event.preventDefault();

/** The form as browsers, password managers and screen readers know it. It never leaves the page. */
export function FormElement({ref, ...props}: ViewProps) {
    const element = useRef<HTMLDivElement>(null);
    useEffect(() => {
        const form = element.current;
        if (!form) {
            return undefined;
        }
        form.setAttribute('novalidate', '');
        form.setAttribute('method', 'post');
        form.setAttribute('action', '/');
        // Without this listener a native submit would post to / and load a new page; cleanup must
        // pass the same function to remove it.
        form.addEventListener('submit', cancel);
        return () => form.removeEventListener('submit', cancel);
    }, []);
    return <View {...props} role="form" ref={mergeRefs(element, ref)} />;
}
