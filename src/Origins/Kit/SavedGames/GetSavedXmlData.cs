using System.Xml.Linq;

namespace Corvanta.Zadarid;

/// <summary>
/// What is kept of one child in one game, beside its answers: whether it has seen the introduction, and its levels with
/// their stars. A file that cannot be read is set aside, and a value that makes no sense counts as the first one.
/// </summary>
public sealed class GetSavedXmlData
{
    public const int VOLUME_MUSIC = 1;
    public const int VOLUME_SFX = 2;
    public const int FUE_STATUS = 3;
    public const int CATEGORIES_DONE = 4;

    readonly string path;
    readonly XDocument xmlDoc;

    /// <param name="file">As in "GameSavedDataWormy.xml".</param>
    /// <param name="settings">What a new file holds beyond the four values above.</param>
    public GetSavedXmlData(string file, params IEnumerable<string> settings)
    {
        path = Path.Combine(DataSystemUtility.GetChildIDPath(), Constants.USER_SUBFOLDER_PROFILE, file);
        if (Files.Read(path, XDocument.Parse) is { } found)
        {
            xmlDoc = found;
            return;
        }
        xmlDoc = Begin(settings);
        Save();
    }

    /// <summary>From 0 to 3 for each level.</summary>
    public IReadOnlyList<int> star => Numbers("Stars");

    /// <summary>0 for a level that is still locked.</summary>
    public IReadOnlyList<int> lockArray => Numbers("Locks");

    public IReadOnlyList<int> isCompleted => Numbers("IsCompleted");

    /// <summary>The child has been shown how the game is played.</summary>
    public bool GetFueStatus() => Number(getString(FUE_STATUS)) > 0;

    /// <summary>For games that sort things: which of their boxes were filled.</summary>
    public string GetCategoryDoneString() => getString(CATEGORIES_DONE);

    public string getString(int index) => Values("settings").ElementAtOrDefault(index)?.Value ?? "";

    public void SetString(string value, int index) => Set("settings", value, index);

    /// <summary>For the level that is being played.</summary>
    public void UpdateStar(int stars) => Set("Stars", $"{stars}", Constants.CURRENT_LEVEL - 1);

    /// <summary>The level that is being played is completed, and opens the next.</summary>
    public void UpdateLock()
    {
        Set("IsCompleted", "1", Constants.CURRENT_LEVEL - 1);
        if (Constants.CURRENT_LEVEL < Constants.MAX_NO_OF_LEVEL)
            Set("Locks", "1", Constants.CURRENT_LEVEL);
    }

    static XDocument Begin(IEnumerable<string> further)
    {
        return new(
            new XElement(
                "GameSavedData",
                List("settings", ["0", "1", "1", "0", "", .. further]),
                List("Stars", Enumerable.Repeat("0", Constants.MAX_NO_OF_LEVEL)),
                List("Locks", Enumerable.Repeat("0", Constants.MAX_NO_OF_LEVEL - 1).Prepend("1")),
                List("IsCompleted", Enumerable.Repeat("0", Constants.MAX_NO_OF_LEVEL))
            )
        );

        static XElement List(string name, IEnumerable<string> values) =>
            new(name, values.Select(value => new XElement("value", value)));
    }

    static int Number(string text) => int.TryParse(text, out var number) ? number : 0;

    IReadOnlyList<int> Numbers(string list) => [.. Values(list).Select(value => Number(value.Value))];

    List<XElement> Values(string list) => [.. xmlDoc.Descendants(list).Take(1).Elements()];

    // A list that is too short, or missing, grows.
    void Set(string list, string value, int index)
    {
        var home = xmlDoc.Descendants(list).FirstOrDefault();
        if (home == null)
            xmlDoc.Root!.Add(home = new XElement(list));
        while (home.Elements().Count() <= index)
            home.Add(new XElement("value", ""));
        home.Elements().ElementAt(index).Value = value;
        Save();
    }

    void Save() => Files.Save(path, $"{xmlDoc}").Forget();
}
