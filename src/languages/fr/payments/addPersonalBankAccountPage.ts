/*
 * Supplies the French wording for the personal bank account page: the account choice, the password
 * prompt, the duplicate account message and the success screen.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'Ce compte a déjà été ajouté.',
    chooseAccountLabel: 'Compte',
    enterPassword: 'Entrez le mot de passe Tallivo',
    successMessage: 'Félicitations, votre compte bancaire est configuré et prêt à recevoir des remboursements.',
    successTitle: 'Compte bancaire personnel ajouté !',
} satisfies TranslationTable['addPersonalBankAccountPage'];
