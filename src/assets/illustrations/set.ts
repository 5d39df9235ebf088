import {createImageFromText} from '../createImage';
import type {ImageAsset} from '../createImage';
import CheckmarkCircle from './CheckmarkCircle.svg?raw';
import CompanyCardsEmptyState from './CompanyCardsEmptyState.svg?raw';
import CompanyCardsPendingState from './CompanyCardsPendingState.svg?raw';
import CreditCardEyes from './CreditCardEyes.svg?raw';
import CreditCardsNew from './CreditCardsNew.svg?raw';
import CreditCardsNewGreen from './CreditCardsNewGreen.svg?raw';
import EmailAddress from './EmailAddress.svg?raw';
import EmptyCardState from './EmptyCardState.svg?raw';
import FolderOpen from './FolderOpen.svg?raw';
import HandCard from './HandCard.svg?raw';
import InvoiceBlue from './InvoiceBlue.svg?raw';
import LockClosedOrange from './LockClosedOrange.svg?raw';
import LockOpen from './LockOpen.svg?raw';
import ModalHoldOrReject from './ModalHoldOrReject.svg?raw';
import MoneyWings from './MoneyWings.svg?raw';
import PinkCar from './PinkCar.svg?raw';
import RealtimeReport from './RealtimeReport.svg?raw';
import Rules from './Rules.svg?raw';
import SignInHero from './SignInHero.svg?raw';
import Stopwatch from './Stopwatch.svg?raw';
import TallivoCardImage from './TallivoCardImage.svg?raw';
import Telescope from './Telescope.svg?raw';
import ThumbsDown from './ThumbsDown.svg?raw';
import ValetorBubble from './ValetorBubble.svg?raw';
import Workflows from './Workflows.svg?raw';
import simpleIllustrationChatbubbles from './simple-illustration__chatbubbles.svg?raw';

const files = {
    CheckmarkCircle,
    CompanyCardsEmptyState,
    CompanyCardsPendingState,
    CreditCardEyes,
    CreditCardsNew,
    CreditCardsNewGreen,
    EmailAddress,
    EmptyCardState,
    FolderOpen,
    HandCard,
    InvoiceBlue,
    LockClosedOrange,
    LockOpen,
    ModalHoldOrReject,
    MoneyWings,
    PinkCar,
    RealtimeReport,
    Rules,
    SignInHero,
    Stopwatch,
    TallivoCardImage,
    Telescope,
    ThumbsDown,
    ValetorBubble,
    Workflows,
    'simple-illustration__chatbubbles': simpleIllustrationChatbubbles,
};

function createImages<Name extends string>(texts: Record<Name, string>): Record<Name, ImageAsset> {
    const images: Record<string, ImageAsset> = {};
    for (const [name, text] of Object.entries<string>(texts)) {
        images[name] = createImageFromText(name, text);
    }
    return images as Record<Name, ImageAsset>;
}

export const illustrations = createImages(files);
