using System.IO.Compression;
using System.Text.Json.Nodes;

namespace Corvanta.Core;

/// <summary>
/// Packs pictures and recordings of the words of five grades at a time, as <see cref="SyncingZipLevelResources"/> wants
/// them. It is for words whose media do not come with the game.
/// </summary>
public static class ZipMakerForCurriculum
{
    public const int GradesOfAnArchive = 5;
    const int QuestionsOfAGrade = 6;

    /// <summary>Where the content host has the archive that goes on after a grade.</summary>
    /// <param name="accent">"US", "GB" or "AU".</param>
    public static string FolderOf(string accent, int grade) =>
        $"Versions/Version1/{accent}/Levels/Level{grade + 1}-{grade + GradesOfAnArchive}/";

    /// <param name="from">Holds for each accent the folders "Images", "Phonemes", "Sentences" and "Sounds".</param>
    /// <param name="to">The content folder of a host.</param>
    public static void CreateZips(string from, string to)
    {
        foreach (var accent in (string[])["AU", "GB", "US"])
        {
            var words = GameTables
                .Read($"Words_{accent}")
                .OfType<JsonObject>()
                .ToDictionary(word => word.Text("WordID"));
            var blocks = GameTables.Read("WrittenToSemantics_V3").Chunk(GradesOfAnArchive * QuestionsOfAGrade);
            foreach (var (block, questions) in blocks.Index())
            {
                var folder = Path.Combine(to, FolderOf(accent, block * GradesOfAnArchive));
                Directory.CreateDirectory(folder);
                using var archive = new ZipArchive(
                    File.Create(Path.Combine(folder, "ResourceDirectory.zip")),
                    ZipArchiveMode.Create
                );
                var files = questions
                    .OfType<JsonObject>()
                    .SelectMany(question => FilesOf(words[question.Text("WordId1")]))
                    .Distinct()
                    .Where(file => File.Exists(Path.Combine(from, accent, file)));
                foreach (var file in files)
                    archive.CreateEntryFromFile(Path.Combine(from, accent, file), file);
            }
        }
    }

    static IEnumerable<string> FilesOf(JsonObject word) =>
        [
            $"Images/{word.Text("Image")}{Constants.IMAGE_FORMAT}",
            $"Images/{word.Text("ADWord")}{Constants.IMAGE_FORMAT}",
            $"Sounds/{word.Text("Sound")}.ogg",
            $"Sounds/{word.Text("ADWord")}.ogg",
            .. word.Text("Phoneme").Split('|').Select(phoneme => $"Phonemes/{phoneme}.ogg"),
            // Only what stands around the word is a recording.
            .. word.Text("ChallengeSentence")
                .Split('|', '~')
                .Select(run => $"Sentences/{run.Trim().ToLowerInvariant().Replace(' ', '-')}.ogg"),
        ];
}
