/*
 * Shows the chat bubble alone, and with a badge and a notification.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { Pimo } from './Pimo';

/**
 * Serves as both the parent's style and the bubble's props. The bubble is positioned absolutely,
 * so the parent needs a height of its own.
 */
const room = { maxHeight: 100, minHeight: 100 };

export const Bare: Sample = ({ report }) => (
  <View style={room}>
    <Pimo {...room} onPimoPress={report('onPimoPress')} />
  </View>
);

export const WithNotification: Sample = ({ report }) => (
  <View style={room}>
    <Pimo
      {...room}
      notificationCount={120}
      notificationText="need_help_section_header"
      onPimoPress={report('onPimoPress')}
      onNotificationClose={report('onNotificationClose')}
    />
  </View>
);
