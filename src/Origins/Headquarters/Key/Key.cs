namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>The key, as far as a child has earned it. Without any bits it is only its star and its shaft.</summary>
public sealed class Key(KeyBitLevelInfo info) : Component
{
    readonly List<KeySection> sections = [];

    public static Asset[] Needs => [KeyParts.Sheet];

    public KeyBitLevelInfo Info => info;

    public IReadOnlyList<KeySection> KeySections => sections;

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

    /// <summary>The newest bit of a level that the key has, with its section.</summary>
    public (KeySection Section, KeyBit Bit) NewestOf(int level)
    {
        var (section, bit) = info.GetSectionAndBitNumberForCurrentLevel(level);
        return (sections[section - 1], sections[section - 1].KeyBits[bit - 1]);
    }

    protected override void OnCreated()
    {
        Object.Put("Stem", new SpriteRenderer(KeyParts.Stem));
        foreach (var (index, count) in info.BitCountPerSection.Index())
            sections.Add(
                Object.Put($"Section{index + 1}", new KeySection(index + 1, count), KeyParts.PlaceOfSection(index + 1))
            );
    }
}
