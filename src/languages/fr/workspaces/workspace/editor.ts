/*
 * Supplies the French labels, help texts and error messages for editing a workspace's name,
 * description, currency, address and avatar.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext:
        "Une adresse de l'espace de travail est requise pour activer Tallivo Travel. Veuillez entrer une adresse associée à votre entreprise.",
    avatarUploadFailureMessage: "Une erreur s'est produite lors du téléchargement de l'avatar. Veuillez réessayer.",
    // Tells the reader why the currency field is locked; whether it is locked gets decided by the
    // caller. The currency is printed as received, so "EUR" gives "un compte bancaire en EUR", and
    // a symbol would appear as a symbol.
    currencyInputDisabledText: ({currency}) =>
        `La devise par défaut ne peut pas être modifiée car cet espace de travail est lié à un compte bancaire en ${currency}.`,
    currencyInputHelpText: 'Toutes les dépenses de cet espace de travail seront converties dans cette devise.',
    currencyInputLabel: 'Devise par défaut',
    descriptionInputLabel: 'Description',
    genericFailureMessage: "Une erreur s'est produite lors de la mise à jour de l'espace de travail. Veuillez réessayer.",
    initialValueInputLabel: 'Valeur initiale',
    nameInputHelpText: "C'est le nom que vous verrez sur votre espace de travail.",
    nameInputLabel: 'Nom',
    nameIsRequiredError: 'Vous devrez donner un nom à votre espace de travail',
    policy: 'Politique de dépenses',
    save: 'Enregistrer',
    typeInputLabel: 'Type',
} satisfies TranslationTable['workspace']['editor'];
