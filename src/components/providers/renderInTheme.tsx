import {render} from '@testing-library/react';
import type {ReactNode} from 'react';
import {ThemeProvider} from './ThemeProvider';
import {ThemeStylesProvider} from './ThemeStylesProvider';

/** Draws a control for a test, in the light theme. */
export function renderInTheme(children: ReactNode) {
    return render(children, {
        wrapper: ({children: content}) => (
            <ThemeProvider theme="light">
                <ThemeStylesProvider>{content}</ThemeStylesProvider>
            </ThemeProvider>
        ),
    });
}
