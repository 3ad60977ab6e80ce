using System.Collections.Concurrent;
using Corvanta.Look;

namespace Corvanta.MissionArea;

/// <summary>An area with all its sheets, for a scene's needs.</summary>
public sealed class StoredArea(AreaRecipe recipe, int seed, bool isNight) : Asset
{
    static readonly ConcurrentDictionary<(string, bool), Lazy<GeneratedAreaData>> laidOut = new();

    /// <summary>One of the <see cref="Atlas"/>.</summary>
    public StoredArea(int index, bool isNight)
        : this(Atlas.Areas[index], index, isNight) { }

    public override string Name => recipe.Name;

    /// <summary>The same on every device and at every start. Laying it out belongs on a worker.</summary>
    public GeneratedAreaData Data => laidOut.GetOrAdd((Name, isNight), _ => new Lazy<GeneratedAreaData>(LayOut)).Value;

    protected override IEnumerable<Asset> Contents => Data.Sheets.Append<Asset>(Data.Moves);

    protected override void Load()
    {
        base.Load();
        // Traced here, the outlines cost the game thread nothing.
        foreach (var piece in Data.Pieces)
            _ = piece.Surprise[0].Outlines;
    }

    GeneratedAreaData LayOut() => new AreaGenerator(recipe, seed, isNight).Initialize();
}
