/*
 * Holds the Spanish wording for collecting a business bank account. Each entry is a fixed string,
 * and satisfies checks them against the bankInfoStep section of the translation type.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: 'Nombre completo del firmante autorizado',
    accountNumber: 'Número de cuenta',
    letsDoubleCheck: 'Comprobemos que todo esté correcto.',
    thisBankAccount: 'Esta cuenta bancaria se usará para los pagos de empresa de tu espacio de trabajo',
    whatAreYour: '¿Cuáles son los detalles de tu cuenta bancaria comercial?',
} satisfies TranslationTable['bankInfoStep'];
