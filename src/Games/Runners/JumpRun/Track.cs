namespace Corvanta.Games.Runners.JumpRun;

/// <summary>The ground. It runs along under the figure, with all that stands on it.</summary>
sealed class Track : Component
{
    /// <summary>In units a second.</summary>
    public const float FullSpeed = 5.9f;

    Tween? change;
    float speed;

    /// <summary>How far the figure has come.</summary>
    public float Distance { get; private set; }

    public Tween Run() => Change(FullSpeed, 0.5f);

    public Tween Halt(float seconds = 0.35f) => Change(0, seconds);

    /// <summary>After a bump: so far, and there it rests.</summary>
    public Tween SlideBack(float distance)
    {
        change?.Kill();
        speed = 0;
        var from = Distance;
        return change = Tween.Over(this, 0.6f, share => Distance = from - distance * share).Eased(Ease.OutQuad);
    }

    protected override void Update()
    {
        Distance += speed * Clock.Delta;
        Object.LocalPosition = new Vector3(-Distance, 0, 0);
    }

    Tween Change(float to, float seconds)
    {
        var from = speed;
        change?.Kill();
        return change = Tween.Over(this, seconds, share => speed = float.Lerp(from, to, share)).Eased(Ease.OutQuad);
    }
}
