using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>Something to bring.</summary>
/// <param name="paper">What it is printed on, and what shines behind it as a hint.</param>
class Answer(Item item, Emblem emblem, (Sprite Sheet, Sprite Glow) paper) : CarriedAnswer(item)
{
    public const int Order = 10;

    const float UntilLanded = 0.2f;

    static readonly Rgba dim = new(0.6f, 0.55f, 0.7f);

    // It was not this one, and can still be read.
    static readonly Rgba tried = new(0.8f, 0.77f, 0.85f);

    readonly SpriteRenderer sheet = new(paper.Sheet) { Order = Order + 1 };
    readonly SpriteRenderer glow = new(paper.Glow) { Order = Order };
    readonly Springy spring = new();
    readonly ContentFader shade = new();

    public event Action? Lifted;
    public event Action? LetGo;

    /// <summary>Its paper, with what is on it.</summary>
    private protected StageObject Body { get; private set; } = null!;

    public override void Show(Help help)
    {
        Help = help;
        if (help == Help.PointOut && !glow.Object.IsOn)
            Shine();
    }

    /// <summary>It appears, and lives where it is then.</summary>
    public Tween Settle(Vector2 home, float height, float seconds)
    {
        OriginalPosition = new Vector3(home, 0);
        return Object.JumpTo(home, height, seconds).Eased(Ease.InOutSine).Then(Land);
    }

    /// <summary>Nobody can take it before all has been said, and so it looks, with what is on it by now.</summary>
    public void Sleep()
    {
        shade.CaptureContent();
        shade.GreyOutWait(0.45f, dim, fadeTime: 0);
    }

    public void Wake()
    {
        shade.RevertColor(fadeTime: 0.3f);
        Pulse();
    }

    public Tween Pulse() => this.PunchScale(0.2f, 0.6f, vibrato: 4);

    public void Wobble() => spring.Nudge(260);

    public override Beat Read() => emblem.Read();

    public override Tween FlyHome()
    {
        Sounds.SFX_FlyBack.Play();
        return base.FlyHome()
            .Then(() =>
            {
                Sounds.SFX_ObjectsLand.Play();
                Land();
                sheet.TintTo(tried, 0.3f);
            });
    }

    public Tween Vanish() => this.ScaleTo(0, 0.3f).Eased(Ease.InBack).Then(() => Object.IsOn = false);

    /// <summary>Its paper is gone; what was on it stays.</summary>
    public void Unwrap() => (sheet.Object.IsOn, glow.Object.IsOn) = (false, false);

    protected override void OnCreated()
    {
        base.OnCreated();
        (Slottable, InteractionScale, OriginalSize) = (true, 1.12f, Vector3.One);
        Object.Add(new CircleCollider { Radius = 1.4f });
        Object.Add(spring);
        Body = new StageObject("Body", Object);
        Body.Put("Glow", glow).Sized(0.6f).Object.IsOn = false;
        Body.Put("Paper", sheet);
        Body.Put("Emblem", emblem);
        Object.Add(shade);
    }

    protected override void OnStartPointerDown()
    {
        base.OnStartPointerDown();
        spring.Nudge();
        Lifted?.Invoke();
    }

    protected override void OnDragComplete()
    {
        if (InteractionResults.Count == 0)
            OnBroughtToNobody();
        base.OnDragComplete();
    }

    /// <summary>It is about to go back to where it lives.</summary>
    private protected virtual void OnBroughtToNobody()
    {
        Sounds.SFX_FlyBack.Play();
        Tween.Rest(this, UntilLanded).Then(() => Sounds.SFX_ObjectsLand.Play());
    }

    protected override void OnPointerUpComplete() => LetGo?.Invoke();

    protected override void OnHoldInterrupted() => LetGo?.Invoke();

    // Something warm is behind it.
    void Shine()
    {
        glow.Object.IsOn = true;
        glow.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        glow.TurnTo(8, 1.2f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    void Land() => this.PunchScale(new Vector2(0.12f, -0.12f), 0.4f, vibrato: 4);
}
