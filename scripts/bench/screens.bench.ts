/*
 * Times how soon screens appear when they are opened by link from the home. One operator serves
 * the whole bench; for each screen of each customer, every run logs in on a page that is closed
 * afterwards, and open() does the timing inside that page. The medians of the runs become one
 * result per screen, and the results become one sentence. The operator is closed even when a run
 * throws.
 */
import type { Browser, Page } from '@playwright/test';

import { runOperator } from '../../tests/fixtures';
import { logIn, median } from './home.bench';
import { whenDrawn } from './whenDrawn';

const RUNS = 3;
const GOAL = 300;

/** For each customer the screens, by their words in links, and what each shows once it has its data. */
const screens = {
  'petr.dvoracek@example.com': {
    BillingScreenSecond: 'Current_Bill_Header_Amount_Due',
    MyPlanScreen: 'Products_and_services_header_tariff_price',
    MyAccountScreen: 'myAccountLogoutButton',
    AppSettings: 'AppSettingsCard',
    PrivacySettings: 'toggleCommercialCommunication',
    MessagesScreen: 'messages_list',
  },
  'tereza.lipova@example.com': {
    Subscription: 'Subscription_Status_Box_Header_Amount',
    MySIMScreen: 'My_SIM_Card_Phone_Number',
  },
  'pavla.kucerova@example.com': {
    BusinessOverview: 'business_overview_plan_card',
    UsersAndGroups: 'users_and_groups_item_card_description',
    Marketplace: 'marketplace_application_card',
  },
};

/** Counted from the link, and from the operator's last answer where the screen has asked for any. */
async function open(page: Page, word: string, testId: string) {
  // The old resource timings are cleared first, so that requests finished before the link do not
  // count. With a start at 1000, answers at 1200 and 1450 and the frame at 1500, afterLink is 500
  // and afterAnswer 50. Without answers Math.max falls back to the start, so both are 500.
  const drawn = await page.waitForFunction(`(async () => {
    performance.clearResourceTimings();
    const started = performance.now();
    location.hash = 'tarvo://screen/${word}';
    const drawn = await ${whenDrawn(testId)};
    const answers = performance.getEntriesByType('resource')
      .filter(({ name, responseEnd }) => name.includes('/gateway/') && responseEnd < drawn)
      .map(({ responseEnd }) => responseEnd);
    return { afterLink: drawn - started, afterAnswer: drawn - Math.max(started, ...answers) };
  })()`);
  return (await drawn.jsonValue()) as { afterLink: number; afterAnswer: number };
}

/** Opens each main screen for the first time after a login, from the home. */
export async function benchScreens(browser: Browser, dist: string) {
  const operator = await runOperator(dist);
  const results = [];
  try {
    for (const [who, ofCustomer] of Object.entries(screens)) {
      for (const [word, testId] of Object.entries(ofCustomer)) {
        const runs = [];
        for (let run = 0; run < RUNS; run += 1) {
          const { page } = await logIn(browser, operator, who, 1);
          runs.push(await open(page, word, testId));
          await page.close();
        }
        results.push({
          word,
          afterLink: Math.round(median(runs.map((run) => run.afterLink))),
          afterAnswer: Math.round(median(runs.map((run) => run.afterAnswer))),
        });
      }
    }
  } finally {
    await operator.close();
  }
  const times = results.map((result) => result.afterAnswer);
  // The times keep the order of the results, so an index in one fits the other; of equal times the
  // first wins. Slowest means longest after the answer, not longest in all.
  const slowest = results[times.indexOf(Math.max(...times))]!;
  return `${results.length} screens open ${Math.min(...times)} to ${slowest.afterAnswer} ms after the operator's answer (goal: at most ${GOAL}); slowest ${slowest.word}, ${slowest.afterLink} ms in all.`;
}
