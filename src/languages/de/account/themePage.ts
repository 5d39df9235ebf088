/*
 * German labels for choosing the app's look: dark, light or the device setting, each nested under
 * its own key.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: 'Wählen Sie unten ein Design oder übernehmen Sie die Einstellung Ihres Geräts.',
    theme: 'Design',
    themes: {
        dark: {
            label: 'Dunkel',
        },
        light: {
            label: 'Hell',
        },
        system: {
            label: 'Geräteeinstellungen verwenden',
        },
    },
} satisfies TranslationTable['themePage'];
