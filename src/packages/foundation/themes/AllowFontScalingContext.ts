import { createContext } from 'react';

/** Whether texts grow with the system's font size; without a value each text decides. */
export const AllowFontScalingContext = createContext<boolean | undefined>(undefined);
