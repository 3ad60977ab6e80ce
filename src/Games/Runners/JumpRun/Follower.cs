namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A little one that runs behind the figure, and does whatever that does, a moment later.</summary>
/// <param name="place">In the row, from 0.</param>
sealed class Follower(Runner leader, Puppet looks, int place) : Component
{
    const float Size = 0.46f;
    const float Behind = 1.3f;
    const float Apart = 0.95f;
    const float Late = 0.18f;

    readonly Actor paper = new(looks) { Order = Runner.Order - 1 - place };
    readonly Queue<(string Doing, float Height)> steps = [];
    string last = "";
    bool isFollowing;

    /// <summary>From below, to the end of the row.</summary>
    public void Join()
    {
        var spot = Runner.Home - new Vector2(Behind + Apart * place, 0);
        Object.Position = new Vector3(spot - 3 * Vector2.UnitY, 0);
        this.JumpTo(spot, 1.3f, 0.6f).Eased(Ease.Linear).Then(() => isFollowing = true);
    }

    /// <summary>From now on it is led by the game.</summary>
    public Actor Leave()
    {
        isFollowing = false;
        return paper;
    }

    protected override void OnCreated()
    {
        Object.Add(paper);
        this.Sized(Size);
    }

    protected override void Update()
    {
        steps.Enqueue((leader.Paper.Doing, leader.Object.Position.Y - Course.Ground));
        if (steps.Count <= Late * (place + 1) * Clock.FramesPerSecond)
            return;
        var (doing, height) = steps.Dequeue();
        if (!isFollowing)
            return;
        Object.Position = new Vector3(Object.Position.X, Course.Ground + Size * height, 0);
        if (doing != last)
            paper.Play(last = doing);
    }
}
