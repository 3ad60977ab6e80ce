/*
 * Stages a counting puzzle before a barred castle gate, with a cake waiting behind the bars.
 * Furnish builds the gate and stacks the cake, and the later scenes find the stage through the
 * gate, so it has to come first. Dress hangs a padlock on a stone and SetFree drops that same one,
 * with the locks dictionary linking the two. Celebrate then throws the counted shields at the
 * gate, raises it, and lets host and pages eat the cake from the top down until the host's buttons
 * fly off.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Sir Button stands before his own gate. Each lock wants to know how many shields there are.</summary>
sealed class KnightGate : Dressing
{
    /// <summary>
    /// In an expression, the bare name Stone means this colour inside the class; where a type is
    /// expected, as in the dictionary below, it is still the type.
    /// </summary>
    const string Stone = "#8A93AC";
    /// <summary>
    /// Half the width of the gateway: Gap runs from -250 to 250.
    /// </summary>
    const float Opening = 250;
    const float OpeningHeight = 520;
    const float TableHeight = 96;
    /// <summary>
    /// Less than the 74 that a layer is drawn high, so each layer sinks 8 into the one above it and
    /// no gap shows.
    /// </summary>
    const float LayerHeight = 66;
    /// <summary>
    /// How much wider one helping makes the eater. It multiplies, so the host, who eats twice, ends
    /// at about 1.49 times his width.
    /// </summary>
    const float Bite = 1.22f;

    static readonly Sheet sheet = Puppet.NewSheet("knight-door", zoom: 1.2f);
    static readonly Puppet button = SirButton.On(sheet, "Sir Button", Colour.Coral);
    static readonly Puppet page = SirButton.On(sheet, "Page", Colour.Teal);

    static readonly Sprite scenery = sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    static readonly Sprite hall = sheet.Add("hall", DrawHall);
    /// <summary>
    /// From the bottom of the cake to the top. Celebrate needs as many eaters as there are entries
    /// here.
    /// </summary>
    static readonly Sprite[] cake =
    [
        sheet.Add("large cake", c => DrawCake(c, 236, Colour.Rose), lift: 4),
        sheet.Add("cake", c => DrawCake(c, 176, Colour.Cream), lift: 4),
        sheet.Add("small cake", c => DrawCake(c, 112, Colour.Rose), lift: 4),
        sheet.Add("cake star", c => c.Cut(Star(0, -34, 38), Colour.Marigold, 0), lift: 4),
    ];
    static readonly Sprite knob = sheet.Add("button", c => c.Cut(Oval(0, 0, 14), Colour.Marigold, 0), lift: 4);
    static readonly Sprite bars = sheet.Add("bars", DrawBars, lift: 5);
    static readonly Sprite lintel = sheet.Add("lintel", DrawLintel);
    static readonly Sprite asleep = sheet.Add("asleep", c => DrawPlate(c, Tone(Stone, .3f)), lift: 8);
    static readonly Sprite awake = sheet.Add("awake", c => DrawPlate(c, Tone(Colour.Marigold, .2f)), lift: 8);
    static readonly Sprite padlock = sheet.Add("padlock", DrawPadlock, lift: 7);
    /// <summary>
    /// The place in this list decides which count gets which shield, so moving an entry changes the
    /// clues as well.
    /// </summary>
    static readonly Sprite[] crests =
    [
        Crest("paw", Colour.Coral, Colour.Marigold, 0),
        Crest("tower", Colour.Teal, Colour.Egg, 1),
        Crest("star", Colour.Marigold, Colour.Coral, 2),
        Crest("leaf", Colour.Moss, Colour.Leaf, 3),
    ];

    readonly Dictionary<Stone, StageObject> locks = [];
    /// <summary>
    /// The layer pushed last is on top, so Pop hands out the star first and the large cake last.
    /// </summary>
    readonly Stack<SpriteRenderer> layers = [];
    SpriteRenderer gate = null!;

    public override string Paper => Colour.Moss;
    public override Sheet Sheet => sheet;
    public override Actor Host { get; } = new Actor(button).SpeaksAs("Sir Button");
    public override float HostSize => 0.95f;
    public override Sprite Asleep => asleep;
    public override Sprite Awake => awake;

    public override void Furnish(StageObject stage)
    {
        stage.Put("Scenery", new SpriteRenderer(scenery), Screen.Spot(0, 0));
        stage.Put("Hall", new SpriteRenderer(hall) { Order = 1 }, Doorstep);
        foreach (var (i, layer) in cake.Index())
        {
            // The first layer stands on the table at 96 and the others follow at 162, 228 and 294,
            // turned from drawing pixels into units.
            var place = Doorstep + new Vector2(0, (TableHeight + i * LayerHeight) / Screen.PixelsPerUnit);
            layers.Push(stage.Put("Cake", new SpriteRenderer(layer) { Order = 4 }, place));
        }
        // The orders build the depth: hall 1, pages 3, cake 4, bars 5, lintel 6. Cake and pages
        // are thus seen through the bars, and the gate rises behind the wall.
        gate = stage.Put("Gate", new SpriteRenderer(bars) { Order = 5 }, Doorstep);
        gate.With(new Tappable { Tapped = { Rattle } });
        stage.Put("Lintel", new SpriteRenderer(lintel) { Order = 6 }, Doorstep);
    }

    // In a row on the wall.
    public override (Vector2 At, float Angle) PlaceOf(int stone, int count) =>
        (Screen.Spot(960 + 300 * (stone - (count - 1) / 2f), 330), 0);

    public override Clue ClueFor(Question question, List<Step> steps) => new Crests(question, ShieldOf(question));

    public override Sounds Instruction(Question question) => Sounds.Dialogue_CountNumber;

    /// <summary>
    /// Must run before SetFree for the same stone, which looks the padlock up here and would throw
    /// if there were none.
    /// </summary>
    public override void Dress(Stone stone) =>
        locks[stone] = stone
            .Object.Put("Padlock", new SpriteRenderer(padlock) { Order = StoneOrder + 2 }, new Vector2(0, 0.3f))
            .Object;

    // It springs open and drops.
    public override Story SetFree(Stone stone)
    {
        var falling = locks[stone];
        // Taken off the stone first, so the padlock falls by itself and the stone's own movements
        // no longer carry it.
        falling.SetParent(null);
        Sounds.SFX_VineShrink.Play();
        yield return falling.TurnBy(-25, 0.15f);
        // Not waited for: it turns during the fall, which lasts the same 0.7 seconds.
        falling.TurnBy(-160, 0.7f);
        yield return falling.MoveBy(new Vector2(-0.6f, -9), 0.7f).Eased(Ease.InQuad);
        falling.Destroy();
    }

    // Every shield that was counted flies to the gate; then it goes up, and the pages have baked a cake.
    public override Story Celebrate(IReadOnlyList<Stone> stones)
    {
        // The left page comes first. ToList puts both in place now, so they are seen behind the
        // bars before the gate opens.
        var pages = new[] { -1, 1 }.Select(side => PutPage(gate.Object.Parent, side)).ToList();
        foreach (var (i, stone) in stones.Index())
        {
            Sounds.SFX_EndSequence.FromTake(i).Play();
            // Goes on to the next stone when both are done, the spoken words and the last shield.
            yield return Wait.All(stone.Say(), stone.StartRoutine(Throw(stone)));
        }
        Sounds.SFX_DoorOpen.Play();
        yield return gate.MoveBy(new Vector2(0, 3.6f), 1.4f).Eased(Ease.InOutCubic);
        pages.ForEach(each => each.Play("cheer"));
        yield return Host.WalkTo(Screen.Spot(530, 1140));
        Host.FacesLeft = false;
        // Four turns for four layers: the host gets the star, the pages the small and the middle
        // cake, and the host the large one. A fifth eater would find the stack empty, and Pop
        // would throw.
        foreach (var eater in new[] { Host, pages[0], pages[1], Host })
            yield return Wait.For(Eat(eater, layers.Pop()));
        yield return Wait.For(Burst());
        pages.ForEach(each => each.Play("hop"));
        yield return Host.Play("cheer");
    }

    // He was hungry, and grows as round as the cake.
    static Story Eat(Actor eater, SpriteRenderer cake)
    {
        // Brought in front of the eater, or the piece would vanish behind him on its way to the
        // mouth.
        cake.Order = HostOrder + 2;
        Sounds.SFX_PopOut.Play();
        yield return cake.ScaleTo(new Vector2(1.15f, 0.8f), 0.12f).ThereAndBack();
        yield return cake.JumpTo(eater.PlaceOf("mouth"), 1.2f, 0.5f).With(cake.ScaleTo(0.45f, 0.5f));
        cake.Object.Destroy();
        Sounds.SFX_Munch.Play();
        yield return eater
            .ScaleTo(eater.Object.LocalScale.AsVector2() * new Vector2(Bite, 1), 0.35f)
            .Eased(Ease.OutBack);
        yield return Wait.Seconds(0.3f);
    }

    Story Burst()
    {
        yield return Host.ShakeTurn(4, 0.7f, vibrato: 9);
        Sounds.SFX_Burp.Play();
        Host.Wear("burst");
        Host.Play("surprise");
        foreach (var (i, height) in SirButton.Buttons.Index())
        {
            // Heights are given in drawing pixels, which count downwards, while the stage counts
            // upwards; hence the division and the minus.
            var from = Host.PlaceOf("body") - new Vector2(0, height / Screen.PixelsPerUnit);
            var flying = gate.Object.Parent!.Put("Button", new SpriteRenderer(knob) { Order = HostOrder + 3 }, from);
            flying.TurnBy(900, 1.1f);
            flying.ScaleTo(2, 0.5f);
            flying.JumpTo(Screen.Spot(900 + 330 * i, 1300), 3.2f + i, 1.1f).Then(flying.Object.Destroy);
        }
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 620));
        // Slightly longer than the 1.1 seconds the buttons fly, so they have gone before the story
        // continues.
        yield return Wait.Seconds(1.2f);
    }

    public override void Rattle()
    {
        Sounds.SFX_VineShake.Play();
        Speak(Sounds.Dialogue_TapOnRunes);
        gate.NudgeBy(new Vector2(0, 0.12f), 0.07f).Times(6).ThereAndBack();
    }

    /// <summary>
    /// Depends on the count alone, so the clue and the shields thrown later show the same crest.
    /// Counts past the end start over: with four crests, 1 and 5 both give the tower and 4 gives
    /// the paw.
    /// </summary>
    static Sprite ShieldOf(Question question) => crests[Crests.CountOf(question) % crests.Length];

    static Vector2 Doorstep => Screen.Spot(960, 1010);

    static Actor PutPage(StageObject? stage, int side)
    {
        // The field needs its class name here, because the local variable hides it. The page on
        // the right faces left, so both look towards the cake.
        var page = new Actor(KnightGate.page) { Order = 3, FacesLeft = side > 0 };
        return stage!.Put("Page", page, Doorstep + new Vector2(side * 1.55f, 0.05f)).Sized(0.5f);
    }

    Story Throw(Stone stone)
    {
        // One shield for each one counted, 0.12 seconds apart. Five of them take 0.6 seconds, and
        // the wait after the loop gives the last its 0.5 seconds of flight.
        for (var i = Crests.CountOf(stone.Question); i > 0; i--)
        {
            var shield = new SpriteRenderer(ShieldOf(stone.Question)) { Order = StoneOrder + 5 };
            var flying = gate.Object.Parent!.Put("Shield", shield, stone.Object.Position.AsVector2()).Sized(0.24f);
            flying
                .JumpTo(Doorstep + new Vector2(Chance.Range(-1.6f, 1.6f), Chance.Range(1, 3.6f)), 1, 0.5f)
                .Then(() => flying.Object.Destroy());
            Sounds.SFX_PopIn.Play();
            yield return Wait.Seconds(0.12f);
        }
        yield return Wait.Seconds(0.5f);
    }

    static Sprite Crest(string name, string left, string right, int kind) =>
        sheet.Add(name, c => DoorParts.Crest(c, 0, 0, 1, left, right, kind), lift: 8);

    static void DrawPlate(SKCanvas c, string colour)
    {
        c.Cut(Box(-112, -100, 224, 200, 26), colour, 0, Flecks(Tone(colour, .4f), 46, 6));
        c.Cut(Scallop(0, 0, 78, 14, .03f), Colour.Cream, 4);
    }

    static void DrawPadlock(SKCanvas c)
    {
        c.Cut(Strip(D("M-36 6 V-24 A36 36 0 0 1 36 -24 V6"), 18), Tone(Stone, -.2f), 4);
        c.Cut(Box(-62, 0, 124, 100, 20), Colour.Marigold, 0, Stripes(Tone(Colour.Marigold, -.15f), 6, 24, 0, .4f));
        c.Cut(Join(Oval(0, 40, 14), Poly(3, -8, 44, 8, 44, 12, 76, -12, 76)), Colour.Plum, 1);
    }

    /// <summary>
    /// The curve's control point lies 130 above the top and its ends 130 below, which brings the
    /// middle of the arch to exactly -520. Lintel and hall both use this shape, so the hole in the
    /// wall fits the room behind it.
    /// </summary>
    static SKPath Gap =>
        D($"M{-Opening} 0 V{-OpeningHeight + 130} Q0 {-OpeningHeight - 130} {Opening} {-OpeningHeight + 130} V0Z");

    static void DrawBars(SKCanvas c)
    {
        for (var x = -200; x <= 200; x += 80)
            c.Cut(Strip(Line(x, -500, x, -6), 22), Colour.Bark, 3, Wood(Colour.Ink, 8, .2f));
        foreach (var y in new[] { -400, -280, -160, -50 })
            c.Cut(Strip(Line(-246, y, 246, y), 24), Tone(Colour.Bark, .12f), 4);
        // The same heights as the rails above, so a brad sits on each crossing; change both lists
        // together.
        foreach (var y in new[] { -400, -280, -160, -50 })
            for (var x = -200; x <= 200; x += 80)
                c.Brad(x, y, 7);
    }

    // In front of the bars, so that they can go up behind it.
    static void DrawLintel(SKCanvas c)
    {
        // Five battlements, from -320 to 228. The last is 92 wide and ends at 320, flush with the
        // wall, which is drawn afterwards and covers their feet.
        for (var x = -Opening - 70; x < Opening; x += 137)
            c.Cut(Box(x, -970, 92, 80, 8), Stone, 3);
        c.Cut(
            Minus(Box(-Opening - 70, -920, 2 * Opening + 140, 926, 4), Gap),
            Stone,
            0,
            DoorParts.CastleStones("#A7AFC4", 110, 52, .5f)
        );
    }

    static void DrawHall(SKCanvas c)
    {
        // Held until the method ends, so the rays and the table are both drawn inside the hole.
        using var _ = c.InHole(Gap, "#F6D9A0", 12);
        Prints.Sunburst(0, -300, Colour.Marigold, 14, .3f)(c, default);
        c.Cut(Box(-140, -TableHeight, 280, 100, 10), Colour.Coral, 5, Stripes(Colour.Cream, 12, 40, 90, .6f));
    }

    static void DrawCake(SKCanvas c, float width, string colour)
    {
        c.Cut(Box(-width / 2, -74, width, 74, 14), colour, 0);
        // Starts 16 from the edge, the radius of a blob, so the first one is flush with the side
        // of the cake.
        for (var x = -width / 2 + 16; x < width / 2; x += 29)
            c.Cut(Oval(x, -69, 16), Colour.Cream, 2);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#A9C4CF", "#E3E6D8", 900);
        Props.Cloud(c, 240, 260, .9f);
        Props.Cloud(c, 1700, 340, .8f);
        Backdrop.Hills(c, "#A9CDBD", 9, 8, null, 860, 780, 820, 800, 840, 790, 770, 850);
        DoorParts.Tower(c, 330, 1010, 230, 560, "#9AA3B8", Colour.Teal);
        DoorParts.Tower(c, 1590, 1010, 230, 600, "#9AA3B8", Colour.Teal);
        c.Cut(Box(420, 170, 1080, 880, 6), Stone, 12, DoorParts.CastleStones("#A7AFC4", 110, 52, .5f));
        for (var x = 400; x < 1500; x += 150)
            c.Cut(Box(x, 110, 96, 90, 8), Stone, 6);
        // Drawn after the castle wall, whose foot reaches down to 1050, so the grass covers its
        // lower edge; the path then goes on top of the grass.
        Backdrop.Hills(
            c,
            Colour.Leaf,
            12,
            8,
            Leaves(Colour.Moss, 56, .35f),
            1020,
            1000,
            1010,
            1012,
            1012,
            1010,
            1000,
            1020
        );
        c.Cut(D("M700 1012 Q960 1000 1220 1012 L1380 1260 H540Z"), "#E9D3AC", 5, Dots(Colour.Kraft, 5, 50, .4f));
        Backdrop.LeafCorners(c, "#1F3F4A", "#2A2A4C", "bl br", .6f);
        c.LampGlow(Screen.Width, Screen.Height, .34f, .2f);
    }
}
