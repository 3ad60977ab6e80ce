/*
 * Stages a door puzzle in a dark town: a caped host before a double door, with the stones hung in
 * an arc across the sky. Furnish builds the scene and fills the lists of lights and door leaves
 * that the later steps read, so it has to run before them. Receive moves lights from dark to
 * bright and notes when nothing is left to write; SetFree then blinks what is lit and, while
 * something is still left, sends the host on a flight that fails. Celebrate opens the door, puts
 * the stones' faces into capes and flies them round with the host, and PlayOn lets a tap repeat
 * that flight.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Comet's power balls are empty, and his town is dark. Each word lights some houses; the last one lets him fly.</summary>
sealed class HeroTower : Dressing
{
    const float Night = 0.16f;
    const float LeafWidth = 208;
    /// <summary>
    /// The share of its width that an open leaf keeps, so a thin edge of it stays in view.
    /// </summary>
    const float Ajar = 0.1f;
    /// <summary>
    /// Height on the screen of the houses' feet. The painted houses and the light sprites both
    /// start from it, which keeps lit windows exactly over the dark ones.
    /// </summary>
    const int Street = 1080;
    const float PassengerSize = 1.3f;
    /// <summary>
    /// Seconds between one flyer setting off and the next.
    /// </summary>
    const float Between = 0.42f;
    const int Groups = 3;

    // From his feet to who carries him.
    static readonly Vector2 overhead = new(0, 3);

    /// <summary>
    /// Width and Height go both to the painted house and to its lights; a change here moves the two
    /// together.
    /// </summary>
    static readonly (float Middle, float Width, float Height, string Colour)[] houses =
    [
        (90, 230, 520, "#5B4A7E"),
        (330, 210, 380, "#6B5288"),
        (560, 190, 560, "#5B4A7E"),
        (1370, 200, 600, "#5B4A7E"),
        (1590, 220, 420, "#6B5288"),
        (1820, 230, 540, "#5B4A7E"),
    ];

    /// <summary>
    /// Static fields are filled from top to bottom, so houses and the sheet must stay above the
    /// sprites and lights made from them.
    /// </summary>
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

    // White, for the colour of whoever has lit them; every third window of a house goes on at once.
    static readonly List<(Sprite Windows, float Middle)> lights =
    [
        .. houses.SelectMany(
            (house, i) =>
                Enumerable
                    .Range(0, Groups)
                    .Select(group =>
                        (
                            sheet.Add(
                                $"lights {i} {group}",
                                c => DrawWindows(c, house.Width, house.Height, "#FFF6DC", group)
                            ),
                            house.Middle
                        )
                    )
        ),
    ];

    /// <summary>
    /// A leaf's origin is its outer edge, so it is put this far from the middle of the door: 208 /
    /// 120, about 1.73 units.
    /// </summary>
    static readonly Vector2 hinge = new(LeafWidth / 120, 0);

    /// <summary>
    /// Lights still off. With 6 houses of 3 groups it starts at 18, and Receive moves them to
    /// bright, so a light is in one list or the other.
    /// </summary>
    readonly List<SpriteRenderer> dark = [];
    readonly List<SpriteRenderer> bright = [];
    /// <summary>
    /// The left leaf comes first, then the right; Rattle tells them apart by that index, and
    /// HangCape finds the stage through the first.
    /// </summary>
    SpriteRenderer[] leaves = [];
    SpriteRenderer? worn;
    SpriteRenderer? hiding;
    /// <summary>
    /// Failed flights so far. It makes the next one higher and shakier.
    /// </summary>
    int attempts;
    /// <summary>
    /// Set by Receive and read by SetFree, so a stone's last ink must have arrived before it is set
    /// free.
    /// </summary>
    bool isStrong;

    public override string Paper => Colour.Plum;
    public override Sheet Sheet => sheet;
    public override Actor Host { get; } = new Actor(Bots.Front).SpeaksAs("Comet").Wear("marigold");
    public override float HostSize => 1.7f;
    public override Sprite Asleep => asleep;
    public override Sprite Awake => awake;

    public override Sounds Arrival => Sounds.SFX_Transition;
    public override Vector2? CloseUp => Screen.Spot(1010, 640);
    public override bool HasCrayons => true;

    static Vector2 Doorstep => Screen.Spot(960, 1060);

    public override void Furnish(StageObject stage)
    {
        stage.Put("Scenery", new SpriteRenderer(scenery), Screen.Spot(0, 0));
        foreach (var (windows, middle) in lights)
            dark.Add(stage.Put("Lights", new SpriteRenderer(windows), Screen.Spot(middle, Street)));
        // The lights lie over windows already painted in the scenery, so switching them off shows
        // the dark panes, not a blank wall.
        dark.ForEach(each => each.Object.IsOn = false);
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
        // May run again with another order: cape and mask are pinned on the first call, and later
        // calls just sort them anew, the cape behind him and the mask in front.
        base.Raise(order);
        worn ??= Host.Pin("body").Put("Cape", new SpriteRenderer(cape));
        hiding ??= Host.Pin("eyes").Put("Mask", new SpriteRenderer(mask));
        (worn.Order, hiding.Order) = (order - 1, order + 1);
    }

    // In the night sky, like moons.
    public override (Vector2 At, float Angle) PlaceOf(int stone, int count)
    {
        // A single stone goes to the middle, as dividing by count - 1 would be 0 / 0. Three stones
        // get shares 0, 0.5 and 1, which puts them at 480, 960 and 1440 across and at 330, 200 and
        // 330 down, the middle one highest.
        var share = count == 1 ? 0.5f : stone / (count - 1f);
        return (Screen.Spot(480 + 960 * share, 330 - 130 * float.SinPi(share)), 0);
    }

    public override string Greeting => "hop";

    public override Clue ClueFor(Question question, List<Step> steps) =>
        new Word(question, steps, Colours, !IsFromPicture);

    public override Sounds Instruction(Question question) =>
        IsFromPicture ? Sounds.Dialogue_Instructions1 : Sounds.Dialogue_Instructions2;

    /// <summary>
    /// The first miss on a picture question gets its own hint; later misses, and questions without
    /// a picture, go to the base class.
    /// </summary>
    public override Sounds? Correction(Reading reading, string wanted, int misses) =>
        IsFromPicture && misses == 1
            ? Sounds.Dialogue_ImageWritingScaffolding
            : base.Correction(reading, wanted, misses);

    // Each letter lights some windows, and they shine in its colour.
    public override void Receive(Rgba ink, int left)
    {
        isStrong = left == 0;
        // The share is worked out once, before the loop shrinks the list, and rounds down. With 18
        // dark and left at 3, 2, 1, 0 it lights 4, 4, 5 and 5. At left 0 the divisor is 1, so
        // whatever is still dark goes on.
        for (var share = dark.Count / (left + 1); share > 0; share--)
        {
            var windows = dark.Random()!;
            dark.Remove(windows);
            bright.Add(windows);
            windows.Colour = Rgba.Lerp(ink, Rgba.White, 0.35f);
            windows.Object.IsOn = true;
        }
    }

    // With each word, all that is lit blinks along.
    public override Story SetFree(Stone stone)
    {
        Sounds.SFX_EnergyCharge.Play();
        // Not waited for: the turn of 0.9 seconds runs beside the four blinks, which take 0.88.
        stone.TurnBy(360, 0.9f).Eased(Ease.InOutCubic);
        // Has to end on true, or the town would stay dark until the next word.
        foreach (var isOn in new[] { false, true, false, true })
        {
            bright.ForEach(windows => windows.Object.IsOn = isOn);
            yield return Wait.Seconds(0.22f);
        }
        if (!isStrong && !IsHurried)
            yield return Wait.For(TryToFly(stone));
    }

    // What was written comes to help him. With each word he gets higher up, until it cannot hold him any more.
    Story TryToFly(Stone stone)
    {
        // Counted first, so the first flight already uses 1: the rise is 2.8 units, then 4.2, and
        // from the third on it stays at the cap of 4.4.
        attempts++;
        // The helper's place is kept before it moves, as it has to return there afterwards.
        var (helper, home) = (stone.Face!, stone.Face!.Position);
        var rise = new Vector2(0, Math.Min(4.4f, 1.4f + 1.4f * attempts));
        Sounds.SFX_EnergyBallZoomOut.Play();
        Host.LookAt(home.AsVector2());
        yield return helper.JumpTo(HostPlace + overhead, 1, 0.6f);
        Host.Play("fly");
        Sounds.SFX_EnergyCharge.Play();
        Host.PunchTurn(6 * attempts, 1.6f, vibrato: 6);
        Host.HasShadow = false;
        // Both rise by the same amount, in the same time and with the same easing, so the helper
        // keeps its distance above him as if it carried him.
        yield return Wait.All(
            Host.MoveBy(rise, 1.3f).Eased(Ease.InOutSine),
            helper.MoveBy(rise, 1.3f).Eased(Ease.InOutSine)
        );
        Host.Play("surprise");
        yield return helper.ShakeTurn(14, 0.6f, vibrato: 8);
        // Not waited for, so the helper flies home while he is already falling.
        helper.JumpTo(home, 1.2f, 0.7f);
        // The time grows with the square root of the height, as in a real fall: about 0.25 seconds
        // from 2.8 units and 0.31 from 4.4.
        yield return Host.MoveTo(HostPlace, 0.15f * MathF.Sqrt(rise.Y)).Eased(Ease.InQuad);
        Host.HasShadow = true;
        Sounds.SFX_RuneShake.Play();
        Host.Gaze = default;
        Host.Play("idle");
        Particles.Burst(ParticleKind.Dust with { Area = new Vector2(2.4f, 0.2f) }, HostPlace);
        yield return Host.PunchScale(new Vector2(0.4f, -0.5f), 0.6f, vibrato: 3);
    }

    // Behind the door hang capes. Whatever was written puts one on, and flies over the town with him.
    public override Story Celebrate(IReadOnlyList<Stone> stones)
    {
        // Sorted from left to right, so that stone i gets cape i, the capes being hung in the same
        // direction.
        var flock = stones.OrderBy(stone => stone.Object.Position.X).ToList();
        // Centred on the door and less than 3 units wide in total: three capes hang at -1, 0 and
        // 1. ToList hangs them now, while the leaves still hide them.
        var capes = flock.Select((_, i) => HangCape((i - (flock.Count - 1) / 2f) * 3 / flock.Count)).ToList();
        Sounds.SFX_DoorOpen.Play();
        yield return Wait.All([.. leaves.Select(leaf => leaf.ScaleXTo(Ajar, 0.8f).Eased(Ease.InOutCubic))]);
        foreach (var (i, stone) in flock.Index())
        {
            Sounds.SFX_EndSequence.FromTake(i).Play();
            yield return stone.Say();
            yield return Wait.For(PutOn(stone, capes[i]));
        }
        yield return Wait.For(Fly(flock));
    }

    // Whoever is tapped flies another round.
    public override IReadOnlyList<IPlaced> PlayOn(IReadOnlyList<Stone> stones)
    {
        // Flyers now in the air. A tap on one of them still says its word but starts no second
        // flight, which would pull against the first and take a point in mid-air as its landing
        // place.
        List<StageObject> inFlight = [];
        foreach (var stone in stones)
            stone.Face!.Add(new Toy(() => FlyAgain(stone.Face, stone.Question.Wanted.Audio)));
        Host.With(new Tappable { Tapped = { () => FlyAgain(Host.Object, words: null) } });
        return [Host, .. stones.Select(stone => stone.Face!)];

        void FlyAgain(StageObject flyer, SoundClip? words)
        {
            words.PlayAside();
            if (inFlight.Contains(flyer))
                return;
            inFlight.Add(flyer);
            Sounds.SFX_EnergyBallZoomOut.Play();
            FlyOver(flyer, flyer.Position.AsVector2()).Then(() => inFlight.Remove(flyer));
        }
    }

    public override void Rattle()
    {
        Sounds.SFX_RuneShake.Play();
        Speak(Sounds.Dialogue_TapOnRunes);
        // The leaves are pulled in opposite directions, so the door parts in the middle and closes
        // again, four times.
        foreach (var (i, leaf) in leaves.Index())
            leaf.NudgeBy(new Vector2(i == 0 ? -0.1f : 0.1f, 0), 0.08f).Times(4).ThereAndBack();
    }

    /// <summary>
    /// Order 2 lies between the inside of the door at 1 and the leaves at 4.
    /// </summary>
    SpriteRenderer HangCape(float x) =>
        leaves[0]
            .Object.Parent!.Put("Cape", new SpriteRenderer(cape) { Order = 2 }, Doorstep + new Vector2(x, 2.2f))
            .Sized(0.5f);

    Story PutOn(Stone stone, SpriteRenderer cape)
    {
        var face = stone.Face!;
        // The face leaves its stone before the stone is switched off, since from here on the face
        // flies without it.
        face.SetParent(null);
        stone.Object.IsOn = false;
        Particles.Burst(ParticleKind.Stars, face.Position.AsVector2());
        Sounds.SFX_EnergyBallZoomIn.Play();
        yield return Wait.All(
            face.JumpTo(cape.Object.Position.AsVector2(), 1, 0.5f),
            face.ScaleTo(PassengerSize, 0.5f)
        );
        cape.Order = StoneOrder;
        // Once the cape belongs to the face it flies along, and the move below is measured from
        // the face, not from the stage.
        cape.Object.SetParent(face);
        cape.MoveTo(new Vector2(0, -0.8f), 0.25f, local: true);
        cape.ScaleTo(new Vector2(0.75f, 1.15f), 0.25f).Eased(Ease.OutBack);
        Sounds.SFX_PopIn.Play();
        Host.Play("hop");
        yield return face.JumpUp(0.5f, 0.4f);
    }

    Story Fly(List<Stone> flock)
    {
        var trail = Host.Object.Put(
            "Trail",
            new Trail(0.5f, seconds: 1.2f) { Colour = Colour.Marigold, Order = HostOrder - 2 },
            new Vector2(0, 0.7f)
        );
        Sounds.SFX_EnergyBallZoomOut.Play();
        Host.Play("cheer");
        // ToList starts the routines at once, together with the host's flight; the waiting inside
        // Follow is what strings them out behind him.
        var flights = flock.Select((stone, i) => Host.StartRoutine(Follow(stone.Face!, i))).ToList();
        yield return Wait.All([FlyOver(Host, Doorstep), .. flights]);
        Sounds.SFX_EnergyBallZoomOutTransition.Play();
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 700));
        yield return Host.Play("cheer");
        trail.Object.Destroy();
    }

    // One behind the other, each to a place of its own beside the door.
    Story Follow(StageObject flyer, int number)
    {
        yield return Wait.Seconds(Between * (number + 1));
        // Even numbers land on the left and odd ones on the right, and number / 2 drops the rest,
        // so the places across are -2.7, 2.7, -4.6, 4.6 and so on.
        var side = number % 2 == 0 ? -1 : 1;
        var landing = Doorstep + new Vector2(side * (2.7f + 1.9f * (number / 2)), 0.8f);
        flyer.TurnBy(14, 0.3f).Times(6).ThereAndBack();
        yield return FlyOver(flyer, landing);
        yield return flyer.ScaleYTo(PassengerSize * 0.8f, 0.12f).ThereAndBack();
    }

    Tween FlyOver(IPlaced flyer, Vector2 landing)
    {
        // Starts from wherever the flyer is now, passes five fixed points around the screen and
        // ends at the landing place.
        Vector3[] way =
        [
            flyer.Object.Position,
            new(6, 1, 0),
            new(0, 2.4f, 0),
            new(-6, 1, 0),
            new(1, -1.5f, 0),
            new(5, 2, 0),
            new(landing, 0),
        ];
        var flight = flyer.MoveAlong(Route.Through(way), 4.5f).Eased(Ease.InOutSine);
        // The shadow is handled for the host alone: off while he flies, and back when the flight
        // is over.
        if (flyer.Object != Host.Object)
            return flight;
        Host.HasShadow = false;
        return flight.Finally(() => Host.HasShadow = true);
    }

    static void DrawBall(SKCanvas c, string colour, int rays)
    {
        // The value of rays works just as a switch: anything above zero gives the same star, and
        // zero gives the plain ball with a bolt on it.
        if (rays > 0)
            c.Cut(Star(0, 0, 138, 14, .8f), Tone(colour, .25f), 0);
        c.Cut(Oval(0, 0, 112), colour, rays > 0 ? 3 : 0, Flecks(Tone(colour, .35f), 40, 5));
        c.Cut(Scallop(0, 0, 82, 14, .03f), rays > 0 ? Colour.Cream : Colour.Plum, 4);
        if (rays == 0)
            c.Cut(Poly(4, 14, -48, -28, 10, -2, 10, -14, 48, 30, -12, 4, -12), Colour.Cream, 2);
    }

    static void DrawFrame(SKCanvas c) =>
        c.Cut(
            Minus(Box(-290, -560, 580, 566, 30), Box(-210, -470, 420, 480, 8)),
            Tone(Colour.Plum, -.1f),
            9,
            Stripes(Tone(Colour.Plum, .14f), 16, 54, 45, .4f)
        );

    static void DrawInside(SKCanvas c)
    {
        using var _ = c.InHole(Box(-210, -470, 420, 474, 8), "#FFE3A0", 12);
        Prints.Sunburst(0, -220, Colour.Marigold, 14, .35f)(c, default);
    }

    // Hinged at its outer edge.
    static void DrawLeaf(SKCanvas c, bool isLeft)
    {
        // Drawn inwards from the hinge at 0, so narrowing the sprite folds the leaf towards the
        // frame.
        var half = Box(isLeft ? 0 : -LeafWidth, -468, LeafWidth, 470, 2);
        // The star is centred on the inner edge and clipped to the leaf. Each leaf keeps one half,
        // and the closed door shows a whole star.
        var star = Star(isLeft ? LeafWidth : -LeafWidth, -236, 128, 5, .5f, -90, 8);
        c.Cut(
            half,
            isLeft ? Colour.Teal : Tone(Colour.Teal, -.07f),
            4,
            Stripes(Tone(Colour.Teal, .2f), 6, 50, 90, .35f)
        );
        c.Cut(And(star, half), Colour.Coral, 3);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#3C4A7A", "#C0708A", 1000, Flecks(Colour.Cream, 60, 4));
        c.Cut(Oval(250, 210, 92), "#FBE0A8", 4);
        foreach (var (middle, width, height, colour) in houses)
        {
            c.Cut(Box(middle - width / 2, Street - height, width, height, 4), colour, 8);
            // Going through the groups paints each window once in its dark colour, at the spots
            // where the lights will come on.
            for (var group = 0; group < Groups; group++)
                using (c.At(middle, Street))
                    DrawWindows(c, width, height, "#40345F", group);
        }
        // Drawn last of the buildings, so the wall hides the feet of the houses, which reach 30
        // below its top.
        c.Cut(Box(-20, 1050, 1960, 180, 2), "#3A2C58", 8, DoorParts.CastleStones("#55437A", 120, 50, .5f));
        c.LampGlow(Screen.Width, Screen.Height, Night, Night);
    }

    // From the middle of a house's foot.
    static void DrawWindows(SKCanvas c, float width, float height, string colour, int group)
    {
        var number = 0;
        // Stops above -100, so a window 34 high ends more than 66 above the foot and its light
        // cannot shine over the wall in front.
        for (var y = 30 - height; y < -100; y += 68)
        for (var x = 26 - width / 2; x < width / 2 - 36; x += 54)
            if (number++ * 2 % 5 % Groups == group)
                c.Fill(Box(x, y, 26, 34, 3), colour, .85f);
    }
}
