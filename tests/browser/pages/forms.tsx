/*
 * Shows the forms section of the gallery without the rest of the client, inside the providers for
 * theme, styles and language.
 */
import {createRoot} from 'react-dom/client';
import Lodex from '../../../lodex';
import {LocaleContextProvider} from '../../../src/components/providers/LocaleContextProvider';
import {ThemeProvider} from '../../../src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '../../../src/components/providers/ThemeStylesProvider';
import LODEXKEYS from '../../../src/constants/LODEXKEYS';
import {section} from '../../../src/pages/gallery/sections/Forms';

// The store has to know its keys before the first render, as the section may read from it right
// away.
Lodex.init({keys: LODEXKEYS});

createRoot(document.getElementById('root')!).render(
    <ThemeProvider theme="light">
        <ThemeStylesProvider>
            <LocaleContextProvider>
                <section.Content />
            </LocaleContextProvider>
        </ThemeStylesProvider>
    </ThemeProvider>,
);
