/*
 * Builds the puppets that present a word's picture, each as a tree of named parts hung on "root".
 * Begin gives them all the same motions and the root; each method then adds its own body, limbs
 * and face. The part names are a contract: the motions move parts by name, and the dressing looks
 * for "card" to place the picture. A "card" may have a drawing of its own or be a bare pivot on
 * something drawn by another part.
 */
using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Who brings the pictures. Each has a part "card", on which the word's picture is pinned.</summary>
static class PresenterPuppets
{
    /// <summary>
    /// Each track lists time:value pairs for one part. Looped motions end on the value they began
    /// with, such as .93 at 0 and at 1.04 in "cheer", or they would jump at the seam; "wave" comes
    /// back to rest instead. The text serves every presenter, so it also names parts that some
    /// lack: the picture box has no head, limb or eyes.
    /// </summary>
    const string Motions = """
        idle 3s loop
          body.squash  0:1 1.5:.975 3:1
          body         0:-1 1.5:1 3:-1
          head         0:0 .9:2.4 2.3:-2.4 3:0
          limb         0:0 1.4:7 3:0

        wave 1.8s
          body.squash  .12:.93 .3:1.05! .6:1 1.8:1
          body         .3:-3 1.3:-3 1.8:0
          head         .2:-3 .45:6! 1.3:6 1.8:0
          limb         .14:14 .34:-26! .56:16 .78:-26 1:16 1.22:-24 1.8:0
          eyes         .1:happy 1.4:open
          mouth        .1:open

        cheer 1.04s loop
          body.squash  0:.93 .26:1.06 .52:.93 .78:1.06 1.04:.93
          body         0:-2 .52:2 1.04:-2
          head         0:7 .52:-7 1.04:7
          limb         0:-26 .26:14 .52:-26 .78:14 1.04:-26
          eyes         0:happy
          mouth        0:open
        """;

    public static Puppet Narwhal(Sheet sheet) =>
        Begin("Narwhal", sheet)
            .Part("body", "root", (0, 0), 0, (c, _) => Presenters.NarwhalBody(c))
            .Part("limb", "body", (156, -130), -1, (c, _) => Presenters.NarwhalFin(c), rest: -24)
            .Part("card", "body", (-315, -608), 2, (c, _) => Presenters.HangingCard(c), loose: 0.7f, sway: 1.6f)
            .WithFace("body", (-11, -205), SingerPuppets.Eyes(87, 23), mouthBelow: 40, Faces.Mouth(25));

    /// <summary>
    /// The card's drawing belongs to "paw", and "card" is only a pivot on the body to pin the
    /// picture to. Both hang from the body, so the picture stays on the drawn card while the head
    /// moves by itself.
    /// </summary>
    public static Puppet Otter(Sheet sheet) =>
        Begin("Otter", sheet)
            .Part("body", "root", (0, 0), 0, (c, _) => Presenters.OtterBody(c))
            .Part("limb", "body", (100, -140), 1, (c, _) => Presenters.OtterArm(c))
            .Part("head", "body", (0, -200), 2, (c, _) => Presenters.OtterHead(c))
            .Part("paw", "body", (0, 0), 7, (c, _) => Presenters.OtterCard(c))
            .Part("card", "body", (-14, -78))
            .WithFace("head", (0, -114), SingerPuppets.Eyes(48, 18), mouthBelow: 64, Faces.Mouth(20));

    /// <summary>It looks to the right.</summary>
    public static Puppet Pelican(Sheet sheet) =>
        Begin("Pelican", sheet)
            .Part("body", "root", (0, 0), 0, (c, _) => Presenters.PelicanBody(c))
            .Part("head", "body", (10, -430), 1, (c, _) => Presenters.PelicanHead(c, hold: () => DrawSail(c)))
            .Part("card", "head", (218, -118))
            .Part("face", "head", (24, -44), 2, limit: (-3, 3))
            .Part("eyes", "face", (0, 0), 2, (c, mood) => Faces.Eye(c, 0, 0, 17, mood), Faces.Eyes, lift: 0)
            .Part("limb", "body", (-72, -196), 3, (c, _) => Presenters.PelicanWing(c));

    /// <summary>No animal, but it too has a curl that trembles.</summary>
    public static Puppet PictureBox(Sheet sheet) =>
        Begin("Picture box", sheet)
            .Part("curl", "root", (110, -350), -1, (c, _) => Faces.Curl(c, Colour.Coral, 1.3f), loose: 1, sway: 6)
            .Part("body", "root", (0, 0), 0, (c, _) => DrawBox(c))
            .Part("card", "body", (0, -190));

    /// <summary>
    /// "root" has to come first, since the parts that follow name it as their parent.
    /// </summary>
    static Puppet Begin(string name, Sheet sheet) => new Puppet(name, sheet).Knowing(Motions).Part("root");

    /// <summary>
    /// Painted together with the head, which is also the parent of "card". The corners average
    /// about (222, -108), close to that part's pivot at (218, -118), so the picture sits in the
    /// middle of the sail.
    /// </summary>
    static void DrawSail(SKCanvas c) =>
        c.Cut(Poly(16, 98, -246, 342, -252, 348, 30, 102, 34), Colour.Cream, 7, Flecks(Colour.Sand, 20, 4));

    static void DrawBox(SKCanvas c)
    {
        c.Cut(Poly(22, -186, -356, 186, -352, 180, 40, -180, 40), Colour.Teal, 10, Wood(Colour.Pine, 17, .25f));
        // The window's middle is -322 + 264 / 2 = -190, the pivot of "card". Its size of 280 by
        // 264 is also that of the shutter in the robot hall.
        c.Hole(Box(-140, -322, 280, 264, 12), "#FBE3B8", 6);
        foreach (var (x, y) in new[] { (-163, -332), (163, -330), (-161, -46), (161, -46) })
            c.Brad(x, y, 7);
    }
}
