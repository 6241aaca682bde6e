/*
 * Mounts a page that stays empty until `window.measure` is called, which draws the kit's rows and
 * the plain ones by turns and returns their times in milliseconds. The providers stay mounted
 * throughout, so the cost of setting them up is in neither.
 */
import '@sellvane/platform/mirror';
import { registerRootComponent } from 'expo';
import { type ComponentType, useState } from 'react';
import { flushSync } from 'react-dom';
import { ScrollView } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { KitProvider } from '#/components/kit';
import { KitRows, PlainRows } from './Rows';

declare global {
  interface Window {
    measure: () => { kit: number[]; plain: number[] };
  }
}

/** Draws each kind of row in turn, from nothing to laid out, so that both meet the same state of the machine. */
function Bench() {
  const [Rows, setRows] = useState<ComponentType | null>(null);

  window.measure = () => {
    const draw = (rows: ComponentType) => {
      const start = performance.now();
      // React calls a function given to a setter, so the component is wrapped in one to be stored.
      // `flushSync` finishes the drawing before the clock is read.
      flushSync(() => setRows(() => rows));
      // Reading the height forces the layout to happen within the measured time.
      void document.body.offsetHeight;
      const time = performance.now() - start;
      // Clearing comes after the time is taken, so it costs the figure nothing.
      flushSync(() => setRows(null));
      return time;
    };
    const kit: number[] = [];
    const plain: number[] = [];
    for (let run = 0; run < 25; run++) {
      kit.push(draw(KitRows));
      plain.push(draw(PlainRows));
    }
    return { kit, plain };
  };

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KitProvider colorMode="light">
        <ScrollView>{Rows && <Rows />}</ScrollView>
      </KitProvider>
    </SafeAreaProvider>
  );
}

registerRootComponent(Bench);
