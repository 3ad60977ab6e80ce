namespace Corvanta.Game.Tests;

/// <summary>Many look at the same frame, when all in it have moved, and share what they see.</summary>
static class Seen
{
    /// <inheritdoc cref="Find.All"/>
    public static List<T> All<T>()
        where T : class => Theatre.Keep<Roll<T>>().Call();

    /// <inheritdoc cref="Sight.Shows"/>
    public static bool Shows(StageObject thing) => Theatre.Keep<Views>().Has(thing);

    sealed class Roll<T>
        where T : class
    {
        List<T> all = [];
        long frame = -1;

        public List<T> Call()
        {
            if (frame != Clock.Frame)
                (all, frame) = (Find.All<T>(), Clock.Frame);
            return all;
        }
    }

    sealed class Views
    {
        readonly Dictionary<StageObject, bool> known = [];
        long frame = -1;

        public bool Has(StageObject thing)
        {
            if (frame != Clock.Frame)
                known.Clear();
            frame = Clock.Frame;
            return known.TryGetValue(thing, out var isShown) ? isShown : known[thing] = Sight.Shows(thing);
        }
    }
}
