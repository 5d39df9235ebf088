/*
 * Supplies the French wording for the step that asks for business bank account details and then
 * has the user check them before going on.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: 'Nom complet du signataire autorisé',
    accountNumber: 'Numéro de compte',
    letsDoubleCheck: 'Vérifions que tout est correct.',
    thisBankAccount: 'Ce compte bancaire sera utilisé pour les paiements professionnels sur votre espace de travail',
    whatAreYour: 'Quelles sont les coordonnées de votre compte bancaire professionnel ?',
} satisfies TranslationTable['bankInfoStep'];
