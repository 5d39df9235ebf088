/*
 * Gives the labels of the application menu in one language, each under a name. Two tables keyed by
 * locale hold the labels as lists of fixed length, and getMenuTexts merges a locale's two lists
 * into one object. Position alone tells the labels of a list apart, so every row has to keep the
 * same order.
 */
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

/**
 * The check against Record makes a locale without a row, or a row without exactly four texts, a
 * type error. Two texts in the wrong order still compile and would swap their labels.
 */
const HELP_TEXTS = {
    [LOCALES.EN]: ['Learn more', 'Documentation', 'Community discussions', 'Search issues'],
    [LOCALES.ES]: ['Más información', 'Documentación', 'Debates de la comunidad', 'Buscar incidencias'],
    [LOCALES.DE]: ['Mehr erfahren', 'Dokumentation', 'Diskussionen der Community', 'Bekannte Probleme durchsuchen'],
    [LOCALES.FR]: ['En savoir plus', 'Documentation', 'Discussions de la communauté', 'Rechercher un problème connu'],
    [LOCALES.IT]: ['Scopri di più', 'Documentazione', 'Discussioni della community', 'Cerca tra i problemi noti'],
    [LOCALES.JA]: ['詳しく見る', 'ドキュメント', 'コミュニティでの議論', '既知の問題を検索'],
    [LOCALES.NL]: ['Meer informatie', 'Documentatie', 'Discussies in de community', 'Bekende problemen doorzoeken'],
    [LOCALES.PL]: ['Dowiedz się więcej', 'Dokumentacja', 'Dyskusje społeczności', 'Przeszukaj zgłoszone problemy'],
    [LOCALES.PT_BR]: ['Saiba mais', 'Documentação', 'Discussões da comunidade', 'Pesquisar problemas conhecidos'],
    [LOCALES.ZH_HANS]: ['了解更多', '文档', '社区讨论', '搜索已知问题'],
} as const satisfies Record<Locale, readonly [string, string, string, string]>;

/**
 * The default steps in only when the locale is left out or undefined. A value without a row would
 * throw at the destructuring.
 */
export function getMenuTexts(locale: Locale = LOCALES.DEFAULT) {
    // With LOCALES.DE, the third text, "Aktualisieren und neu starten", becomes update.
    const [keyboardShortcuts, checkForUpdates, update, reload, quit] = TEXTS[locale];
    const [learnMore, documentation, communityDiscussions, searchIssues] = HELP_TEXTS[locale];
    // Callers read labels by name, so a new text needs its place in every row, in the
    // destructuring and here.
    return {keyboardShortcuts, checkForUpdates, update, reload, learnMore, documentation, communityDiscussions, searchIssues, quit};
}
