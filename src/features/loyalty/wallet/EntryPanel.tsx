import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { widthPx } from '../../../shell/sizing';
import { HistoryEntry } from '../../../shell/widgets/HistoryEntry';
import { Panel } from './Panel';

type EntryPanelProps = { title?: string; entries: Omit<ComponentProps<typeof HistoryEntry>, 'isLast'>[] };

/** What was spent or earned, at the top of a wallet's sheet. */
export const EntryPanel = ({ title, entries }: EntryPanelProps) => (
  <Panel isFirst title={title}>
    <View style={styles.rows}>
      {entries.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have nothing that tells them apart
        <HistoryEntry key={place} {...entry} isLast={place === entries.length - 1} />
      ))}
    </View>
  </Panel>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: widthPx(16) } });
