/** Makes a component's styles a function of the theme that builds them once for each theme. */
export function themedStyles<ThemeType extends object, Styles>(
  build: (theme: ThemeType) => Styles,
) {
  const built = new WeakMap<ThemeType, Styles>();
  return (theme: ThemeType): Styles => {
    let styles = built.get(theme);
    if (!styles) built.set(theme, (styles = build(theme)));
    return styles;
  };
}
