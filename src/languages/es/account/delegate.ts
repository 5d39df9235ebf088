/*
 * Provides the Spanish texts for delegated account access: granting it, changing its level,
 * switching accounts and explaining refused actions. Two lookup tables hold the name and
 * description of each access level, and the role functions at the end of the object read them by
 * key.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup possibly undefined, so readers need a fallback. Both names are also
 * written out in accessLevelDescription and must be kept in step with it.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Completo', submitter: 'Limitado'};

/**
 * Uses the same keys as ROLE_NAMES; a level added to one table needs an entry in the other to show
 * both name and description.
 */
const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Permite a otro miembro realizar todas las acciones en tu cuenta, en tu nombre. Incluye chat, presentaciones, aprobaciones, pagos, actualizaciones de configuración y más.',
    submitter:
        'Permite a otro miembro realizar la mayoría de las acciones en tu cuenta, en tu nombre. Excluye aprobaciones, pagos, rechazos y retenciones.',
};

export const delegate = {
    accessLevel: 'Nivel de acceso',
    accessLevelDescription:
        'Elige un nivel de acceso a continuación. Tanto el acceso Completo como el Limitado permiten a los sidekaros ver todas las conversaciones y gastos.',
    addSidekar: 'Agregar sidekaro',
    changeAccessLevel: 'Cambiar nivel de acceso',
    // The email names the account that still has unsent changes, the one the user must switch back
    // to.
    changesSetAside: ({email}) => `Algunos cambios de la cuenta de ${email} aún no se han enviado. Se enviarán cuando vuelvas a ella.`,
    confirmSidekar: 'Confirma tu sidekaro a continuación.',
    enterMagicCode: ({contactMethod}) =>
        `Por favor, introduce el código mágico enviado a ${contactMethod} para agregar un sidekaro. Debería llegar en un par de minutos.`,
    enterMagicCodeUpdate: ({contactMethod}) =>
        `Por favor, introduce el código mágico enviado a ${contactMethod} para actualizar el nivel de acceso de tu sidekaro.`,
    genericError: '¡Ups! Ha ocurrido un error. Por favor, inténtalo de nuevo.',
    makeSureItIsYou: 'Vamos a asegurarnos de que eres tú',
    membersCanAccessYourAccount: 'Estos miembros pueden acceder a tu cuenta:',
    noAccessMessage: 'Como sidekaro, no tienes acceso a esta página. ¡Lo sentimos!',
    notAllowed: 'No tan rápido...',
    // Expects the account owner's address, not the delegate's. The link target comes from CONST,
    // leaving just the linked word to translate.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `Como <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">sidekaro</a> de ${accountOwnerEmail}, no tienes permiso para realizar esta acción. ¡Lo siento!`,
    onBehalfOfMessage: ({delegator}) => `en nombre de ${delegator}`,
    removeSidekar: 'Eliminar sidekaro',
    removeSidekarConfirmation: '¿Estás seguro de que quieres eliminar a este sidekaro?',
    // The = {} default allows a call with no argument. 'all' gives "Completo"; an absent or
    // unlisted role reaches the ?? fallback, so "undefined" is not displayed.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    // Resolves like role, but against the longer descriptions: 'submitter' gives the text that
    // excludes approvals and payments.
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Acceso a Sidekar',
    sidekarDelegatedAccess: 'Sidekar: Acceso delegado',
    sidekarDelegatedAccessDescription: 'Permite que otros miembros accedan a tu cuenta.',
    switchAccount: 'Cambiar de cuenta:',
    youCanAccessTheseAccounts: 'Puedes acceder a estas cuentas con el conmutador de cuentas:',
} satisfies TranslationTable['delegate'];
