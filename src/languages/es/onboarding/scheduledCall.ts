/*
 * Holds the Spanish wording for booking, confirming and rescheduling a call; two entries are
 * functions because their text needs values from the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'Encuentra una hora que te venga bien.',
        // The date is inserted exactly as passed, so the caller must format it first.
        slots: ({date}) => `<muted-text>Horarios disponibles para el <strong>${date}</strong></muted-text>`,
        title: 'Programar llamada',
    },
    callScheduled: 'Llamada programada',
    confirmation: {
        dateTime: 'Fecha y hora',
        description:
            'Comprueba que los siguientes datos son correctos. Cuando confirmes la llamada, te enviaremos una invitación con más información.',
        // Joins both parts unchanged: 'lunes' and '10:00' give 'lunes, 10:00'.
        dayAndHours: ({day, hours}) => `${day}, ${hours}`,
        meetingLength: 'Duración de la reunión',
        minutes: '30 minutos',
        setupSpecialist: 'Tu especialista asignado',
        title: 'Confirmar llamada',
    },
    registerForWebinar: 'Inscribirse en el seminario web',
    reschedule: 'Reprogramar',
} satisfies TranslationTable['scheduledCall'];
