using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Game.Tests;

/// <summary>The home room, opened and waiting for the child.</summary>
sealed class FeatureBench : IDisposable
{
    public FeatureBench(string moment = "2027-01-04T10:00")
    {
        Game = new GameRehearsal(DateTime.Parse(moment));
        Enter();
    }

    public GameRehearsal Game { get; }

    public Rehearsal Show => Game.Show;

    public Finger Finger => new(Show);

    public static HomeRoomBindings Room => Find.First<HomeRoomBindings>()!;

    public void Enter()
    {
        HomeRoomSettings.Usual = HomeRoomSettings.Usual with { PercentChanceOfRurizuEvent = 0 };
        Game.Open(HomeRoomScene.SceneName);
        Show.Play(1);
        Show.PlayUntil(() =>
            InputController.InputAvailable && Find.First<ClockCalendarFeature>()!.Animator.Bool("Idle")
        );
    }

    public void ZoomIn<TFeature>()
        where TFeature : HomeRoomFeature
    {
        Finger.Tap(Find.First<TFeature>()!);
        Show.Play(1.5f);
    }

    public void PressBack() => Finger.Tap(Room.backButtons.worldSpaceBackButton);

    /// <summary>The files of all lines that begin before the condition holds.</summary>
    public List<string> Listen(Func<bool> until)
    {
        var heard = new List<string>();
        Show.PlayUntil(() =>
        {
            var line = Find.All<SoundSource>()
                .Find(source => source.IsPlaying && source.Clip?.Name.Contains("-robin-") == true);
            if (line != null && line.Clip!.Name != heard.LastOrDefault())
                heard.Add(line.Clip.Name);
            return until();
        });
        return heard;
    }

    public void Dispose() => Game.Dispose();
}
