import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: 'Sie können dieses Fenster schließen und zur Tallivo-App zurückkehren.',
    title: 'Verbindung hergestellt',
} satisfies TranslationTable['connectionComplete'];
