import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';
import {getFocusedRoute} from '../helpers/state';
import {getSettingsTabStateFromSessionStorage} from '../tabPaths';

type TabParams = {screen: string; params?: object};

/** The screen with which the account tab opens: where it was left, else the profile; the sidebar on a narrow window. */
export function getAccountTabScreenToOpen(): TabParams {
    if (getIsNarrowLayout()) {
        return {screen: SCREENS.SETTINGS.ROOT};
    }
    const last = getFocusedRoute(getSettingsTabStateFromSessionStorage());
    return last ? {screen: last.name} : {screen: SCREENS.SETTINGS.PROFILE.ROOT, params: {}};
}

export function preloadAccountTab(navigation: {preload: (name: string, params?: object) => void}) {
    navigation.preload(NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, getAccountTabScreenToOpen());
}
