namespace Corvanta.Dovodizudud.FrogChoir;

// What the choir sings. Every song sets in on a beat of the tune.
sealed partial class Choir
{
    const float Breath = 0.25f;
    const float DeepBreath = 0.5f;

    /// <summary>After a block has been placed.</summary>
    public Story Answer() => game.Songbook.IsBlending ? game.Dressing.Answer(this) : numberOrdering(forcePlay: false);

    /// <summary>When the child asks for the word so far.</summary>
    public Story Replay() =>
        HasGrowingWords ? ReadOn(from: Math.Max(0, Placed - 1))
        : Placed == 0 ? ReadOn(from: 0)
        : numberOrdering(forcePlay: true);

    /// <summary>All parts, one by one, after a rest.</summary>
    public Story phonemeAwareness()
    {
        yield return Wait.Seconds(DeepBreath);
        yield return Wait.For(numberOrdering(forcePlay: true));
    }

    /// <summary>The first so many singers sing one clip, in a chord.</summary>
    public Story SingTogether(int count, SoundClip? clip, float after)
    {
        Shine(0, count);
        Blocks[..count].ForEach(block => block.Seal.Breathe());
        yield return Tune.BeatAfter(after);
        Blocks[..count].ForEach(block => block.IsSinging = true);
        yield return Wait.For(Swell(count, clip.PlayCurriculum()));
        Blocks[..count].ForEach(block => block.IsSinging = false);
        yield return Wait.Seconds(Tuning.DelayBetweenCurriculumAudio);
        Darken();
    }

    public static Story Silence()
    {
        yield break;
    }

    /// <summary>All parts in order; unless it is forced, only once the last is placed.</summary>
    public Story numberOrdering(bool forcePlay)
    {
        if (!forcePlay && Placed < Blocks.Count)
            yield break;
        for (var part = 0; part < Blocks.Count; part++)
            yield return Wait.For(part < Placed ? Solo(part, Breath) : Read(part));
    }

    /// <summary>The chunk so far, the new part, and both as one.</summary>
    public Story phonemeBlending()
    {
        var newest = Placed - 1;
        yield return Wait.For(Chunk(Math.Max(1, newest)));
        if (newest == 0)
            yield break;
        yield return Wait.For(Solo(newest, DeepBreath));
        yield return Wait.For(Merge(Placed));
        yield return Wait.For(Chunk(Placed));
    }

    Story Chunk(int count) =>
        Word.combineAudioLetters.ElementAtOrDefault(count - 1) is { } clip
            ? SingTogether(count, clip, DeepBreath)
            : Silence();

    Story ReadOn(int from)
    {
        for (var part = from; part < Blocks.Count; part++)
            yield return Wait.For(part < Placed ? Solo(part, 0) : Read(part));
    }

    Story Solo(int part, float after)
    {
        Shine(part, 1);
        Watch(Blocks[part]);
        Blocks[part].Seal.Breathe();
        yield return Tune.BeatAfter(after);
        yield return Blocks[part].Singing(game.Dressing.SwellsToSing);
        yield return Wait.Seconds(Tuning.DelayBetweenCurriculumAudio);
        Darken();
        Watch(null);
    }

    /// <summary>An empty place says what belongs in it.</summary>
    public Story Read(int part)
    {
        var place = Silhouettes[part];
        Watch(place);
        place.HighlightColor();
        place.ScaleTo(Swollen, 0.2f);
        try
        {
            yield return Wait.Seconds(Word.phonemeAudio[part].PlayCurriculum() + Tuning.DelayBetweenCurriculumAudio);
        }
        finally
        {
            if (!place.IsDestroyed)
            {
                place.ScaleTo(1, 0.2f);
                place.NormalColor();
                Watch(null);
            }
        }
    }
}
