/*
 * Stages the game as a toy factory, with sprites and looks on one static sheet and stories that
 * yield waits. Furnish puts up scenery, belts and wheels and keeps the wheels, which BringIn turns
 * while the newcomers ride in. PlaceOf stacks the pairs into a tower, and Celebrate rocks that
 * tower until it falls and sends the guests to the floor. Beats that are not yielded run on beside
 * the story, so the waits set the timing.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Robots ride in on belts, and out on a lift. Robin counts along.</summary>
sealed class Factory : Dressing
{
    const float Travel = 6;
    const float FloorFrom = 440;
    const float FloorTo = 1860;
    const float Seconds = 2;
    const int Wheels = 5;

    // Where they begin.
    static readonly int[] belts = [-70, 1280];

    /// <summary>
    /// Static fields are set from top to bottom, so the sheet must stay above the looks and sprites
    /// that are added to it.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("robo-repeat");
    static readonly Look[] looks =
    [
        sheet.Add("boiler", Colour.Coral),
        sheet.Add("bell", Colour.Lilac, hasSecondSound: true),
        sheet.Add("radio", Colour.Egg),
        sheet.Add("top", Colour.Leaf, hasSecondSound: true),
    ];

    static readonly Sprite scenery = sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    static readonly Sprite band = sheet.Add("belt", c => RepeatParts.BeltBand(c, 0, 0, 710));
    static readonly Sprite wheel = sheet.Add(
        "wheel",
        c => GameParts.Cog(c, 0, 0, 26, 8, Colour.Marigold, lift: 0),
        lift: 3
    );
    static readonly Sprite platform = sheet.Add(
        "platform",
        c => RepeatParts.Platform(c, 0, 0, 700, Colour.Plum, Colour.Marigold),
        area: new SKRect(-400, -40, 400, 560)
    );
    static readonly Sprite dark = sheet.Add("lamp", c => DrawLamp(c, Tone(Colour.Bark, .12f)), lift: 5);
    static readonly Sprite bright = sheet.Add("bright lamp", c => DrawLamp(c, Colour.Marigold), lift: 5);

    readonly List<SpriteRenderer> wheels = [];

    public override string Paper => Colour.Teal;
    public override Sheet Sheet => sheet;
    public override Sprite PlatformBack => platform;
    public override Look[] Looks => looks;
    /// <summary>
    /// The initializer makes one Robin per factory. An arrow body would make a new one at each
    /// read, and a wave would go to the wrong actor.
    /// </summary>
    public override Actor Host { get; } = new Actor(Robin.Front).SpeaksAs("Robin");
    public override Sounds Task => Sounds.Dialogue_RoboInstruct;
    public override Sounds LastWords => Sounds.Dialogue_RoboOutro;
    protected override Sprite DarkLamp => dark;
    protected override Sprite BrightLamp => bright;

    public override void Furnish(StageObject stage)
    {
        stage.Put("Scenery", new SpriteRenderer(scenery), Screen.Spot(0, 0));
        foreach (var left in belts)
        {
            stage.Put("Belt", new SpriteRenderer(band) { Order = 2 }, Screen.Spot(left, 640));
            // The wheel centres run from 42 to 668 within the band's 710, so 42 is left at both
            // ends; 682 is the band's top plus half of its height of 84.
            for (var i = 0; i < Wheels; i++)
                wheels.Add(
                    stage.Put(
                        "Wheel",
                        new SpriteRenderer(wheel) { Order = 3 },
                        Screen.Spot(left + 42 + 156.5f * i, 682)
                    )
                );
        }
    }

    public override Story Welcome()
    {
        yield return Wait.All(Sounds.Dialogue_RoboIntro.Play(), Host.Play("wave"));
    }

    public override Story BringIn(IReadOnlyList<Chatterer> newcomers, bool fromLeft)
    {
        // Both belts bring theirs at once, and sound as one.
        if (fromLeft)
            Sounds.SFX_Belt.Play();
        // The comparison with zero comes first: X < 0 is true on the left half, so this picks the
        // wheels on the newcomers' own side. They make one and a half turns in the same two
        // seconds as the ride.
        foreach (var wheel in wheels.Where(wheel => wheel.Object.Position.X < 0 == fromLeft))
            wheel.TurnBy(fromLeft ? -540 : 540, Seconds).Eased(Ease.InOutSine);
        // Ride starts each newcomer's beat as the list is built, so they travel together and the
        // story goes on when the last has arrived.
        yield return Wait.All([.. newcomers.Select(Ride)]);
        foreach (var each in newcomers)
            each.Play("wave");
        if (fromLeft)
            Sounds.SFX_Wave.Play();
        yield return Wait.Seconds(1);

        Beat Ride(Chatterer newcomer)
        {
            newcomer.Play("ride");
            return newcomer.ComeFrom(new Vector2(fromLeft ? -Travel : Travel, 0), Seconds);
        }
    }

    // On each other's shoulders, up to the lamps.
    public override Vector2 PlaceOf(int pair, bool isLeft) => new(isLeft ? -0.62f : 0.62f, 1.05f * pair);

    // So high a tower cannot stand for long.
    public override Story Celebrate(IReadOnlyList<Chatterer> guests, StageObject party)
    {
        Host.Play("cheer");
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 400));
        // The leans grow and change sides, one after the other: six of 0.45 seconds make 2.7
        // seconds before the fall.
        foreach (var lean in new[] { -2, 2, -3, 4, -6, 9 })
            yield return party.TurnTo(lean, 0.45f).Eased(Ease.InOutSine);
        Sounds.SFX_Topple.Play();
        party.TurnTo(0, 0.4f);
        foreach (var (i, guest) in guests.Index())
        {
            // The floor is split into equal shares and each guest lands in the middle of one. Four
            // guests land at 617.5, 972.5, 1327.5 and 1682.5, every second one 40 lower.
            var landing = Screen.Spot(FloorFrom + (FloorTo - FloorFrom) * (i + 0.5f) / guests.Count, 1120 + i % 2 * 40);
            guest.Play("carried");
            guest.TurnBy(i % 2 == 0 ? 360 : -360, 0.9f);
            guest.JumpTo(landing, 2.5f, 0.9f).Then(() => guest.Play("dance"));
        }
        // As long as the jumps, so the cheer and the dust come with the landing.
        yield return Wait.Seconds(0.9f);
        Host.Play("cheer");
        Particles.Burst(ParticleKind.Dust, Screen.Spot(960, 1120));
        yield return Wait.Seconds(2.4f);
    }

    static void DrawLamp(SKCanvas c, string colour)
    {
        c.Thread(0, 0, 44);
        c.Cut(Oval(0, 66, 25), colour, 3);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#EDA983", "#F3C69B", 1000, DrawBricks);
        RepeatParts.Hatch(c, 150, 640, 300, 400, Colour.Teal, 10);
        RepeatParts.Hatch(c, 1770, 640, 300, 400, Colour.Teal, -10);
        c.Cut(Strip(D("M560 150 Q960 60 1360 150"), 26), Colour.Kraft, 7, Wood(Colour.Bark, 9));
        c.Ground(330, 1146, 700, .3f);
        c.Ground(1590, 1146, 700, .3f);
        c.Cut(Box(-20, 1130, 1960, 100, 2), "#8F4A3C", 7, Prints.Boards("#6B3038"));
        // The legs start at 700, behind the band that covers 640 to 724, so no gap shows.
        foreach (var x in new[] { 60f, 520f, 1400f, 1860f })
            c.Cut(
                Poly(6, x - 20, 700, x + 20, 700, x + 34, 1146, x - 34, 1146),
                Tone(Colour.Teal, -.3f),
                7,
                Stripes(Tone(Colour.Teal, -.1f), 10, 44, 90, .4f)
            );
        c.LampGlow(Screen.Width, Screen.Height, .36f, .2f);
    }

    static void DrawBricks(SKCanvas c, SKRect wall)
    {
        // Bricks begin at -1 because each odd row is pushed right by half a brick, 70, which would
        // leave a gap at the left edge.
        for (var row = 0; row < 22; row++)
        for (var i = -1; i < 15; i++)
        {
            // One brick in five is pale, a step further right in each row: 0, 5 and 10 in row 0,
            // then 1, 6 and 11 in row 1.
            var isPale = (i * 7 + row * 3) % 5 == 0;
            c.Fill(
                Box(i * 140 + row % 2 * 70 + 5, row * 56 + 5, 130, 46, 6),
                isPale ? "#F9D8B4" : "#D98A66",
                isPale ? .35f : .18f
            );
        }
    }
}
