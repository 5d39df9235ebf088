import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/LocaleContextProvider';
import {ThemeProvider} from '@src/components/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/ThemeStylesProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {WideRHPContextProvider} from '@src/hooks/WideRHPContext';
import {NavigationRoot} from '@src/libs/Navigation/NavigationRoot';
import {RootStackNavigator} from '@src/libs/Navigation/navigators/RootStackNavigator';

Lodex.init({keys: LODEXKEYS});

export function App() {
    return (
        <ThemeProvider>
            <ThemeStylesProvider>
                <LocaleContextProvider>
                    <WideRHPContextProvider>
                        <NavigationRoot authenticated>
                            <RootStackNavigator />
                        </NavigationRoot>
                    </WideRHPContextProvider>
                </LocaleContextProvider>
            </ThemeStylesProvider>
        </ThemeProvider>
    );
}
