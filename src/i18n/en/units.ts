/**
 * Labels for units, most with a form for `one` and a form for `other` counts, which both have to
 * be there even where they read the same; the data speeds are picked by `mbps` or `gbps` instead.
 */
const units = {
  units_of_measurement: { mbps: 'Mb/s', gbps: 'Gb/s' },
  units_seconds: { one: 'second', other: 'seconds' },
  units_minutes: { one: 'min', other: 'min' },
  units_mb: { one: 'MB', other: 'MB' },
  units_gb: { one: 'GB', other: 'GB' },
  units_messages: { one: 'SMS', other: 'SMS' },
  units_czk: { one: 'CZK', other: 'CZK' },
  units_pc: { one: 'pc', other: 'pcs' },
  units_kc: { one: 'KC', other: 'KC' },
};

export default units;
