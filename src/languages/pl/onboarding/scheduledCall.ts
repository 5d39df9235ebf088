/*
 * Gives the Polish text for booking, confirming and rescheduling a setup call. Most entries are
 * fixed labels; two functions insert the date and time values.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'Wybierz dogodny termin.',
        // The muted-text and strong tags are part of the message, and date appears as passed.
        slots: ({date}) => `<muted-text>Dostępne godziny dla <strong>${date}</strong></muted-text>`,
        title: 'Umów rozmowę',
    },
    callScheduled: 'Rozmowa umówiona',
    confirmation: {
        dateTime: 'Data i godzina',
        description:
            'Sprawdź, czy poniższe szczegóły się zgadzają. Gdy potwierdzisz rozmowę, wyślemy zaproszenie z dodatkowymi informacjami.',
        // Joins day and hours with a comma; neither is formatted here.
        dayAndHours: ({day, hours}) => `${day}, ${hours}`,
        meetingLength: 'Długość spotkania',
        minutes: '30 minut',
        setupSpecialist: 'Twój specjalista ds. konfiguracji',
        title: 'Potwierdź rozmowę',
    },
    registerForWebinar: 'Zapisz się na webinar',
    reschedule: 'Zmień termin',
} satisfies TranslationTable['scheduledCall'];
