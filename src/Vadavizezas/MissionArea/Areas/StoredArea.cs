using System.Collections.Concurrent;
using Corvanta.Look;

namespace Corvanta.MissionArea;

/// <summary>An area of the <see cref="Atlas"/> with all its sheets, for a scene's needs.</summary>
public sealed class StoredArea(int index, bool isNight) : Asset
{
    static readonly ConcurrentDictionary<(int, bool), Lazy<GeneratedAreaData>> laidOut = new();

    Sheet[] held = [];

    public override string Name => Atlas.Areas[index].Name;

    /// <summary>The same on every device and at every start. Laying it out belongs on a worker.</summary>
    public GeneratedAreaData Data => laidOut.GetOrAdd((index, isNight), _ => new Lazy<GeneratedAreaData>(LayOut)).Value;

    protected override void Load()
    {
        HoldAll(held = [.. Data.Sheets]);
        // Traced here, the outlines cost the game thread nothing.
        foreach (var piece in Data.Pieces)
            _ = piece.Surprise[0].Outlines;
    }

    protected override void Unload() => Array.ForEach(held, sheet => sheet.Release());

    GeneratedAreaData LayOut() => new AreaGenerator(Atlas.Areas[index], seed: index, isNight).Initialize();
}
