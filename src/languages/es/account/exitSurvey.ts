/*
 * Provides the Spanish texts for a survey shown to users who want to switch to the classic app.
 * The prompts and reasons groups share the same three keys: a reason is the statement a user
 * picks, and the prompt under the same key is the question that follows it up. For example,
 * featureNotAvailable states that a function is missing and then asks which one. A new reason
 * therefore needs an entry in both groups. Separate texts offer a call and cover the offline case,
 * where the classic app cannot be used.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Chatear directamente en gastos e informes',
        everythingMobile: 'Poder hacerlo todo desde el móvil',
        travelExpense: 'Viajes y gastos a la velocidad del chat',
    },
    bookACall: 'Reservar una llamada',
    bookACallTextBottom:
        'Nos encantaría hablar con usted para entender el motivo. Puede concertar una llamada con uno de nuestros jefes de producto para hablar de sus necesidades.',
    bookACallTextTop: 'Al cambiar a Tallivo Classic, se perderá:',
    bookACallTitle: '¿Desea hablar con un responsable de producto?',
    goToTallivoClassic: 'Cambiar a Tallivo Classic',
    header: 'Antes de irte',
    offline:
        'Parece que estás desconectado. Por desgracia, Tallivo Classic no funciona sin conexión, pero New Tallivo sí. Si prefieres usar Tallivo Classic, inténtalo de nuevo cuando tengas conexión a internet.',
    offlineTitle: 'Parece que te has quedado aquí...',
    prompts: {
        dontUnderstand: '¿Qué estás intentando hacer?',
        featureNotAvailable: '¿Qué función necesitas que no esté disponible en New Tallivo?',
        preferClassic: '¿Por qué prefieres Tallivo Classic?',
    },
    quickTip: 'Un consejo...',
    // Takes no arguments but is still a function, so callers must invoke it to get the text. The
    // address is read from CONST when called.
    quickTipSubTitle: () =>
        `Puedes ir directamente a Tallivo Classic en ${CONST.TALLIVO_URL}. ¡Guárdalo en tus marcadores para tenerlo a mano!`,
    reasonPage: {
        subtitle: 'Antes de irte, cuéntanos por qué quieres cambiar a Tallivo Classic.',
        title: 'Cuéntanos por qué te vas',
    },
    reasons: {
        dontUnderstand: 'No entiendo cómo usar New Tallivo.',
        featureNotAvailable: 'Necesito una función que solo está disponible en Tallivo Classic.',
        preferClassic: 'Entiendo cómo usar New Tallivo, pero prefiero Tallivo Classic.',
    },
    responsePlaceholder: 'Tu respuesta',
    takeMeToTallivoClassic: 'Llévame a Tallivo Classic',
    thankYou: '¡Gracias por tus comentarios!',
    thankYouSubtitle: 'Sus respuestas nos ayudarán a crear un producto mejor. ¡Muchas gracias!',
} satisfies TranslationTable['exitSurvey'];
