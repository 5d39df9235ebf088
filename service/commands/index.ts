/*
 * Joins the handlers of the command modules into a single map, looked up by command name. The
 * pages are gathered first in a table of their own, which is exported and also spread into the
 * full table, so they answer as commands too. Each handler in the map is wrapped in three layers
 * that add shared side effects, while `trialPages` keeps the bare handlers.
 */
import type {Handler, Pages} from '../Command';
import {absenceHandlers} from './reports/absences';
import {accountHandlers} from './people/account';
import {accountingHandlers, authorizationPages} from './accounting';
import {appHandlers} from './app';
import {cardHandlers} from './cards';
import {feedPages} from './cards/feeds';
import {chatSearchHandlers} from './reports/chatSearch';
import {commentHandlers} from './reports/comments';
import {changingHandlers} from './expenses/changing';
import {creatingHandlers} from './expenses/creating';
import {sharingBills} from './expenses/creating/bills';
import {movingHandlers} from './expenses/changeWorkspace';
import {rememberingChoices} from './expenses/rememberChoices';
import {decidingHandlers} from './expenses/deciding';
import {exportingHandlers} from './expenses/exporting';
import {unreportedHandlers} from './expenses/unreported';
import {harmlessHandlers} from './harmless';
import {mentionHandlers} from './reports/mentions';
import {corpayHandlers, corpayPages} from './payments/corpay';
import {bankLoginHandlers} from './payments/bankLogin';
import {enablementHandlers} from './payments/enablement';
import {statementHandlers} from './payments/statement';
import {identityCheckHandlers} from './payments/identityCheck';
import {businessAccountHandlers} from './payments/businessAccount';
import {paymentMethodHandlers} from './payments/methods';
import {onboardingHandlers, onboardingPages, tickingFirstSteps} from './onboarding';
import {providerPages} from './providers';
import {reportHandlers} from './reports/reports';
import {roomHandlers} from './reports/rooms';
import {searchHandlers} from './search';
import {mergingHandlers} from './people/merging';
import {securityHandlers} from './people/security';
import {settingsHandlers} from './people/settings';
import {companySignInPages, signInHandlers} from './people/signIn';
import {taskHandlers} from './reports/tasks';
import {travelHandlers, travelPages} from './travel';
import {visitorHandlers} from './reports/visitors';
import {workspaceHandlers, workspacePages} from './workspaces';

/** Handlers that a browser may also open as /api/NAME/path?field=value. They answer with `trialPage` or a `redirect`. */
export const trialPages: Pages = {
    ...workspacePages,
    ...feedPages,
    ...corpayPages,
    ...onboardingPages,
    ...authorizationPages,
    ...travelPages,
    ...providerPages,
};

/**
 * In a spread a later entry silently replaces an earlier one of the same name, so the order
 * decides if two modules ever claim one command. The harmless handlers stand first and thus give
 * way to any real one. `companySignInPages` is listed here but not in `trialPages`.
 */
const table: Pages = {
    ...harmlessHandlers,
    ...signInHandlers,
    ...companySignInPages,
    ...trialPages,
    ...appHandlers,
    ...accountHandlers,
    ...accountingHandlers,
    ...cardHandlers,
    ...reportHandlers,
    ...chatSearchHandlers,
    ...commentHandlers,
    ...absenceHandlers,
    ...mentionHandlers,
    ...roomHandlers,
    ...taskHandlers,
    ...travelHandlers,
    ...visitorHandlers,
    ...creatingHandlers,
    ...decidingHandlers,
    ...changingHandlers,
    ...exportingHandlers,
    ...unreportedHandlers,
    ...movingHandlers,
    ...paymentMethodHandlers,
    ...businessAccountHandlers,
    ...corpayHandlers,
    ...bankLoginHandlers,
    ...identityCheckHandlers,
    ...enablementHandlers,
    ...statementHandlers,
    ...searchHandlers,
    ...settingsHandlers,
    ...securityHandlers,
    ...mergingHandlers,
    ...onboardingHandlers,
    ...workspaceHandlers,
};

/**
 * The layers run from the inside out: `sharingBills` sits right around the handler,
 * `rememberingChoices` around that, and `tickingFirstSteps` outermost, so it looks at the call
 * after the inner layers have run. The name is passed along because one function may serve several
 * commands and can't tell which was sent. A `Map` finds only what was put in, whereas a plain
 * object would also find inherited names such as `constructor`.
 */
export const handlers: ReadonlyMap<string, Handler> = new Map(
    Object.entries(table).map(([name, handler]) => [name, tickingFirstSteps(name, rememberingChoices(name, sharingBills(handler)))]),
);
