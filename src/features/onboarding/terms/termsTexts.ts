import { KRWebRoutes, type WebRoute } from '@/core/website/webRoutes';

/** A page of the website, or the document about logging in by e-mail. */
type TermsLink = WebRoute | 'loginDocument';

export interface Terms {
  header: string;
  /** Begins the keys of all headings and paragraphs. */
  prefix: string;
  /** By the name of each section, what follows that name in the keys of its paragraphs. */
  sections: Record<string, string>;
  links: Partial<Record<string, TermsLink>>;
}

/** The terms of the self-care of digital subscriptions. */
export const KRIDTermsConditions: Terms = {
  header: 'davivad_krid_terms_conditions_content_header',
  prefix: 'davivad_krid_terms_and_conditions_',
  sections: {
    general: '1 2 3 4 5 6 7',
    access: '1 2 3 4 5',
    payments: '1 2 3 4 5',
    activating_services: '1 2 3 4 5 6',
    protecting_privacy: '1 1_1 2 2_1 3 3_1 3_2 3_3 4 4_1 5 5_1 6 6_1 7 7_1 7_2 8 8_1 8_2',
    outages: '1 2',
    joint: '1 2 3 4',
  },
  links: {
    protecting_privacy_4_1: KRWebRoutes.PRIVACY_POLICY,
    protecting_privacy_5_1: 'loginDocument',
    protecting_privacy_7_1: KRWebRoutes.COOKIES_INFO,
  },
};

/** The terms of this app. */
export const QMA12_TERMS: Terms = {
  header: 'qma_terms_conditions_content_header',
  prefix: 'qma_terms_and_conditions_',
  sections: {
    general: '1 2 3 4 5 6',
    access: '1 1_1 1_2 1_3 1_4 1_5 2 2_1 2_2 2_3 2_4 3',
    billing: '1 2',
    payments: '1 2 3',
    prepaid: '1 2 2_1 2_2 2_3 2_4',
    activation: '1 2 3 4 5 6',
    spending: '1 2 3',
    services: '1 2 3 4 5 6',
    contract: '1 2 3 4 5 6',
    privacy:
      '1_1 1_2 1_3 2_1 2_2 2_2_a 2_2_b 2_2_c 3_1 3_2 3_2_a 3_2_b 4_1 4_2 5_1 5_2 6_1 6_2 7_1 7_2 7_3 8_1 8_2',
    multiple_numbers: '1 2 3',
    outages: '1 2 3 4',
    common: '1 2 3 4',
  },
  links: {
    privacy_1_3: KRWebRoutes.PRIVACY_POLICY,
    privacy_5_2: 'loginDocument',
    privacy_7_2: KRWebRoutes.COOKIES_INFO,
  },
};
