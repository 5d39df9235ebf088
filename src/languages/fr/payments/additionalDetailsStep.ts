/*
 * Supplies the French wording for a step that collects extra identity details before a wallet can
 * be used. It covers the name fields, the request for a full nine-digit SSN, follow-up questions
 * and the messages shown when verification fails.
 */
import type {TranslationTable} from '@src/languages/types';

export const additionalDetailsStep = {
    // The address is used twice, as the mailto target and as the visible link text, so the value
    // must be a bare email address without a display name or a mailto prefix.
    failedKYCMessage: ({valetorEmail}) =>
        `Nous n'avons pas pu vérifier votre identité. Veuillez réessayer plus tard ou contacter <a href="mailto:${valetorEmail}">${valetorEmail}</a> si vous avez des questions.`,
    headerTitle: 'Détails supplémentaires',
    helpLink: 'Découvrez pourquoi nous en avons besoin.',
    helpText:
        "Nous devons confirmer les informations suivantes avant que vous puissiez envoyer et recevoir de l'argent depuis votre portefeuille.",
    helpTextIdologyQuestions: 'Il nous reste quelques questions à vous poser pour terminer la vérification de votre identité.',
    legalFirstNameLabel: 'Prénom légal',
    legalLastNameLabel: 'Nom de famille légal',
    legalMiddleNameLabel: 'Deuxième prénom légal',
    needSSNFull9: 'Nous rencontrons des difficultés pour vérifier votre SSN. Veuillez entrer les neuf chiffres complets de votre SSN.',
    pleaseFixIt: 'Veuillez corriger ces informations avant de continuer.',
    selectAnswer: 'Veuillez sélectionner une réponse pour continuer',
    ssnFull9Error: 'Veuillez entrer un numéro de sécurité sociale valide à neuf chiffres',
    weCouldNotVerify: "Nous n'avons pas pu vérifier",
    wrongAnswers: 'Ces réponses ne correspondent pas à vos informations. Veuillez réessayer.',
} satisfies TranslationTable['additionalDetailsStep'];
