/*
 * Dutch texts for giving another member access to an account, changing or removing that access,
 * and switching between accounts. Role names and descriptions live in two lookup tables outside
 * the exported object; its role and roleDescription functions read them and turn a missing entry
 * into an empty string.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup possibly undefined for the compiler, which is why the readers below need
 * a fallback.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Volledig', submitter: 'Beperkt'};

/**
 * Keep the keys equal to those of ROLE_NAMES; a role found in one table alone would show a name
 * without a description, or the reverse.
 */
const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Sta een ander lid toe om alle acties in uw account uit te voeren, namens u. Inclusief chat, inzendingen, goedkeuringen, betalingen, instellingen bijwerken en meer.',
    submitter:
        'Sta een ander lid toe om de meeste acties in uw account namens u uit te voeren. Uitzonderingen zijn goedkeuringen, betalingen, afwijzingen en blokkeringen.',
};

export const delegate = {
    accessLevel: 'Toegangsniveau',
    accessLevelDescription:
        'Kies hieronder een toegangsniveau. Met zowel Volledige als Beperkte toegang kunnen sidekars alle gesprekken en uitgaven bekijken.',
    addSidekar: 'Sidekar toevoegen',
    changeAccessLevel: 'Toegangsniveau wijzigen',
    // email is the account that was left, where the unsent changes wait until the member switches
    // back to it.
    changesSetAside: ({email}) =>
        `Sommige wijzigingen in het account van ${email} zijn nog niet verzonden. Dat gebeurt zodra je ernaar terugschakelt.`,
    confirmSidekar: 'Bevestig hieronder uw sidekar.',
    enterMagicCode: ({contactMethod}) =>
        `Voer de magische code in die naar ${contactMethod} is gestuurd om een sidekar toe te voegen. Het zou binnen een minuut of twee moeten aankomen.`,
    // Used when an existing delegate's access changes; enterMagicCode above is worded for adding a
    // new one.
    enterMagicCodeUpdate: ({contactMethod}) =>
        `Voer de magische code in die naar ${contactMethod} is gestuurd om je sidekar bij te werken.`,
    genericError: 'Oeps, er is iets misgegaan. Probeer het opnieuw.',
    makeSureItIsYou: 'Even controleren of jij het bent',
    membersCanAccessYourAccount: 'Deze leden hebben toegang tot je account:',
    noAccessMessage: 'Als sidekar heb je geen toegang tot\ndeze pagina. Sorry!\n',
    notAllowed: 'Niet zo snel...',
    // Contains a link, so it must be rendered as HTML. accountOwnerEmail is the owner of the
    // account, not the delegate who is refused.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `Als <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">sidekar</a> voor ${accountOwnerEmail} heb je geen toestemming om deze actie uit te voeren. Sorry!`,
    onBehalfOfMessage: ({delegator}) => `namens ${delegator}`,
    removeSidekar: 'Sidekar verwijderen',
    removeSidekarConfirmation: 'Weet je zeker dat je deze sidekar wilt verwijderen?',
    // The empty default lets this be called with no argument, where destructuring undefined would
    // throw. A role of “all” gives “Volledig”; a missing, empty or unlisted role gives an empty
    // string.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Sidekar-toegang',
    sidekarDelegatedAccess: 'Sidekar: Gedelegeerde toegang',
    sidekarDelegatedAccessDescription: 'Geef andere leden toegang tot je account.',
    switchAccount: 'Van account wisselen:',
    youCanAccessTheseAccounts: 'Je hebt via de accountwisselaar toegang tot deze accounts:',
} satisfies TranslationTable['delegate'];
