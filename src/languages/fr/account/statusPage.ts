/*
 * Supplies the French text for setting a status, choosing when it clears, and naming a vacation
 * delegate. Status entries cover the message, preset periods and a custom time, and the delegate
 * entries insert names into sentences or sentence fragments.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    // A lower-case fragment meant to follow other text, so it does not stand as a sentence alone.
    asVacationDelegate: ({nameOrEmail}) => `en tant que délégué de vacances de ${nameOrEmail}`,
    clearAfter: 'Effacer après',
    clearStatus: 'Effacer le statut',
    date: 'Date',
    message: 'Message',
    save: 'Enregistrer',
    setVacationDelegate: 'Définissez un délégué de vacances pour approuver les rapports en votre absence.',
    status: 'Statut',
    statusExplanation:
        'Ajoutez un emoji pour donner à vos collègues et amis un moyen facile de savoir ce qui se passe. Vous pouvez également ajouter un message si vous le souhaitez !',
    time: 'Heure',
    timePeriods: {
        afterToday: "Aujourd'hui",
        afterWeek: 'Une semaine',
        custom: 'Personnalisé',
        never: 'Jamais',
        oneHour: '1 heure',
        thirtyMinutes: '30 minutes',
    },
    // Also a fragment: it opens with 'à' and needs preceding text that says what was submitted.
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `à ${submittedToName} en tant que délégué de vacances de ${vacationDelegateName}`,
    timeShouldBeAhead: 'Veuillez choisir une heure située au moins une minute dans le futur',
    today: "Aujourd'hui",
    // Expects time already formatted for display, since it is inserted unchanged.
    untilTime: ({time}) => `Jusqu'à ${time}`,
    untilTomorrow: "Jusqu'à demain",
    vacationDelegate: 'Délégué de vacances',
    vacationDelegateError: 'Une erreur est survenue lors de la mise à jour de votre délégué de vacances.',
    // Warns before the choice is final, because continuing sends an email to the administrators of
    // the user's workspaces.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Vous assignez ${nameOrEmail} en tant que délégué de vacances. Il/elle n'est pas encore présent(e) dans tous vos espaces de travail. Si vous choisissez de continuer, un e-mail sera envoyé à tous les administrateurs de vos espaces pour l’ajouter.`,
    whenClearStatus: 'Quand devrions-nous effacer votre statut ?',
} satisfies TranslationTable['statusPage'];
