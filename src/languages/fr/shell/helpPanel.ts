/*
 * Supplies the French help text for five areas of the app: inbox, chats, reports, workspaces and
 * account. Each area has the same three parts, a title, a short summary and a longer tip, so one
 * layout can serve them all. The single showMore label sits outside the groups because it is
 * shared. The texts describe concrete interface details, such as the green and red dots, the plus
 * button and the #focus mode, and need updating when those change.
 */
import type {TranslationTable} from '@src/languages/types';

export const helpPanel = {
    showMore: 'Afficher plus',
    inbox: {
        title: 'Boîte de réception',
        summary:
            "Tout ce qu'on vous dit ou vous demande arrive dans la boîte de réception. Un point vert signale que quelque chose vous attend, un point rouge qu'un problème est survenu.",
        more: "Épinglez une discussion pour la garder en haut. En mode #focus, la boîte de réception n'affiche que ce qui est non lu ou requiert votre attention.",
    },
    chats: {
        title: 'Discussions',
        summary:
            'Écrivez ici à vos contacts et créez des dépenses sans quitter la discussion : le bouton plus, à côté du champ, propose les actions adaptées.',
        more: 'Survolez un message pour y réagir, répondre dans un fil ou modifier ce que vous avez écrit.',
    },
    reports: {
        title: 'Rapports',
        summary:
            "Retrouvez n'importe quelle dépense, rapport ou discussion. Les filtres affinent la liste, et vous pouvez enregistrer vos recherches fréquentes.",
        more: 'Sélectionnez plusieurs lignes pour les approuver, les payer, les déplacer ou les exporter en une fois.',
    },
    workspaces: {
        title: 'Espaces de travail',
        summary: "Un espace de travail réunit les personnes, les catégories et les règles d'une entreprise ou d'une équipe.",
        more: 'Ouvrez-en un pour inviter des membres, connecter votre comptabilité ou décider qui approuve quoi.',
    },
    account: {
        title: 'Compte',
        summary: 'Vous trouverez ici votre profil, vos préférences, votre sécurité et votre portefeuille.',
        more: 'Ajoutez une deuxième méthode de contact pour pouvoir vous connecter même si vous perdez la première.',
    },
} satisfies TranslationTable['helpPanel'];
