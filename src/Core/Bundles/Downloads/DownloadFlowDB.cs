namespace Corvanta.Bundles;

public sealed record DownloadFlow(LABEL labelToDownload);

/// <summary>The labels that every child needs, which are downloaded first and in this order.</summary>
public sealed class DownloadFlowDB(params LABEL[] labels)
{
    readonly DownloadFlow[] flowList = [.. labels.Select(label => new DownloadFlow(label))];
    int index = -1;

    /// <summary>None once past the end.</summary>
    public DownloadFlow? GetNextInFlow() => flowList.ElementAtOrDefault(++index);

    public List<LABEL> GetAllFlowLabels() => [.. flowList.Select(flow => flow.labelToDownload)];

    public void ResetIndex() => index = -1;
}
