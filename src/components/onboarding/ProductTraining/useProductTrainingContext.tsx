import {use, useLayoutEffect} from 'react';
import {useSidePanel} from '@src/hooks/layout/useSidePanel';
import {ProductTrainingContext} from './ProductTrainingContext';
import {TooltipContent} from './TooltipContent';
import type {TooltipButtons} from './TooltipContent';
import {TOOLTIPS} from './tooltips';
import type {TooltipName} from './tooltips';

/** Asks for a one-time hint, and tells whether it is the one to show. */
export function useProductTrainingContext(name: TooltipName, shouldShow = true, buttons: TooltipButtons = {}) {
    const {shouldRenderTooltip, registerTooltip, unregisterTooltip} = use(ProductTrainingContext);
    const {shouldHideToolTip} = useSidePanel();
    // Only this kind of effect ends when a kept screen is frozen behind another, where it would hold up every other hint.
    useLayoutEffect(() => {
        if (!shouldShow) {
            return undefined;
        }
        registerTooltip(name);
        return () => unregisterTooltip(name);
    }, [name, shouldShow, registerTooltip, unregisterTooltip]);

    const isShown = shouldShow && shouldRenderTooltip(name) && !shouldHideToolTip;
    const hide = (isClosed: boolean) => {
        if (isShown) {
            TOOLTIPS.get(name)?.onHideTooltip(isClosed);
            unregisterTooltip(name);
        }
    };
    return {
        shouldShowProductTrainingTooltip: isShown,
        renderProductTrainingTooltip: () => <TooltipContent {...buttons} name={name} onClose={() => hide(true)} />,
        hideProductTrainingTooltip: () => hide(false),
    };
}
