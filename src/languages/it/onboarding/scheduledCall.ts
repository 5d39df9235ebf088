/*
 * Italian texts for booking a call, from choosing a slot to confirming or rescheduling it. Fixed
 * strings sit beside two functions that place the caller's values in the text.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'Trova un orario che ti vada bene.',
        // date is inserted as received, so its Italian formatting has to happen before the call.
        slots: ({date}) => `<muted-text>Orari disponibili per <strong>${date}</strong></muted-text>`,
        title: 'Programma una chiamata',
    },
    callScheduled: 'Chiamata programmata',
    confirmation: {
        dateTime: 'Data e ora',
        // Joins with a comma: day "lunedì" and hours "10:00" give "lunedì, 10:00".
        dayAndHours: ({day, hours}) => `${day}, ${hours}`,
        description: 'Controlla che i dettagli qui sotto siano corretti. Dopo la conferma ti invieremo un invito con altre informazioni.',
        meetingLength: "Durata dell'incontro",
        minutes: '30 minuti',
        setupSpecialist: 'Il tuo specialista di configurazione',
        title: 'Conferma chiamata',
    },
    registerForWebinar: 'Iscriviti al webinar',
    reschedule: 'Riprogramma',
} satisfies TranslationTable['scheduledCall'];
