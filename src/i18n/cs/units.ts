/**
 * Gives Czech unit labels, mostly by plural category. Under Czech plural rules, 1 takes "sekunda",
 * 2 to 4 "sekundy" and 5 "sekund".
 */
const units = {
  units_of_measurement: { mbps: 'Mb/s', gbps: 'Gb/s' },
  units_seconds: { one: 'sekunda', few: 'sekundy', other: 'sekund' },
  units_minutes: { one: 'min', few: 'min', other: 'min' },
  units_mb: { one: 'MB', other: 'MB' },
  units_gb: { one: 'GB', other: 'GB' },
  units_messages: { one: 'SMS', few: 'SMS', other: 'SMS' },
  units_czk: { one: 'Kč', other: 'Kč' },
  units_pc: { one: 'ks', other: 'ks' },
  units_kc: { one: 'Kč', other: 'Kč' },
};

export default units;
