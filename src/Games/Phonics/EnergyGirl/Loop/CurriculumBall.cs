namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>How a lantern looks.</summary>
public enum BallLook
{
    Idle,
    Lit,
    Complete,
}

/// <summary>A lantern that shows one sound of the word, and says it.</summary>
public sealed class CurriculumBall(VariableSettings settings, Sprite idle) : Component
{
    const float LargestLetter = 1.15f;
    const float WidestText = 1.08f;

    // From her middle: here it begins to make room, and here it has.
    const float Near = 2.9f;
    const float Beside = 1.5f;
    const float Aside = 1.5f;
    const float Briskness = 9;

    readonly SpriteRenderer lantern = new(idle);
    readonly SpriteRenderer glow = new(LoopPaper.Rays);
    readonly SpriteRenderer star = new(LoopPaper.Star);
    readonly CircleCollider interactionCollider = new() { Radius = 0.95f };

    StageObject body = null!;
    float aside;

    public event Action<CurriculumBall>? OnCurriculumBallTapped;

    public TextRenderer Text { get; } = new("", LargestLetter) { Level = Level.Midline, OutlineWidth = 0.03f };

    public StandardPhonemeData PhonemeData { get; private set; } = new("", null);

    public BallLook Look { get; private set; }

    public void PrepareCurriculumBall(StandardPhonemeData phoneme)
    {
        PhonemeData = phoneme;
        (Text.Text, Text.Size) = (phoneme.Text, LargestLetter);
        Text.Size *= Math.Min(1, WidestText / Text.Width);
        Show(BallLook.Idle, seconds: 0);
    }

    public void Show(BallLook look, float seconds = 0.2f)
    {
        Look = look;
        lantern.Sprite = look == BallLook.Idle ? idle : LoopPaper.LitLantern;
        Object.ScaleTo(look == BallLook.Lit ? 1.1f : 1, seconds);
        glow.ScaleTo(look == BallLook.Lit ? 1 : 0, seconds);
        star.ScaleTo(look == BallLook.Complete ? 1 : 0, seconds);
        settings.Highlight(Text, look == BallLook.Lit, seconds);
        if (look == BallLook.Complete)
            Text.TintTo(settings.Skill1Color, seconds);
    }

    /// <summary>
    /// It swings off the loop, and always downwards, as her head is up: nobody is to be hidden behind it from the child.
    /// </summary>
    /// <param name="flyer">Where she is, if she is on the loop.</param>
    public void MakeRoom(Vector2? flyer)
    {
        var distance = flyer is { } place ? Vector2.Distance(place, Object.Position.AsVector2()) : Near;
        var wanted = Math.Clamp((Near - distance) / (Near - Beside), 0, 1);
        aside += (wanted - aside) * (1 - MathF.Exp(-Briskness * Clock.Delta));
        var outwards = Vector2.Normalize(Object.LocalPosition.AsVector2());
        body.LocalPosition = new Vector3(Aside * aside * (outwards.Y < 0 ? outwards : -outwards), 0);
    }

    /// <summary>It hangs there, or has made room there.</summary>
    public bool IsAt(Vector2 place) =>
        new[] { Object, body }.Any(part => Vector2.Distance(part.Position.AsVector2(), place) < Beside);

    /// <summary>Answers how long that takes.</summary>
    public float Speak() => PhonemeData.Audio.PlayCurriculum();

    /// <summary>It bobs on its thread, and some of its rays are seen.</summary>
    public void Beckon()
    {
        this.Punch(new Vector2(0, 0.14f), 0.9f, vibrato: 4);
        glow.ScaleTo(0.88f, 0.45f).Eased(Ease.OutBack).ThereAndBack();
    }

    /// <summary>It swells and says its sound, and takes no other tap meanwhile.</summary>
    public Story AnswerTap()
    {
        interactionCollider.Enabled = false;
        Object.ScaleTo(1.2f, 0.2f);
        yield return Wait.Seconds(Speak());
        Object.ScaleTo(Look == BallLook.Lit ? 1.1f : 1, 0.2f);
        interactionCollider.Enabled = true;
    }

    protected override void OnCreated()
    {
        body = new StageObject("Body", Object);
        body.Put("Thread", new SpriteRenderer(LoopPaper.Thread) { Order = Depth.Toys });
        glow.Order = lantern.Order = Text.Order = star.Order = Depth.Lanterns;
        body.Put("Glow", glow).TurnBy(-Ring.Whole, 14).Eased(Ease.Linear).Forever();
        var sway = body.Put("Lantern", lantern).With(interactionCollider).Object;
        sway.LocalAngle = -5;
        sway.TurnTo(5, Chance.Range(1.2f, 1.7f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        body.Put("Text", Text);
        body.Put("Star", star, new Vector2(0.68f, 0.62f));
        Object.Add(new Tappable { Tapped = { () => OnCurriculumBallTapped?.Invoke(this) } });
    }
}
