using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>It sleeps on its pad until it has its code. Then it opens its eyes, and is off.</summary>
/// <param name="number">The place of its code, from 0: each has its own colour.</param>
/// <param name="isGone">It left on another day. Its pad is still there.</param>
sealed class Rocket(int number, bool isGone) : Component
{
    const float Away = 13;
    const float SecondsOfFlight = 2.6f;

    public static readonly Sheet Sheet = new("moon rockets");

    static readonly string[] trims = [Crayon.Blue, Crayon.Green, Crayon.Purple];
    static readonly Sprite[] asleep = [.. trims.Select(trim => Body("asleep", trim, isAwake: false))];
    static readonly Sprite[] awake = [.. trims.Select(trim => Body("awake", trim, isAwake: true))];
    static readonly Sprite pad = Sheet.Add("pad", DrawPad);
    static readonly Sprite flame = Sheet.Add("flame", DrawFlame, lift: 6);

    static readonly Vector2 window = new(0, 1.85f);
    static readonly Vector2 hull = new(0, 1.02f);

    readonly SpriteRenderer body = new(asleep[number]) { Order = MoonBase.Site + 2 };
    readonly SpriteRenderer fire = new(flame) { Order = MoonBase.Site + 1 };
    StageObject ship = null!;

    /// <summary>Where a child knocks.</summary>
    public Toy Hatch { get; private set; } = null!;

    public int Taps { get; private set; }

    /// <summary>Where its code is painted.</summary>
    public Vector2 Hull => ship.ToWorld(new Vector3(hull, 0)).AsVector2();

    public void WakeUp(string code)
    {
        body.Sprite = awake[number];
        ship.PunchScale(0.12f, 0.5f, vibrato: 4);
        ship.Put("Code", new TextRenderer(code, 0.5f) { Order = MoonBase.Site + 3, Colour = Colour.Coral }, hull);
    }

    /// <summary>It can hardly wait.</summary>
    public void Count(int left)
    {
        Sounds.SFX_ElectricAppear.Play();
        ship.PunchScale(new Vector2(0.06f, -0.1f) * (4 - left), 0.4f, vibrato: 4);
        Puff();
        var number = Object.Put(
            "Count",
            new TextRenderer($"{left}", 1.6f) { Order = MoonBase.People + 5, Colour = Colour.Marigold },
            new(0, 4.4f)
        );
        number.PunchScale(0.4f, 0.4f, vibrato: 2);
        number.MoveBy(new Vector2(0, 0.7f), 0.8f).Then(number.Object.Destroy);
    }

    /// <summary>It trembles, stands on its fire, and is gone. No two fly alike.</summary>
    public Story LiftOff()
    {
        yield return ship.Shake(0.05f, 0.4f);
        Sounds.SFX_Spin.Play();
        fire.ScaleTo(1, 0.25f).Eased(Ease.OutBack);
        for (var puff = 0; puff < 4; puff++)
        {
            Puff();
            yield return Wait.Seconds(0.12f);
        }
        if (number == 1)
            yield return Wait.For(Hiccup());
        else if (number == 2)
            ship.TurnBy(-720, SecondsOfFlight).Eased(Ease.InOutSine);
        yield return ship.MoveYTo(Away, SecondsOfFlight, local: true).Eased(Ease.InCubic);
        ship.IsOn = false;
    }

    // Up, out of breath, and down again. Once more!
    Story Hiccup()
    {
        yield return ship.MoveYTo(2.4f, 0.7f, local: true).Eased(Ease.OutQuad);
        Sounds.SFX_PopOut.Play();
        fire.ScaleTo(0, 0.15f);
        yield return ship.MoveYTo(0, 0.45f, local: true).Eased(Ease.InQuad);
        Sounds.SFX_Lock_Robot.Play();
        Puff();
        yield return ship.PunchScale(new Vector2(0.16f, -0.2f), 0.7f, vibrato: 4);
        Sounds.SFX_Spin.Play();
        fire.ScaleTo(1.3f, 0.25f).Eased(Ease.OutBack);
    }

    void Puff() =>
        Particles.Burst(
            ParticleKind.Dust with
            {
                Burst = 22,
            },
            Object.Position.AsVector2() + new Vector2(Chance.Range(-0.7f, 0.7f), 0.1f)
        );

    /// <summary>Small and far off, across the night, with a trail of sparks.</summary>
    public Story FlyBy(Vector2 from, Vector2 to, float seconds)
    {
        ship.IsOn = true;
        // One that left on another day has not been woken today.
        (body.Sprite, fire.Object.LocalScale) = (awake[number], Vector3.One);
        ship.Position = new Vector3(from, 0);
        ship.LocalScale = new Vector3(0.3f);
        ship.Angle = float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X)) - 90;
        var flight = ship.MoveTo(to, seconds).Eased(Ease.InOutSine);
        while (!flight.IsOver)
        {
            Particles.Burst(ParticleKind.Sparks, ship.Position.AsVector2());
            yield return Wait.Seconds(0.12f);
        }
        ship.IsOn = false;
    }

    protected override void OnCreated()
    {
        Object.Put("Pad", new SpriteRenderer(pad) { Order = MoonBase.Site });
        ship = new StageObject("Ship", Object) { IsOn = !isGone };
        ship.Put("Fire", fire, new(0, 0.4f)).Sized(0);
        Hatch = new Toy(Answer);
        ship.Put("Body", body).With(Hatch);
    }

    void Answer()
    {
        Taps++;
        Sounds.NewAudio_window_jiggle.Play();
        Particles.Burst(ParticleKind.Stars, ship.ToWorld(new Vector3(window, 0)).AsVector2());
    }

    static Sprite Body(string name, string trim, bool isAwake) =>
        Sheet.Add($"{name} {trim}", c => DrawBody(c, trim, isAwake), lift: 9);

    static void DrawPad(SKCanvas c)
    {
        c.Ground(0, 0, 240);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Strip(D($"M{side * 44} -70 L{side * 92} -4"), 15), Colour.Kraft, 5);
    }

    static void DrawFlame(SKCanvas c)
    {
        c.Cut(D("M-52 0 Q-74 110 0 236 Q74 110 52 0Z"), Colour.Coral, 0);
        c.Cut(D("M-32 0 Q-44 80 0 160 Q44 80 32 0Z"), Colour.Marigold, 4);
        c.Cut(D("M-16 0 Q-22 46 0 92 Q22 46 16 0Z"), Colour.Cream, 2);
    }

    static void DrawBody(SKCanvas c, string trim, bool isAwake)
    {
        var shape = D("M-56 -62 C-96 -170 -88 -320 0 -420 C88 -320 96 -170 56 -62Z");
        foreach (var side in (int[])[-1, 1])
        {
            var fin = D($"M{side * 50} -190 Q{side * 118} -150 {side * 112} -28 Q{side * 80} -60 {side * 46} -60Z");
            c.Cut(fin, trim, 6, Stripes(Tone(trim, -.25f), 4, 18, 0, .4f));
        }
        c.Cut(D("M-46 -66 L-58 -32 H58 L46 -66Z"), Colour.Plum, 5);
        c.Cut(shape, Colour.Cream, 0, Stripes(Tone(Colour.Cream, -.1f), 4, 34, 0, .4f));
        c.Cut(And(shape, D("M-120 -318 Q0 -290 120 -318 V-500 H-120Z")), trim, 4, null, .3f);
        c.Cut(Oval(0, -222, 48), trim, 4);
        using (c.InHole(Oval(0, -222, 36), isAwake ? "#FFE7A8" : "#35365E", 6))
            DrawFace(c, isAwake);
        for (var rivet = -1; rivet <= 1; rivet++)
            c.Brad(rivet * 30, -80, 5);
    }

    static void DrawFace(SKCanvas c, bool isAwake)
    {
        var ink = isAwake ? "happy" : "shut";
        foreach (var side in (int[])[-1, 1])
            if (isAwake)
                Faces.Eye(c, side * 13, -226, 7, ink);
            else
                c.Ink(D($"M{side * 13 - 7} -224 q7 7 14 0"), Colour.Lilac, 4);
        if (isAwake)
            Faces.Lips(c, 0, -212, 7, "open");
    }
}
