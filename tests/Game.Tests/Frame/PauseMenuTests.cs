using Corvanta.Games.Empty;
using static Corvanta.Dovodizudud.PauseMenuAudioDB;

namespace Corvanta.Game.Tests;

public sealed class PauseMenuTests : IDisposable
{
    readonly FrameBench bench = new();

    public PauseMenuTests() => bench.Begin();

    public void Dispose() => bench.Dispose();

    [Fact]
    public void A_pause_holds_time_and_speech_muffles_the_music_and_keeps_touches_from_the_game()
    {
        List<bool> told = [];
        PauseMenuController.OnPause += told.Add;
        EmptyGameAudioDB.Goodbye.Play();
        var figure = new StageObject("Figure").Add(new SoundSource());
        Ducking.UnderSpeech(figure, figure.Play(EmptyGameAudioDB.Goodbye.GetConfig()!.audio));

        bench.Tap("pause");
        bench.Show.Play(1);

        Assert.True(figure.IsPaused);
        Assert.Equal((0, 800), (Clock.Scale, FrameBench.Levels[^1]));
        Assert.True(EmptyGameAudioDB.Goodbye.GetAudioSource()!.IsPaused);
        Assert.True(EmptyGameAudioDB.Music.GetAudioSource()!.IsPlaying);
        Assert.Single([Clips.Dialogue_Pause, Clips.Dialogue_BreakTime, Clips.Dialogue_HoldUp], IsHeard);
        Assert.Equal("Dark", Picking.Front(new Vector2(960, 60))?.Object.Name);

        bench.Finger.Strike(Key.Escape);
        bench.Show.Play(1.6f);

        Assert.Equal([true, false], told);
        Assert.Equal((1, 22000), (Clock.Scale, FrameBench.Levels[^1]));
        Assert.False(EmptyGameAudioDB.Goodbye.GetAudioSource()!.IsPaused);
        Assert.False(figure.IsPaused);
    }

    [Fact]
    public void Going_on_before_the_buttons_sound_has_ended_pauses_nothing_afterwards()
    {
        EmptyGameAudioDB.Goodbye.Play();
        bench.Tap("pause");

        Find.First<PauseMenuController>()!.OnBackToGame();
        bench.Show.Play(1);

        Assert.True(EmptyGameAudioDB.Goodbye.GetAudioSource()!.IsPlaying);
    }

    [Theory]
    [InlineData("note", 1, Clips.Dialogue_MusicOff, Clips.Dialogue_MusicOn)]
    [InlineData("speaker", 2, Clips.Dialogue_SFXOff, Clips.Dialogue_SFXOn)]
    public void A_switch_says_what_it_did_and_is_kept_for_one_child(string sign, int level, Clips off, Clips on)
    {
        bench.Pause();
        bench.Tap(sign);
        Assert.Equal((-80, true, Mixer.Master), (FrameBench.Levels[level], IsHeard(off), off.GetAudioSource()!.Group));
        bench.Show.Play(0.5f);
        bench.Tap(sign);
        Assert.Equal((0, false, true), (FrameBench.Levels[level], IsHeard(off), IsHeard(on)));
        bench.Show.Play(0.5f);
        bench.Tap(sign);

        Assert.Equal(0, LevelOf("sibling"));
        Assert.Equal(-80, LevelOf("trial-child"));

        float LevelOf(string childId)
        {
            DataSystem.SetUserData("", "", childId, "US", "");
            bench.Show.Open("_Empty");
            bench.Show.Step(3);
            return FrameBench.Levels[level];
        }
    }

    [Fact]
    public void Skipping_is_offered_to_a_game_that_listens_and_reaches_it_after_the_pause()
    {
        bench.Pause();
        Assert.Null(Find.Named("next"));
        bench.Tap("play");
        bench.Show.Play(1);
        List<float> skippedAt = [];
        PauseMenuController.OnSkip += () => skippedAt.Add(Clock.Scale);

        bench.Pause();
        bench.Tap("next");
        bench.Tap("next");
        bench.Show.Play(1);

        Assert.Equal([1], skippedAt);
    }

    [Fact]
    public void A_scene_that_replaces_a_paused_game_finds_time_and_sound_running()
    {
        VadavizezaUtilities.ShowPauseMenu();
        bench.Pause();
        Assert.Single(Scenes.All, scene => scene.Name == PauseMenu.SceneName);

        bench.Show.Open(FrameBench.Room);

        Assert.Equal((1, false, 22000), (Clock.Scale, PauseMenuController.Pause, FrameBench.Levels[^1]));
    }

    [Fact]
    public void A_quiet_child_is_shown_the_way_back_and_finishes_the_game()
    {
        bench.Pause();

        bench.Show.LetPlay(Temper.Quiet);

        Assert.True(FrameBench.Back.IsLeaving);
    }

    static bool IsHeard(Clips line) => line.GetAudioSource()!.IsPlaying;
}
