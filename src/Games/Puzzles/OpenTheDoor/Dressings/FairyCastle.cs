/*
 * Runs the fairy's look of the game, from the scenery to the last vine. Furnish builds the door,
 * Dress hangs a vine of size zero on each sleeping stone, and Arrive flies the host in and lets
 * the vines grow. For each question ClueFor notes whether a word is asked for, and Instruction and
 * Correction choose their lines by that note. SetFree drops one vine and nudges the door harder
 * each time. The drawings are static and shared, while the door, the vines and the note belong to
 * one game.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Vines hold the door of Posy's castle, and the magic stones above it are asleep.</summary>
sealed partial class FairyCastle : Dressing
{
    const string Wall = "#A992C4";
    const string StoneColour = "#C9B8DA";

    /// <summary>
    /// Must stay above the sprites and the puppet, which are added to it as the fields below are
    /// set.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("fairy-door", zoom: 1.3f);
    static readonly Puppet posy = Posy.On(sheet);

    static readonly Sprite scenery = sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    static readonly Sprite asleep = sheet.Add("asleep", c => DrawStone(c, StoneColour, isAwake: false), lift: 9);
    static readonly Sprite awake = sheet.Add(
        "awake",
        c => DrawStone(c, Tone(Colour.Marigold, .2f), isAwake: true),
        lift: 9
    );
    static readonly Sprite vine = sheet.Add("vine", DrawVine, lift: 5);
    static readonly Sprite leftWing = sheet.Add("left wing", c => DrawWing(c, isLeft: true));
    static readonly Sprite rightWing = sheet.Add("right wing", c => DrawWing(c, isLeft: false));

    /// <summary>
    /// Cut to the arch like the views of the endings, so it shows only through the gap between the
    /// wings.
    /// </summary>
    static readonly Sprite light = Beyond("light", c => Prints.Rays(0, -360, Colour.Marigold, 18, .6f)(c, default));

    readonly Doorway door = new(leftWing, rightWing);
    /// <summary>
    /// Entries stay here after their vine is destroyed: SetFree counts those, and Rattle leaves
    /// them out.
    /// </summary>
    readonly Dictionary<Stone, StageObject> vines = [];
    /// <summary>
    /// Set by ClueFor and read by Instruction and Correction, so ClueFor has to come first for each
    /// question.
    /// </summary>
    bool isWord;

    public override string Paper => Colour.Lilac;
    public override Sheet Sheet => sheet;
    public override Actor Host { get; } = new Actor(posy).SpeaksAs("Posy");
    public override Sprite Asleep => asleep;
    public override Sprite Awake => awake;
    public override bool InvitesToTap => false;
    public override Sounds? Reminder => Sounds.Dialogue_BigTablets;

    /// <summary>
    /// Build must come before Put, because Put hangs things on the object that Build creates. At
    /// depth -1 the light stays behind whatever an ending adds later.
    /// </summary>
    public override void Furnish(StageObject stage)
    {
        stage.Put("Scenery", new SpriteRenderer(scenery), Screen.Spot(0, 0));
        door.Build(stage, Screen.Spot(960, 1040), Rattle);
        door.Put("Light", new SpriteRenderer(light), depth: -1);
    }

    // Around the arch.
    public override (Vector2 At, float Angle) PlaceOf(int stone, int count)
    {
        // Stones are 38 degrees apart, centred on -90, which is straight up. Of three, the first
        // is at -128 degrees, near (692, 289) with a tilt of 38; the middle one is at (960, 195)
        // with none.
        var angle = -90 + 38 * (stone - (count - 1) / 2f);
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return (Screen.Spot(960 + 436 * cos, 640 + 445 * sin), -(angle + 90));
    }

    /// <summary>
    /// She starts 4 to the left of her place and 3 above it, and the vines wait until she has
    /// landed. Their growth is not waited for: each starts .25 s after the one before, so the third
    /// is done 1.2 s after this story has ended.
    /// </summary>
    public override Story Arrive()
    {
        Sounds.SFX_FairyFly.Play();
        Sounds.SFX_Fairy_Fly_In.Play();
        var home = HostPlace;
        Host.Object.Position = new Vector3(home + new Vector2(-4, 3), 0);
        yield return Host.MoveTo(home, 1.2f).Eased(Ease.OutCubic);
        Sounds.SFX_FairyFly.FadeOut(0.3f);
        Sounds.SFX_VineGrow.Play();
        foreach (var (i, vine) in vines.Values.Index())
            vine.ScaleTo(1, 0.7f).After(0.25f * i).Eased(Ease.OutBack);
    }

    // Her wand brings the letter.
    public override void Raise(int order)
    {
        base.Raise(order);
        // Coming to the front is silent; the wand belongs to the step back among the scenery.
        if (order == HostOrder)
            return;
        Sounds.SFX_FairyWaveWand.Play();
        Host.Play("wave");
    }

    /// <summary>
    /// More than one step makes it a word. Only a word can hide its text and leave the child with
    /// the picture.
    /// </summary>
    public override Clue ClueFor(Question question, List<Step> steps)
    {
        isWord = steps.Count > 1;
        return isWord ? new Word(question, steps, Colours, isShown: !IsFromPicture) : new Card(question, Colours);
    }

    /// <summary>
    /// A word is tested first, so the digits matter only for a single card.
    /// </summary>
    public override Sounds Instruction(Question question) =>
        isWord ? Sounds.Dialogue_DrawWord
        : question.Wanted.Text.All(char.IsDigit) ? Sounds.Dialogue_DrawNumber
        : Sounds.Dialogue_DrawLetter;

    /// <summary>
    /// The first miss depends on the task. A word gets the line about case or the general one for
    /// words; a single sign gets the line about neat writing, or one of two about case. Later
    /// misses go to the base, which has a line for the second and none after that.
    /// </summary>
    public override Sounds? Correction(Reading reading, string wanted, int misses)
    {
        if (isWord && misses == 1)
            return reading.IsOtherCaseOf(wanted)
                ? Sounds.Dialogue_LetterCaseScaffolding
                : Sounds.Dialogue_WordWritingScaffolding;
        if (misses > 1 || !reading.IsOtherCaseOf(wanted))
            return misses == 1 ? Sounds.Dialogue_NeatWriting : base.Correction(reading, wanted, misses);
        // The wanted sign decides, not the written one: if "A" is wanted and "a" was written, the
        // lines about capitals are used.
        Sounds[] lines = char.IsUpper(wanted[0])
            ? [Sounds.Dialogue_LetterCaseUpper1, Sounds.Dialogue_LetterCaseUpper2]
            : [Sounds.Dialogue_LetterCaseLower1, Sounds.Dialogue_LetterCaseLower2];
        return lines.ToList().Random();
    }

    // It grows once she is there.
    public override void Dress(Stone stone) =>
        vines[stone] = stone.Object.Put("Vine", new SpriteRenderer(vine) { Order = StoneOrder + 2 }).Sized(0).Object;

    /// <summary>
    /// The vine is taken off its stone first, so it falls on its own and the stone stays put. Turn
    /// and fall both last .8 s, and only the fall is waited for.
    /// </summary>
    public override Story SetFree(Stone stone)
    {
        var leaving = vines[stone];
        leaving.SetParent(null);
        Sounds.SFX_VineShrink.Play();
        leaving.TurnBy(70, 0.8f);
        yield return leaving.MoveBy(new Vector2(0, -9), 0.8f).Eased(Ease.InQuad);
        leaving.Destroy();

        // The more vines are gone, the harder the light behind the door pushes.
        var strength = vines.Values.Count(vine => vine.IsDestroyed);
        // The count includes the vine that has just been destroyed, so Destroy must stay above it.
        // The first stone gives 5 stars and a crack of .08, the third 15 stars and .24.
        Sounds.SFX_RuneShake.Play();
        Host.Play("surprise");
        Particles.Burst(ParticleKind.Stars with { Burst = 5 * strength }, Screen.Spot(960, 640));
        yield return door.Nudge(0.08f * strength);
    }

    /// <summary>
    /// Furnish hands this to the door, whose wings call it when tapped. Vines that have fallen are
    /// skipped, as their objects are gone.
    /// </summary>
    public override void Rattle()
    {
        Sounds.SFX_VineShake.Play();
        Speak(Sounds.Dialogue_TapOnRunes);
        foreach (var vine in vines.Values.Where(vine => !vine.IsDestroyed))
            vine.NudgeBy(new Vector2(0.08f, 0), 0.06f).Times(4).ThereAndBack();
    }

    public override void Tickle()
    {
        Sounds.SFX_FairyHit.Play();
        base.Tickle();
    }

    /// <summary>
    /// The letter is not part of this sprite. A sleeping stone has a spiral where the letter would
    /// be.
    /// </summary>
    static void DrawStone(SKCanvas c, string colour, bool isAwake)
    {
        c.Cut(
            Poly(24, -128, -104, 128, -104, 102, 106, -102, 106),
            colour,
            0,
            Flecks(isAwake ? Colour.Cream : Tone(colour, .4f), 46, 6)
        );
        c.Cut(Scallop(0, 0, 78, 14, .03f), isAwake ? Colour.Cream : Tone(colour, -.14f), 4);
        if (!isAwake)
            c.Ink(D("M-22 26 Q-34 -32 6 -32 Q34 -30 28 -2 Q18 20 -2 6"), Tone(colour, .5f), 9, .8f);
    }

    /// <summary>
    /// Follows the same two lines as a waiting tablet in DoorParts. Only the upper vine flowers:
    /// six leaves give two blooms, at 1 and 4.
    /// </summary>
    static void DrawVine(SKCanvas c)
    {
        DoorParts.Vine(c, D("M-134 60 C-80 -10 -30 110 30 40 C70 -4 100 60 136 20"), 8, Colour.Leaf, 30);
        DoorParts.Vine(c, D("M-120 -96 C-60 -60 40 -120 124 -70"), 6, Colour.Moss, 26, bloom: Colour.Rose);
    }

    /// <summary>
    /// The hinge is at x = 0, so the left wing reaches from 0 to 318 and the right one from -318 to
    /// 0. Doorway opens them by shrinking their width, which pulls them towards that edge; moving
    /// the drawing off 0 would pull them off the frame.
    /// </summary>
    static void DrawWing(SKCanvas c, bool isLeft)
    {
        const string wood = "#E2A23A";
        var half = Doorway.Wing(isLeft);
        var side = isLeft ? 1 : -1;
        c.Cut(half, isLeft ? wood : Tone(wood, -.06f), 6, Stripes(Tone(wood, -.3f), 5, 62, 0, .5f));
        // The upper band lies above 420, where the arch curves, so both bands are trimmed to the
        // wing's shape.
        foreach (var height in new[] { 150f, 500f })
            c.Cut(And(half, Box(-400, -height, 800, 34, 0)), Colour.Plum, 3, null, .3f);
        // The knob is 44 from the edge where the two wings meet, on the side away from the hinge.
        c.Cut(Oval(side * (Doorway.Radius - 44), -340, 24), Colour.Plum, 5);
    }

    /// <summary>
    /// Drawn in screen coordinates from back to front. The near hills come after the towers and the
    /// wall to hide their feet, and the glow comes last to lie over everything.
    /// </summary>
    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#F8DFA2", "#FBEFD0", 900);
        Props.Sun(c, 420, 330, 74);
        Props.Cloud(c, 250, 480, .7f);
        Props.Cloud(c, 1590, 440, .8f);
        Backdrop.Hills(c, "#D9C7E0", 8, 8, null, 760, 660, 740, 700, 760, 690, 640, 740);
        Backdrop.Hills(c, "#B9D19A", 9, 8, Leaves("#9CBB7C", 60, .4f), 900, 860, 900, 900, 900, 880, 850, 890);
        DoorParts.Tower(c, 320, 1010, 210, 470, "#BFA9D2", Colour.Coral, Colour.Marigold);
        DoorParts.Tower(c, 1600, 1010, 210, 520, "#BFA9D2", Colour.Coral, Colour.Marigold);
        c.Cut(
            D("M390 1060 V560 Q390 60 960 40 Q1530 60 1530 560 V1060Z"),
            Wall,
            14,
            DoorParts.CastleStones("#C3B0D8", 120, 60, .5f)
        );
        Backdrop.Hills(
            c,
            Colour.Moss,
            12,
            8,
            Leaves(Colour.Pine, 56, .35f),
            1030,
            1010,
            1040,
            1060,
            1060,
            1040,
            1000,
            1020
        );
        // The path starts at 640 to 1280, as wide as the door, which stands at (960, 1040) and
        // reaches from 642 to 1278. If the door moves, this has to move with it.
        c.Cut(D("M640 1050 Q960 1030 1280 1050 L1400 1260 H520Z"), "#F3DDB4", 5, Dots(Colour.Kraft, 5, 50, .4f));
        DoorParts.Vine(c, D("M420 1040 C360 860 470 760 410 620"), 9, Colour.Leaf, 40, 1, Colour.Rose);
        DoorParts.Vine(c, D("M1500 1040 C1570 880 1450 780 1520 640"), 9, Colour.Leaf, 40, 1, Colour.Cream);
        Backdrop.LeafCorners(c, "#1F3F4A", "#2A2A4C", "bl br", .6f);
        c.LampGlow(Screen.Width, Screen.Height, .34f, .2f);
    }
}
