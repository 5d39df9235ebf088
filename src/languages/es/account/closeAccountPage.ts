/*
 * Provides the Spanish texts for closing an account: the warnings, the reason prompt and the
 * confirmation step. Confirmation relies on the user typing their default contact method, which
 * several of these strings ask for in different positions.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'Cerrar cuenta',
    closeAccountPermanentlyDeleteData:
        '¿Estás seguro de que quieres eliminar tu cuenta? Se eliminarán de forma permanente todos los gastos pendientes.',
    closeAccountWarning: 'El cierre de tu cuenta no se puede deshacer.',
    defaultContact: 'Método de contacto predeterminado:',
    enterDefaultContact: 'Tu método de contacto predeterminado',
    enterDefaultContactToConfirm:
        'Por favor, escribe tu método de contacto predeterminado para confirmar que deseas eliminar tu cuenta. Tu método de contacto predeterminado es:',
    enterMessageHere: 'Escribe aquí tu mensaje',
    enterYourDefaultContactMethod: 'Por favor, introduce tu método de contacto predeterminado para cerrar tu cuenta.',
    // Takes the name of the workspace whose only admin is leaving; the text tells them to appoint
    // another admin or delete it first.
    onlyAdmin: ({workspaceName}) =>
        `Eres el único administrador de ${workspaceName}. Antes de cerrar tu cuenta, haz administrador a otro miembro o elimina el espacio de trabajo.`,
    reasonForLeavingPrompt: '¡Sentimos que te vayas! ¿Nos cuentas por qué, para que podamos mejorar?',
} satisfies TranslationTable['closeAccountPage'];
