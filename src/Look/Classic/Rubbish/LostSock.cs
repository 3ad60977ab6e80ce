namespace Corvanta.Look.Classic.Rubbish;

/// <summary>Vedoviz, a sock that somebody has left on the rubbish island.</summary>
public static class LostSock
{
    const string Motions = """
        Sock.idle 2.4s loop
          body         0:-4 1.2:4 2.4:-4
        Sock.dance .9s loop
          body         0:-15 .45:15 .9:-15
          root.y       0:0 .22:-26 .45:0 .67:-26 .9:0
          eyes         0:happy
          mouth        0:open
        Sock.run .36s loop
          body         0:6 .18:17 .36:6
          body.squash  0:.92 .18:1.08 .36:.92
          eyes         0:happy
          mouth        0:smile
        Sock.bleh 2.2s
          body         .2:-12! .5:8 .8:-10 1.1:8 2.2:0
          tongue       .2:out 1.9:none
          eyes         .2:happy 2:open
        """;

    public static readonly Puppet Body = new Puppet("Sock", Puppet.NewSheet("lost-sock", zoom: 1.4f))
        .Ground(90)
        .Knowing(Motions)
        .Part("root")
        .Part("body", "root", (0, 0), 0, (c, _) => DrawSock(c), lift: 7)
        .Part("tongue", "body", (97, -158), 1, (c, _) => DrawTongue(c), "none out")
        .Part("eyes", "body", (49, -205), 2, Faces.Pair(25, 15, 1.5f, 1.8f), Faces.Eyes, lift: 0)
        .Part("mouth", "body", (62, -176), 2, Faces.Mouth(16), Faces.Mouths, lift: 0);

    /// <param name="t">So far out is his tongue, and so wildly he shakes.</param>
    public static void Draw(SKCanvas c, float x, float y, float size, float t)
    {
        var pose = new Pose { Costume = t > .15f ? "out" : "", Eyes = t > .15f ? "happy" : "open" };
        c.Ground(x, y + 16 * size, 120 * size);
        Body.Draw(c, x, y, size, pose.Turn("body", -4 - 14 * MathF.Sin(t * 2.5f * MathF.PI)));
    }

    static void DrawSock(SKCanvas c)
    {
        for (var hair = -1; hair <= 1; hair++)
            c.Cut(Strip(Line(20 + hair * 10, -234, 14 + hair * 22, -268), 7), Colour.Marigold, 2);
        c.Cut(
            D("M-44 20 V-150 Q-50 -236 40 -240 H96 Q152 -232 150 -184 Q146 -140 96 -140 Q50 -138 48 -100 V20Z"),
            Colour.Leaf,
            8,
            Stripes(Colour.Cream, 15, 44, 90, .75f)
        );
        c.Cut(D("M96 -240 Q152 -236 150 -184 Q146 -140 96 -140 Q120 -190 96 -240Z"), Tone(Colour.Leaf, -.3f), 3);
    }

    static void DrawTongue(SKCanvas c) => c.Cut(D("M-20 0 Q-15 60 2 62 Q18 58 10 -2Z"), Colour.Coral, 3);
}
