namespace Corvanta.Core;

/// <summary>The classic half's tables, and the flags of its sign-up screens and tests.</summary>
public static partial class GameConstantsTrainer
{
    /// <summary>The scene of a world is called "World" and its entry.</summary>
    public static IReadOnlyList<string> COUNTRY_ORDER { get; } =
    [
        "AustraliaReef_OX",
        "AustraliaReef",
        "Canada",
        "BrazilAmazon",
        "Zeridodoz",
        "Brazil",
        "SouthAfrica",
        "Mexico",
        "UK",
        "UKLondonCity",
        "India",
        "Underground",
        "China",
        "IndiaKerala",
        "UndergroundCave",
        "Australia",
        "USACanyons",
        "USA",
        "CanadaVancouver",
        "Egypt",
        "MexicoMayan",
        "Moon",
        "SouthAfricaZulu",
        "BunnyIsland",
    ];

    /// <summary>Set by whichever probe or request ended last.</summary>
    public static ref bool IS_INTERNET_CONNECTION_AVAILABLE => ref Kept.Of(true);

    /// <summary>The parent's stars; 0 if none were given.</summary>
    public static ref int PLAYER_RATING => ref Kept.Of(0);

    /// <summary>The first level of each <see cref="PLAYER_DIFFICULTY"/>.</summary>
    public static ref string GRADE_LEVELS => ref Kept.Of("1,21,41");

    public static ref int PLAYER_DIFFICULTY => ref Kept.Of(0);
    public static ref bool SHOW_DIFFICULTY_LEVEL_SELECTION_SCREEN => ref Kept.Of(false);
    public static ref bool PROFILE_PIC_AVATAR => ref Kept.Of(false);
    public static ref string CURRENT_WORLD_NAME => ref Kept.Of("");
    public static ref int MAX_FACTOIDS => ref Kept.Of(20);
    public static ref string AD_ID => ref Kept.Of("");

    public static ref bool SHOW_LOADING_ANIMATION => ref Kept.Of(true);

    static State Kept => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
