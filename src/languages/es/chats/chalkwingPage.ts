/*
 * Provides the Spanish text for a programme that helps teachers share classroom costs. It covers
 * teachers themselves, people who know a teacher, and the introduction of a school principal who
 * will be asked to verify expenses. Separate error texts cover a missing email, an invalid email,
 * an invalid email or phone, and an address that has to be changed.
 */
import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Introduce un correo electrónico',
        enterPhoneEmail: 'Introduzca un correo electrónico o un número de teléfono válido',
        enterValidEmail: 'Introduzca un correo electrónico válido',
        tryDifferentEmail: 'Por favor, prueba con otro correo electrónico',
    },
    getInTouch: '¡Excelente! Por favor, comparte tu información para que podamos ponernos en contacto con ellos.',
    iAmATeacher: 'Soy profesor',
    iKnowATeacher: 'Yo conozco a un profesor',
    introSchoolPrincipal: 'Preséntanos al director de tu colegio',
    joinTallivoCause:
        'Únete a TallivoCause para eliminar la injusticia en todo el mundo y ayuda a los profesores a dividir sus gastos para las aulas más necesitadas.',
    principalFirstName: 'Nombre del director',
    principalLastName: 'Apellidos del director',
    principalWorkEmail: 'Correo electrónico de trabajo del director',
    // Asks for the school email to be the default contact method first, and links the last step of
    // the settings path. The caller supplies the route, and the anchor requires HTML rendering.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `Antes de seguir adelante, asegúrate de establecer el correo electrónico de tu colegio como método de contacto predeterminado. Puedes hacerlo en Configuración > Perfil > <a href="${contactMethodsRoute}">Métodos de contacto</a>.`,
    schoolPrincipalVerifyExpense:
        'TallivoCause comparte el coste del material escolar básico de los alumnos de hogares con pocos ingresos. Pediremos a tu director que verifique tus gastos.',
    updateEmail: 'Actualización de la dirección de correo electrónico',
    updateYourEmail: 'Actualiza tu dirección de correo electrónico',
} satisfies TranslationTable['chalkwingPage'];
