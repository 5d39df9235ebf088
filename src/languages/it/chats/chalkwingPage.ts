/*
 * Provides the Italian text for a campaign that helps teachers with the cost of school supplies.
 * It covers the choice between being a teacher and knowing one, the contact details of the
 * principal, and the input errors. The principal's details matter because, as one message says,
 * the principal is asked to verify the expenses.
 */
import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: "Inserisci un'email",
        enterPhoneEmail: "Inserisci un'email o un numero di telefono validi",
        enterValidEmail: "Inserisci un'email valida",
        tryDifferentEmail: "Prova con un'altra email",
    },
    getInTouch: 'Ottimo! Lasciaci i suoi dati, così potremo metterci in contatto.',
    iAmATeacher: 'Sono un insegnante',
    iKnowATeacher: 'Conosco un insegnante',
    introSchoolPrincipal: 'Presentaci il tuo dirigente scolastico',
    joinTallivoCause:
        'Unisciti a TallivoCause per eliminare le ingiustizie nel mondo. L\'attuale campagna "Chalkwing" sostiene gli insegnanti ovunque, dividendo i costi del materiale scolastico essenziale.',
    principalFirstName: 'Nome del dirigente',
    principalLastName: 'Cognome del dirigente',
    principalWorkEmail: 'Email di lavoro del dirigente',
    // Only the last step of the settings path is a link, using the route passed in. The menu names
    // are typed out here, so they do not follow a label that is renamed elsewhere.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `Prima di procedere, assicurati di impostare la tua email scolastica come metodo di contatto predefinito. Puoi farlo in Impostazioni > Profilo > <a href="${contactMethodsRoute}">Metodi di contatto</a>.`,
    schoolPrincipalVerifyExpense:
        'TallivoCause contribuisce al costo del materiale scolastico essenziale per gli studenti di famiglie a basso reddito. Al tuo dirigente verrà chiesto di verificare le tue spese.',
    updateEmail: 'Aggiorna indirizzo email',
    updateYourEmail: 'Aggiorna il tuo indirizzo email',
} satisfies TranslationTable['chalkwingPage'];
