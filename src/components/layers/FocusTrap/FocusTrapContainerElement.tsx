import {View} from '@src/components/controls/View';
import type {ViewProps} from '@src/components/controls/View';

export interface FocusTrapContainerElementProps extends ViewProps {
    /** Called with the page element of the view, and with null when it goes. */
    onContainerElementChanged?: (element: HTMLDivElement | null) => void;
}

/** A view that tells its owner which element it is, so that a screen can add it to its focus trap. @public */
export function FocusTrapContainerElement({onContainerElementChanged, ref, ...props}: FocusTrapContainerElementProps) {
    return (
        <View
            {...props}
            ref={(element) => {
                if (typeof ref === 'function') {
                    ref(element);
                } else if (ref) {
                    ref.current = element;
                }
                onContainerElementChanged?.(element);
            }}
        />
    );
}
