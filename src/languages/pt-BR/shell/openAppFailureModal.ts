/*
 * Brazilian Portuguese text for a failed data load; the subtitle stops where a contact must
 * follow.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: 'Atualizar e tentar novamente',
    subtitle:
        'Não conseguimos carregar todos os seus dados. Já fomos avisados e estamos investigando. Se o problema persistir, entre em contato com',
    title: 'Algo deu errado...',
} satisfies TranslationTable['openAppFailureModal'];
