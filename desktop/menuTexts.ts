import {LOCALES} from '@src/constants/locales';
import type {Locale} from '@src/languages/locales';

/** The application menu belongs to this process, and is there before any language of the client has loaded. */
const TEXTS = {
    [LOCALES.EN]: ['Keyboard shortcuts', 'Check for updates', 'Update and restart', 'Reload', 'Quit New Tallivo'],
    [LOCALES.ES]: ['Atajos de teclado', 'Buscar actualizaciones', 'Actualizar y reiniciar', 'Recargar', 'Salir de New Tallivo'],
    [LOCALES.DE]: ['Tastenkürzel', 'Nach Updates suchen', 'Aktualisieren und neu starten', 'Neu laden', 'New Tallivo beenden'],
    [LOCALES.FR]: ['Raccourcis clavier', 'Rechercher des mises à jour', 'Mettre à jour et redémarrer', 'Recharger', 'Quitter New Tallivo'],
    [LOCALES.IT]: ['Scorciatoie da tastiera', 'Cerca aggiornamenti', 'Aggiorna e riavvia', 'Ricarica', 'Esci da New Tallivo'],
    [LOCALES.JA]: ['キーボードショートカット', 'アップデートを確認', '更新して再起動', '再読み込み', 'New Tallivoを終了'],
    [LOCALES.NL]: ['Sneltoetsen', 'Zoeken naar updates', 'Bijwerken en opnieuw starten', 'Opnieuw laden', 'New Tallivo afsluiten'],
    [LOCALES.PL]: ['Skróty klawiszowe', 'Sprawdź aktualizacje', 'Zaktualizuj i uruchom ponownie', 'Odśwież', 'Zamknij New Tallivo'],
    [LOCALES.PT_BR]: ['Atalhos do teclado', 'Verificar atualizações', 'Atualizar e reiniciar', 'Recarregar', 'Sair do New Tallivo'],
    [LOCALES.ZH_HANS]: ['键盘快捷键', '检查更新', '更新并重启', '重新加载', '退出 New Tallivo'],
} as const satisfies Record<Locale, readonly [string, string, string, string, string]>;

export function getMenuTexts(locale: Locale = LOCALES.DEFAULT) {
    const [keyboardShortcuts, checkForUpdates, update, reload, quit] = TEXTS[locale];
    return {keyboardShortcuts, checkForUpdates, update, reload, quit};
}
