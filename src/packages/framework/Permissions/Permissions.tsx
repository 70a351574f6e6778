/*
 * Draws a step from a possibly nested list of permissions and keeps one map of flags, keyed by
 * `permissionsKey`, that drives the switches, the folding of nested rows and the final request.
 * The map starts with each flag on; after mounting, the states read for rows shown as text are
 * merged in. A switch writes its own flag and those nested below it. The accept button sends the
 * map to the helper, stores the map that comes back and then leaves the step.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import {
  PermissionsHelper,
  type CustomPermissionsHandling,
} from '@/packages/foundation/services/permissionsHelper';
import { Fonts } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { flagAll, toRows, type PermissionEntry } from './permissionRows';
import { PermissionsItem } from './PermissionsItem';
import { StepPicture, type PermissionStepProps } from './StepPicture';
import { usePimoPlacement } from './usePimoPlacement';

export interface PermissionsProps extends PermissionStepProps {
  /**
   * Keys must be unique across the nested levels too, since they share one flat map and serve as
   * React keys.
   */
  permissionsProp?: PermissionEntry[];
  /** Handed on to the custom handling with each local permission. */
  config?: object;
  customPermissionsHandling?: CustomPermissionsHandling;
  /** Without it `onPermissionStatusChange` is told nothing. */
  withTracking?: boolean;
  /**
   * Told of the entry whose switch was used, not of the nested entries that change with it.
   */
  onPermissionStatusChange?: (entry: PermissionEntry, isOn: boolean) => void;
  renderPermissonsFooter?: () => ReactNode;
  actionStyle?: StyleProp<ViewStyle>;
}

/** A step that lists permissions, asks for those left on, and goes on whatever the answers are. */
export function Permissions(props: PermissionsProps) {
  const { permissionsProp, customPermissionsHandling: handling, config } = props;
  // Filled once from the list of the first render. A key that is added later has no flag until
  // something writes one, and its row shows as off.
  const [flags, setFlags] = useState(() => flagAll(permissionsProp, true));
  const oneAtATime = useOneAtATime();
  const rows = toRows(permissionsProp);
  usePimoPlacement(props);

  // An effect event, so the effect below can use the rows and handling of the latest render
  // without listing them as dependencies.
  const readStates = useEffectEvent(() => {
    const shownAsText = rows.filter(({ entry }) => entry.withToggleAsText);
    return PermissionsHelper.readPermissions(
      shownAsText.map(({ entry }) => entry.permissionsKey),
      handling,
    );
  });
  useEffect(() => {
    // Merged into the current map rather than replacing it, so a switch used while the read is
    // under way keeps its flag unless the read returns that same key.
    void readStates().then((states) => setFlags((current) => ({ ...current, ...states })));
  }, []);

  function switchTo(entry: PermissionEntry, isOn: boolean) {
    // With B nested in A and C in B, switching A off writes false for all three, which also folds
    // B and C away; switching A on again sets all three to true, even if C was off before.
    setFlags((current) => ({ ...current, ...flagAll([entry], isOn) }));
    if (props.withTracking) props.onPermissionStatusChange?.(entry, isOn);
  }

  const ask = () =>
    oneAtATime(async () => {
      // The whole map is replaced by the helper's answer. The next step waits for it and does not
      // look at the flags, but a rejected request skips the call below.
      setFlags(await new PermissionsHelper().requestPermissions(config, flags, handling));
      props.onNextStep?.();
    });

  // Each row folds on its direct parent's flag, and top rows have no parent to fold them. The
  // entry is spread last, so its own `closed`, `images` or `onAcceptanceChange` replaces the value
  // given here; with its own handler, `switchTo` no longer runs for that row.
  return (
    <View testID={testIds.customPermissionsContainer}>
      <View style={!props.withPimo && styles.head} testID={testIds.customPermissionsView}>
        <KRText
          i18nKey={props.description}
          style={styles.description}
          testID={testIds.OBPermissionsStepDesc}
        />
        <StepPicture {...props} testID={testIds.PermissionsViewStepImage} />
      </View>
      <ScrollView testID={testIds.customPermissionsSV}>
        {rows.map(({ entry, parentKey, isLast }) => (
          <PermissionsItem
            key={entry.permissionsKey}
            closed={parentKey !== undefined && !flags[parentKey]}
            isLastPermission={isLast}
            images={props.stepsImages}
            initialValue={flags[entry.permissionsKey]}
            onAcceptanceChange={(isOn) => switchTo(entry, isOn)}
            {...entry}
          />
        ))}
      </ScrollView>
      {props.renderPermissonsFooter?.()}
      <KRButton
        title={props.actionTitle1}
        onPress={() => void ask()}
        style={[styles.button, props.actionStyle]}
        testID={testIds.OBAcceptButton}
      />
    </View>
  );
}

/**
 * The picture is positioned absolutely and adds no height, so the head reserves its 107 points;
 * with the assistant's bubble there is no picture and no reserve.
 */
const styles = StyleSheet.create({
  head: { minHeight: 107 },
  description: { fontFamily: Fonts.type.KorimoLt, fontSize: 25, lineHeight: 31.2, marginEnd: 86 },
  button: { marginTop: 53, marginBottom: 46.5, marginEnd: 20 },
});
