/*
 * Supplies the Brazilian Portuguese wording for booking, confirming and rescheduling a call; fixed
 * labels are strings, while lines that depend on the chosen slot are functions.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'Encontre um horário bom para você.',
        // The date is inserted exactly as received, so the caller must format it for Portuguese
        // beforehand.
        slots: ({date}) => `<muted-text>Horários disponíveis para <strong>${date}</strong></muted-text>`,
        title: 'Agendar chamada',
    },
    callScheduled: 'Chamada agendada',
    confirmation: {
        dateTime: 'Data e hora',
        // Joins two ready-made strings: day "segunda-feira" and hours "10:00 - 10:30" give
        // "segunda-feira, 10:00 - 10:30".
        dayAndHours: ({day, hours}) => `${day}, ${hours}`,
        description: 'Confira os detalhes abaixo. Assim que você confirmar a chamada, enviaremos um convite com mais informações.',
        meetingLength: 'Duração da reunião',
        minutes: '30 minutos',
        setupSpecialist: 'Seu especialista em configuração',
        title: 'Confirmar chamada',
    },
    registerForWebinar: 'Inscrever-se no webinar',
    reschedule: 'Reagendar',
} satisfies TranslationTable['scheduledCall'];
