/*
 * Sets a stack of two screens, the search and a report opened from it, into a SplitLayout beside
 * the search sidebar. The sidebar is no screen of that stack but a component of its own, mounted
 * only on a wide window.
 */
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {createPlatformStackNavigator} from './createPlatformStackNavigator';
import {getPage} from './pages';
import {SplitLayout} from './SplitLayout';
import {usePreloadFullScreenNavigators} from './usePreloadFullScreenNavigators';
import {useSplitNavigatorScreenOptions} from './screenOptions/useSplitNavigatorScreenOptions';

const Stack = createPlatformStackNavigator();

/** The search area registers its sidebar under the navigator's name. */
const Sidebar = getPage(NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR);

/** The search with its results, and the reports opened from them. */
export function SearchFullscreenNavigator() {
    const screenOptions = useSplitNavigatorScreenOptions();
    const {isSmallScreenWidth} = useResponsiveLayout();
    usePreloadFullScreenNavigators();
    // On a narrow window the sidebar prop is false, not undefined, so SplitLayout still draws its
    // column, but empty, inert and hidden. Crossing the width mounts or unmounts Sidebar, and with
    // it goes whatever state it held.
    return (
        <SplitLayout sidebar={!isSmallScreenWidth && <Sidebar />} isSidebarCovered={isSmallScreenWidth}>
            <Stack.Navigator screenOptions={screenOptions}>
                <Stack.Screen name={SCREENS.SEARCH.ROOT} getComponent={() => getPage(SCREENS.SEARCH.ROOT)} />
                <Stack.Screen
                    name={SCREENS.SEARCH.MONEY_REQUEST_REPORT}
                    getComponent={() => getPage(SCREENS.SEARCH.MONEY_REQUEST_REPORT)}
                />
            </Stack.Navigator>
        </SplitLayout>
    );
}
