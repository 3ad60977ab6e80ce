using Corvanta.Look.Screens;

namespace Corvanta.Core;

/// <summary>The theatre's own curtain, in front of every scene. Its pleats slide over each other into the wings.</summary>
public sealed class FrontCurtain : SortingGroup
{
    const int PleatsASide = 9;
    const float ClosingSeconds = 0.3f;
    const float PelmetRise = 260;
    const float SignRise = 900;

    static readonly SoundClip closingSound = SoundClip.At("Effects/curtain-close.ogg");
    static readonly SoundClip openingSound = SoundClip.At("Effects/curtain-open.ogg");

    readonly SoundSource sound = new();
    readonly List<(StageObject Pleat, int Side, int Place)> pleats = [];
    StageObject pelmet = null!;
    StageObject sign = null!;
    float opening = 1;
    float speed;

    FrontCurtain() => SortingLayer = Layer;

    /// <summary>In front of all that scenes show.</summary>
    public static SortingLayer Layer { get; } = new("Curtain", 1000);

    /// <summary>Made, open, when it is first asked for.</summary>
    public static FrontCurtain Instance => Theatre.Keep<State>().Curtain ??= Hang();

    /// <summary>Nothing of it is in the way.</summary>
    public static bool IsOpen => Theatre.Keep<State>().Curtain is not { Object.IsOn: true };

    public override bool IsOnScreen => true;

    /// <summary>Closed at once, with the game's name before it.</summary>
    public void BeginClosed()
    {
        (opening, speed) = (0, 0);
        Object.IsOn = sign.IsOn = true;
        Arrange();
    }

    /// <summary>It closes during a pause too.</summary>
    public Beat Close()
    {
        speed = -1 / ClosingSeconds;
        Object.IsOn = true;
        if (opening > 0)
            sound.Overlay(closingSound);
        return Wait.Until(() => opening == 0 || speed > 0);
    }

    public void Open(float seconds)
    {
        speed = 1 / Math.Max(seconds, Clock.UnscaledDelta);
        sound.Overlay(openingSound);
    }

    protected override void Update()
    {
        opening = Math.Clamp(opening + speed * (speed < 0 ? Clock.UnscaledDelta : Clock.Delta), 0, 1);
        Arrange();
        if (opening == 1)
            Object.IsOn = sign.IsOn = false;
    }

    static FrontCurtain Hang()
    {
        var curtain = new FrontCurtain();
        StageObject.Assemble("Curtain", null, made => made.Add(curtain).Build());
        return curtain;
    }

    void Build()
    {
        Object.Survive();
        Object.Hold(CurtainParts.Sheet);
        Object.Add(sound);
        Object.IsOn = false;
        Object.Add(new Shield(this));
        for (var place = 0; place < PleatsASide; place++)
            foreach (var side in (int[])[-1, 1])
                pleats.Add((Piece("Pleat", CurtainParts.Pleat(place)), side, place));
        sign = Piece("Sign", CurtainParts.Sign);
        sign.IsOn = false;
        pelmet = Piece("Pelmet", CurtainParts.Pelmet);
        Arrange();
    }

    StageObject Piece(string name, Sprite sprite)
    {
        var piece = Object.Put(name, new SpriteRenderer(sprite)).Object;
        piece.LocalScale = new Vector3(Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        return piece;
    }

    void Arrange()
    {
        const float middle = Screen.Width / 2f;
        const float step = middle / PleatsASide;
        var time = (float)Clock.UnscaledTime;
        var drawn = (1 - MathF.Cos(MathF.PI * opening)) / 2;
        // The hem comes late, whichever way the cord pulls.
        var trailing = MathF.Sin(MathF.PI * opening) * MathF.Sign(speed);
        foreach (var (pleat, side, place) in pleats)
        {
            var nearMiddle = 1 - (float)place / PleatsASide;
            var x = float.Lerp((place + 0.5f) * step, middle + CurtainParts.PleatWidth, drawn);
            pleat.LocalPosition = new Vector3(middle + side * x, Screen.Height, 0);
            pleat.LocalAngle = 0.25f * MathF.Sin(1.6f * time + 0.7f * side * place) - 4 * side * trailing * nearMiddle;
        }
        var flown = opening * opening * (2.7f * opening - 1.7f);
        pelmet.LocalPosition = new Vector3(0, Screen.Height + PelmetRise * Math.Max(0, flown), 0);
        var lifted = Math.Min(1, 1.6f * opening);
        sign.LocalPosition = new Vector3(
            middle,
            Screen.Height + SignRise * lifted * lifted * (2.7f * lifted - 1.7f),
            0
        );
        sign.LocalAngle = 1.2f * MathF.Sin(1.9f * time);
    }

    /// <summary>What cannot be seen cannot be touched.</summary>
    sealed class Shield(FrontCurtain curtain) : RayCaster
    {
        protected override void Cast(Vector2 at, List<Hit> hits)
        {
            if (curtain.speed <= 0 || curtain.opening < 0.5f)
                hits.Add(new Hit(Object));
        }
    }

    sealed class State
    {
        public FrontCurtain? Curtain { get; set; }
    }
}
