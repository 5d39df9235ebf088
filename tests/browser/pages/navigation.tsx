/** The client's navigation alone, with a plain page for every screen. */
import {createRoot} from 'react-dom/client';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {ThemeProvider} from '@src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/providers/ThemeStylesProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Navigation from '@src/libs/Navigation/Navigation';
import {NavigationRoot} from '@src/libs/Navigation/NavigationRoot';
import {RootStackNavigator} from '@src/libs/Navigation/navigators/RootStackNavigator';

// The store is set up before the first render, so no component below can mount ahead of it.
Lodex.init({keys: LODEXKEYS});

/**
 * `Object.assign` returns the same window, typed with the added property. The exported type
 * therefore follows from the assignment, and a test that casts its window to it can call the
 * navigation inside the page.
 */
const testWindow = Object.assign(window, {testNavigation: Navigation});
export type NavigationWindow = typeof testWindow;

// `authenticated` is fixed here, so the root gets it without any sign-in.
createRoot(document.getElementById('root')!).render(
    <ThemeProvider theme="light">
        <ThemeStylesProvider>
            <LocaleContextProvider>
                <NavigationRoot authenticated>
                    <RootStackNavigator />
                </NavigationRoot>
            </LocaleContextProvider>
        </ThemeStylesProvider>
    </ThemeProvider>,
);
