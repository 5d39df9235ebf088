/*
 * Holds the Italian wording for practice versions of a bank login, an identity check and an SSN
 * lookup. Each of the three carries a notice that nothing real is contacted, captured or searched,
 * and the identity check lets the user pick the outcome.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: 'Accesso bancario di prova',
        notice: 'Questa è una prova. Non viene contattata nessuna banca reale e i conti sono inventati.',
        chooseBank: 'Scegli una banca',
        logIn: 'Accedi',
    },
    identityCheck: {
        title: "Verifica d'identità di prova",
        notice: "Questa è una prova. Nessun documento o volto viene acquisito o controllato: scegli tu l'esito della verifica.",
        chooseOutcome: 'Come deve concludersi la verifica?',
        passed: 'La mia identità è confermata',
        unreadable: 'Il mio documento è illeggibile',
        pending: 'Qualcuno deve esaminarla',
        failed: 'La mia identità non può essere confermata',
        finish: 'Concludi la verifica',
    },
    // Both parameters are endings of the invented number, not whole numbers: the first leads to a
    // request for the full number, the second to further questions.
    ssnNotice: ({fullSSN, questions}) =>
        `Questa è una prova e non viene fatta alcuna ricerca. Inventa un numero: se termina con ${fullSSN} verrà richiesto per intero, se termina con ${questions} seguiranno altre domande.`,
    fail: 'Simula un errore',
    leave: 'Esci',
} satisfies TranslationTable['trialProviders'];
