/*
 * Turns the update state into the progress shown on the splash screen: a bar while downloading, a
 * spinner while installing, otherwise nothing.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/feedback/ProgressBar';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { UpdateState } from './updateRules';

export function UpdateProgressView({ update }: { update: UpdateState }) {
  const { status, progress, serverReached, installed } = update;

  // A connection lost after the server had answered keeps the bar at its last value behind the
  // sheet. Progress is a fraction: 0.426 reads as 43 in the text, while the bar gets 0.426 itself.
  if (status === 'DOWNLOADING' || (status === 'NO_INTERNET' && serverReached)) {
    return (
      <Step text={translate('codepush.downloading_info', { progress: Math.round(progress * 100) })}>
        <ProgressBar progress={progress} />
      </Step>
    );
  }
  // Once installed is set the status is still INSTALLING, so the flag is what ends the spinner.
  if (status === 'INSTALLING' && !installed) {
    return (
      <Step text={translate('codepush.installing_info')}>
        <ActivityIndicator color={Colors.blue500} />
      </Step>
    );
  }
  return null;
}

function Step({ text, children }: { text: string; children: ReactNode }) {
  return (
    <View style={styles.step}>
      <AppText color={Colors.white} align="center">
        {text}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: theme.space.medium, paddingHorizontal: theme.space.large } });
