/** How much attention the state or the amount on a card asks for. */
export enum ContentImportance {
  Ok = 'ok',
  Critical = 'critical',
  Warning = 'warning',
  Neutral = 'neutral',
  Disabled = 'disabled',
}
