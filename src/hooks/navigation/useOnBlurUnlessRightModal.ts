import {useEffect, useEffectEvent} from 'react';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import {useIsScreenFocused} from './useIsScreenFocused';
import {useRootNavigationState} from './useRootNavigationState';

/** Calls back when another page takes the place of the screen, but not when the right-hand pane only lies beside it. */
export function useOnBlurUnlessRightModal(onBlur: (() => void) | undefined) {
    const isFocused = useIsScreenFocused();
    const isRightModalOnTop = useRootNavigationState((state) => state?.routes.at(-1)?.name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR);
    const handle = useEffectEvent(() => onBlur?.());
    useEffect(() => {
        if (!isFocused && !isRightModalOnTop) {
            handle();
        }
    }, [isFocused, isRightModalOnTop]);
}
