/*
 * Italian texts for the step that collects further identity data before the wallet can send and
 * receive money. They cover legal name labels, SSN prompts, follow-up questions and the failure
 * messages.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Both SSN messages ask for the full nine digits, so a rewording has to keep that count in each.
 */
export const additionalDetailsStep = {
    // valetorEmail is used twice, as the mailto target and as the visible link text, so one
    // argument keeps them identical.
    failedKYCMessage: ({valetorEmail}) =>
        `Non siamo riusciti a verificare la tua identità. Riprova più tardi o, se hai domande, scrivi a <a href="mailto:${valetorEmail}">${valetorEmail}</a>.`,
    headerTitle: 'Dati aggiuntivi',
    helpLink: 'Scopri perché ci servono.',
    helpText: 'Dobbiamo confermare i seguenti dati prima che tu possa inviare e ricevere denaro con il portafoglio.',
    helpTextIdologyQuestions: 'Dobbiamo farti ancora qualche domanda per completare la verifica della tua identità.',
    legalFirstNameLabel: 'Nome anagrafico',
    legalLastNameLabel: 'Cognome anagrafico',
    legalMiddleNameLabel: 'Secondo nome anagrafico',
    needSSNFull9: 'Non riusciamo a verificare il tuo SSN. Inserisci tutte e nove le cifre.',
    pleaseFixIt: 'Correggi questi dati prima di continuare',
    selectAnswer: 'Seleziona una risposta per procedere',
    ssnFull9Error: 'Inserisci un SSN valido di nove cifre',
    weCouldNotVerify: 'Non siamo riusciti a verificare',
    wrongAnswers: 'Le risposte non corrispondono ai tuoi dati. Riprova.',
} satisfies TranslationTable['additionalDetailsStep'];
