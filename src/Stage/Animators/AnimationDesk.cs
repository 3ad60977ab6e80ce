namespace Corvanta.Stage;

/// <summary>Steps the animators and then the timelines, which thus have the last word on a pose.</summary>
sealed class AnimationDesk
{
    public AnimationDesk() => Theatre.Current.On(FrameStage.Animation, Step);

    public Roster<Animator> Animators { get; } = new();

    public Roster<TimelinePlayer> Players { get; } = new();

    void Step()
    {
        foreach (var animator in Animators)
            Guard.Run(static each => each.Step(), animator, animator);
        foreach (var player in Players)
            Guard.Run(static each => each.Step(), player, player);
    }
}
