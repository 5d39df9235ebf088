/*
 * German texts for closing an account: the warnings about lost data, the request to type the
 * default contact method as confirmation, and the question about the reason for leaving. Fixed
 * sentences are plain strings; the one that names a workspace is a function called with its value.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'Konto schließen',
    closeAccountPermanentlyDeleteData: 'Möchten Sie Ihr Konto wirklich löschen? Alle offenen Ausgaben werden dabei endgültig gelöscht.',
    closeAccountWarning: 'Das Schließen Ihres Kontos kann nicht rückgängig gemacht werden.',
    defaultContact: 'Standardkontaktmethode:',
    enterDefaultContact: 'Geben Sie Ihre Standardkontaktmethode ein',
    enterDefaultContactToConfirm:
        'Bitte geben Sie Ihre Standardkontaktmethode ein, um zu bestätigen, dass Sie Ihr Konto schließen möchten. Ihre Standardkontaktmethode lautet:',
    enterMessageHere: 'Nachricht hier eingeben',
    enterYourDefaultContactMethod: 'Bitte geben Sie Ihre Standardkontaktmethode ein, um Ihr Konto zu schließen.',
    // Takes one workspace name, so a sole admin of two workspaces needs one call for each.
    onlyAdmin: ({workspaceName}) =>
        `Sie sind der einzige Admin von ${workspaceName}. Machen Sie dort ein anderes Mitglied zum Admin oder löschen Sie den Arbeitsbereich, bevor Sie Ihr Konto schließen.`,
    reasonForLeavingPrompt: 'Schade, dass Sie gehen möchten! Verraten Sie uns den Grund, damit wir besser werden können?',
} satisfies TranslationTable['closeAccountPage'];
