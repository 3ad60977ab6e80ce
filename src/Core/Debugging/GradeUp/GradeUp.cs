using System.Text.Json.Nodes;

namespace Corvanta.Core;

/// <summary>The saved classic games of one child, to be marked as done or not. All else in their files stays as it is.</summary>
sealed class GradeUp(string userId, string childId)
{
    const string Prefix = "Game";
    const int MostGrades = 1000;

    /// <summary>Their names, without "Game" in front.</summary>
    public string[] Games =>
        [
            .. Files
                .List(Folder, $"{Prefix}*.json")
                .Select(file => Path.GetFileNameWithoutExtension(file)[Prefix.Length..]),
        ];

    string Folder => Folders.Inside(Folders.Data, userId, childId);

    /// <summary>A game of the subject "STEM" counts its grades by itself, and is marked at the one it is in.</summary>
    public void Mark(string game, bool done, int grade, GamesDataContainer catalogue)
    {
        var file = Path.Combine(Folder, $"{Prefix}{game}.json");
        if (
            catalogue.Games.Find(entry => entry.Name == Prefix + game) is not { } listed
            || Files.Read(file, GeneralJson.Read<JsonObject>) is not { } record
        )
            return;
        if (listed.Subject == "STEM")
            grade = (int?)record["CurrentGrade"] ?? 0;
        if (grade is < 1 or > MostGrades)
            return;
        var grades = (record["GradeList"] ??= new JsonArray()).AsArray();
        while (grades.Count < grade)
            grades.Add(new JsonObject { ["Completed"] = 0, ["Started"] = 0 });
        foreach (var mark in (string[])["Completed", "Started"])
            grades[grade - 1]![mark] = done ? 1 : 0;
        Files.Save(file, record.ToJsonString()).Forget();
    }
}
