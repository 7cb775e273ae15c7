import { useState, useSyncExternalStore } from 'react';
import { TextSizeContext } from './phone';
import { Sheet } from './Sheet';
import { Switches } from './Switches';
import type { Topic } from './Topic';
import { topics } from './topics';
import { useKept } from './useKept';

const allExamples = topics.flatMap(({ examples }) => examples);

const followAddress = (listener: () => void) => {
  addEventListener('hashchange', listener);
  return () => removeEventListener('hashchange', listener);
};

function find(search: string): Topic[] {
  const words = search.toLowerCase().split(/\s+/);
  const matches = (text: string) => words.every((word) => text.toLowerCase().includes(word));
  return topics
    .map(({ title, examples }) => ({
      title,
      examples: examples.filter(({ name }) => matches(`${title} ${name}`)),
    }))
    .filter(({ examples }) => examples.length > 0);
}

export function Gallery() {
  const address = useSyncExternalStore(followAddress, () =>
    decodeURIComponent(location.hash.slice(1)),
  );
  const example = allExamples.find(({ name }) => name === address) ?? allExamples[0];
  const [search, setSearch] = useState('');
  const [textSize, setTextSize] = useKept('textSize', 1);
  const found = find(search);

  return (
    <div className="gallery">
      <nav>
        <form
          onSubmit={(event) => {
            event.preventDefault();
            const first = found[0]?.examples[0];
            if (first) location.hash = first.name;
          }}
        >
          <input
            type="search"
            aria-label="Search a component"
            placeholder="Search a component"
            // biome-ignore lint/a11y/noAutofocus: whoever opens the gallery looks for something
            autoFocus
            value={search}
            onChange={({ target }) => setSearch(target.value)}
          />
        </form>
        {found.map(({ title, examples }) => (
          <section key={title}>
            <h2>{title}</h2>
            {examples.map(({ name }) => (
              <a
                key={name}
                href={`#${name}`}
                aria-current={name === example?.name ? 'page' : undefined}
              >
                {name}
              </a>
            ))}
          </section>
        ))}
        {found.length === 0 ? <p>No component of this name.</p> : null}
      </nav>
      <main>
        <header>
          <h1>{example?.name}</h1>
          <Switches textSize={textSize} setTextSize={setTextSize} />
        </header>
        <TextSizeContext value={textSize}>
          <div className="sheets">
            {Object.entries(example?.states ?? {}).map(([title, State]) => (
              <Sheet key={`${example?.name} ${title}`} title={title} isScreen={example?.isScreen}>
                <State />
              </Sheet>
            ))}
          </div>
        </TextSizeContext>
      </main>
    </div>
  );
}
