import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'von',
    genericFailureMessage: 'Beim Einladen des Mitglieds in den Arbeitsbereich ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
    invitePeople: 'Neue Mitglieder einladen',
    invited: 'eingeladen',
    member: 'Mitglied einladen',
    members: 'Mitglieder einladen',
    pleaseEnterValidLogin: () =>
        `Bitte stellen Sie sicher, dass die E-Mail-Adresse oder Telefonnummer gültig ist (z. B. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    removed: 'entfernt',
    to: 'zu',
    user: 'Benutzer',
    users: 'Benutzer',
} satisfies TranslationTable['workspace']['invite'];
