/*
 * Brazilian Portuguese refusal shown when support access does not cover an action.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // Without a command the parentheses vanish along with their leading space.
    descriptionWithCommand: ({command} = {}) =>
        `Esta ação${command ? ` (${command})` : ''} não está disponível no acesso de suporte. Se você acha que deveria estar, fale com sua equipe.`,
    title: 'Não tão rápido...',
} satisfies TranslationTable['helmgateNoAccess'];
