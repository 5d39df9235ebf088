/*
 * Tells the user in Brazilian Portuguese that a connection is finished.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: 'Você pode fechar esta janela e voltar ao aplicativo Tallivo.',
    title: 'Conexão concluída',
} satisfies TranslationTable['connectionComplete'];
