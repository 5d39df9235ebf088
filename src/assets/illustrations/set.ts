/*
 * Turns the markup of the illustrations into image assets, keyed by name. Each `?raw` import
 * delivers an SVG file as text, `files` gathers the texts under their public names, and
 * `createImages` converts them all as soon as the module is evaluated. The neighbouring index
 * takes only a type from here and fetches the module through a dynamic import; a static import of
 * the value elsewhere would pull all this markup in with the importing module.
 */
import {createImageFromText} from '../createImage';
import type {ImageAsset} from '../createImage';
import Accounting from './Accounting.svg?raw';
import AutoSubmit from './AutoSubmit.svg?raw';
import Camera from './Camera.svg?raw';
import ChangeWorkspace from './ChangeWorkspace.svg?raw';
import CheckmarkCircle from './CheckmarkCircle.svg?raw';
import CompanyCardsEmptyState from './cards/CompanyCardsEmptyState.svg?raw';
import CompanyCardsPendingState from './cards/CompanyCardsPendingState.svg?raw';
import CreditCardEyes from './cards/CreditCardEyes.svg?raw';
import CreditCardsNew from './cards/CreditCardsNew.svg?raw';
import CreditCardsNewGreen from './cards/CreditCardsNewGreen.svg?raw';
import EmailAddress from './EmailAddress.svg?raw';
import EmailBlocked from './EmailBlocked.svg?raw';
import EmptyCardState from './cards/EmptyCardState.svg?raw';
import ExampleCheckEN from './ExampleCheckEN.svg?raw';
import ExampleCheckES from './ExampleCheckES.svg?raw';
import FolderOpen from './FolderOpen.svg?raw';
import Friends from './Friends.svg?raw';
import GenericCSVCompanyCardLarge from './cards/GenericCSVCompanyCardLarge.svg?raw';
import HandCard from './cards/HandCard.svg?raw';
import InvoiceBlue from './InvoiceBlue.svg?raw';
import LockClosedOrange from './LockClosedOrange.svg?raw';
import LockOpen from './LockOpen.svg?raw';
import Members from './Members.svg?raw';
import ModalHoldOrReject from './ModalHoldOrReject.svg?raw';
import MoneyWings from './MoneyWings.svg?raw';
import NotFound from './NotFound.svg?raw';
import PinkCar from './PinkCar.svg?raw';
import PlaidCardFrame from './cards/PlaidCardFrame.svg?raw';
import PlaidCardFrameLarge from './cards/PlaidCardFrameLarge.svg?raw';
import Puzzle from './Puzzle.svg?raw';
import RealtimeReport from './RealtimeReport.svg?raw';
import ReportCardLost from './cards/ReportCardLost.svg?raw';
import Rules from './Rules.svg?raw';
import SignInHero from './SignInHero.svg?raw';
import Stopwatch from './Stopwatch.svg?raw';
import Tag from './Tag.svg?raw';
import TallivoCardImage from './cards/TallivoCardImage.svg?raw';
import Telescope from './Telescope.svg?raw';
import TestDrive from './TestDrive.svg?raw';
import ThumbsDown from './ThumbsDown.svg?raw';
import ValetorBubble from './ValetorBubble.svg?raw';
import VirtualCardFraud from './cards/VirtualCardFraud.svg?raw';
import Workflows from './Workflows.svg?raw';
import simpleIllustrationChatbubbles from './simple/simple-illustration__chatbubbles.svg?raw';
import simpleIllustrationChecklist from './simple/simple-illustration__checklist.svg?raw';
import simpleIllustrationMagnifyingglassReceipt from './simple/simple-illustration__magnifyingglass-receipt.svg?raw';
import simpleIllustrationStopwatch from './simple/simple-illustration__stopwatch.svg?raw';
import simpleIllustrationThumbsdown from './simple/simple-illustration__thumbsdown.svg?raw';

/**
 * The keys are the names that callers use, and `IllustrationName` is derived from them, so
 * renaming one changes that type. A new picture needs both an import and an entry here. Folders
 * don't show in the keys: `cards/HandCard.svg` is plain `HandCard`, so equal file names in two
 * folders would need different keys. The `simple-illustration__` entries are written out because
 * their hyphens can't stand in an import's identifier.
 */
const files = {
    Accounting,
    AutoSubmit,
    Camera,
    ChangeWorkspace,
    CheckmarkCircle,
    CompanyCardsEmptyState,
    CompanyCardsPendingState,
    CreditCardEyes,
    CreditCardsNew,
    CreditCardsNewGreen,
    EmailAddress,
    EmailBlocked,
    EmptyCardState,
    ExampleCheckEN,
    ExampleCheckES,
    FolderOpen,
    Friends,
    GenericCSVCompanyCardLarge,
    HandCard,
    InvoiceBlue,
    LockClosedOrange,
    LockOpen,
    Members,
    ModalHoldOrReject,
    MoneyWings,
    NotFound,
    PinkCar,
    PlaidCardFrame,
    PlaidCardFrameLarge,
    Puzzle,
    RealtimeReport,
    ReportCardLost,
    Rules,
    SignInHero,
    Stopwatch,
    Tag,
    TallivoCardImage,
    Telescope,
    TestDrive,
    ThumbsDown,
    ValetorBubble,
    VirtualCardFraud,
    Workflows,
    'simple-illustration__chatbubbles': simpleIllustrationChatbubbles,
    'simple-illustration__checklist': simpleIllustrationChecklist,
    'simple-illustration__magnifyingglass-receipt': simpleIllustrationMagnifyingglassReceipt,
    'simple-illustration__stopwatch': simpleIllustrationStopwatch,
    'simple-illustration__thumbsdown': simpleIllustrationThumbsdown,
};

/**
 * `Name` is inferred from the keys of the argument, so the result offers exactly the same names
 * and a misspelt one fails to compile at the place of use.
 */
function createImages<Name extends string>(texts: Record<Name, string>): Record<Name, ImageAsset> {
    // Starts out with loose string keys, since an empty object can't yet satisfy a record that
    // requires every name.
    const images: Record<string, ImageAsset> = {};
    for (const [name, text] of Object.entries<string>(texts)) {
        // The key goes along as the image's own name, so an asset created from `files.Camera` is
        // named 'Camera' as well.
        images[name] = createImageFromText(name, text);
    }
    // The cast holds because the loop has stored one image for every key of `texts`; skipping an
    // entry in the loop would make the type promise an image that is undefined.
    return images as Record<Name, ImageAsset>;
}

/**
 * Runs once, when the module is first loaded; later importers share the same image objects.
 */
export const illustrations = createImages(files);
