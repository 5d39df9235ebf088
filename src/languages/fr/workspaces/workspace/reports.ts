/*
 * Supplies the French wording for default report titles, pairing explanations that link to the
 * formula help with sample formulas. The two linked texts are functions; the rest are plain
 * strings.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The braces in the examples, such as {report:id}, are literal characters in ordinary quoted
 * strings, not interpolation. They show formula syntax, so translate the label before the colon
 * and leave the braces untouched.
 */
export const reports = {
    // Reads the help address from CONST on each call; the French words inside the anchor are its
    // clickable label.
    customNameDescription: () =>
        `<muted-text>Choisissez un nom personnalisé pour les rapports de dépenses grâce à nos <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formules complètes</a>.</muted-text>`,
    customNameEmailPhoneExample: 'E-mail ou téléphone du membre : {report:submit:from}',
    customNameInputLabel: 'Nom',
    customNameReportIDExample: 'ID du rapport : {report:id}',
    customNameStartDateExample: 'Date de début du rapport : {report:startdate}',
    customNameTitle: 'Titre de rapport par défaut',
    customNameTotalExample: 'Total : {report:total}.',
    customNameWorkspaceNameExample: "Nom de l'espace de travail : {report:workspacename}",
    // Uses the same help constant as customNameDescription, so changing that constant moves both
    // links.
    customReportNamesSubtitle: () =>
        `<muted-text>Personnalisez les titres des rapports grâce à nos <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formules complètes</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Empêcher les membres de modifier les noms des rapports personnalisés',
    reportsCustomTitleExamples: 'Exemples :',
} satisfies TranslationTable['workspace']['reports'];
