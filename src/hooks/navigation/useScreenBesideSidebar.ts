import {getNestedState} from '@src/libs/Navigation/helpers/state';
import {useRootNavigationState} from './useRootNavigationState';

/** The name of the screen that a tab with a sidebar shows, for the sidebar to mark its entry. */
export function useScreenBesideSidebar(navigator: string): string | undefined {
    return useRootNavigationState((state) => {
        const tab = state?.routes.findLast(({name}) => name === navigator);
        return tab && getNestedState(tab)?.routes.at(-1)?.name;
    });
}
