import {useEscapeKey} from '@src/components/layers/Modal/useEscapeKey';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import Navigation from '../Navigation';

/** Lets the Escape key take one step back out of whatever lies over the full-screen view. Menus and dialogs above it go first. */
export function useLeaveByEscape(isDismissible = true) {
    const isFocused = useIsScreenFocused();
    useEscapeKey(isFocused && isDismissible, () => Navigation.goBack());
}
