/*
 * Spanish wording for taking over a workspace, covering the confirmation, success, general failure
 * and the case where an overdue card settlement blocks the transfer.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: 'Transferir la propiedad',
    errorDescription:
        '<muted-text><centered-text>Hubo un problema al transferir la propiedad de este espacio de trabajo. Inténtalo de nuevo, o <valetor-link>contacta con Valetor</valetor-link> por ayuda.</centered-text></muted-text>',
    errorTitle: '¡Ups! No tan rápido...',
    hasFailedSettlementsButtonText: 'Entendido',
    // email identifies the person with the overdue settlement, while the contact address comes
    // from CONST; the two must not be swapped.
    hasFailedSettlementsText: ({email}) =>
        `No puedes asumir la facturación porque ${email} tiene una liquidación vencida de la Tarjeta Tallivo. Pídele que contacte con ${CONST.EMAIL.VALETOR} para resolverlo. Después podrás asumir la facturación de este espacio de trabajo.`,
    hasFailedSettlementsTitle: 'No se puede transferir la propiedad',
    // With workspaceName Ventas and owner Ana, the reader replaces Ana, who stays on as
    // administrator.
    prompt: ({workspaceName, owner}) =>
        `Pasarás a ser el propietario de ${workspaceName} en lugar de ${owner}, que seguirá como administrador.`,
    successDescription: 'Ahora eres el propietario de este espacio de trabajo.',
    successTitle: '¡Guau! Todo listo.',
} satisfies TranslationTable['workspace']['changeOwner'];
