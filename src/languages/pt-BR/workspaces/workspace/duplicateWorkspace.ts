/*
 * Holds the Brazilian Portuguese text for copying a workspace: naming the copy, picking what to
 * carry over, and confirming. Two entries build their sentence from values passed in by the
 * caller; the rest are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'categorias e suas regras de categorização automática',
    confirmDuplicate: '\n\nVocê quer continuar?',
    // The outer default allows a call with no argument, which yields an empty name and 0 members.
    // Defaults replace undefined only, so a null name would be printed as the word null.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `Você está prestes a criar e compartilhar ${newWorkspaceName} com ${totalMembers} membros do espaço de trabalho original.`,
    delayedSubmission: 'envio atrasado',
    error: 'Ocorreu um erro ao duplicar seu espaço de trabalho. Por favor, tente novamente.',
    // A workspace called Vendas gets the proposed name "Vendas (cópia)".
    proposedName: ({name}) => `${name} (cópia)`,
    reimbursementAccount: 'conta de reembolso',
    selectFeatures: 'Selecione os recursos a copiar',
    title: 'Dê um nome ao novo espaço de trabalho',
    welcomeNote: 'Por favor, comece a usar meu novo espaço de trabalho',
    whichFeatures: 'Quais recursos você quer copiar para o novo espaço de trabalho?',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
