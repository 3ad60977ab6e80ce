namespace Corvanta.Game.Tests;

public sealed class PatienceTests
{
    /// <summary>Of most shelves one. With --long, the same is asked of all.</summary>
    public static TheoryData<string> Games =>
        AskedScenes.Among([
            "Letter Doors",
            "Carpet Trace",
            "Short Circuit",
            "Robo Repeat",
            "Genie In The Lamp",
            "Clean Bot",
            "Pirate Keys",
            "GameFroggie",
            "GameMyReved",
            "GameBarrio",
            "GameStamper",
            "ZoraZovezOdu",
        ]);

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(Games))]
    public void The_hand_does_nothing_for_a_child_that_thinks_before_each_right_deed(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var hand = Find.First<PlayedGame>()!.Hand;
        var helping = new Helping(hand);
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Thinking);

        Assert.Empty(helping.Faults.Distinct());

        void Look()
        {
            if (!hand.IsDestroyed)
                helping.Look();
        }
    }

    /// <summary>Presents and roads among them.</summary>
    [Theory]
    [InlineData("Tap The Hat")]
    [InlineData("Rocket Zoom")]
    public void What_a_child_is_asked_to_tap_waits_until_it_has_thought(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var (touchedAt, asked, gone) = (0d, new List<Cue>(), new List<string>());
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () =>
            {
                if (Input.IsPressed)
                    touchedAt = Clock.Time;
                else if (Clock.Time > touchedAt + 1)
                    gone.AddRange(asked.Where(cue => cue.IsDestroyed).Select(cue => $"{Clock.Time:0} s"));
                asked.Clear();
                foreach (var cue in Cue.All)
                    if (cue is { IsAsked: true, IsShown: true, Gesture: Gesture.Press })
                        asked.Add(cue);
            }
        );

        game.Show.LetPlay(Temper.Thinking);

        Assert.Empty(gone);
    }

    [Fact]
    public void Who_drops_the_right_thing_short_of_its_place_hears_a_word_before_it_is_shown_the_answer()
    {
        using var game = new GameRehearsal();
        game.Open("Short Circuit");
        var played = Find.First<PlayedGame>()!;
        game.Show.LetPlay(Temper.Watching, until: () => played.Guide.IsHelpClimbing);
        var finger = new Finger(game.Show);

        for (var drag = 0; drag < 6; drag++)
        {
            var cog = Sighting.All(static cue => cue is { Role: CueRole.Wanted, Gesture: Gesture.Drag })[0];
            var place = Sight.Centre(((Gesture.Drag)cog.Cue.Gesture!).To);
            finger.Drag(cog.OnScreen, Vector2.Lerp(cog.OnScreen, place, 0.4f));
            // It goes home, and says what it is.
            game.Show.Play(2);
        }

        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard(), atMost: 2);
        game.Show.PlayUntil(() => Ducking.IsAnyoneHeard() || played.Hand.IsShowing, atMost: 60);
        Assert.False(played.Hand.IsShowing);
    }

    [Fact]
    public void Who_pulls_at_what_the_hand_is_doing_does_not_undo_it()
    {
        using var game = new GameRehearsal();
        game.Open("Short Circuit");
        var played = Find.First<PlayedGame>()!;
        game.Show.PlayUntil(() => played.Hand.Acts && Input.Help != null, atMost: 200);
        game.Show.Play(0.3f);
        var cog = Picking.Front(Input.Help!.Position)!.Value.Object;

        new Finger(game.Show).Drag(cog, Aim.World(0, 4));

        game.Show.PlayUntil(() => !played.Hand.Acts);
        Assert.Equal(1, played.Bookmark.Notes.Open?.StepsByHand);
    }
}
