namespace Corvanta.Core;

/// <summary>Names the pieces of the classic half's syncing screen for whoever moves them.</summary>
public sealed class SyncingUpdatingFolderResourceResolver : Component
{
    public required Image LoadingPrefabImage { get; init; }

    public required Image LoadingMaskImage { get; init; }

    public required Image LoadingFillImage { get; init; }

    public required TextRenderer LoadingText { get; init; }

    public Panel LoadingTextRectTransform => LoadingText.Panel();
}
