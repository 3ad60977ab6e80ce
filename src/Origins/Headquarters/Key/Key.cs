namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>The key, as far as a child has earned it. Pale paper stands where a bit is still to come.</summary>
public sealed class Key(KeyBitLevelInfo info) : Component
{
    readonly List<KeySection> sections = [];
    readonly List<StageObject> blanks = [];
    StageObject? growing;

    public static Asset[] Needs => [KeyParts.Sheet];

    public KeyBitLevelInfo Info => info;

    public IReadOnlyList<KeySection> KeySections => sections;

    /// <summary>The pale paper of every bit, from the first to the last.</summary>
    public IReadOnlyList<StageObject> Blanks => blanks;

    /// <summary>The bits of this level, and gold where a section is full.</summary>
    public void Show(int level)
    {
        foreach (var section in sections)
        {
            section.ShowBits(level);
            section.ShowGoldenKey(level >= section.KeyBitCount);
            level -= section.KeyBitCount;
        }
    }

    /// <summary>The bit that comes next fills with zore as the child plays.</summary>
    /// <param name="share">From 0 to 1.</param>
    public void ShowGrowing(int level, float share)
    {
        growing?.Destroy();
        growing = null;
        if (share <= 0 || level >= info.TotalBitCount)
            return;
        var (section, bit) = info.GetSectionAndBitNumberForNextLevel(level);
        var (half, height) = (KeyBit.Width / 2, 0.74f);
        var filled = new SortingGroup { Clip = new Box(new(-half, -height / 2), new(half, (share - 0.5f) * height)) };
        growing = Object.Put("Growing", filled, KeyParts.PlaceOfBit(section, bit)).Object;
        growing.Put("Zore", new SpriteRenderer(KeyBitSpriteSet.OfBit(section, bit).Body));
    }

    /// <summary>The newest bit of a level that the key has, with its section.</summary>
    public (KeySection Section, KeyBit Bit) NewestOf(int level)
    {
        var (section, bit) = info.GetSectionAndBitNumberForCurrentLevel(level);
        return (sections[section - 1], sections[section - 1].KeyBits[bit - 1]);
    }

    protected override void OnCreated()
    {
        foreach (var (index, count) in info.BitCountPerSection.Index())
            for (var bit = 1; bit <= count; bit++)
                blanks.Add(
                    Object.Put("Blank", new SpriteRenderer(KeyParts.Blank), KeyParts.PlaceOfBit(index + 1, bit)).Object
                );
        Object.Put("Stem", new SpriteRenderer(KeyParts.Stem));
        foreach (var (index, count) in info.BitCountPerSection.Index())
            sections.Add(
                Object.Put($"Section{index + 1}", new KeySection(index + 1, count), KeyParts.PlaceOfSection(index + 1))
            );
    }
}
