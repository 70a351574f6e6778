/*
 * Checks the register against the two lists it has to agree with, the translations and the modals
 * allowed in links. Each test collects the offenders and compares them with an empty list, so a
 * failure names them.
 */
import { ALLOWED_DEEP_LINK_MODALS_MAP } from '@/core/modals/linkModals';
import { CS_TRANSLATIONS } from '@/i18n/cs';
import { EN_TRANSLATIONS } from '@/i18n/en';
import { modalsRegister } from './modalsRegister';

it('has a text in both languages for every title', () => {
  // A missing title and the blank ' ' both end as an empty array here, which `flatMap` drops.
  const titles = Object.values(modalsRegister).flatMap(({ config }) => config?.title?.trim() || []);
  // Without this the next check would pass on an empty list.
  expect(titles.length).toBeGreaterThan(0);
  expect(titles.filter((key) => !(key in CS_TRANSLATIONS && key in EN_TRANSLATIONS))).toEqual([]);
});

it('holds every modal that a link may open', () => {
  const modals = [...ALLOWED_DEEP_LINK_MODALS_MAP.values()];
  expect(modals.filter(({ modal }) => !modalsRegister[modal])).toEqual([]);
});
