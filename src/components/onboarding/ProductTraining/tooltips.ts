/*
 * Turns a table of one-time hints into a map from a hint's name to its entry. Each row gives the
 * text, the priority and a rule that decides from four facts about the user whether the hint
 * applies. The map step adds onHideTooltip, which records the dismissal under the row's own name.
 * useProductTrainingContext looks an entry up by name and calls that function when the shown hint
 * is closed or followed.
 */
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';
import {dismissTrainingTooltip} from '@src/libs/actions/people/dismissTrainingTooltip';
import type {ValueOf} from '@src/types/utils/ValueOf';

const NAMES = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

export type TooltipName = ValueOf<typeof NAMES>;

export interface ShowRuleContext {
    shouldUseNarrowLayout: boolean;
    isUserInPaidPolicy: boolean;
    hasBeenAddedToNudgeMigration: boolean;
    isUserPolicyAdmin: boolean;
}

interface TooltipEntry {
    name: TooltipName;
    content: PlainTranslationPath;
    /** The highest shows first. */
    priority: number;
    shouldShow: (context: ShowRuleContext) => boolean;
    /**
     * The argument is true when the user closed the hint and false or absent when they followed
     * it. For a row with dropsCloseFlag, a close becomes true && !true, so false is what gets
     * recorded.
     */
    onHideTooltip: (isClosed?: boolean) => void;
    /** Two buttons stand in place of the close icon. */
    shouldRenderActionButtons?: boolean;
}

type Row = Omit<TooltipEntry, 'onHideTooltip'> & {
    /** Closing it is recorded as following it. */
    dropsCloseFlag?: boolean;
};

const always = () => true;
const isNewToProduct = ({hasBeenAddedToNudgeMigration}: ShowRuleContext) => !hasBeenAddedToNudgeMigration;

/**
 * Position in this list has no bearing on rank, which comes from priority alone: 1925 outranks
 * 1600 although it stands further down. Names must be unique, because a later row would replace an
 * earlier one in the map.
 */
const ROWS: readonly Row[] = [
    {name: NAMES.VALETOR_LHN_GBR, content: 'productTrainingTooltip.valetorLHNGBR', priority: 1300, shouldShow: () => false},
    {
        name: NAMES.RENAME_SAVED_SEARCH,
        content: 'productTrainingTooltip.saveSearchTooltip',
        priority: 1250,
        shouldShow: ({shouldUseNarrowLayout}) => !shouldUseNarrowLayout,
    },
    {
        name: NAMES.ACCOUNT_SWITCHER,
        content: 'productTrainingTooltip.accountSwitcher',
        priority: 1600,
        shouldShow: always,
        dropsCloseFlag: true,
    },
    {
        name: NAMES.SCAN_TEST_TOOLTIP,
        content: 'productTrainingTooltip.scanTestTooltip.main',
        priority: 900,
        // Both conditions must hold, so a user in a paid policy never gets this hint, whatever the
        // migration flag says.
        shouldShow: (context) => !context.isUserInPaidPolicy && isNewToProduct(context),
        dropsCloseFlag: true,
        shouldRenderActionButtons: true,
    },
    {
        name: NAMES.SCAN_TEST_TOOLTIP_MANAGER,
        content: 'productTrainingTooltip.scanTestTooltip.manager',
        priority: 1000,
        shouldShow: isNewToProduct,
    },
    {
        name: NAMES.SCAN_TEST_CONFIRMATION,
        content: 'productTrainingTooltip.scanTestTooltip.confirmation',
        priority: 1100,
        shouldShow: isNewToProduct,
    },
    {
        name: NAMES.OUTSTANDING_FILTER,
        content: 'productTrainingTooltip.outstandingFilter',
        priority: 1925,
        shouldShow: ({isUserPolicyAdmin}) => isUserPolicyAdmin,
        dropsCloseFlag: true,
    },
    {name: NAMES.SCAN_TEST_DRIVE_CONFIRMATION, content: 'productTrainingTooltip.scanTestDriveTooltip', priority: 1200, shouldShow: always},
];

/** The one-time hints. A name that only records a dismissal has no entry. */
export const TOOLTIPS: ReadonlyMap<TooltipName, TooltipEntry> = new Map(
    ROWS.map(({dropsCloseFlag = false, ...row}) => [
        row.name,
        {...row, onHideTooltip: (isClosed = false) => dismissTrainingTooltip(row.name, isClosed && !dropsCloseFlag)},
    ]),
);
