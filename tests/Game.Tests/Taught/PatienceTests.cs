namespace Corvanta.Game.Tests;

public sealed class PatienceTests
{
    /// <summary>Of every shelf one.</summary>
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

    [Theory]
    [MemberData(nameof(Games))]
    public void The_hand_does_nothing_for_a_child_that_thinks_before_each_right_deed(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var hand = Find.First<PlayedGame>()!.Hand;
        var deeds = new List<string>();
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () =>
            {
                if (!hand.IsDestroyed && hand.HasJustActed)
                    deeds.Add($"{Clock.Time:0} s");
            }
        );

        game.Show.LetPlay(Temper.Thinking);

        Assert.Empty(deeds.Distinct());
    }
}
