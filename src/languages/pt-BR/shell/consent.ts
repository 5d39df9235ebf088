/*
 * Builds Brazilian Portuguese questions that ask a signed-in user to approve an action, naming the
 * accounts and workspaces involved.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    // Used when the other account cannot be named; only the current one appears.
    asAnother: ({own}) => `Você está conectado como ${own}. Continuar com outra conta?`,
    // Names both accounts, with the current one first.
    asOther: ({other, own}) => `Você está conectado como ${own}. Continuar como ${other}?`,
    confirm: 'Continuar',
    newWorkspace: ({owner, workspace}) => `Criar o espaço de trabalho ${workspace}, de propriedade de ${owner}?`,
    payFrom: ({account, owner, workspace}) => `Permitir que ${workspace}, de propriedade de ${owner}, pague com ${account}?`,
    settleFrom: ({account, owner, workspace}) =>
        `Permitir que ${workspace}, de propriedade de ${owner}, liquide seus cartões com ${account}?`,
    title: 'Continuar?',
    useConnection: ({owner, source, workspace}) => `Permitir que ${workspace}, de propriedade de ${owner}, use a conexão de ${source}?`,
} satisfies TranslationTable['consent'];
