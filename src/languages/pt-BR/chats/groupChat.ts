/*
 * Supplies the Portuguese default name of a group chat and the warning for its last member.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    // A displayName of "Ana" gives "Chat em grupo de Ana".
    defaultReportName: ({displayName}) => `Chat em grupo de ${displayName}`,
    lastMemberTitle: 'Atenção!',
    lastMemberWarning: 'Como você é a última pessoa aqui, ao sair este chat ficará inacessível para todos. Tem certeza de que deseja sair?',
} satisfies TranslationTable['groupChat'];
