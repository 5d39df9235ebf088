/*
 * Gives the French text for adding, verifying, removing and choosing a default contact method.
 * Most entries are constants, while two functions insert a contact method or an email address when
 * called. The receipt short code is imported from a shared module, so the number is not written
 * into the translation itself.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check at the end compares this object with the table's type but keeps the inferred
 * literal type. It also gives the destructured parameters below their types, which is why they
 * carry no annotations.
 */
export const contacts = {
    contactMethods: 'Méthodes de contact',
    // The contact method is inserted exactly as passed, so callers should supply it in the form
    // the user is meant to read.
    enterMagicCode: ({contactMethod}) =>
        `Veuillez entrer le code magique envoyé à ${contactMethod}. Il devrait arriver dans une minute ou deux.`,
    failedNewContact: "Échec de l'ajout de ce moyen de contact.",
    featureRequiresValidate: 'Cette fonctionnalité nécessite que vous validiez votre compte.',
    genericFailureMessages: {
        addContactMethod: "Échec de l'ajout de ce moyen de contact. Veuillez contacter Valetor pour obtenir de l'aide.",
        contactMethodRequired: 'La méthode de contact est requise',
        deleteContactMethod: "Échec de la suppression de la méthode de contact. Veuillez contacter Valetor pour obtenir de l'aide.",
        enteredMethodIsAlreadySubmitted: 'Cette méthode de contact existe déjà',
        invalidContactMethod: 'Méthode de contact invalide',
        passwordRequired: 'mot de passe requis.',
        requestContactMethodValidateCode: "Échec de l'envoi d'un nouveau code magique. Veuillez patienter un peu et réessayer.",
        setDefaultContactMethod:
            "Échec de la définition d'une nouvelle méthode de contact par défaut. Veuillez contacter Valetor pour obtenir de l'aide.",
        validateSecondaryLogin: 'Code magique incorrect ou invalide. Veuillez réessayer ou demander un nouveau code.',
    },
    getInTouch: 'Nous utiliserons cette méthode de contact chaque fois que nous aurons besoin de vous joindre.',
    goBackContactMethods: 'Revenir aux méthodes de contact',
    // Returns markup, not plain text: the address sits in the text attribute of a copy-text tag,
    // so the output has to go through a renderer that knows that tag.
    helpText: ({email}) =>
        `Ajoutez plus de moyens pour envoyer des reçus. Transférez-les à <copy-text text="${email}"/> ou envoyez-les par SMS au ${RECEIPT_SHORT_CODE} (numéros américains uniquement).`,
    newContactMethod: 'Nouvelle méthode de contact',
    pleaseVerify: 'Veuillez vérifier cette méthode de contact',
    removeAreYouSure: 'Êtes-vous sûr de vouloir supprimer ce moyen de contact ? Cette action est irréversible.',
    removeContactMethod: 'Supprimer la méthode de contact',
    setAsDefault: 'Définir par défaut',
    validateAccount: 'Validez votre compte',
    yourDefaultContactMethod:
        "C'est votre méthode de contact par défaut actuelle. Avant de pouvoir la supprimer, vous devez choisir une autre méthode de contact et cliquer sur « Définir par défaut ».",
} satisfies TranslationTable['contacts'];
