/*
 * Gives each importance one colour, the same in light and dark themes. The Record type turns a new
 * importance without a colour into a compile error.
 */
import { Colors } from '@/core/theme';
import { ContentImportance } from '@/packages/framework/contentImportance';

export const ImportancePalette: Record<ContentImportance, string> = {
  [ContentImportance.Ok]: Colors.positive,
  [ContentImportance.Critical]: Colors.critical,
  [ContentImportance.Warning]: Colors.warning,
  [ContentImportance.Neutral]: Colors.neutral,
  [ContentImportance.Disabled]: Colors.light_grey,
};
