namespace Corvanta.ArtApp;

/// <summary>The eleven ways of making pictures. Their names and numbers go into a child's records.</summary>
public enum TECHNIQUES
{
    AUS_DOT = 1,
    BRAZIL_SHAPES = 3,
    CANADA_TISSUE = 5,
    INDIA_MANDALA = 7,
    MEXICO_SKULL = 9,
    UK_FOUND_OBJECT = 12,
    UND_MUD = 13,
    USA_GRAFFITI = 15,
    SA_BEADS = 17,
    CHINA_UMBRELLA = 19,
    EGYPT_PAPYRUS = 20,
}

/// <summary>What a country teaches: one technique, with five pictures.</summary>
/// <param name="Name">Of its room, and of the folder that keeps its pictures.</param>
/// <param name="World">As the worlds' menu calls the country.</param>
/// <param name="Lines">What the names of its spoken lines begin with.</param>
public sealed record Course(TECHNIQUES Technique, string Name, string World, string Lines, Sketches Sketches)
{
    public static IReadOnlyList<Course> All { get; } =
    [
        new(TECHNIQUES.AUS_DOT, "AUS_Dot", "Australia", "Aus", DotSketches.All),
        new(TECHNIQUES.BRAZIL_SHAPES, "Brazil_Shapes", "Brazil", "Bra", ShapeSketches.All),
        new(TECHNIQUES.CANADA_TISSUE, "Canada_Tissue", "Canada", "Can", TissueSketches.All),
        new(TECHNIQUES.INDIA_MANDALA, "India_Mandala", "India", "Ind", PowderSketches.All),
        new(TECHNIQUES.MEXICO_SKULL, "Mexico_Skull", "Mexico", "Mex", SkullSketches.All),
        new(TECHNIQUES.UK_FOUND_OBJECT, "UK_Found", "UK", "UK", FoundSketches.All),
        new(TECHNIQUES.UND_MUD, "UND_Mud", "Underground", "Und", MudSketches.All),
        new(TECHNIQUES.USA_GRAFFITI, "USA_Graffiti", "USA", "USA", WallSketches.All),
        new(TECHNIQUES.SA_BEADS, "SA_Dolls", "SouthAfrica", "SA", DollSketches.All),
        new(TECHNIQUES.CHINA_UMBRELLA, "China_Umbrella", "China", "China", UmbrellaSketches.All),
        new(TECHNIQUES.EGYPT_PAPYRUS, "Egypt_Papyrus", "Egypt", "Egy", PapyrusSketches.All),
    ];

    /// <summary>Of the country that the child has chosen. A country without one leads to the wall, where anything goes.</summary>
    public static Course Chosen =>
        All.FirstOrDefault(course => course.World == GameConstantsTrainer.CURRENT_WORLD_NAME)
        ?? Of(TECHNIQUES.USA_GRAFFITI);

    /// <summary>The picture of it that is being made, from 1 to 5.</summary>
    public static int Activity
    {
        get => Math.Clamp(Settings.GetInt("Activity", 1), 1, Sketches.Count);
        set => Settings.SetInt("Activity", value);
    }

    public string Easels => $"_ActivityScreen_{Name}";

    public static Course Of(TECHNIQUES technique) => All.First(course => course.Technique == technique);

    /// <summary>By the name of its room or of the screen with its easels.</summary>
    public static Course? Find(string scene) =>
        All.FirstOrDefault(course => scene == course.Name || scene == course.Easels);
}
