/*
 * Assembles the Dutch workspace texts by importing one object per section and placing each under
 * its key in a single tree. It adds no text of its own. Each section seen here checks itself
 * against its own branch of TranslationTable, and the check below confirms that the branches are
 * all present.
 */
import type {TranslationTable} from '@src/languages/types';
import {accounting} from './accounting';
import {bankAccount} from './bankAccount';
import {card} from './card';
import {categories} from './categories';
import {changeOwner} from './changeOwner';
import {common} from './common';
import {companyCards} from './companyCards';
import {distanceRates} from './distanceRates';
import {duplicateWorkspace} from './duplicateWorkspace';
import {editor} from './editor';
import {emptyWorkspace} from './emptyWorkspace';
import {exportTexts} from './export';
import {exportAgainModal} from './exportAgainModal';
import {intacct} from './intacct';
import {invite} from './invite';
import {inviteMessage} from './inviteMessage';
import {invoices} from './invoices';
import {moreFeatures} from './moreFeatures';
import {netsuite} from './netsuite';
import {newWorkspace} from './new';
import {people} from './people';
import {perDiem} from './perDiem';
import {qbd} from './qbd';
import {qbo} from './qbo';
import {receiptPartners} from './receiptPartners';
import {reportFields} from './reportFields';
import {reports} from './reports';
import {rules} from './rules';
import {sageIntacct} from './sageIntacct';
import {tags} from './tags';
import {tallivoCard} from './tallivoCard';
import {taxes} from './taxes';
import {type} from './type';
import {workspaceList} from './workspaceList';
import {xero} from './xero';

/**
 * Two keys differ from their import names: export and new are reserved words, which are allowed as
 * property names but not as variable names. Hence exportTexts and newWorkspace. A new section
 * needs its import, its key here and a matching entry in TranslationTable.
 */
export const workspace = {
    accounting,
    bankAccount,
    card,
    categories,
    changeOwner,
    common,
    companyCards,
    distanceRates,
    duplicateWorkspace,
    editor,
    emptyWorkspace,
    export: exportTexts,
    exportAgainModal,
    intacct,
    invite,
    inviteMessage,
    invoices,
    moreFeatures,
    netsuite,
    new: newWorkspace,
    people,
    perDiem,
    qbd,
    qbo,
    receiptPartners,
    reportFields,
    reports,
    rules,
    sageIntacct,
    tags,
    tallivoCard,
    taxes,
    type,
    workspaceList,
    xero,
} satisfies TranslationTable['workspace'];
