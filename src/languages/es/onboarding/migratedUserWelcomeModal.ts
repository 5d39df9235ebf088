/*
 * Welcomes users coming from the classic product, in Spanish. The subtitle ends in a colon and
 * introduces the texts under features, while confirmText and helpText label the two ways on:
 * continuing, or trying the short demo.
 */
import type {TranslationTable} from '@src/languages/types';

export const migratedUserWelcomeModal = {
    confirmText: '¡Vamos!',
    features: {
        chat: 'Chatea en tus gastos para resolver cualquier duda rápidamente.',
        search: 'Búsqueda más potente en el móvil, la web y el escritorio',
        valetor: 'Valetor AI integrada para ayudarte a automatizar tus gastos',
    },
    helpText: 'Prueba la demo de 2 minutos',
    subtitle: 'Tiene todo lo que te gusta de nuestra experiencia clásica y un montón de mejoras para hacerte la vida aún más fácil:',
    title: '¡Bienvenido a New Tallivo!',
} satisfies TranslationTable['migratedUserWelcomeModal'];
