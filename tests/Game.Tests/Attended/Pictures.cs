namespace Corvanta.Game.Tests;

/// <summary>
/// Looks at pictures and words while it listens. Where some of the lesson are in sight, the one that is heard is among them.
/// </summary>
sealed class Pictures(PlayedGame game)
{
    // What comes with a word is there by then.
    const double AfterWord = 0.4;
    const double AfterTouch = 1;

    readonly HashSet<Playback> heard = [];
    readonly Dictionary<SoundClip, List<Item>> items = [];
    readonly List<(SoundClip Clip, double At)> due = [];
    Question? asked;
    double touchedAt = double.NegativeInfinity;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        // Who errs may have touched anything, and that says what it is.
        if (game.Errors > 0 || game.Has(Habit.NamesFirst))
            return;
        if (Input.IsPressed)
            touchedAt = Clock.Time;
        // The word before may still be on its way out.
        if (items.Count == 0 || game.AskedNow != asked)
        {
            Learn(asked = game.AskedNow);
            touchedAt = Clock.Time;
        }
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            // What answers a touch may have waited until others had spoken, and be gone.
            if (
                playback.Clip is { } clip
                && items.ContainsKey(clip)
                && heard.Add(playback)
                && AudioHandler.HasSaid(clip, since: Clock.Time)
            )
                due.Add((clip, Clock.Time + Math.Min(AfterWord, 0.8 * clip.Length)));
        foreach (var (clip, at) in due.FindAll(each => each.At <= Clock.Time))
            if (
                at > touchedAt + AfterTouch
                && asked?.Parts.Prepend(asked.Wanted).Any(item => item.Audio == clip) != false
            )
                Compare(items[clip]);
        due.RemoveAll(each => each.At <= Clock.Time);
    }

    void Learn(Question? question)
    {
        foreach (var taught in question == null ? game.Taught : game.Taught.Append(question))
        foreach (var item in taught.Parts.Concat(taught.Others).Prepend(taught.Wanted))
            if (item.Audio is { } clip)
            {
                if (!items.TryGetValue(clip, out var same))
                    items[clip] = same = [];
                same.Add(item);
            }
    }

    void Compare(List<Item> said)
    {
        var all = items.Values.SelectMany(same => same).ToList();
        if (said.TrueForAll(item => item.Image != null))
        {
            var pictures = Teaching.PicturesInSight();
            Expect("a picture of ", all.FindAll(item => item.Image != null && pictures.Contains(item.Image)));
        }
        if (game.Has(Habit.NumbersPlaces))
            return;
        var texts = Teaching.TextsInSight();
        var read = all.FindAll(item => item.Text != "" && texts.Contains(item.Text));
        if (said.TrueForAll(item => item.Image != null))
            Expect("the word ", read.FindAll(item => item.Image != null));
        else if (
            asked != null
            && said.Contains(asked.Wanted)
            && !read.Exists(item => Has(item, asked.Wanted) || Has(asked.Wanted, item))
        )
            Expect("", read.FindAll(item => game.Taught.Any(other => other.Wanted == item)));

        void Expect(string what, List<Item> seen)
        {
            if (seen.Count > 0 && !seen.Exists(item => said.Exists(other => Has(item, other) && Has(other, item))))
                Attendance.Complain($"\"{said[0].Text}\" is heard, and {what}\"{seen[0].Text}\" is seen.");
        }
    }

    static bool Has(Item item, Item part) => item.Text.Contains(part.Text, StringComparison.OrdinalIgnoreCase);
}
