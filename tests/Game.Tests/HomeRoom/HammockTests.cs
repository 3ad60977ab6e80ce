using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using static Corvanta.Dovodizudud.Hammock.HammockAudioHandler;

namespace Corvanta.Game.Tests;

public sealed class HammockTests : IDisposable
{
    readonly AtHome home = new();
    int waysHome;

    public void Dispose() => home.Dispose();

    [Theory]
    [InlineData(6, "1 2 3 4 5 6 6", "None None HalfCollected None LastToCollect AllCollected None")]
    [InlineData(4, "2 3 4", "HalfCollected LastToCollect AllCollected")]
    [InlineData(6, "5", "HalfCollected")]
    public void Its_events_come_one_at_a_time(int size, string counts, string events)
    {
        var record = new HammockBotsCollectedEventStack();

        Assert.Equal(
            events,
            string.Join(' ', counts.Split(' ').Select(count => record.EvaluateEventStack(size, int.Parse(count))))
        );
    }

    [Theory]
    [InlineData(1, Clips.Number1, Clips.SFX_Number1)]
    [InlineData(10, Clips.Number10, Clips.SFX_Number10)]
    [InlineData(11, Clips.Number1, Clips.SFX_Number1)]
    public void A_pouch_knows_the_word_for_its_number(int number, Clips word, Clips sound) =>
        Assert.Equal((word, sound), Pouch.GetNumberClip(number));

    [Fact]
    public void It_fills_from_the_left_remembers_a_puzzle_bot_for_its_child_and_leads_home_when_full()
    {
        home.Show.Open(MissionAreaManager.SceneName);
        var hammock = Hang(4);
        Rescue(ScatterbotType.Round);
        Rescue(ScatterbotType.Puzzle);
        Assert.Equal("bot puzzle - -", Seats(hammock));

        hammock.Object.Destroy();
        hammock = Hang(4);
        Assert.Equal("bot puzzle - -", Seats(hammock));
        Rescue(ScatterbotType.Round);
        Assert.Equal(0, waysHome);
        Assert.Equal(hammock.VariableSettings.InitialSpriteColor, hammock.Pouches[3].Body.Colour);
        Rescue(ScatterbotType.Round);
        Assert.Equal(1, waysHome);

        DataSystem.SetUserData("", "", "sister", "US", "Ada");
        PouchData.Rescue(ScatterbotType.Puzzle);
        Assert.Equal("puzzle - - - - -", Seats(Hang(0)));

        void Rescue(ScatterbotType kind)
        {
            PouchData.Rescue(kind);
            var bot = (kind == ScatterbotType.Puzzle ? Bot.PuzzleTemplate : Bot.Template).Copy().Need<Bot>();
            home.Show.Finish(hammock.StartRoutine(hammock.HandleBotCollected(bot)).AsTask());
        }
    }

    static string Seats(HammockController hammock) =>
        string.Join(
            ' ',
            hammock.Pouches.Select(pouch =>
                pouch.Bot == null ? "-"
                : pouch.IsPuzzleBot ? "puzzle"
                : "bot"
            )
        );

    HammockController Hang(int size)
    {
        var isThere = false;
        var manager = new StageObject("Hammocks").Add(new HammockManager(GoHome));
        Array.ForEach(HammockManager.Needs, manager.Object.Hold);
        HammockManager.HammockInitialized += () => isThere = true;
        manager.Initialize(size);
        home.Show.PlayUntil(() => isThere);
        return manager.Hammock;
    }

    Story GoHome()
    {
        waysHome++;
        yield break;
    }
}
