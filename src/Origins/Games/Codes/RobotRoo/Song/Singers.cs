/*
 * Builds two puppets, Bird and Zizu, out of drawn paper parts and of motions written as text.
 * Notes reach them by name: SongOf names the bird's motion for a note, and SkinOf names the look
 * that colours Zizu. The bird's songs are generated by Singing and strung onto its fixed motions.
 * A skin name goes to the drawing methods as their look, and Skin turns it back into a colour of
 * Savanna.Tones. The sheet and the list of skins must be set before the puppets, which use both
 * while they are being built.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The bird, who reaches up for high notes and sinks for low ones, and Zizu, whose skin takes each note's colour.</summary>
static class Singers
{
    /// <summary>Zizu's look while he is puzzled by a note: he has run out of colour.</summary>
    public const string Pale = "pale";

    /// <summary>And when all songs are done.</summary>
    public const string Rainbow = "rainbow";

    /// <summary>And while nobody plays.</summary>
    public const string Calm = "leaf";

    /// <summary>
    /// Both puppets put their parts on this one sheet. It has to stay above them, as static fields
    /// are set in the order in which they are written.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("bird and chameleon", zoom: 1.2f);

    /// <summary>
    /// Names parted by spaces: leaf, pale, rainbow, and note0 to note6. The coloured parts of Zizu
    /// all get this same list, so a new skin is added here once, and Skin and Scales must then know
    /// how to paint it.
    /// </summary>
    static readonly string skins =
        $"{Calm} {Pale} {Rainbow} {string.Join(' ', Enumerable.Range(0, Composer.Notes).Select(SkinOf))}";

    /// <summary>
    /// A motion has a head line with its name and length, then a line for each part with times and
    /// values. Part names must match those given to the puppet below; wingL and wingR come from the
    /// pair "wing". Motions that loop end on the values they began with, so they do not jump. The
    /// empty last line leaves a line break at the end, without which the first generated song would
    /// run into the dance.
    /// </summary>
    const string BirdMotions = """
        fly-in .4s loop
          wingL        0:70 .2:120 .4:70
          wingR        0:70 .2:120 .4:70
          body         0:-8 .4:-8
        flap .7s
          wingL        .1:90! .24:20 .38:80 .7:0
          wingR        .1:90! .24:20 .38:80 .7:0
          body.squash  .1:.92 .24:1.06 .7:1
          crest.size   .1:1.3! .7:1
          eyes         0:happy .6:open
          mouth        0:open .6:smile
        puzzled 1.1s
          head         .15:-16! .5:-16 .65:14 .95:12 1.1:0
          crest.size   .1:1.5! .95:1.4 1.1:1
          body.squash  .1:.9 .3:1.05 1.1:1
          eyes         0:wide 1:open
          mouth        0:o 1:smile
        dance .64s loop
          root.y       0:0 .1:-26^ .2:0v .32:0 .42:-26^ .52:0v
          body         0:-9 .32:9 .64:-9
          wingL        0:70 .32:10 .64:70
          wingR        0:10 .32:70 .64:10
          eyes         0:happy
          mouth        0:open

        """;

    /// <summary>
    /// The two hits mirror each other, with the arms exchanged; both come down at .12, when the
    /// body is squashed too. In the bonk, the head is flattest at .54, just after the arm has
    /// dropped at .5. The dance lasts .64 seconds with two hops, exactly like the bird's, so the
    /// two stay in step if they begin together.
    /// </summary>
    const string ZizuMotions = """
        hitL .4s
          armL         .04:70 .12:-14! .24:20 .4:0
          armR         .04:20 .12:40 .4:0
          body.squash  .04:1.04 .12:.93 .3:1
          mouth        .05:open .34:smile
        hitR .4s
          armR         .04:70 .12:-14! .24:20 .4:0
          armL         .04:20 .12:40 .4:0
          body.squash  .04:1.04 .12:.93 .3:1
          mouth        .05:open .34:smile
        bonk 1.2s
          armR         .14:150! .4:150 .5:128v .62:146 .9:100 1.2:0
          head.squash  .48:1 .54:.6! .74:1.16 .9:.96 1.05:1
          head         .54:6 .74:-8 .9:7 1.1:0
          tail         .54:30! 1.1:0
          eyes         .1:wide .5:shut 1:open
          mouth        .1:o 1:smile
        dance .64s loop
          root.y       0:0 .1:-20^ .2:0v .32:0 .42:-20^ .52:0v
          body         0:-10 .32:10 .64:-10
          head         0:8 .32:-8 .64:8
          armL         0:120 .32:40 .64:120
          armR         0:40 .32:120 .64:40
          eyes         0:happy
          mouth        0:open

        """;

    /// <summary>
    /// A part names the one it hangs on, which is declared before it, and its place is counted from
    /// there. So the crest, face, eyes and beak go along when the head moves, and the head goes
    /// along with the body. The songs for all notes are joined to the fixed motions here.
    /// </summary>
    public static readonly Puppet Bird = new Puppet("Song bird", sheet)
        .Ground(120)
        .Knowing(BirdMotions + string.Concat(Enumerable.Range(0, Composer.Notes).Select(Singing)))
        .Part("root")
        .Part("legs", "root", (0, 0), -1, (c, _) => DrawLegs(c), lift: 3)
        .Part("body", "root", (0, -22), 0, (c, _) => DrawBody(c), lift: 7)
        .Part("tail", "body", (0, -20), -3, (c, _) => DrawTail(c), rest: 42, late: .08f, lift: 4)
        .Pair("wing", "body", (70, -96), 3, (c, _) => DrawWing(c), rest: 18)
        .Part("head", "body", (0, -116), 5, (c, _) => DrawHead(c), lift: 6)
        .Part("crest", "head", (0, -106), 4, (c, _) => DrawCrest(c), late: .06f, loose: .6f)
        .Part("face", "head", (0, 0), 6, limit: (-8, 8), soft: true)
        .Part("eyes", "face", (0, -56), 7, Faces.Pair(34, 14.5f, 1.48f, 1.65f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, -40), 8, DrawBeak, Faces.Mouths, lift: 2, soft: true);

    /// <summary>
    /// Feet, body, tail, arms and head take a skin as their look, while eyes and mouth take an
    /// expression. He can therefore change colour without changing his face, but a new colour has
    /// to be given to all the skinned parts, or he would be patched.
    /// </summary>
    public static readonly Puppet Zizu = new Puppet("Zizu", sheet)
        .Ground(120)
        .Knowing(ZizuMotions)
        .Part("root")
        .Part("feet", "root", (0, 0), -1, (c, look) => DrawFeet(c, look), skins, lift: 4)
        .Part("body", "root", (0, 0), 0, (c, look) => DrawTrunk(c, look), skins, lift: 7)
        .Part("tail", "body", (60, -30), -4, (c, look) => DrawCurl(c, look), skins, late: .08f, lift: 5)
        .Part("armL", "body", (-70, -136), 3, (c, look) => DrawArm(c, look), skins, rest: 34)
        .Part("armR", "body", (70, -136), 4, (c, look) => DrawArm(c, look, isRight: true), skins, rest: 34)
        .Part("head", "body", (0, -166), 5, (c, look) => DrawSkull(c, look), skins, lift: 8)
        .Part("face", "head", (0, 0), 6, limit: (-9, 9), soft: true)
        .Part("eyes", "face", (0, -88), 7, DrawEyes, Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, -42), 7, Faces.Mouth(20), Faces.Mouths, lift: 0, soft: true);

    /// <summary>
    /// Skin reads the note back from the last character, so the number must stay at the end and
    /// have a single digit.
    /// </summary>
    public static string SkinOf(int note) => $"note{note}";

    /// <summary>
    /// Singing writes its head line with this same method, so the name asked for is the name that
    /// was generated.
    /// </summary>
    public static string SongOf(int note) => $"sing{note}";

    // From deep in the belly up to the tips of the toes.
    static string Singing(int note)
    {
        // Note 2 is sung at rest height; lower notes give a negative number, higher ones a
        // positive. Note 0 gives -2: the body shrinks to .91 and the head sinks by 22. Note 6
        // gives 4: the body stretches to 1.18 and the head rises by 44, as negative y is up.
        var up = note - 2;
        // Crest and wings count from note 0 instead, so they only ever rise: at note 6 the crest
        // is 1.42 times as large and the wings are at 48. The head leans to one side for even
        // notes and to the other for odd ones, so neighbours look different. The choices stand in
        // brackets because a bare colon would begin a number format. The empty last line keeps the
        // next song on a line of its own.
        return $"""
            {SongOf(note)} .48s
              body.squash  .06:{1 + .045f * up:0.00}! .3:{1 + .04f * up:0.00} .48:1
              head.y       .06:{-11 * up}! .3:{-10 * up} .48:0
              head         .06:{(note % 2 == 0 ? 7 : -7)} .48:0
              crest.size   .06:{1 + .07f * note:0.00}! .48:1
              wingL        .06:{8 * note} .48:0
              wingR        .06:{8 * note} .48:0
              eyes         0:{(
                note > 4 ? "happy"
                : note < 2 ? "shut"
                : "open"
            )} .42:open
              mouth        0:open .38:smile

            """;
    }

    static void DrawLegs(SKCanvas c)
    {
        // A leg and its foot are joined into one piece. The foot lies at y 0, the level on which
        // the puppet stands.
        foreach (var x in (int[])[-20, 20])
            c.Cut(Join(Strip(D($"M{x} -34 V-4"), 9), Strip(D($"M{x - 13} 0 H{x + 13}"), 10)), Colour.Marigold, 3);
    }

    /// <summary>
    /// The breast is a smaller, lighter shape laid over the body, so it has to be cut second.
    /// </summary>
    static void DrawBody(SKCanvas c)
    {
        var body = Blob(0, -158, 58, -140, 84, -70, 58, -8, 0, 6, -58, -8, -84, -70, -58, -140);
        c.Cut(body, Colour.Coral, 7, Leaves(Tone(Colour.Coral, -.25f), 30, .3f));
        var breast = Blob(0, -104, 46, -82, 50, -34, 0, -4, -50, -34, -46, -82);
        c.Cut(breast, Tone(Colour.Marigold, .4f), 3, Leaves(Colour.Marigold, 26, .6f));
    }

    static void DrawTail(SKCanvas c)
    {
        // The longest feather comes last and lies on top of the two that spread to the sides.
        foreach (
            var (turn, length, colour) in new[]
            {
                (-26f, 150f, Colour.Teal),
                (24, 146, Colour.Plum),
                (0, 190, Colour.Marigold),
            }
        )
        {
            c.Cut(Move(Faces.Feather(length, 24), 0, 0, 1, turn), colour, 4);
            // Finds the spot 30 pixels before the tip of a turned feather. Unturned, the feather
            // points down, so the spot (0, length - 30) turns into (-sin, cos) times that
            // distance. For the turn 24 and length 146, this is about (-47, 106).
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
            c.Cut(Oval(-sin * (length - 30), cos * (length - 30), 11), Colour.Cream, 2);
        }
    }

    /// <summary>
    /// The shortest feather is cut last, over the two long ones. The brad sits at the origin, the
    /// joint where the wing is fastened to the body.
    /// </summary>
    static void DrawWing(SKCanvas c)
    {
        c.Cut(Move(Faces.Feather(112, 30), 0, 0, 1, 14), Colour.Plum, 3);
        c.Cut(Move(Faces.Feather(110, 30), 0, 0, 1, -10), Colour.Teal, 3);
        c.Cut(Move(Faces.Feather(76, 28), 0, -4, 1, 2), Tone(Colour.Coral, -.16f), 3, Dots(Colour.Cream, 3, 18, .5f));
        c.Brad(0, 0, 5);
    }

    static void DrawCrest(SKCanvas c)
    {
        // Feathers point down by themselves, so 180 is added to stand them up. The outer pair
        // comes first and the taller middle pair covers it.
        foreach (
            var (turn, length, colour) in new[]
            {
                (-36f, 66f, Colour.Teal),
                (36, 66, Colour.Plum),
                (-14, 82, Colour.Marigold),
                (14, 80, Colour.Marigold),
            }
        )
            c.Cut(Move(Faces.Feather(length, 17), 0, 10, 1, 180 + turn), colour, 3);
    }

    static void DrawHead(SKCanvas c)
    {
        // The whole head comes first, then the cream mask on which eyes and beak are placed as
        // parts of their own.
        c.Cut(Blob(0, -120, 56, -106, 86, -58, 66, -4, 0, 10, -66, -4, -86, -58, -56, -106), Colour.Coral, 7);
        c.Cut(
            Blob(0, -84, 30, -98, 66, -80, 68, -40, 30, -8, 0, -2, -30, -8, -68, -40, -66, -80, -30, -98),
            Colour.Cream,
            2
        );
    }

    static void DrawBeak(SKCanvas c, string look)
    {
        // Only these looks show the lower beak and the dark inside. For other looks, the beak is
        // shut and consists of the upper half alone.
        if (look is "open" or "talk" or "o")
        {
            c.Cut(D("M-18 4 Q0 62 18 4Z"), Tone(Colour.Marigold, -.2f), 2, null, 0);
            c.Cut(D("M-12 4 Q0 48 12 4Z"), "#7A2B3C", 1, null, 0);
        }
        // Drawn last in either case, so that it covers the straight upper edge of the open mouth.
        c.Cut(D("M-20 2 Q-8 -16 0 -18 Q8 -16 20 2 Q0 16 -20 2Z"), Colour.Marigold, 3, null, .2f);
    }

    /// <summary>
    /// The last character less '0' is the note: "note3" gives 3 and so Savanna.Tones[3]. Rainbow,
    /// Calm and names unknown here fall through to the leaf green; what makes the rainbow is added
    /// by Scales on top of it.
    /// </summary>
    static string Skin(string look) =>
        look.StartsWith("note") ? Savanna.Tones[look[^1] - '0']
        : look == Pale ? "#E4DCD2"
        : Colour.Leaf;

    /// <summary>
    /// The rainbow is a print of three stripes and dots over the green skin. Other looks get dots
    /// in a lighter tone of their own skin, so the pattern follows the note by itself.
    /// </summary>
    static Print Scales(string look, float size) =>
        look == Rainbow
            ? Both(
                Stripes(Colour.Coral, 16, 90, 20, 1),
                Stripes(Colour.Marigold, 16, 90, 50, 1),
                Stripes(Colour.Lilac, 16, 90, 80, 1),
                Dots(Colour.Teal, size + 3, 34, 1)
            )
            : Dots(Tone(Skin(look), .3f), size, 42, .6f);

    static void DrawTrunk(SKCanvas c, string look)
    {
        // Belly and pattern are toned from this one colour, so a note needs only its entry in
        // Tones.
        var skin = Skin(look);
        c.Cut(Blob(0, -190, 52, -176, 88, -90, 76, -6, 0, 16, -76, -6, -88, -90, -52, -176), skin, 7, Scales(look, 7));
        var belly = Blob(0, -150, 44, -120, 52, -40, 0, 4, -52, -40, -44, -120);
        c.Cut(belly, Tone(skin, .5f), 3, Stripes(Tone(skin, .25f), 4, 22, 90, .6f));
        // Two triangles that meet at the middle and an oval over the knot make a bow tie. It stays
        // coral whatever the skin is, and comes last so that it lies over the belly.
        c.Cut(Poly(8, -64, -176, -6, -150, -62, -122), Colour.Coral, 4);
        c.Cut(Poly(8, 64, -176, 6, -150, 62, -122), Colour.Coral, 4);
        c.Cut(Oval(0, -150, 13), Tone(Colour.Coral, -.2f), 3);
    }

    // Two toes to each side, to hold on to a branch.
    static void DrawFeet(SKCanvas c, string look)
    {
        // The toes lie 34 and 66 pixels from the middle on both sides, four in all.
        foreach (var side in (int[])[-1, 1])
        foreach (var toe in (int[])[34, 66])
            c.Cut(Oval(side * toe, 8, 24, 14), Tone(Skin(look), -.24f), 3);
    }

    static void DrawCurl(SKCanvas c, string look)
    {
        var tail = Strip(D("M0 0 C90 30 170 -30 150 -110 C132 -176 46 -166 54 -106 C60 -70 108 -76 104 -108"), 25);
        // The tail has stripes where the trunk has dots, except in the rainbow, which must look
        // the same on both.
        c.Cut(
            tail,
            Tone(Skin(look), -.18f),
            5,
            look == Rainbow ? Scales(look, 7) : Stripes(Tone(Skin(look), .2f), 8, 26, 40, .5f)
        );
    }

    static void DrawArm(SKCanvas c, string look, bool isRight = false)
    {
        // The arm is drawn once, as the left one, and mirrored for the right. Save and Restore
        // keep the mirroring from reaching whatever is drawn on this canvas afterwards.
        c.Save();
        c.Scale(isRight ? -1 : 1, 1);
        c.Cut(Strip(D("M0 0 Q10 44 0 88"), 27), Tone(Skin(look), -.14f), 4);
        // The stick starts inside the hand and is cut before it, so the fingers close over it. Its
        // lower end lies under the coral head of the mallet, which must be moved along if the
        // stick is made longer.
        c.Cut(Strip(D("M-6 96 L-40 190"), 9), Colour.Kraft, 4);
        c.Cut(Oval(-43, 198, 21), Colour.Coral, 4, Stripes(Colour.Cream, 4, 13, 20, .7f));
        c.Cut(Join(Oval(-6, 98, 17), Oval(8, 92, 12)), Tone(Skin(look), .2f), 3);
        c.Brad(0, 0, 5);
        c.Restore();
    }

    static void DrawSkull(SKCanvas c, string look)
    {
        var skin = Skin(look);
        // The crest is cut before the skull, which hides its lower edge.
        var crest = D("M-36 -120 C-40 -190 0 -214 40 -204 C36 -176 54 -150 56 -116Z");
        c.Cut(crest, Tone(skin, -.18f), 5, Stripes(Tone(skin, .15f), 5, 20, 0, .5f));
        c.Cut(
            Blob(0, -148, 66, -132, 112, -70, 76, -10, 0, 8, -76, -10, -112, -70, -66, -132),
            skin,
            8,
            Scales(look, 6)
        );
        c.Cut(D("M-90 -38 Q0 -8 90 -38 Q70 4 0 8 Q-70 4 -90 -38Z"), Tone(skin, .45f), 3);
        foreach (var side in (int[])[-1, 1])
        {
            // The sockets lie 66 to each side at y -88. The part "eyes" is placed at y -88 too,
            // and DrawEyes puts the eyes 66 to each side, so these numbers have to be changed
            // together or the eyes leave their sockets.
            c.Cut(Oval(side * 66, -88, 39), Tone(skin, .25f), 5);
            c.Cut(Oval(side * 66, -88, 27), Colour.Cream, 2);
            c.Fill(Oval(side * 7, -62, 3.4f), Tone(skin, -.45f));
        }
    }

    /// <summary>
    /// Drawn around the middle between the eyes and not around that of the head, hence the height
    /// 0. The blush lies 52 lower and a little further out, on the cheeks. It belongs to this part,
    /// so it goes along when the eyes move with the face.
    /// </summary>
    static void DrawEyes(SKCanvas c, string look)
    {
        foreach (var side in (int[])[-1, 1])
        {
            Faces.Eye(c, side * 66, 0, 17, look);
            Faces.Blush(c, side * 82, 52, 13);
        }
    }
}
