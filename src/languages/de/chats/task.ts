/*
 * Provides German labels for tasks plus the messages that record what happened to one. Most
 * messages are predicates without a subject, so they read correctly only after the acting person's
 * name.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Erledigen',
    completed: 'Erledigt',
    description: 'Beschreibung',
    markAsComplete: 'Als erledigt markieren',
    markAsIncomplete: 'Als unerledigt markieren',
    messages: {
        assigned: ({assignee}) => `hat die Aufgabe an ${assignee} vergeben`,
        canceled: 'hat die Aufgabe gelöscht',
        completed: 'als erledigt markiert',
        // Unlike its neighbours this is a complete label, for example "Aufgabe: Einkauf", and
        // needs no name in front.
        created: ({title}) => `Aufgabe: ${title}`,
        descriptionChanged: ({description}) => `hat die Beschreibung geändert: ${description}`,
        descriptionRemoved: 'hat die Beschreibung entfernt',
        error: 'Dazu fehlt Ihnen die Berechtigung',
        reopened: 'als unerledigt markiert',
        titleChanged: ({title}) => `hat den Titel der Aufgabe geändert: ${title}`,
        unassigned: 'hat die Aufgabe niemandem zugewiesen',
    },
    task: 'Aufgabe',
    title: 'Titel',
} satisfies TranslationTable['task'];
