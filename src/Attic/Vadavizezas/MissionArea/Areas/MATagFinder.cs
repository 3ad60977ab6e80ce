using static Corvanta.MissionArea.MATagDefinitions;

namespace Corvanta.MissionArea;

/// <summary>Looks up how a picture is tagged in areas that are laid out already.</summary>
public static class MATagFinder
{
    /// <summary>All thirty, which takes a moment.</summary>
    public static List<GeneratedAreaData> PrepareAreas() =>
        [.. Atlas.Areas.Select((_, index) => new StoredArea(index, isNight: false).Data)];

    public static (ObjectTypes Object, RevealTypes Reveal, bool Found) GetTags(
        Sprite sprite,
        IEnumerable<GeneratedAreaData> areas
    ) =>
        areas
            .SelectMany(area => area.MidgroundData)
            .SelectMany(Family)
            .FirstOrDefault(each => each.Tagged && each.Sprite?.Name == sprite.Name)
            is { } found
            ? (found.ObjectTag, found.RevealTag, true)
            : default;

    static IEnumerable<SavedElementData> Family(SavedElementData element) =>
        element.ChildElements.SelectMany(Family).Prepend(element);
}
