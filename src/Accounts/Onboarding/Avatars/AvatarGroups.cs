namespace Corvanta.Accounts;

/// <summary>In which fours the avatars are offered.</summary>
public static class AvatarGroups
{
    public const int Size = 4;

    const int NoPriority = -1;

    /// <summary>Those with a priority come first; then one of each colour at a time, as unlike as can be.</summary>
    public static List<AvatarData[]> Of(IReadOnlyList<AvatarData> avatars)
    {
        var hasPriority = avatars
            .OrderBy(each => each.BackgroundColor)
            .ToLookup(each => each.ScreenPriority != NoPriority);
        var groups = hasPriority[true].OrderByDescending(each => each.ScreenPriority).Chunk(Size).ToList();
        var colours = hasPriority[false].GroupBy(each => each.BackgroundColor, (_, same) => same.ToList()).ToList();
        while (colours.Count > 0)
            groups.Add(TakeOneOfEach(colours));
        return groups;
    }

    static AvatarData[] TakeOneOfEach(List<List<AvatarData>> colours)
    {
        var group = new List<AvatarData>();
        foreach (var colour in colours)
        {
            group.Add(colour.Find(avatar => group.TrueForAll(other => other.Species != avatar.Species)) ?? colour[0]);
            colour.Remove(group[^1]);
        }
        colours.RemoveAll(colour => colour.Count == 0);
        return [.. group];
    }
}
