/*
 * Holds the Dutch wording for booking, confirming and moving a call. Two entries are functions
 * that the caller fills with a date or time.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'Kies een tijd die jou uitkomt.',
        // The date is inserted as given, so the caller must already have formatted it for Dutch
        // readers.
        slots: ({date}) => `<muted-text>Beschikbare tijden voor <strong>${date}</strong></muted-text>`,
        title: 'Gesprek inplannen',
    },
    callScheduled: 'Gesprek ingepland',
    confirmation: {
        dateTime: 'Datum en tijd',
        // Joins two ready-made strings without formatting them: day 'maandag' and hours '10:00'
        // give 'maandag, 10:00'.
        dayAndHours: ({day, hours}) => `${day}, ${hours}`,
        description: 'Controleer de onderstaande gegevens. Zodra je het gesprek bevestigt, sturen we een uitnodiging met meer informatie.',
        meetingLength: 'Duur van het gesprek',
        minutes: '30 minuten',
        setupSpecialist: 'Uw instelspecialist',
        title: 'Gesprek bevestigen',
    },
    registerForWebinar: 'Aanmelden voor webinar',
    reschedule: 'Verzetten',
} satisfies TranslationTable['scheduledCall'];
