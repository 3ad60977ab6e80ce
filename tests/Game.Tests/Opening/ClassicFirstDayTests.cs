/*
 * Lets pretend children of different temper play from the end of the newer half through the four
 * scenes of the first classic day to the headquarters. Note writes the name of each loaded scene
 * into visited, and the tests read their verdict from that list. The second test cuts the power in
 * each scene and clears the list after the restart, so that it holds only what came afterwards.
 */
using Corvanta.OriginDataSystem;
using Corvanta.Zadarid.Platform.OX;

namespace Corvanta.Game.Tests;

/// <summary>From the last lesson of the newer half, through the first day in the classic one, to the headquarters.</summary>
public sealed class ClassicFirstDayTests : IDisposable
{
    const string Headquarters = "HQ-3in1";

    static readonly string[] day = ["Comic1_Update", "GameDaderIravi", "Comic2_V1", "WorldAustraliaReef_OX"];

    readonly List<string> visited = [];
    GameRehearsal game = GameRehearsal.WithFamily(6);

    static bool IsThere => Scenes.IsLoaded(Headquarters);

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void Every_child_who_has_played_all_of_the_newer_half_comes_to_the_headquarters(Temper temper)
    {
        Scenes.Loaded += Note;
        game.FinishNewerHalf();

        PlayUntil(temper, () => Scenes.IsLoaded(day[0]));
        game.Show.Play(1);
        // The child has just seen Pellix land.
        Assert.Null(Find.Named("High sky"));
        PlayUntil(temper, () => IsThere);

        // The filter keeps order and repeats, so a scene of the day that is skipped, played twice
        // or out of turn fails. Other scenes in between do not matter.
        Assert.Equal([.. day, Headquarters], visited.Where(scene => day.Contains(scene) || scene == Headquarters));
        Assert.True(new OpeningExperienceServices().GetOXCompleted());
        Assert.Equal(Constants.PLATFORM_ORIGIN, Family.UserData.AllChildProfiles[0].CurrentPlatform);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void A_tablet_that_is_switched_off_in_every_scene_goes_on_there()
    {
        Scenes.Loaded += Note;
        game.FinishNewerHalf();
        foreach (var scene in day)
        {
            PlayUntil(Temper.Clever, () => Scenes.IsLoaded(scene));
            game.Show.Play(8);
            PullPlug();
            visited.Clear();
            PlayUntil(Temper.Clever, () => visited.Any(day.Contains));
            // The first scene of the day to load after the restart must be the one that was
            // interrupted. Switched off in Comic2_V1, the child may not begin again at
            // Comic1_Update.
            Assert.Equal(scene, visited.Last());
        }
        PlayUntil(Temper.Clever, () => IsThere);
        PullPlug();
        visited.Clear();
        PlayUntil(Temper.Clever, () => IsThere);
        Assert.DoesNotContain(visited, day.Contains);
    }

    void PlayUntil(Temper temper, Func<bool> holds) => game.Show.LetPlay(temper, holds, atMost: 1500);

    void PullPlug()
    {
        // The rehearsal that comes back takes the place of the old one, so later play and Dispose
        // reach the one that is running.
        game = game.PullPlug();
        game.PlayToFirstScreen();
        Scenes.Loaded += Note;
    }

    void Note(Scene scene) => visited.Add(scene.Name);
}
