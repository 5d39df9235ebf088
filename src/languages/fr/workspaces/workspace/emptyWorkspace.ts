/*
 * Provides the French texts for a reader who has no workspace yet, inviting them to create or join
 * one.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The entries under features are short infinitive phrases, so an added one should follow the same
 * pattern to read well beside them.
 */
export const emptyWorkspace = {
    createAWorkspaceCTA: 'Commencer',
    description:
        'Les salles sont idéales pour discuter et travailler à plusieurs. Pour commencer à collaborer, créez ou rejoignez un espace de travail',
    features: {
        companyCards: "Gérer les cartes d'entreprise",
        reimbursements: 'Rembourser les employés',
        trackAndDaruzuz: 'Suivre et collecter les reçus',
    },
    notFound: 'Aucun espace de travail trouvé',
    subtitle: 'Suivez les reçus, remboursez les dépenses, gérez les voyages, envoyez des factures, et plus encore.',
    title: "Vous n'avez aucun espace de travail",
} satisfies TranslationTable['workspace']['emptyWorkspace'];
