import { onCoreFail, onCoreInit, registerComponentConfigFun } from './callbacks';
import type { CoreInstance } from './coreInstance';
import { disable } from './disable';
import type { PackageConfiguration, TelemetryState } from './telemetryState';

/** A package's instances with what they were made for, by the name of the core instance. */
export type Attachments<Instance extends object> = Map<
  string,
  { instance: Instance; state: TelemetryState; core: CoreInstance }
>;

interface TelemetryPackage<Instance extends object, Options> {
  key: string;
  attachments: Attachments<Instance>;
  createConfigObject(options: Options): PackageConfiguration;
  createInstance(state: TelemetryState, core: CoreInstance): Instance;
  /** Without it, every core instance gets an instance of the package. */
  isWanted?(state: TelemetryState): boolean;
}

/** Gives each core instance that is set up from now on its own instance of the package. */
export function attachPackage<Instance extends object, Options>({
  key,
  attachments,
  createConfigObject,
  createInstance,
  isWanted = () => true,
}: TelemetryPackage<Instance, Options>) {
  onCoreInit((state, core) => {
    const name = core.getInstanceName();
    if (attachments.has(name) || !isWanted(state)) return;
    attachments.set(name, { instance: createInstance(state, core), state, core });
  });
  onCoreFail((name) => {
    const attachment = attachments.get(name);
    if (attachment) disable(attachment.instance);
    attachments.delete(name);
  });
  registerComponentConfigFun(key, createConfigObject);
}
