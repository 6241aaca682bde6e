import { useEffect } from 'react';
import { exceptionHandler } from '#/core/reporting';
import { collectPerformance } from '#/core/services/performance';
import { BUILD_TYPE } from '#/core/settings';

/** Measures the performance of production builds and of no others. For the root component. */
export function usePerformanceCollection() {
  useEffect(() => {
    collectPerformance(BUILD_TYPE === 'production').catch(exceptionHandler);
  }, []);
}
