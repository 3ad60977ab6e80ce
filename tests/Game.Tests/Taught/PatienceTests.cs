namespace Corvanta.Game.Tests;

public sealed class PatienceTests
{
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
}
