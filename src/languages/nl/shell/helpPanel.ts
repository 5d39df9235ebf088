/*
 * Supplies the Dutch help texts for the main areas of the app. Every area has the same three
 * parts: a title, a summary that can stand alone, and a further tip under more, with showMore as
 * the shared label for revealing it. The texts describe actual behaviour, such as the colours of
 * the inbox dots, what focus mode hides and which bulk actions reports offer, so a change to those
 * features means rewording the matching entry here.
 */
import type {TranslationTable} from '@src/languages/types';

export const helpPanel = {
    showMore: 'Meer tonen',
    inbox: {
        title: 'Inbox',
        summary:
            'Alles wat mensen tegen je zeggen of van je vragen, komt in de inbox. Een groene stip betekent dat er iets op je wacht, een rode dat er iets is misgegaan.',
        more: 'Zet een chat vast om hem bovenaan te houden. In de focusmodus toont de inbox alleen wat ongelezen is of je aandacht vraagt.',
    },
    chats: {
        title: 'Chats',
        summary:
            'Schrijf hier met anderen en maak uitgaven aan zonder de chat te verlaten: de plusknop naast het veld biedt wat bij deze chat past.',
        more: 'Wijs een bericht aan om te reageren, in een discussie te antwoorden of je eigen tekst te bewerken.',
    },
    reports: {
        title: 'Rapporten',
        summary:
            'Vind elke uitgave, elk rapport en elke chat. Met filters verfijn je de lijst, en een zoekopdracht die je vaak nodig hebt, kun je opslaan.',
        more: 'Selecteer meerdere rijen om ze samen goed te keuren, te betalen, te verplaatsen of te exporteren.',
    },
    workspaces: {
        title: 'Werkruimtes',
        summary: 'Een werkruimte bevat de mensen, categorieën en regels van een bedrijf of team.',
        more: 'Open er een om leden uit te nodigen, je boekhouding te koppelen of te bepalen wie wat goedkeurt.',
    },
    account: {
        title: 'Account',
        summary: 'Hier vind je je profiel, voorkeuren, beveiliging en portemonnee.',
        more: 'Voeg een tweede contactmethode toe, zodat je nog kunt inloggen als je de eerste kwijtraakt.',
    },
} satisfies TranslationTable['helpPanel'];
