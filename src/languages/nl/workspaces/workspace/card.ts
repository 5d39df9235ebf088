/*
 * Holds the Dutch wording for issuing company cards and for deactivating them. The issueNewCard
 * texts cover a set of choices: who gets the card, physical or virtual, the kind of limit, its
 * amount and a name, with a check of the details. The three limit kinds pair a label with a
 * description, so the two should be edited together.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * cardLimitError says less than the amount, so the amount itself is excluded, and its dots are
 * Dutch thousands separators. disabledApprovalForSmartLimitError mixes markup tags with a literal
 * greater-than sign between two menu names, so it needs a markup renderer and wording that agrees
 * with those menu labels.
 */
export const card = {
    deactivateCardModal: {
        deactivate: 'Deactiveren',
        deactivateCard: 'Kaart deactiveren',
        deactivateConfirmation:
            'Na het deactiveren van deze kaart worden alle toekomstige transacties geweigerd. Dit kan niet ongedaan worden gemaakt.',
    },
    getStartedIssuing: 'Begin met het uitgeven van uw eerste virtuele of fysieke kaart.',
    issueCard: 'Kaart uitgeven',
    issueNewCard: {
        cardLimitError: 'Voer een bedrag in dat minder is dan US$ 21.474.836',
        cardName: 'Kaartnaam',
        cardType: 'Kaarttype',
        cardholder: 'Kaarthouder',
        chooseCardType: 'Kies een kaarttype',
        chooseLimitType: 'Kies een limiettype',
        disabledApprovalForSmartLimitError:
            'Schakel goedkeuringen in <strong>Werkstromen > Goedkeuringen toevoegen</strong> in voordat u slimme limieten instelt',
        findMember: 'Lid zoeken',
        fixedAmount: 'Vast bedrag',
        fixedAmountDescription: 'Eenmalig tot een bepaald bedrag uitgeven',
        giveItName: 'Geef de kaart een naam',
        giveItNameInstruction: 'Kies een naam die de kaart van andere onderscheidt. Het doel van de kaart werkt nog beter!',
        inviteNewMember: 'Nieuw lid uitnodigen',
        letsDoubleCheck: 'Laten we controleren of alles klopt.',
        limit: 'Limiet',
        limitType: 'Limiettype',
        monthly: 'Maandelijks',
        monthlyDescription: 'Per maand tot een bepaald bedrag uitgeven',
        name: 'Naam',
        pacewiseLimit: 'Pacewise-limiet',
        pacewiseLimitDescription: 'Tot een bepaald bedrag uitgeven voordat goedkeuring nodig is',
        physicalCard: 'Fysieke kaart',
        physicalCardDescription: 'Ideaal voor wie vaak uitgaven doet',
        setLimit: 'Stel een limiet in',
        virtualCard: 'Virtuele kaart',
        virtualCardDescription: 'Direct en flexibel',
        whoNeedsCard: 'Wie heeft een kaart nodig?',
        willBeReady: 'Deze kaart is direct klaar voor gebruik.',
    },
} satisfies TranslationTable['workspace']['card'];
