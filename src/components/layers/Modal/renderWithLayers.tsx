import type {ReactNode} from 'react';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {PopoverContextProvider} from '../Popover';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {ModalProvider} from './ModalProvider';

Lodex.init({keys: LODEXKEYS});

/** Draws for a test what opens dialogs, menus and popovers. It appears once the texts are there: look for it with `findBy`. */
export function renderWithLayers(children: ReactNode) {
    return renderInTheme(
        <LocaleContextProvider>
            <PopoverContextProvider>
                <ModalProvider>{children}</ModalProvider>
            </PopoverContextProvider>
        </LocaleContextProvider>,
    );
}
