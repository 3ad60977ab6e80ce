using System.Buffers.Binary;
using Corvanta.Look.Cast;

namespace Corvanta.Show;

/// <summary>The program's icon: Pellix, looking out of a round window.</summary>
static class IconFile
{
    const int Size = 256;

    static readonly Box view = new(new Vector2(600, 130), new Vector2(1320, 850));

    /// <summary>Writes it beside the program, for the window as a PNG and for Windows as an ICO.</summary>
    public static int Write()
    {
        using var show = new Rehearsal();
        Camera.Main.Background = Colour.Egg;
        var pellix = new StageObject("Pellix") { Position = new Vector3(0, -5.1f, 0), LocalScale = new Vector3(2.2f) };
        Camera.Main.Object.Hold(Pellix.Front);
        pellix.Add(new Actor(Pellix.Front)).Play("wave");
        show.Play(.5f);
        using var photograph = Capture.OfScreen(view);
        using var portrait = photograph.ToImage();
        using var window = SKSurface.Create(new SKImageInfo(Size, Size));
        using var rim = new SKPaint { Color = Craft.Rgb(Colour.Coral), IsAntialias = true };
        window.Canvas.DrawCircle(Size / 2f, Size / 2f, Size / 2f - 1, rim);
        using var pane = new SKRoundRect(SKRect.Create(13, 13, Size - 26, Size - 26), Size / 2f);
        window.Canvas.ClipRoundRect(pane, antialias: true);
        Out.DrawSmaller(window.Canvas, portrait, SKRect.Create(Size, Size));
        using var icon = window.Snapshot();
        using var png = icon.Encode(SKEncodedImageFormat.Png, 100);
        Save("Icon.png", png.ToArray());
        Save("Icon.ico", [.. HeadOfIco((int)png.Size), .. png.ToArray()]);
        return 0;
    }

    // One picture, whose size of 256 is written as 0.
    static byte[] HeadOfIco(int bytes)
    {
        var head = new byte[22];
        (head[2], head[4], head[10], head[12]) = (1, 1, 1, 32);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(14), bytes);
        head[18] = (byte)head.Length;
        return head;
    }

    static void Save(string name, byte[] bytes) =>
        File.WriteAllBytes(Path.GetFullPath($"../src/App/{name}", ContentFolder.Root), bytes);
}
