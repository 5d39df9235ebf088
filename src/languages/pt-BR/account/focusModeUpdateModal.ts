/*
 * Supplies the title and the HTML prompt that introduce the #foco chat mode.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    // The caller supplies the URL, which becomes the href of the "configurações" link.
    prompt: ({priorityModePageUrl}) =>
        `Mantenha-se atualizado vendo apenas os chats não lidos ou que precisam da sua atenção. Não se preocupe, você pode mudar isso a qualquer momento em <a href="${priorityModePageUrl}">configurações</a>.`,
    title: 'Boas-vindas ao modo #foco!',
} satisfies TranslationTable['focusModeUpdateModal'];
