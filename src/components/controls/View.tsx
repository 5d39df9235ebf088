import type {ComponentPropsWithRef} from 'react';
import {toCSS} from '@src/styles';
import {domProps, pointerEventsStyle} from './domProps';
import type {KitProps} from './domProps';
import {useLayoutRef} from './useLayoutRef';
import type {LayoutHandler} from './useLayoutRef';

export interface ViewProps extends KitProps, Omit<ComponentPropsWithRef<'div'>, 'style'> {
    /** Called when the view is first laid out and whenever its size changes. */
    onLayout?: LayoutHandler;
}

/** A box whose children stand one below the other. */
export function View({style, onLayout, ref, ...props}: ViewProps) {
    const layoutRef = useLayoutRef(onLayout, ref);
    return <div {...domProps(props, 'view')} ref={layoutRef} style={toCSS([pointerEventsStyle(props.pointerEvents), style])} />;
}
