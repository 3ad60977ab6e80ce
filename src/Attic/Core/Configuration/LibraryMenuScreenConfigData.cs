/*
 * Holds four templates. Each is required and init-only, so an object initializer must set them
 * all, and none can be swapped afterwards.
 */
namespace Corvanta;

/// <summary>The templates of the story-book library's screen.</summary>
public sealed class LibraryMenuScreenConfigData : GlobalConfig
{
    public required Template LibraryDownloadPrefab { get; init; }

    public required Template BooksScrollerPrefab { get; init; }

    public required Template LibraryStarBgPrefab { get; init; }

    public required Template WorldNameInLibraryPrefab { get; init; }
}
