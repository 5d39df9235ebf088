/*
 * Words the results of an update check in Brazilian Portuguese, with one group each for an update
 * found, a failed check and an app that is already current.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // A silent update promises a notice when it is time to update; otherwise the text says the
        // download is running in the background.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? 'A nova versão estará pronta em breve. Avisaremos quando for a hora de atualizar.'
                : 'Estamos baixando a nova versão em segundo plano. Avisaremos quando ela estiver pronta para instalar.',
        soundsGood: 'Combinado',
        title: 'Atualização disponível',
    },
    error: {
        message: 'Não foi possível procurar atualizações. Tente novamente daqui a pouco.',
        title: 'Falha ao procurar atualizações',
    },
    notAvailable: {
        message: 'Você já tem a versão mais recente.',
        okay: 'OK',
        title: 'Nenhuma atualização disponível',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
