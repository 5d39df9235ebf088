/*
 * Brazilian Portuguese text for a failed request or an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: 'Não foi possível concluir sua solicitação. Por favor, tente novamente mais tarde.',
    // The line break follows the space after the dots, so the words stay separated either way.
    title: ({isBreakLine}) => `Ops... ${isBreakLine ? '\n' : ''}Algo deu errado`,
    wrongTypeSubtitle: 'Essa busca não é válida. Tente ajustar os critérios.',
} satisfies TranslationTable['errorPage'];
