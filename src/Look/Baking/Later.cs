namespace Corvanta.Look;

/// <summary>
/// Among a scene's needs: sheets of which its first seconds show nothing. What the cache lacks of them is cut out when all
/// else is there, while the scene opens, and nobody waits for it. Until then its sprites are not loaded.
/// </summary>
public sealed class Later(params IEnumerable<Sheet> sheets) : Asset
{
    Task arrival = Task.CompletedTask;

    public IReadOnlyList<Sheet> Sheets { get; } = [.. sheets];

    public override string Name => $"{Sheets[0].Name} and others";

    /// <summary>Nothing of it is still to come.</summary>
    public bool IsThere => arrival.IsCompleted;

    protected override IEnumerable<Asset> Contents => Sheets;

    protected override void Load()
    {
        var missing = Sheets.Where(sheet => !sheet.IsReady).ToArray();
        HoldAll([.. Sheets.Except(missing)]);
        foreach (var picture in missing.SelectMany(sheet => sheet.Sprites))
            picture.IsComing = true;
        var arriving = new TaskCompletionSource();
        arrival = arriving.Task;
        if (missing.Length == 0 || !SceneLoad.TryPostpone(HoldMissing))
            HoldMissing();

        // One by one, so that what is named first is there first.
        void HoldMissing()
        {
            Array.ForEach(missing, sheet => sheet.Hold());
            arriving.SetResult();
        }
    }

    // Left early, it lets go of what has not come yet as soon as that is there.
    protected override void Unload() =>
        arrival.ContinueWith(_ => base.Unload(), TaskContinuationOptions.ExecuteSynchronously);
}
