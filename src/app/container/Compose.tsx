import type { ComponentType, ReactNode } from 'react';

interface ComposeProps {
  /** The first is the outermost. */
  components?: ComponentType<{ children?: ReactNode }>[];
  children?: ReactNode;
}

/** Renders its children inside a list of components. */
export const Compose = ({ components = [], children }: ComposeProps) =>
  components.reduceRight<ReactNode>((inner, Outer) => <Outer>{inner}</Outer>, children);
