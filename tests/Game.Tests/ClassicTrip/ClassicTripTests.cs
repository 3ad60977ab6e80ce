using Corvanta.Accounts.Tests;
using Corvanta.WorldScreens;
using Progression = Corvanta.ProgressionSystem.ProgressionSystem;

namespace Corvanta.Game.Tests;

/// <summary>A child's first journeys in the classic half, from the last lesson of the newer one to its second day.</summary>
public sealed class ClassicTripTests : IDisposable
{
    const string Headquarters = "HQ-3in1";

    // The first bits of the key bring a new place and a story.
    const int Bits = 2;
    const int Worlds = 5;

    // A child bears a comic, and bunnies that dance until they are touched; it does not bear a room in which nothing calls.
    static float LongestWait => Patience.Untouched + 30;

    readonly GameRehearsal game = GameRehearsal.WithFamily(6);
    readonly HashSet<string> worlds = [];

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    static IWorldScreenController? World => ModuleRegistry.Instance.GetModuleOrNull<IWorldScreenController>();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void Every_child_finds_its_way_through_the_worlds_and_goes_on_the_next_day(Temper temper)
    {
        game.FinishNewerHalf();
        PlayUntil(temper, () => Scenes.IsLoaded(Headquarters));
        QuickClassicGame.PutOn(game.Show);
        Scenes.Loaded += NoteWorld;
        PlayUntil(temper, () => Progression.CurrentLevel >= Bits && worlds.Count >= Worlds);
        PlayUntil(temper, () => Scenes.IsLoaded(Headquarters));
        Assert.Empty(game.Show.Take(Severity.Warning));
        var (level, points) = (Progression.CurrentLevel, Progression.CurrentPoints);

        game.Restart(later: TimeSpan.FromDays(1)).PlayToFirstScreen();
        PlayUntil(temper, () => Scenes.IsLoaded(Headquarters));
        Assert.Equal((level, points), (Progression.CurrentLevel, Progression.CurrentPoints));
        QuickClassicGame.PutOn(game.Show);
        // Bunny Island only leads on to its garden, and what was earned there may lead from the next world to the key.
        do
        {
            PlayUntil(temper, () => World != null);
        } while (!UncoversFact());

        WelcomeSibling();
        PlayUntil(temper, () => Scenes.IsLoaded("Comic1_Update"));
        Assert.Equal((false, 0), (Progression.IsStarted, Progression.CurrentLevel));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    bool UncoversFact()
    {
        game.Show.PlayUntil(() => World == null || World.CanDisplayFactoid && IsInReach(Find.First<FactoidObject>()!));
        if (World == null)
            return false;
        new Finger(game.Show).Tap(Find.First<FactoidObject>()!.Object);
        game.Show.PlayUntil(ModuleRegistry.Instance.GetModule<IFactoidController>().GetFactoidUncoverStatus);
        return true;

        // Pellix may stand before it.
        static bool IsInReach(FactoidObject fact) => Sight.Touches(Sight.Centre(fact.Object), fact.Object);
    }

    // It is of the classic half from the beginning.
    void WelcomeSibling()
    {
        game.Show.Finish(AtTheTrain.Profiles.CreateChild("Tom", 6, 45, 2));
        game.Open(AtTheTrain.Selection);
        game.Show.Play(1);
        var sibling = Family.UserData.AllChildProfiles[1];
        sibling.launchKidOnlyScreen = 0;
        sibling.CurrentPlatform = Constants.PLATFORM_ORIGIN;
        new Finger(game.Show).Tap(AtTheTrain.Wagon(1, "Child"));
    }

    void PlayUntil(Temper temper, Func<bool> holds) => game.Show.LetPlay(temper, holds, atMost: 2400, LongestWait);

    void NoteWorld(Scene scene)
    {
        if (scene.Name.StartsWith("World"))
            worlds.Add(scene.Name);
    }
}
