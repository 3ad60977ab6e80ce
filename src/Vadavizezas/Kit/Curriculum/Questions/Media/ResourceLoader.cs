using Corvanta.Bundles;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// Finds sounds and pictures by name, in the first of some families that has them. It opens no file (see
/// <see cref="QuestionMedia"/>), so after <see cref="WaitForResources"/> it answers at once.
/// </summary>
public sealed class ResourceLoader
{
    const string AudioPath = "Curriculum";
    const string SpritePath = "CurriculumImages";

    readonly Task loading;
    CurriculumAddressDB? index;

    public ResourceLoader() => loading = LoadIndex();

    CurriculumAddressDB Index =>
        index ?? throw new InvalidOperationException("The index of the curriculum's sounds and pictures is not there.");

    public static Sprite GetSprite(Texture texture) => Sprite.Of(texture);

    /// <summary>Ends when the index has arrived, or has failed to.</summary>
    public Task WaitForResources() => loading;

    public SoundClip? LoadAudio(string accent, string fileName, params Mappings.Audio[] mappings) =>
        ClipAt(mappings.Select(family => $"{AudioPath}{accent}/{Mappings.FolderOf(family)}/{fileName}"));

    /// <summary>One entry for each name, and for each piece of a name such as "4,5,6"; none where there is no clip.</summary>
    public List<SoundClip> LoadAudio(string accent, IEnumerable<string> names, params Mappings.Audio[] mappings) =>
        [.. names.SelectMany(name => name.Split(',')).Select(name => LoadAudio(accent, name, mappings)!)];

    public SoundClip? LoadAudioGroup(string group, string unit, params Mappings.Audio[] mappings) =>
        ClipAt(mappings.Select(family => $"{AudioPath}/{Mappings.FolderOf(family)}/{group}/{unit}"));

    /// <summary>All clips in the unit's own folder.</summary>
    public List<SoundClip> LoadFullAudioGroup(string group, string unit, params Mappings.Audio[] mappings) =>
        [.. mappings.SelectMany(family => ClipsBelow($"{AudioPath}{Mappings.FolderOf(family)}/{group}/{unit}"))];

    /// <summary>Different noises, by chance; fewer if there are not so many.</summary>
    public List<SoundClip> LoadSounds(int howMany, string skill, string gameName, string theme)
    {
        var folder = skill switch
        {
            "Melody Matching - Same Voice" => $"Melody Matching/Same Voice/{theme}",
            "Voice Matching - Same Melody" => $"Voice Matching/Same Melody/{theme}",
            _ => $"{skill}/{gameName}",
        };
        return [.. ClipsBelow($"{AudioPath}Sound/{folder}").InRandomOrder().Distinct().Take(howMany)];
    }

    public Sprite? LoadSprite(string unit, params Mappings.Images[] mappings) =>
        SpriteIn(mappings.Select(Mappings.FolderOf), unit);

    /// <summary>None unless every unit has its picture.</summary>
    public List<Sprite>? LoadSprites(List<string> units, params Mappings.Images[] mappings)
    {
        var found = units.Select(unit => LoadSprite(unit, mappings)).OfType<Sprite>().ToList();
        return found.Count == units.Count ? found : null;
    }

    /// <summary>Of those names that have one.</summary>
    public List<Sprite> LoadSpritesByFolder(string folder, List<string> names) =>
        [.. names.Select(name => SpriteIn([folder], name)).OfType<Sprite>()];

    async Task LoadIndex()
    {
        CurriculumAddressDB? read = null;
        await Resources.Load<CurriculumAddressDB>(nameof(CurriculumAddressDB), arrived => read = arrived);
        await Workers.Run(() => read?.ByPath());
        index = read;
    }

    IEnumerable<SoundClip> ClipsBelow(string folder) => Index.Below(folder).Select(address => SoundClip.At(address));

    SoundClip? ClipAt(IEnumerable<string> paths) => FirstOf(paths) is { } address ? SoundClip.At(address) : null;

    Sprite? SpriteIn(IEnumerable<string> folders, string name) =>
        FirstOf(folders.Select(folder => $"{SpritePath}/{folder}/{name}")) is { } address
            ? QuestionMedia.PictureAt(address)
            : null;

    string? FirstOf(IEnumerable<string> paths) =>
        paths.Select(path => Index.CurriculumExists(path).address).FirstOrDefault(address => address != null);
}
