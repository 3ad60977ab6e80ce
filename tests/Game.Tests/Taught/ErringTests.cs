namespace Corvanta.Game.Tests;

/// <summary>What a child meets only after an error.</summary>
public sealed class ErringTests
{
    const int FramesBetweenLooks = 12;

    // Its mouth has the shape that it wants to eat.
    const string Drawing = "Shape Box";

    // They tell stories, name what was touched, or read whatever has been laid.
    static readonly string[] talkative =
    [
        "GameMyReved",
        "GameMyReved1",
        "GameVideZideOriginal",
        "Bug Drive Space",
        "ZoraZovezOdu_Mayan",
        "GameFroggie",
        "GameDamBeavers",
    ];

    [Theory]
    [MemberData(nameof(TaughtTests.Games), MemberType = typeof(TaughtTests))]
    public void Nothing_foreign_is_said_or_written_to_a_child_that_errs_and_help_points_at_what_is_right(
        string scene
    ) => Play(scene, Temper.Clumsy);

    [Theory]
    [MemberData(nameof(TaughtTests.Games), MemberType = typeof(TaughtTests))]
    public void Nor_is_it_to_one_that_errs_several_times_in_a_row_and_so_meets_all_that_helps(string scene) =>
        Play(scene, Temper.Guessing);

    static void Play(string scene, Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var words = new ForeignWords(Find.First<PlayedGame>()!);
        var pointing = new Pointing();
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(temper);

        var spoken = talkative.Contains(scene) ? [] : words.Said(game.Show.Take(Severity.Info));
        List<string> faults =
        [
            .. words.Written,
            // Who guesses waits for no question.
            .. scene == Drawing || temper == Temper.Guessing ? [] : words.Unasked,
            .. spoken,
            .. pointing.Faults,
            .. game.Show.Take(Severity.Error),
        ];
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Look()
        {
            words.Listen();
            if (Clock.Frame % FramesBetweenLooks != 0)
                return;
            words.Read();
            pointing.Look();
        }
    }
}
