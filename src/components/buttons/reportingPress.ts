import type { ReactNode } from 'react';
import { crashReporter } from '@/platform/crashReporter';

/** A press handler that first leaves the button's label in the crash report's trail. */
export function reportingPress(label: ReactNode, onPress?: () => void) {
  return () => {
    if (typeof label === 'string') {
      crashReporter.addBreadcrumb({ level: 'info', type: 'user', category: 'click', message: label });
    }
    onPress?.();
  };
}
