/*
 * Shows the heading, the option cards and a description, and passes the user's choice on to the
 * app. The current option and the function that changes it come from DisplayContext, so the
 * section needs a provider of it above. A press updates the local selection and the context
 * together.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts, Metrics, useTheme } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/images';
import { DisplayOptionCards } from './DisplayOptionCards';
import { DisplayContext, OptionsEnum, type DisplayOption } from './options';

/** The part of the settings in which the user chooses between automatic, light and dark. */
export function DisplayOptionsSection({ description }: { description?: string }) {
  const { name } = useTheme();
  const { option, changeTheme } = useContext(DisplayContext);
  // The context's option is only the starting value; a later change made elsewhere doesn't move
  // the selection while this stays mounted.
  const [selected, setSelected] = useState(option);

  const choose = (chosen: DisplayOption) => {
    setSelected(chosen);
    changeTheme(chosen);
  };

  // A description from the caller is shown with whichever option is selected, while the default
  // one appears only under automatic.
  return (
    <View>
      <View style={styles.header}>
        <Icon name={getThemeImages(name).icHalfHashedCircle} size={Metrics.icons.medium} />
        <KRText
          i18nKey="display_options_display_mode_section_title"
          type="primary"
          style={styles.title}
        />
      </View>
      <DisplayOptionCards selected={selected} onPress={choose} />
      {(!!description || selected === OptionsEnum.auto) && (
        <KRText
          i18nKey={description ?? 'display_options_display_mode_section_description'}
          type="primary"
          style={styles.description}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: Metrics.baseMargin },
  title: {
    flex: 1,
    marginLeft: Metrics.baseMargin,
    fontSize: Fonts.size.biggerText,
    lineHeight: 24,
  },
  description: { marginTop: Metrics.baseMargin },
});
