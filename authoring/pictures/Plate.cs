using System.Security.Cryptography;

namespace Corvanta.Pictures;

/// <summary>One picture to print: its name below CurriculumImages, its side in pixels, and how it is drawn.</summary>
sealed record Plate(string Name, int Side, Action<SKCanvas> Draw, string? Word = null)
{
    // Below this the fibre of the paper is smoothed away.
    const int Quality = 82;

    public string Folder => Name[..Name.LastIndexOf('/')];

    public string Title => Name[(Name.LastIndexOf('/') + 1)..];

    /// <summary>Changes with the word's drawing; a picture that is all code has none.</summary>
    public string Fingerprint { get; } =
        Word is null ? "-" : Convert.ToHexStringLower(SHA256.HashData(File.ReadAllBytes(Places.Drawing(Word))))[..16];

    public bool IsIn(string folderOrName) => (Name + "/").StartsWith(folderOrName.TrimEnd('/') + "/");

    public void Render()
    {
        using var bitmap = Paint(Side, Draw);
        using var data = bitmap.Encode(SKEncodedImageFormat.Webp, Quality);
        var file = Places.Rendered(Name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, data.AsSpan());
    }

    /// <summary>A clear square with something drawn on it.</summary>
    public static SKBitmap Paint(int side, Action<SKCanvas> draw)
    {
        var bitmap = new SKBitmap(side, side);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        draw(canvas);
        return bitmap;
    }
}
