using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>The corners of a ribbon as they were last drawn. As long as nothing moves they are only copied.</summary>
sealed class RibbonPrint : IOwnState
{
    (Matrix3x2 ToWindow, Vector4 Tint, bool IsLit, Texture Paper) look;
    Vector2[] positions = [];
    Vector2[] texels = [];
    SKColor[] colours = [];
    int count;

    public bool IsOf(in Matrix3x2 toWindow, Vector4 tint, bool isLit, Texture paper) =>
        count > 0 && look == (toWindow, tint, isLit, paper);

    public void Clear() => count = 0;

    public void Take(
        DrawList list,
        int from,
        int corners,
        in Matrix3x2 toWindow,
        Vector4 tint,
        bool isLit,
        Texture paper
    )
    {
        (count, look) = (corners, (toWindow, tint, isLit, paper));
        if (positions.Length < count)
            (positions, texels, colours) = (new Vector2[2 * count], new Vector2[2 * count], new SKColor[2 * count]);
        Array.Copy(list.Positions, from, positions, 0, count);
        Array.Copy(list.Texels, from, texels, 0, count);
        Array.Copy(list.Colours, from, colours, 0, count);
    }

    public void Lay(DrawList list, int at)
    {
        Array.Copy(positions, 0, list.Positions, at, count);
        Array.Copy(texels, 0, list.Texels, at, count);
        Array.Copy(colours, 0, list.Colours, at, count);
    }
}
