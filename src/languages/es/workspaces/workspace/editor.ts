/*
 * Holds the Spanish labels, help texts and errors for editing a workspace's name, description,
 * currency, type and avatar. Apart from the notice about a locked currency, the entries are fixed
 * strings, and satisfies checks them against the editor section of TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext: 'Se requiere una dirección para habilitar Tallivo Travel. Por favor, introduce una dirección asociada con tu negocio.',
    avatarUploadFailureMessage: 'Se ha producido un error al subir el avatar. Por favor, inténtalo de nuevo.',
    // Explains why the currency cannot be changed; currency is that of the linked bank account,
    // for example USD.
    currencyInputDisabledText: ({currency}) =>
        `La moneda predeterminada no se puede cambiar porque este espacio de trabajo está vinculado a una cuenta bancaria en ${currency}.`,
    currencyInputHelpText: 'Todos los gastos de este espacio de trabajo se convertirán a esta moneda.',
    currencyInputLabel: 'Moneda por defecto',
    descriptionInputLabel: 'Descripción',
    genericFailureMessage: 'Se ha producido un error al actualizar el espacio de trabajo. Por favor, inténtalo de nuevo.',
    initialValueInputLabel: 'Valor inicial',
    nameInputHelpText: 'Este es el nombre que verás en tu espacio de trabajo.',
    nameInputLabel: 'Nombre',
    nameIsRequiredError: 'Debes definir un nombre para tu espacio de trabajo',
    policy: 'Política de gastos',
    save: 'Guardar',
    typeInputLabel: 'Tipo',
} satisfies TranslationTable['workspace']['editor'];
