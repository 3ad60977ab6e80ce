/*
 * Exercises pieces of several small games: rims, sets of scenes, sounds, a shaking, level records,
 * puzzles and a video that leads on to a game. Tests that need only a stage use a bare Rehearsal,
 * and those that need the game's own scenes or data use a GameRehearsal. Scenes load while the
 * show plays, so some tests play until a scene has come or gone.
 */
using Corvanta.Dovodizudud.EnergyGirl;
using Corvanta.Dovodizudud.HalloweenCandy;
using Corvanta.Dovodizudud.PuzzleBot;
using Corvanta.Games.Animals.Beavers;
using Corvanta.Games.Party.GenieInTheLampGame;
using Corvanta.Games.Town.WordPop;

namespace Corvanta.Attic.Tests;

public sealed class GameTests
{
    [Fact]
    public void All_of_a_figure_gets_its_rim_and_loses_it_again()
    {
        using var show = new Rehearsal();
        // The hat and the name are added after the helper, so it cannot settle at its creation
        // what gets a rim.
        var rim = new StageObject("Figure").Add(new OutlineHelper(Rgba.White));
        var picture = rim.Object.Put("Hat", new SpriteRenderer(null));
        var text = rim.Object.Put("Name", new TextRenderer("Zuzu", 1));

        foreach (var isOn in new[] { true, false })
        {
            rim.OutlineEnabled = isOn;
            Assert.Equal((isOn, isOn), (picture.Effect != null, text.OutlineWidth > 0));
        }
    }

    [Fact]
    public void A_set_of_scenes_opens_with_its_first_one_alone()
    {
        using var show = new Rehearsal();
        foreach (var name in (string[])["Before", "First", "Second"])
            show.Write(name, () => { });
        show.Open("Before");
        // The empty name must be skipped, which makes "First" the first scene.
        var set = new SceneSet(["", "First", "Second"]);

        // Only the first scene replaces what is open. The second joins it, or "First" would be
        // gone by the time "Second" is loaded.
        set.LoadSceneSet(additive: false);
        show.PlayUntil(() => Scenes.IsLoaded("Second"));
        Assert.True(Scenes.IsLoaded("First"));
        Assert.False(Scenes.IsLoaded("Before"));

        set.UnloadSceneSet();
        // The wait ends as soon as either of the two scenes is gone.
        show.PlayUntil(() => !Scenes.IsLoaded("First") || !Scenes.IsLoaded("Second"));
    }

    [Fact]
    public void An_id_plays_the_sound_of_its_name_not_of_its_number()
    {
        using var game = new GameRehearsal();
        game.Open("Energy Girl");
        new StageObject("Audio").Add(new AudioPlayer());

        AudioPlayer.Play(AudioClips.SFX_EnergyShake);

        // Matched by name, so a change in the order of the ids or clips must not change which
        // sound plays.
        Assert.True(EnergyGirlAudioDB.Clips.SFX_EnergyShake.IsPlaying());
    }

    [Fact]
    public void A_shaking_ends_in_the_middle_of_the_dam()
    {
        using var show = new Rehearsal();
        var shaken = new StageObject("Shaken").Add(new ShakeCameraDamBeaver { shakeIntensity = 0.02f });
        shaken.DoShake();
        show.Play(0.5f);

        // The object began at x 0 but ends at -0.73: the shake finishes at a fixed place, not
        // where it started.
        Assert.Equal((false, -0.73f), (shaken.isShakeRunning, shaken.Object.Position.X));
    }

    [Fact]
    public void A_record_has_an_entry_for_each_level_and_keeps_what_was_counted()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("GameRevoVer"));
        Constants.CURRENT_LEVEL = 2;
        var record = PopRecord.ProcessGameData("RevoVer");
        // Entries count from 0, so index 1 belongs to level 2, the current one.
        record.analyticsLevelData[1].correctAnswers = 5;
        record.SaveGameData("RevoVer");

        Constants.CURRENT_LEVEL = 3;
        var levels = PopRecord.ProcessGameData("RevoVer").analyticsLevelData;

        // At level 3 the record has grown to three entries, and the 5 saved at level 2 is still in
        // the second.
        Assert.Equal([(0, 0), (1, 5), (2, 0)], levels.Select(level => (level.currentLevel, level.correctAnswers)));
    }

    [Fact]
    public void All_other_ways_to_cut_a_picture_can_be_put_together_too()
    {
        using var game = new GameRehearsal();
        game.Open("Other Puzzles");

        game.Show.LetPlay(Temper.Clumsy);

        // However clumsy the play, each question must be counted as completed exactly once.
        Assert.All(
            Find.First<OtherPuzzles>()!.Analytics.Questions,
            question => Assert.Equal(1, question.QuestionCompleted)
        );
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void The_way_to_the_garden_leads_there()
    {
        using var game = new GameRehearsal();
        game.Open("GameRevoVerVideo_RamCleaningBeforeFB");

        // Nothing is tapped: the scene has to move on to the garden by itself.
        game.Show.PlayUntil(() => Scenes.Active.Name == "GameDaderIravi", atMost: 30);
    }
}
