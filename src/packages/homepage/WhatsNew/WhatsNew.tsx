import { Heading, Logo, LogoSecondaryImage, LogoText, Texts } from './layouts';
import { SeeAllCards } from './SeeAllCards';
import { WhatsNewSection, type WhatsNewProps } from './WhatsNewSection';

/** The section of offers with all that belongs to it; `WhatsNewSection` alone is lighter. */
export const WhatsNew = Object.assign((props: WhatsNewProps) => <WhatsNewSection {...props} />, {
  SeeAllCards,
  Texts,
  LogoText,
  LogoSecondaryImage,
  Heading,
  Logo,
});
