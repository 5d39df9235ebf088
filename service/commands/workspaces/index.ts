/*
 * Joins the handlers of the workspace commands into one table keyed by command name, and the pages
 * of domains and receipt partners into another. The sibling modules supply their parts as plain
 * objects, and spreading them here runs no command. Four page reads are added on the spot: their
 * handlers check that the sender is a member and then do nothing.
 */
import {READ_COMMANDS} from '@src/constants/commands';
import {allow, memberOf} from '../../access';
import type {Handlers, Pages} from '../../Command';
import {categoryHandlers} from './categories';
import {distanceRateHandlers} from './distanceRates';
import {domainHandlers, domainPages} from './domains';
import {featureHandlers} from './features';
import {joiningHandlers} from './joining';
import {lifecycleHandlers} from './lifecycle';
import {memberHandlers} from './members';
import {receiptPartnerHandlers, receiptPartnerPages} from './receiptPartners';
import {openingHandlers} from './opening';
import {perDiemHandlers} from './perDiem';
import {reportFieldHandlers} from './reportFields';
import {settingHandlers} from './settings';
import {tagHandlers} from './tags';
import {tagSheetHandlers} from './tagSheets';
import {taxHandlers} from './taxes';
import {workflowHandlers} from './workflows';

/** What these pages show is part of the workspace's record, which members have and which is kept up to date. */
const PAGE_READS = [
    READ_COMMANDS.OPEN_POLICY_WORKFLOWS_PAGE,
    READ_COMMANDS.OPEN_POLICY_DISTANCE_RATES_PAGE,
    READ_COMMANDS.OPEN_POLICY_REPORT_FIELDS_PAGE,
    READ_COMMANDS.OPEN_POLICY_RULES_PAGE,
];

/**
 * Where two parts have the same command, the later spread wins without any warning, so a new part
 * must not reuse a key. The page reads come first, which lets a module below replace an empty
 * handler with one that does something.
 */
export const workspaceHandlers: Handlers = {
    ...Object.fromEntries(PAGE_READS.map((command) => [command, allow(memberOf(), () => {})])),
    ...openingHandlers,
    ...lifecycleHandlers,
    ...settingHandlers,
    ...featureHandlers,
    ...workflowHandlers,
    ...memberHandlers,
    ...joiningHandlers,
    ...categoryHandlers,
    ...tagHandlers,
    ...tagSheetHandlers,
    ...taxHandlers,
    ...distanceRateHandlers,
    ...perDiemHandlers,
    ...reportFieldHandlers,
    ...receiptPartnerHandlers,
    ...domainHandlers,
};

export const workspacePages: Pages = {...domainPages, ...receiptPartnerPages};
