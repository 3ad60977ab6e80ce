namespace Corvanta.Game.Tests;

/// <summary>A child that has forgotten what it was asked touches whoever may know.</summary>
public sealed class AskersTests
{
    const float UntilSaid = 8;
    const float LongestTalk = 15;
    const float Silence = 1.5f;
    const int MostTouched = 6;

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(EveryChildTests.Games), MemberType = typeof(EveryChildTests))]
    public void Whoever_is_touched_beside_the_answers_speaks_of_what_is_asked_or_of_itself(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        if (played.Has(Habit.SetsOff))
            return;
        game.Show.LetPlay(Temper.Clever, until: () => played.IsLeaving || CanAnswer(played));
        List<string> faults = [];

        foreach (var asker in Sighting.All(IsAsker).DistinctBy(seen => seen.Cue.Object.Name).Take(MostTouched).ToList())
        {
            if (!WaitForSilence(game.Show) || played.AskedNow is not { } question || !asker.StillHolds)
                continue;
            var said = Touch(asker, game.Show, played);
            List<Item> right = [.. question.Parts, question.Wanted, played.Sought ?? question.Wanted];
            if (said.Count > 0 && !said.Exists(item => right.Contains(item) || IsOn(asker.Cue.Object, item)))
                faults.Add($"{asker.Cue.Object.Path} says \"{said[0].Text}\", and \"{question}\" is asked.");
            // Whoever has told it three times goes on telling it.
            for (var times = 1; times <= Patience.Remarks + 1 && said.Exists(right.Contains); times++)
            {
                if (!WaitForSilence(game.Show) || played.AskedNow != question || !IsAsker(asker.Cue))
                    break;
                said = Touch(asker, game.Show, played);
                if (said.Count == 0 && times >= Patience.Remarks)
                    faults.Add($"{asker.Cue.Object.Path} keeps silent when it is asked again for \"{question}\".");
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Letters and words are said at each touch, but who gets nowhere by that is helped, and hears the help.</summary>
    [Theory]
    [InlineData("Genie In The Lamp", "Lamp")]
    [InlineData("Jumping Jellies", "Stain")]
    [InlineData("Dino Ball", "Hoop")]
    public void Who_goes_on_asking_hears_what_the_guide_says_about_it(string scene, string asked)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        game.Show.LetPlay(Temper.Clever, until: () => CanAnswer(played));
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        var (voice, since, longest) = (played.Guide.Object.Get<SoundSource>()!, Clock.Time, 0.0);
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () =>
            {
                since = voice.IsPlaying ? since : Clock.Time;
                longest = Math.Max(longest, Clock.Time - since);
            }
        );

        for (var tap = 0; tap < 20; tap++)
        {
            new Finger(game.Show).Tap(Find.Named(asked)!);
            game.Show.Play(1.2f);
        }

        Assert.InRange(longest, 1.5, 10);
    }

    // All that the first sound may stand for.
    static List<Item> Touch(Sighting asker, Rehearsal show, PlayedGame played)
    {
        HashSet<Playback> heard = [];
        List<Item> said = [];
        Listen();
        said.Clear();
        new Finger(show).Tap(asker.OnScreen);
        for (var frame = 0; frame < UntilSaid * Clock.FramesPerSecond && said.Count == 0; frame++)
        {
            show.Play(1f / Clock.FramesPerSecond);
            Listen();
        }
        return said;

        void Listen()
        {
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (heard.Add(playback) && playback.Clip is { } clip && said.Count == 0)
                    said.AddRange(NamedBy(clip, played));
        }
    }

    // The game may be reading its answers.
    static bool WaitForSilence(Rehearsal show)
    {
        var silent = 0;
        for (var frame = 0; frame < LongestTalk * Clock.FramesPerSecond; frame++)
        {
            silent = Ducking.IsAnyoneHeard() ? 0 : silent + 1;
            if (silent > Silence * Clock.FramesPerSecond)
                return true;
            show.Play(1f / Clock.FramesPerSecond);
        }
        return false;
    }

    static bool CanAnswer(PlayedGame played) =>
        played.AskedNow != null
        && InputController.InputAvailable
        && Sighting.All(static cue => cue is { Role: CueRole.Wanted, IsAsked: true }).Count > 0;

    static bool IsAsker(Cue cue) =>
        cue is { Role: CueRole.Toy, Gesture: Gesture.Press } && cue.Object.Get<IChoice>() == null;

    static IEnumerable<Item> NamedBy(SoundClip clip, PlayedGame played) =>
        played
            .Taught.Append(played.AskedNow)
            .OfType<Question>()
            .SelectMany(question => question.Others.Concat(question.Parts).Append(question.Wanted))
            .Where(item => item.Audio == clip || item.Phonemes.Exists(piece => piece.Audio == clip));

    // What has a word on it says that.
    static bool IsOn(StageObject thing, Item said) =>
        thing.AllInChildren<TextRenderer>().Exists(text => said.IsShownBy(text.Plain))
        || thing.AllInChildren<SpriteRenderer>().Exists(picture => picture.Sprite is { } seen && said.IsShownBy(seen));
}
