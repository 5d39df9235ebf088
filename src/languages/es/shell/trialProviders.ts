/*
 * Holds the Spanish texts for simulated bank login and identity checks, where no real bank,
 * document or face is involved. The user picks the outcome of the identity check, so its entries
 * are worded as choices to make and not as results.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: 'Acceso bancario de prueba',
        notice: 'Esto es una prueba. No se contacta con ningún banco real y las cuentas son ficticias.',
        chooseBank: 'Elige un banco',
        logIn: 'Iniciar sesión',
    },
    identityCheck: {
        title: 'Verificación de identidad de prueba',
        notice: 'Esto es una prueba. No se captura ni se comprueba ningún documento ni rostro: tú eliges cómo termina la verificación.',
        chooseOutcome: '¿Cómo debe terminar la verificación?',
        passed: 'Mi identidad queda confirmada',
        unreadable: 'Mi identificación no se puede leer',
        pending: 'Alguien tiene que revisarla',
        failed: 'Mi identidad no se puede confirmar',
        finish: 'Finalizar verificación',
    },
    // Both parameters are endings of a number. Despite its name, fullSSN is the ending that leads
    // to a request for the complete number, while questions is the ending that leads to further
    // questions.
    ssnNotice: ({fullSSN, questions}) =>
        `Esto es una prueba y no se consultan los datos de nadie. Inventa un número: si termina en ${fullSSN}, se te pedirá completo; si termina en ${questions}, habrá más preguntas.`,
    fail: 'Simular un error',
    leave: 'Salir',
} satisfies TranslationTable['trialProviders'];
