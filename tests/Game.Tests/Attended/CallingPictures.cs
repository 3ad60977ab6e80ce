/*
 * Notices pictures that swell briefly while a word is heard. Look follows the size of each
 * pictured thing and keeps the one at which it rests. Hear opens a moment with a copy of those
 * sizes, Look adds to it whatever differs from them in the first half second, and after three
 * seconds the moment is judged and dropped. Forget throws the open moments away and starts a pause
 * in which Hear does nothing.
 */
namespace Corvanta.Game.Tests;

/// <summary>Sees which pictures grow for a moment while a word is heard that no finger has asked for.</summary>
sealed class CallingPictures
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 10;
    const float AfterTouch = 2.5f;
    const float SecondsSeen = 0.5f;
    const float SecondsOfCall = 3;
    const float LeastGrowth = 0.06f;

    readonly Dictionary<SpriteRenderer, float> latest = [];
    /// <summary>
    /// Holds only sizes that were the same at two looks in a row, and never loses an entry.
    /// </summary>
    readonly Dictionary<SpriteRenderer, float> usual = [];
    readonly List<Moment> moments = [];
    double touchedAt;

    public void Forget()
    {
        touchedAt = Clock.Time;
        moments.Clear();
    }

    public void Hear(HashSet<string> names)
    {
        // The copy is needed because Look goes on changing the usual sizes, while the moment must
        // compare with those from before the word.
        if (Clock.Time > touchedAt + AfterTouch)
            moments.Add(new(names, new(usual)));
    }

    /// <summary>In every frame.</summary>
    /// <param name="wanted">May call at any time.</param>
    public IEnumerable<string> Look(Dictionary<Sprite, string> pictured, string wanted)
    {
        if (Clock.Frame % FramesBetweenLooks != 0)
            return [];
        foreach (var picture in Seen.All<SpriteRenderer>())
        {
            if (picture.Sprite == null || !pictured.ContainsKey(picture.Sprite))
                continue;
            var size = picture.Object.Scale.Y;
            if (latest.TryGetValue(picture, out var before) && IsSame(before, size))
                usual[picture] = size;
            // Stored only after the comparison above, which needs the size from the look before.
            latest[picture] = size;
            foreach (var moment in moments)
                if (Clock.Time < moment.At + SecondsSeen)
                    moment.See(picture, size);
        }
        var over = moments.FindAll(moment => Clock.Time > moment.At + SecondsOfCall);
        moments.RemoveAll(over.Contains);
        // The faults are worked out only when the caller goes through them. The finished moments
        // are in a list of their own, so removing them above does no harm.
        return over.Select(moment => moment.FaultAmong(pictured, usual, wanted)).OfType<string>();
    }

    /// <summary>
    /// The limit is relative: beside a size of 1, 1.05 is the same and 1.07 is not.
    /// </summary>
    static bool IsSame(float one, float other) => Math.Abs(one - other) < LeastGrowth * Math.Abs(other);

    sealed class Moment(HashSet<string> names, Dictionary<SpriteRenderer, float> before)
    {
        readonly HashSet<SpriteRenderer> grown = [];

        public double At { get; } = Clock.Time;

        public void See(SpriteRenderer picture, float size)
        {
            // A picture with no known resting size has only just come, and is passed over.
            if (before.TryGetValue(picture, out var atRest) && !IsSame(size, atRest))
                grown.Add(picture);
        }

        /// <summary>What has come, gone or moved nearer was not calling.</summary>
        public string? FaultAmong(
            Dictionary<Sprite, string> pictured,
            Dictionary<SpriteRenderer, float> after,
            string wanted
        )
        {
            // Only what is back at its old size by now has called; what stayed larger has moved
            // nearer.
            var called = grown
                .Where(picture =>
                    !picture.IsDestroyed && IsSame(after[picture], before[picture]) && Seen.Shows(picture.Object)
                )
                .Select(picture => pictured[picture.Sprite!])
                .Where(name => !name.Equals(wanted, StringComparison.OrdinalIgnoreCase))
                .ToHashSet();
            // One called name that contains a heard one is enough, as "red apple" contains
            // "apple".
            return called.Count == 0 || called.Any(name => names.Any(name.Contains))
                ? null
                : $"\"{string.Join('/', called)}\" calls while \"{string.Join('/', names)}\" is heard.";
        }
    }
}
