/*
 * Fixed Spanish strings saying that a connection is done and the window can be closed.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: 'Ya puedes cerrar esta ventana y volver a la aplicación de Tallivo.',
    title: 'Conexión completada',
} satisfies TranslationTable['connectionComplete'];
