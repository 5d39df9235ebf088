/*
 * Spanish questions asked before continuing with another account or letting a workspace use an
 * account or connection. The workspace questions also name the owner, which tells apart workspaces
 * that share a name.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    asAnother: ({own}) => `Has iniciado sesión como ${own}. ¿Continuar con otra cuenta?`,
    // own is the current session and other the requested one; swapping them would reverse the
    // question.
    asOther: ({other, own}) => `Has iniciado sesión como ${own}. ¿Continuar como ${other}?`,
    confirm: 'Continuar',
    newWorkspace: ({owner, workspace}) => `¿Crear el espacio de trabajo ${workspace}, propiedad de ${owner}?`,
    payFrom: ({account, owner, workspace}) => `¿Permitir que ${workspace}, propiedad de ${owner}, pague desde ${account}?`,
    settleFrom: ({account, owner, workspace}) =>
        `¿Permitir que ${workspace}, propiedad de ${owner}, liquide sus tarjetas desde ${account}?`,
    title: '¿Continuar?',
    useConnection: ({owner, source, workspace}) => `¿Permitir que ${workspace}, propiedad de ${owner}, use la conexión de ${source}?`,
} satisfies TranslationTable['consent'];
