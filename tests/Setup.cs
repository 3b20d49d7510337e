// The game keeps its state in class-wide fields, so tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
