/*
 * Supplies the French wording for booking a call, from choosing a slot through confirming it to
 * the booked state. Two entries are functions because their text depends on the chosen date or
 * time.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'Trouvez un créneau qui vous convient.',
        // The date is inserted as received, so it must already be formatted for French readers.
        slots: ({date}) => `<muted-text>Heures disponibles pour <strong>${date}</strong></muted-text>`,
        title: 'Programmer un appel',
    },
    callScheduled: 'Appel programmé',
    confirmation: {
        dateTime: 'Date et heure',
        description:
            "Vérifiez que les informations ci-dessous vous conviennent. Une fois l'appel confirmé, nous vous enverrons une invitation avec plus de détails.",
        // Joins two ready-made strings with a comma: day 'lundi 3 mars' and hours '10:00 - 10:30'
        // give 'lundi 3 mars, 10:00 - 10:30'.
        dayAndHours: ({day, hours}) => `${day}, ${hours}`,
        meetingLength: 'Durée de la réunion',
        minutes: '30 minutes',
        setupSpecialist: 'Votre spécialiste de configuration',
        title: "Confirmer l'appel",
    },
    registerForWebinar: "S'inscrire au webinaire",
    reschedule: 'Reprogrammer',
} satisfies TranslationTable['scheduledCall'];
