using SkiaSharp;

namespace Corvanta.Games.Castle;

/// <summary>Makes puppets of the jointed figures that stand in pictures.</summary>
static class Cutting
{
    /// <summary>Draws one part of a figure. Its face is left out: a puppet's moves by itself.</summary>
    public static Action<SKCanvas, string> Cut(
        this Figure figure,
        string part,
        string shell = "",
        string costume = ""
    ) =>
        (c, _) =>
            figure.DrawPart(
                c,
                part,
                new Pose
                {
                    Shell = shell,
                    Costume = costume,
                    Eyes = "none",
                    Mouth = "none",
                }
            );

    /// <summary>Eyes and mouth on one of its parts, which look about.</summary>
    public static Puppet WithFace(
        this Puppet puppet,
        string on,
        (float, float) at,
        Action<SKCanvas, string> eyes,
        float mouthBelow,
        float mouthWidth
    ) =>
        puppet
            .Part("face", on, at, 8, limit: (-8, 8), soft: true)
            .Part("eyes", "face", (0, 0), 8, eyes, Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, mouthBelow), 8, Faces.Mouth(mouthWidth), Faces.Mouths, lift: 0, soft: true);

    public static Action<SKCanvas, string> Eyes(float apart, float radius) =>
        (c, mood) =>
        {
            Faces.Eye(c, -apart, 0, radius, mood);
            Faces.Eye(c, apart, 0, radius, mood);
        };
}
