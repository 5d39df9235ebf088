/*
 * Supplies the French labels, questions and validation errors for private details such as legal
 * name, address, birth date and phone number. The error functions add a limit date, an expected
 * format or a sample number, so the user sees what would be accepted.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: 'Adresse',
    enterAddress: 'Quelle est votre adresse ?',
    enterDateOfBirth: 'Quelle est votre date de naissance ?',
    enterLegalName: 'Quel est votre nom légal ?',
    enterPhoneNumber: 'Quel est votre numéro de téléphone ?',
    error: {
        dateShouldBeAfter: ({dateString}) => `La date doit être après ${dateString}`,
        dateShouldBeBefore: ({dateString}) => `La date doit être avant ${dateString}`,
        hasInvalidCharacter: 'Le nom ne peut inclure que des caractères latins.',
        // Both the argument and zipFormat are optional. With '12345' the text ends in '. Format
        // acceptable : 12345'; without a format it stops after 'incorrect'.
        incorrectZipFormat: ({zipFormat} = {}) => `Format de code postal incorrect${zipFormat ? `. Format acceptable : ${zipFormat}` : ''}`,
        // The sample number comes from CONST, which keeps the translation free of a hard-coded
        // one.
        invalidPhoneNumber: () =>
            `Veuillez vous assurer que le numéro de téléphone est valide (par exemple, ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Prénom légal',
    legalLastName: 'Nom de famille légal',
    legalName: 'Nom légal',
    personalDetails: 'Détails personnels',
    privateDataMessage: 'Ces détails sont utilisés pour les voyages et les paiements. Ils ne sont jamais affichés sur votre profil public.',
} satisfies TranslationTable['privatePersonalDetails'];
