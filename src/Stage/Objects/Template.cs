namespace Corvanta.Stage;

/// <summary>
/// How to build an object of which copies are made during play. A scene names it among its needs, so that the
/// pictures and sounds of its copies are ready.
/// </summary>
public sealed class Template(string name, Action<StageObject> build, params Asset[] needs) : Asset
{
    public override string Name => name;

    protected override IEnumerable<Asset> Contents => needs;

    /// <summary>Its creation hooks run inside this call, its first-frame hooks after the caller has placed it.</summary>
    public StageObject Copy(StageObject? parent = null) =>
        StageObject.Assemble(
            name + "(Clone)",
            parent,
            copy =>
            {
                copy.Hold(this);
                build(copy);
            }
        );

    /// <summary>For one that no scene can name among its needs. None if it is no longer wanted by the time it is ready.</summary>
    public async Task<StageObject?> CopyWhenReady(Func<bool>? wanted = null)
    {
        await Workers.Run(Hold);
        try
        {
            return wanted?.Invoke() ?? true ? Copy() : null;
        }
        finally
        {
            Release();
        }
    }
}
