namespace Corvanta.Game.Tests;

/// <summary>Nobody wins without knowing: who only looks for what gives the answer away is right as often as by chance.</summary>
public sealed class CunningTests
{
    // Four tricks, a seed for each.
    const int Tricks = 4;

    // It plays on until it has erred, or until that much luck is no luck any more.
    const double Luck = 0.001;
    const int MostPlays = 8;
    const float LongestPlay = 600;
    const int FramesBetweenLooks = Clock.FramesPerSecond / 10;

    // Each gave its answers away once, to who looks for what moves, or taps all in turn.
    static readonly string[] onceOpen =
    [
        "Dino Ball",
        "GameDamBeavers",
        "Genie In The Lamp",
        "Halloween Candy",
        "Jurassic Race",
        "Martian Bells",
        "Monster Egg",
    ];

    public static TheoryData<string, int> FewPlays => Of(AskedScenes.Among(onceOpen), tricks: 2);

    public static TheoryData<string, int> Plays => Of(EveryChildTests.Games, Tricks);

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(FewPlays))]
    public void Who_knows_nothing_errs_where_it_once_did_not(string scene, int trick) =>
        Assert.True(AssertErrs(scene, trick), "Nothing could be wrong.");

    [Theory(Explicit = true, SkipTestWithoutData = true)]
    [MemberData(nameof(Plays))]
    public void Who_knows_nothing_errs(string scene, int trick) => AssertErrs(scene, trick);

    /// <summary>Answers false where nothing can be wrong, and so nobody errs.</summary>
    static bool AssertErrs(string scene, int trick)
    {
        var (luck, known) = (1d, new List<string>());
        for (var play = 0; play < MostPlays; play++)
        {
            using var game = new GameRehearsal(seed: trick + play * Tricks);
            EveryChildTests.Open(game, scene, play % EveryChildTests.Places);
            Theatre.Keep<Attendance>().IsAway = true;
            var guesses = new Guesses(Find.First<PlayedGame>()!);
            guesses.Watch(game.Show, LongestPlay);
            if (guesses.HasErred)
                return true;
            known.AddRange(guesses.Known);
            luck *= guesses.Luck;
            Assert.True(
                luck > Luck,
                $"By trick {trick}, a child that knows nothing has known {string.Join(", ", known)}."
            );
            // The first lesson may be for practice.
            if (luck == 1 && play > 0)
                return false;
        }
        return true;
    }

    static TheoryData<string, int> Of(TheoryData<string> scenes, int tricks)
    {
        var plays = new TheoryData<string, int>();
        foreach (var scene in scenes)
            for (var trick = 1; trick <= tricks; trick++)
                plays.Add(scene.Data, trick);
        return plays;
    }

    /// <summary>What is written down as known, and how likely that is for who chooses blindly.</summary>
    sealed class Guesses
    {
        readonly PlayedGame game;
        Question? asked;
        double chance = 1;

        public Guesses(PlayedGame game)
        {
            this.game = game;
            Theatre.Current.On(FrameStage.EndOfFrame, Look);
            game.Answered += Note;
        }

        public List<string> Known { get; } = [];

        public double Luck { get; private set; } = 1;

        public bool HasErred { get; private set; }

        bool IsOver => HasErred || game.IsDestroyed || game.IsLeaving;

        public void Watch(Rehearsal show, float atMost)
        {
            show.LetPlay(Temper.Cunning, () => IsOver || Clock.UnscaledTime > atMost, 2 * atMost, longestWait: atMost);
            if (!IsOver)
            {
                // Who gets nowhere has not won, but whoever knows the answer still can.
                show.LetPlay(Temper.Clever, () => IsOver);
                HasErred = true;
            }
            // What else goes wrong is heard by others.
            show.Take(Severity.Warning);
        }

        void Note(Question question, float? share)
        {
            if (share == null || chance == 1)
                return;
            HasErred |= share < 1;
            Known.Add($"\"{question}\"");
            (Luck, chance) = (Luck * chance, 1);
        }

        // When most is to be chosen from.
        void Look()
        {
            if (game.IsDestroyed || Clock.Frame % FramesBetweenLooks != 0)
                return;
            if (asked != game.AskedNow)
                (asked, chance) = (game.AskedNow, 1);
            HashSet<StageObject> things = [];
            HashSet<StageObject> places = [];
            var (right, taps) = (0, 0);
            foreach (var cue in Cue.All)
                if (cue is { Role: CueRole.Wanted or CueRole.Wrong, Gesture: not null, IsShown: true })
                {
                    right += cue.Role == CueRole.Wanted ? 1 : 0;
                    taps += cue.Gesture is Gesture.Press ? 1 : 0;
                    if (cue.Gesture is Gesture.Drag { To: var place })
                    {
                        things.Add(cue.Object);
                        places.Add(place);
                    }
                }
            var all = taps + things.Count * places.Count;
            if (right > 0 && all > 0)
                chance = Math.Min(chance, right / (double)all);
        }
    }
}
