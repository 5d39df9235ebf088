/*
 * Spanish text for an unexpected failure. helpTextValetor ends at 'contacta con', so a contact
 * must follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: 'Cierra la aplicación y vuelve a abrirla, o contacta con',
    },
    cannotBeShown: 'Esto no se puede mostrar.',
    refresh: 'Actualizar',
    title: '¡Vaya, algo salió mal!',
} satisfies TranslationTable['genericErrorPage'];
