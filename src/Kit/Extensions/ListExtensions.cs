namespace Corvanta.Dovodizudud;

/// <summary>Picking from lists and tidying them. An empty list answers the default value, or the index -1.</summary>
public static class ListExtensions
{
    extension<T>(IReadOnlyList<T> list)
    {
        /// <summary>Before the start, the first; past the end, the last.</summary>
        public T IndexBounded(int index) => list.Count == 0 ? default! : list[Math.Clamp(index, 0, list.Count - 1)];

        /// <summary>Anywhere past the end, the first.</summary>
        public T Looped(int index) => list.Count == 0 ? default! : list[list.LoopedIndex(index)];

        /// <summary>Anywhere past the end, 0.</summary>
        public int LoopedIndex(int index) =>
            list.Count == 0 ? -1
            : index < list.Count ? index
            : 0;

        public int RandomIndex() => list.Count == 0 ? -1 : RandomGenerator.Range(0, list.Count);

        public T Random() => list.Count == 0 ? default! : list[list.RandomIndex()];
    }

    extension<T>(IList<T> list)
    {
        public void AddUnique(T item)
        {
            if (!list.Contains(item))
                list.Add(item);
        }

        public void AddRangeUnique(IEnumerable<T> items)
        {
            foreach (var item in items)
                list.AddUnique(item);
        }

        public void Fill(T value)
        {
            for (var i = 0; i < list.Count; i++)
                list[i] = value;
        }

        /// <summary>In place, with the dice of <see cref="RandomGenerator"/>.</summary>
        public void Shuffle()
        {
            for (var i = 0; i < list.Count - 1; i++)
                list.Swap(i, RandomGenerator.Range(i, list.Count));
        }

        public void Swap(int index0, int index1) => (list[index0], list[index1]) = (list[index1], list[index0]);

        /// <summary>Takes out what is none or fails the check.</summary>
        public void ValidateListEntries(Func<T, bool>? entryExistenceCheck = null)
        {
            for (var i = list.Count - 1; i >= 0; i--)
                if (list[i] is not { } entry || entryExistenceCheck?.Invoke(entry) == false)
                    list.RemoveAt(i);
        }
    }
}
