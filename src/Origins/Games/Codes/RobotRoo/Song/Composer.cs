namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// Makes songs of the marimba's seven notes, counted from 0. Neighbours are the same, or so far apart that a child hears it;
/// from the eleventh level on, they may be nearer.
/// </summary>
/// <param name="index">The place of the song in its level.</param>
sealed class Composer(int level, int index)
{
    /// <summary>Of the marimba.</summary>
    public const int Notes = 7;

    const int LevelOfNearNotes = 11;
    const int SongThatComesHome = 2;

    public CodeQuestion Compose(RRSACurriculumLevel row)
    {
        var repetitions = Math.Max(1, row.NumberOfRepetitions);
        var first = FirstNote();
        var used = Chain(first, row.Slots - row.NumberOfRepeatNotes * repetitions);
        List<int> left = [.. used, .. Again(used, row.NumberOfRepeatNotes, repetitions)];
        left.Remove(first);
        left.Shuffle();
        List<int> song = [first];
        foreach (var note in left)
            song.Insert(1 + PlaceBefore(song, note), note);
        if (index == SongThatComesHome)
            song.Reverse();
        return new(index + 1, string.Join(',', song), song, Blocks(used, song.Count));
    }

    /// <summary>The notes of a song, each chosen to be heard after the one before.</summary>
    public List<int> Chain(int first, int length)
    {
        List<int> chain = [first];
        var pool = Enumerable.Range(0, Notes).Where(note => note != first).ToList();
        while (chain.Count < length)
        {
            var next = pool.FindIndex(note => IsHeardAfter(chain[^1], note));
            if (next < 0)
            {
                Log.Warning($"After {string.Join(',', chain)}, no note of the marimba is far enough away.");
                break;
            }
            chain.Add(pool[next]);
            pool.RemoveAt(next);
        }
        return chain;
    }

    static IEnumerable<int> Again(List<int> used, int count, int repetitions)
    {
        var drawn = used.ToList();
        drawn.Shuffle();
        return Enumerable.Repeat(drawn.Take(count), repetitions).SelectMany(notes => notes);
    }

    // Each note of the song once, and others until there is one for each place.
    static List<int> Blocks(List<int> used, int count)
    {
        var others = Enumerable.Range(0, Notes).Except(used).ToList();
        others.Shuffle();
        return [.. used.Concat(others.Take(count - used.Count)).Order()];
    }

    int FirstNote() =>
        index switch
        {
            0 => Chance.Pick([0, 2, 4]),
            SongThatComesHome => 0,
            _ => Chance.Range(0, Notes),
        };

    int PlaceBefore(List<int> song, int note)
    {
        var places = Enumerable.Range(0, song.Count).Where(place => IsHeardAfter(song[place], note)).ToList();
        return places.Count == 0 ? 0 : Chance.Pick(places);
    }

    bool IsHeardAfter(int before, int note) =>
        before == note || Math.Abs(before - note) > (level < LevelOfNearNotes ? 2 : 1);
}
