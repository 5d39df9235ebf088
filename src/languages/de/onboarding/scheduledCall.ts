import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'Finden Sie einen Termin, der Ihnen passt.',
        slots: ({date}) => `<muted-text>Verfügbare Zeiten für <strong>${date}</strong></muted-text>`,
        title: 'Anruf planen',
    },
    callScheduled: 'Anruf geplant',
    confirmation: {
        dateTime: 'Datum & Uhrzeit',
        description:
            'Bitte prüfen Sie die folgenden Angaben. Sobald Sie den Anruf bestätigen, senden wir Ihnen eine Einladung mit weiteren Informationen.',
        dayAndHours: ({day, hours}) => `${day}, ${hours}`,
        meetingLength: 'Besprechungslänge',
        minutes: '30 Minuten',
        setupSpecialist: 'Ihr Einrichtungsspezialist',
        title: 'Anruf bestätigen',
    },
    registerForWebinar: 'Für das Webinar anmelden',
    reschedule: 'Verschieben',
} satisfies TranslationTable['scheduledCall'];
