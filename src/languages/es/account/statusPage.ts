/*
 * Provides the Spanish texts for setting a status, choosing when it clears and naming a vacation
 * delegate.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    // Starts in lower case, so it reads as the continuation of a sentence.
    asVacationDelegate: ({nameOrEmail}) => `como delegado de vacaciones de ${nameOrEmail}`,
    clearAfter: 'Borrar después',
    clearStatus: 'Borrar estado',
    date: 'Fecha',
    message: 'Mensaje',
    save: 'Guardar',
    setVacationDelegate: 'Elige un delegado de vacaciones que apruebe informes en tu nombre mientras estés fuera.',
    status: 'Estado',
    statusExplanation:
        'Añade un emoji para que tus compañeros y amigos sepan de un vistazo qué tal estás. ¡También puedes añadir un mensaje!',
    time: 'Hora',
    timePeriods: {
        afterToday: 'Hoy',
        afterWeek: 'Una semana',
        custom: 'Personalizado',
        never: 'Nunca',
        oneHour: '1 hora',
        thirtyMinutes: '30 minutos',
    },
    // The first name is who received the submission; the second is the person being covered for.
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `a ${submittedToName} como delegado de vacaciones de ${vacationDelegateName}`,
    timeShouldBeAhead: 'Por favor, elige una hora al menos un minuto posterior a la actual',
    today: 'Hoy',
    // Accepts either a clock time or a day, and tells them apart by the text alone.
    untilTime: ({time}) => {
        // Captures one or two leading digits before a colon. A failed match returns null, so ?? []
        // keeps the destructuring from throwing.
        const [, hour] = /^(\d{1,2}):/.exec(time) ?? [];
        if (!hour) {
            return `Hasta el día ${time}`;
        }
        // Spanish uses the singular article for one o'clock: "1:30" gives "Hasta la 1:30" and
        // "10:15" gives "Hasta las 10:15". Number also turns "01" into 1.
        return `Hasta ${Number(hour) === 1 ? 'la' : 'las'} ${time}`;
    },
    untilTomorrow: 'Hasta mañana',
    vacationDelegate: 'Delegado de vacaciones',
    vacationDelegateError: 'Se ha producido un error al actualizar tu delegado de vacaciones.',
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Está asignando a ${nameOrEmail} como su delegado de vacaciones. Aún no está en todos sus espacios de trabajo. Si decide continuar, se enviará un correo electrónico a todos los administradores de sus espacios de trabajo para agregarlo.`,
    whenClearStatus: '¿Cuándo deberíamos borrar tu estado?',
} satisfies TranslationTable['statusPage'];
