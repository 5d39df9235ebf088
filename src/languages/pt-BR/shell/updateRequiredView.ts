/*
 * Brazilian Portuguese text that requires an update, with separate messages for the new and
 * classic apps. Instructions differ by platform: install on mobile or desktop, refresh the page on
 * the web.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: 'O novo aplicativo Tallivo não está mais disponível.',
    pleaseInstall: 'Por favor, atualize para a versão mais recente do New Tallivo',
    pleaseInstallTallivoClassic: 'Por favor, instale a versão mais recente do Tallivo',
    toGetLatestChanges: 'No celular ou no desktop, baixe e instale a versão mais recente. Na web, atualize a página.',
    updateRequired: 'Atualização necessária',
} satisfies TranslationTable['updateRequiredView'];
