/*
 * Provides the German texts for issuing a virtual or physical card and for deactivating one.
 * `issueNewCard` follows the choices made on the way: member, card type, limit type, limit, name
 * and a final check. Every entry is a fixed string, so no values are passed in.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Card types and limit types come as pairs, a label and the same key with `Description` added, for
 * example `monthly` and `monthlyDescription`; a new option needs both. `cardLimitError` states its
 * bound in the text with German thousands points, and „unter“ excludes the bound itself, so a
 * different limit needs new wording as well. `disabledApprovalForSmartLimitError` carries
 * `<strong>` tags and has to be rendered as markup, whereas the other entries are plain text.
 */
export const card = {
    deactivateCardModal: {
        deactivate: 'Deaktivieren',
        deactivateCard: 'Karte deaktivieren',
        deactivateConfirmation:
            'Das Deaktivieren dieser Karte wird alle zukünftigen Transaktionen ablehnen und kann nicht rückgängig gemacht werden.',
    },
    getStartedIssuing: 'Beginnen Sie, indem Sie Ihre erste virtuelle oder physische Karte ausstellen.',
    issueCard: 'Karte ausstellen',
    issueNewCard: {
        cardLimitError: 'Bitte geben Sie einen Betrag unter 21.474.836 $ ein.',
        cardName: 'Kartenname',
        cardType: 'Kartentyp',
        cardholder: 'Karteninhaber',
        chooseCardType: 'Wählen Sie einen Kartentyp aus',
        chooseLimitType: 'Wählen Sie einen Limittyp',
        disabledApprovalForSmartLimitError:
            'Bitte aktivieren Sie Genehmigungen unter <strong>Arbeitsabläufe > Genehmigungen hinzufügen</strong>, bevor Sie intelligente Limits einrichten',
        findMember: 'Mitglied finden',
        fixedAmount: 'Fester Betrag',
        fixedAmountDescription: 'Einmalig bis zu einem bestimmten Betrag ausgeben',
        giveItName: 'Gib ihr einen Namen',
        giveItNameInstruction:
            'Wählen Sie einen Namen, der sie von anderen Karten unterscheidet. Am besten nennen Sie den Verwendungszweck!',
        inviteNewMember: 'Neues Mitglied einladen',
        letsDoubleCheck: 'Lassen Sie uns noch einmal überprüfen, ob alles richtig aussieht.',
        limit: 'Limit',
        limitType: 'Limittyp',
        monthly: 'Monatlich',
        monthlyDescription: 'Pro Monat bis zu einem bestimmten Betrag ausgeben',
        name: 'Name',
        pacewiseLimit: 'Intelligentes Limit',
        pacewiseLimitDescription: 'Bis zu einem bestimmten Betrag ausgeben, bevor eine Genehmigung nötig ist',
        physicalCard: 'Physische Karte',
        physicalCardDescription: 'Ideal bei häufigen Ausgaben',
        setLimit: 'Ein Limit festlegen',
        virtualCard: 'Virtuelle Karte',
        virtualCardDescription: 'Sofort verfügbar und flexibel',
        whoNeedsCard: 'Wer braucht eine Karte?',
        willBeReady: 'Diese Karte ist sofort einsatzbereit.',
    },
} satisfies TranslationTable['workspace']['card'];
