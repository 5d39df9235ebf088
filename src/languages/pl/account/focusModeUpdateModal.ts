/*
 * Polish notice introducing the focus mode. The prompt contains an HTML link built from the given
 * settings address, so it needs markup rendering.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    prompt: ({priorityModePageUrl}) =>
        `Miej wszystko pod kontrolą, widząc tylko czaty nieprzeczytane lub wymagające uwagi. Bez obaw, możesz to zmienić w każdej chwili, otwierając <a href="${priorityModePageUrl}">ustawienia</a>.`,
    title: 'Witamy w trybie #skupienie!',
} satisfies TranslationTable['focusModeUpdateModal'];
