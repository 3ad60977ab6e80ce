/*
 * Turns a set of cogs by one shared angle and lets two runners tread on them. OnCreated puts the
 * scenery, cogs, bar and runners in place and starts the motion; from then on Update eases the
 * speed each frame and sets the angles from it. Run, Stall and Celebrate switch the goal of that
 * easing and the runners' motions. Push raises the speed itself, so its effect fades without
 * further calls.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Core;

/// <summary>The machine under the stage: a bot and Rurizu tread its cogs while something loads. A child may push it.</summary>
public sealed class CogMachine : Component
{
    const float UsualSpeed = 14;
    const float FastestSpeed = 75;

    readonly List<(StageObject Piece, Cog Cog)> cogs = [];
    readonly Actor bot = new(Bots.Front) { HasShadow = false, Gaze = new(.6f, 0) };
    readonly Actor rurizu = new(Rurizu.Front) { HasShadow = false, Gaze = new(-.8f, .2f) };
    float turn;
    float speed;

    public static Asset[] Needs => [LoadingScenery.Sheet, Bots.Front, Rurizu.Front];

    public DownloadingBar Bar { get; private set; } = null!;

    public bool IsTurning { get; private set; } = true;

    public void Run()
    {
        IsTurning = true;
        bot.Play("walk");
        rurizu.Play("walk");
    }

    /// <summary>At a point of the screen: the cogs spurt, and the nearer runner has to hop.</summary>
    public void Push(Vector2 at)
    {
        // From the usual 14 one push gives 44, a second at once 74, and a third is cut to 75.
        speed = Math.Min(FastestSpeed, speed + 30);
        var nearer = at.X < Screen.Width / 2f ? bot : rurizu;
        if (nearer.Doing != "hop")
            nearer.Play("hop");
    }

    /// <summary>The cogs run out, and the runners wonder why.</summary>
    public void Stall() => Stop("surprise");

    public void Celebrate() => Stop("cheer");

    protected override void OnCreated()
    {
        Object.Put("Wall", new SpriteRenderer(LoadingScenery.Wall), Screen.Spot(0, 0));
        foreach (var cog in LoadingScenery.Cogs)
            cogs.Add(
                (Object.Put(cog.Sprite.Name, new SpriteRenderer(cog.Sprite), Screen.Spot(cog.X, cog.Y)).Object, cog)
            );
        // The bar hangs its pegs on the last cog placed, so the loop must have run first.
        Bar = Object.Put(
            "Bar",
            new DownloadingBar(cogs[^1].Piece),
            Screen.Spot(LoadingScenery.Big.X, LoadingScenery.Big.Y)
        );
        Tread(bot.Wear("leaf cap"), LoadingScenery.Left, 1.55f);
        Tread(rurizu, LoadingScenery.LowerRight, 1.1f);
        Object.Put("Beam", new SpriteRenderer(LoadingScenery.TopBeam), Screen.Spot(0, 0));
        Object.Put("Beam", new SpriteRenderer(LoadingScenery.BottomBeam), Screen.Spot(0, 0));
        Run();
        Update();
    }

    protected override void Update()
    {
        // Closes a share of the gap each frame, about 2/60 at 60 frames a second, so the cogs
        // gather speed and coast to rest instead of jumping.
        speed = float.Lerp(speed, IsTurning ? UsualSpeed : 0, 2 * Clock.Delta);
        turn += speed * Clock.Delta;
        // The angle is worked out anew from the one total, which keeps the cogs in step; the sign
        // of Ratio sets the direction.
        foreach (var (piece, cog) in cogs)
            piece.LocalAngle = -(cog.Turn + cog.Ratio * turn);
    }

    // Each walks against its cog, and so stays on top.
    void Tread(Actor runner, Cog cog, float size)
    {
        Object.Put(runner.Puppet.Name, runner, Screen.Spot(cog.X, cog.Top));
        runner.Object.LocalScale = new Vector3(size, size, 1);
        runner.FacesLeft = cog.Ratio > 0;
    }

    void Stop(string motion)
    {
        IsTurning = false;
        foreach (var runner in (Actor[])[bot, rurizu])
        {
            runner.Play("idle");
            runner.Play(motion);
        }
    }
}
