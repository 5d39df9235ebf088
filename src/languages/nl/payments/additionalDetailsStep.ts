/*
 * Words the request for extra identity details in Dutch, with its name labels, follow-up questions
 * and failure messages. The failure text that points to support is a function because it needs a
 * contact address; the other entries are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const additionalDetailsStep = {
    // The address is inserted twice, first as the mailto target and then as the visible link text,
    // so it must be a bare address without a mailto prefix.
    failedKYCMessage: ({valetorEmail}) =>
        `We konden uw identiteit niet verifiëren. Probeer het later opnieuw of neem bij vragen contact op met <a href="mailto:${valetorEmail}">${valetorEmail}</a>.`,
    headerTitle: 'Aanvullende gegevens',
    helpLink: 'Meer informatie over waarom we dit nodig hebben.',
    helpText: 'We moeten de volgende gegevens bevestigen voordat u met uw portemonnee geld kunt verzenden en ontvangen.',
    helpTextIdologyQuestions: 'We hebben nog een paar vragen om de controle van uw identiteit af te ronden.',
    legalFirstNameLabel: 'Wettelijke voornaam',
    legalLastNameLabel: 'Wettelijke achternaam',
    legalMiddleNameLabel: 'Wettelijke tweede naam',
    needSSNFull9: 'We kunnen uw SSN niet verifiëren. Voer de volledige negen cijfers van uw SSN in.',
    pleaseFixIt: 'Corrigeer deze gegevens om door te gaan',
    selectAnswer: 'Selecteer een antwoord om door te gaan',
    ssnFull9Error: 'Voer een geldig SSN van negen cijfers in',
    weCouldNotVerify: 'Verificatie is niet gelukt',
    wrongAnswers: 'Deze antwoorden komen niet overeen met uw gegevens. Probeer het opnieuw.',
} satisfies TranslationTable['additionalDetailsStep'];
