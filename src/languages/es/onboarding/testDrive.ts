/*
 * Holds the Spanish wording for the product trial: banner, start dialog, quick action and the
 * message that goes with an invitation.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: 'Actualmente estás probando Tallivo',
        getStarted: 'Comenzar',
        readyForTheRealThing: '¿Listo para la versión real?',
    },
    // This text uses # and asterisks for markup, whereas modal.employee.description uses tags, so
    // the two styles can't be swapped. The name becomes part of the heading, which ends at the
    // first line break: 'Ana' gives '# Ana te invitó a probar' and so on.
    employeeInviteMessage: ({name}) =>
        `# ${name} te invitó a probar Tallivo\n\n¡Hola! Acabo de conseguirnos *una prueba de Tallivo*, la forma más rápida de gestionar gastos.\n\nAquí tienes un *recibo de prueba* para mostrarte cómo funciona:`,
    modal: {
        confirmText: 'Iniciar prueba',
        description: 'Haz un recorrido rápido por el producto para ponerte al día enseguida.',
        employee: {
            description:
                '<muted-text>¡Consigue <strong>una prueba también para tu equipo</strong>! Introduce abajo el correo electrónico de tu jefe y envíale un gasto de prueba escaneado.</muted-text>',
            email: 'Introduce el correo electrónico de tu jefe',
            error: 'Ese miembro ya es propietario de un espacio de trabajo. Introduce otro miembro para la prueba.',
        },
        helpText: 'Saltar',
        title: 'Haz una prueba con nosotros',
    },
    quickAction: {
        takeATwoMinuteTestDrive: 'Haz una prueba de 2 minutos',
    },
} satisfies TranslationTable['testDrive'];
