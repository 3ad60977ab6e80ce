using Corvanta.Stage;

namespace Corvanta.Pictures;

/// <summary>Where pictures come from and where they go.</summary>
static class Places
{
    public static string Media => Authoring("curriculum/media.csv");
    public static string Puzzles => ContentFolder.PathOf("CurriculumData/puzzlebackgrounds.json");
    public static string Drawings => Authoring("pictures/svg");
    public static string Ledger => Authoring("pictures/rendered.tsv");
    public static string Sheets => Authoring("out/pictures");

    public static string Drawing(string word) => Path.Combine(Drawings, word + ".svg");

    public static string Rendered(string name) => ContentFolder.PathOf($"CurriculumImages/{name}.webp");

    static string Authoring(string path) => Path.GetFullPath($"../authoring/{path}", ContentFolder.Root);
}
