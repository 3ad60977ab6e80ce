namespace Corvanta.Look.Tests;

/// <summary>A theatre, and a bakery with an empty cache of its own.</summary>
public abstract class Kitchen : IDisposable
{
    readonly ScratchFolder scratch = new();

    protected Kitchen() => Bakery = NewBakery();

    protected Rehearsal Show { get; } = new();
    protected Bakery Bakery { get; }
    protected string Folder => Path.Combine(scratch.Path, "sheets");

    /// <summary>All files but the books of keys.</summary>
    protected string[] Cached =>
        [.. Directory.GetFiles(Folder).Select(file => Path.GetFileName(file)).Where(IsNoBook).Order()];

    public void Dispose()
    {
        Show.Dispose();
        // What was baked ahead is there before the bakery has tidied up behind it.
        Assert.True(SpinWait.SpinUntil(IsCleared, TimeSpan.FromMinutes(1)));
        GC.SuppressFinalize(this);
    }

    /// <summary>One unit wide and two high, standing on the pivot with its left corner.</summary>
    protected static void Post(SKCanvas c) => c.Cut(Craft.Box(0, -240, 120, 240, 0), Colour.Coral, wob: 0);

    protected static byte[] PixelsOf(Sheet sheet)
    {
        sheet.Hold();
        var pixels = sheet.Recipes[0].Sprite.Texture!.ReadPixels();
        sheet.Release();
        return pixels;
    }

    bool IsCleared()
    {
        try
        {
            scratch.Dispose();
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    static bool IsNoBook(string file) => !file.EndsWith(".keys");

    protected Bakery NewBakery() =>
        new()
        {
            Folder = Folder,
            Calm = TimeSpan.Zero,
            LooksAhead = true,
        };

    protected Sheet Posts(Bakery? bakery = null, float lift = 5)
    {
        var sheet = new Sheet("posts", bakery ?? Bakery);
        sheet.Add("post", Post, lift);
        return sheet;
    }
}
