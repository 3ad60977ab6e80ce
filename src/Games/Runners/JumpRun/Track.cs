namespace Corvanta.Games.Runners.JumpRun;

/// <summary>The ground. It runs along under the figure, with all that stands on it.</summary>
sealed class Track : Component
{
    /// <summary>In units a second.</summary>
    public const float FullSpeed = 5.9f;

    Tween? change;

    /// <summary>Below 0, it slides back.</summary>
    public float Speed { get; private set; }

    /// <summary>How far the figure has come.</summary>
    public float Distance { get; private set; }

    public Tween Run() => Change(Speed, FullSpeed, 0.5f);

    public Tween Halt(float seconds = 0.35f) => Change(Speed, 0, seconds);

    /// <summary>After a bump: fast at first, until it comes to rest.</summary>
    public Tween SlideBack() => Change(-FullSpeed, 0, 0.6f);

    protected override void Update()
    {
        Distance += Speed * Clock.Delta;
        Object.LocalPosition = new Vector3(-Distance, 0, 0);
    }

    Tween Change(float from, float to, float seconds)
    {
        change?.Kill();
        return change = Tween.Over(this, seconds, share => Speed = float.Lerp(from, to, share)).Eased(Ease.OutQuad);
    }
}
