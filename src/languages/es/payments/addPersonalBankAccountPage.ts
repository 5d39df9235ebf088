/*
 * Holds the Spanish wording for choosing a personal bank account, entering the password and
 * reporting success or an account that was already added.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'Esta cuenta ya se ha añadido.',
    chooseAccountLabel: 'Cuenta',
    enterPassword: 'Introduce tu contraseña de Tallivo',
    successMessage: '¡Felicidades! Tu cuenta bancaria está configurada y lista para recibir reembolsos.',
    successTitle: '¡Cuenta bancaria personal añadida!',
} satisfies TranslationTable['addPersonalBankAccountPage'];
