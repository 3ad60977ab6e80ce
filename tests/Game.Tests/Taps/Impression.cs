using System.Runtime.InteropServices;

namespace Corvanta.Game.Tests;

/// <summary>A picture of the whole stage, and the sounds that have just begun.</summary>
sealed record Impression(byte[] Picture, List<string> Sounds)
{
    const int Width = 480;
    const int Height = 300;

    // Of three colours of 255 each. Nobody sees less.
    const int Contrast = 24;

    public static Impression Of(Painter painter, IEnumerable<Playback> begun)
    {
        var picture = GC.AllocateUninitializedArray<byte>(4 * Width * Height, pinned: true);
        painter.Compose(new ScreenFit(Width, Height));
        painter.Paint(Marshal.UnsafeAddrOfPinnedArrayElement(picture, 0), 4 * Width);
        return new(picture, [.. begun.Select(playback => $"{playback.Clip?.Name}")]);
    }

    public bool DiffersFrom(Impression other)
    {
        if (Sounds.Except(other.Sounds).Any())
            return true;
        for (var i = 0; i < Picture.Length; i += 4)
            if (Difference(i) + Difference(i + 1) + Difference(i + 2) > Contrast)
                return true;
        return false;

        int Difference(int at) => Math.Abs(Picture[at] - other.Picture[at]);
    }
}
