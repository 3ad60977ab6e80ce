using Corvanta.Look.Games.FairyDoor;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Comet's power balls are empty. A word fills each of them, and then he can fly.</summary>
sealed class HeroTower : Dressing
{
    const float Night = 0.16f;
    const float LeafWidth = 208;
    const float Ajar = 0.1f;

    static readonly Sheet sheet = new("hero-door") { Zoom = 1.3f };
    static readonly Sprite scenery = sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    static readonly Sprite inside = sheet.Add("inside", DrawInside);
    static readonly Sprite leftLeaf = sheet.Add("left leaf", c => DrawLeaf(c, isLeft: true));
    static readonly Sprite rightLeaf = sheet.Add("right leaf", c => DrawLeaf(c, isLeft: false));
    static readonly Sprite frame = sheet.Add("frame", DrawFrame);
    static readonly Sprite asleep = sheet.Add("empty ball", c => DrawBall(c, Colour.Lilac, 0), lift: 8);
    static readonly Sprite awake = sheet.Add("full ball", c => DrawBall(c, Colour.Marigold, 9), lift: 8);
    static readonly Sprite cape = sheet.Add("cape", c => DoorParts.Cape(c, 0, 0, 1, Colour.Coral, -8), lift: 4);
    static readonly Sprite mask = sheet.Add("mask", c => DoorParts.Mask(c, 0, 88, 1, Colour.Teal), lift: 2);

    static readonly Vector2 hinge = new(LeafWidth / 120, 0);

    SpriteRenderer[] leaves = [];
    SpriteRenderer? worn;
    SpriteRenderer? hiding;

    public override string Paper => Colour.Plum;
    public override Sheet Sheet => sheet;
    public override Actor Host { get; } = new Actor(Bots.Front).SpeaksAs("Comet").Wear("marigold");
    public override float HostSize => 1.7f;
    public override Sprite Asleep => asleep;
    public override Sprite Awake => awake;

    public override Sounds Arrival => Sounds.SFX_Transition;

    static Vector2 Doorstep => Screen.Spot(960, 1060);

    public override void Furnish(StageObject stage)
    {
        stage.Put("Scenery", new SpriteRenderer(scenery), Screen.Spot(0, 0));
        stage.Put("Inside", new SpriteRenderer(inside) { Order = 1 }, Doorstep);
        leaves =
        [
            stage.Put("Left leaf", new SpriteRenderer(leftLeaf) { Order = 4 }, Doorstep - hinge),
            stage.Put("Right leaf", new SpriteRenderer(rightLeaf) { Order = 4 }, Doorstep + hinge),
        ];
        foreach (var leaf in leaves)
            leaf.With(new Tappable { Tapped = { Rattle } });
        stage.Put("Frame", new SpriteRenderer(frame) { Order = 5 }, Doorstep);
    }

    public override void Raise(int order)
    {
        base.Raise(order);
        worn ??= Host.Pin("body").Put("Cape", new SpriteRenderer(cape));
        hiding ??= Host.Pin("eyes").Put("Mask", new SpriteRenderer(mask));
        (worn.Order, hiding.Order) = (order - 1, order + 1);
    }

    // In the night sky, like moons.
    public override (Vector2 At, float Angle) PlaceOf(int stone, int count)
    {
        var share = count == 1 ? 0.5f : stone / (count - 1f);
        return (Screen.Spot(480 + 960 * share, 330 - 130 * float.SinPi(share)), 0);
    }

    public override Story Welcome()
    {
        yield return Wait.All(Sounds.Dialogue_FairyIntro.Play(), Host.Play("hop"));
    }

    public override Clue ClueFor(Question question, List<Step> steps) =>
        new Word(question, steps, Colours, !IsFromPicture);

    public override Sounds Instruction(Question question) =>
        IsFromPicture ? Sounds.Dialogue_Instructions1 : Sounds.Dialogue_Instructions2;

    public override Sounds? Correction(Reading reading, string wanted, int misses) =>
        IsFromPicture && misses == 1
            ? Sounds.Dialogue_ImageWritingScaffolding
            : base.Correction(reading, wanted, misses);

    public override Story SetFree(Stone stone)
    {
        Sounds.SFX_EnergyCharge.Play();
        yield return stone.TurnBy(360, 0.9f).Eased(Ease.InOutCubic);
    }

    // Each ball gives him its power. The door opens, and he flies over the town.
    public override Story Celebrate(IReadOnlyList<Stone> stones)
    {
        foreach (var (i, stone) in stones.OrderBy(stone => stone.Object.Position.X).Index())
        {
            Sounds.SFX_EndSequence.FromTake(i).Play();
            yield return stone.Say();
            Sounds.SFX_EnergyBallZoomIn.Play();
            yield return stone.JumpTo(Host.Object.Position.AsVector2() + Vector2.UnitY, 1, 0.45f);
            stone.Object.IsOn = false;
            Particles.Burst(ParticleKind.Stars, Host.Object.Position.AsVector2() + Vector2.UnitY);
            Host.Play("hop");
        }
        Sounds.SFX_DoorOpen.Play();
        yield return Wait.All([.. leaves.Select(leaf => leaf.ScaleXTo(Ajar, 0.8f).Eased(Ease.InOutCubic))]);
        yield return Wait.For(Fly());
    }

    public override void Rattle()
    {
        Sounds.SFX_RuneShake.Play();
        foreach (var (i, leaf) in leaves.Index())
            leaf.NudgeBy(new Vector2(i == 0 ? -0.1f : 0.1f, 0), 0.08f).Times(4).ThereAndBack();
    }

    Story Fly()
    {
        var trail = Host.Object.Put(
            "Trail",
            new Trail(0.5f, seconds: 1.2f) { Colour = Colour.Marigold, Order = HostOrder - 2 },
            new Vector2(0, 0.7f)
        );
        Sounds.SFX_EnergyBallZoomOut.Play();
        var home = Host.Object.Position;
        Vector3[] way =
        [
            home,
            new(6, 3, 0),
            new(0, 4, 0),
            new(-6, 1, 0),
            new(1, -1.5f, 0),
            new(5, 2, 0),
            new(Doorstep, 0),
        ];
        Host.Play("cheer");
        yield return Host.MoveAlong(Route.Through(way), 4.5f).Eased(Ease.InOutSine);
        Sounds.SFX_EnergyBallZoomOutTransition.Play();
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 700));
        yield return Host.Play("cheer");
        trail.Object.Destroy();
    }

    static void DrawBall(SKCanvas c, string colour, int rays)
    {
        if (rays > 0)
            Cut(c, Star(0, 0, 138, 14, .8f), Tone(colour, .25f), 0);
        Cut(c, Oval(0, 0, 112), colour, rays > 0 ? 3 : 0, Flecks(Tone(colour, .35f), 40, 5));
        Cut(c, Scallop(0, 0, 82, 14, .03f), rays > 0 ? Colour.Cream : Colour.Plum, 4);
        if (rays == 0)
            Cut(c, Poly(4, 14, -48, -28, 10, -2, 10, -14, 48, 30, -12, 4, -12), Colour.Cream, 2);
    }

    static void DrawFrame(SKCanvas c) =>
        Cut(
            c,
            Minus(Box(-290, -560, 580, 566, 30), Box(-210, -470, 420, 480, 8)),
            Tone(Colour.Plum, -.1f),
            9,
            Stripes(Tone(Colour.Plum, .14f), 16, 54, 45, .4f)
        );

    static void DrawInside(SKCanvas c) =>
        Hole(
            c,
            Box(-210, -470, 420, 474, 8),
            "#FFE3A0",
            12,
            () => Prints.Sunburst(0, -220, Colour.Marigold, 14, .35f)(c, default)
        );

    // Hinged at its outer edge.
    static void DrawLeaf(SKCanvas c, bool isLeft)
    {
        var half = Box(isLeft ? 0 : -LeafWidth, -468, LeafWidth, 470, 2);
        var star = Star(isLeft ? LeafWidth : -LeafWidth, -236, 128, 5, .5f, -90, 8);
        Cut(
            c,
            half,
            isLeft ? Colour.Teal : Tone(Colour.Teal, -.07f),
            4,
            Stripes(Tone(Colour.Teal, .2f), 6, 50, 90, .35f)
        );
        Cut(c, And(star, half), Colour.Coral, 3);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#3C4A7A", "#C0708A", 1000, Flecks(Colour.Cream, 60, 4));
        Cut(c, Oval(250, 210, 92), "#FBE0A8", 4);
        foreach (
            var (x, width, height, colour) in new[]
            {
                (90f, 230f, 520f, "#5B4A7E"),
                (330f, 210f, 380f, "#6B5288"),
                (560f, 190f, 560f, "#5B4A7E"),
                (1370f, 200f, 600f, "#5B4A7E"),
                (1590f, 220f, 420f, "#6B5288"),
                (1820f, 230f, 540f, "#5B4A7E"),
            }
        )
            Cut(c, Box(x - width / 2, 1080 - height, width, height, 4), colour, 8, DrawWindows);
        Cut(c, Box(-20, 1050, 1960, 180, 2), "#3A2C58", 8, DoorParts.CastleStones("#55437A", 120, 50, .5f));
        LampGlow(c, Screen.Width, Screen.Height, Night, Night);
    }

    static void DrawWindows(SKCanvas c, SKRect house)
    {
        for (var y = house.Top + 30; y < house.Bottom - 40; y += 68)
        for (var x = house.Left + 26; x < house.Right - 36; x += 54)
            if ((int)(x + y) % 3 > 0)
                Fill(c, Box(x, y, 26, 34, 3), "#FFDD92", .8f);
    }
}
