namespace Corvanta.Accounts;

/// <summary>A letter of the back end inside the game, which has nobody to carry it.</summary>
/// <param name="Family">The id of the parent whose family it concerns.</param>
/// <param name="Kind">As the back end names it in the name of its file.</param>
/// <param name="Page">The file with what the letter brings along to be printed; none if there is nothing.</param>
sealed record Letter(string To, string Family, string? Kind, string Subject, string Text, string? Page)
{
    const string Attachment = "Attachment";

    const string PasswordLine = "Password: ";

    /// <summary>None in most letters.</summary>
    public string? Password =>
        Text.Split('\n').FirstOrDefault(line => line.StartsWith(PasswordLine))?[PasswordLine.Length..].Trim();

    /// <summary>The parent is to copy it and send it on.</summary>
    public bool IsToAFriend => Kind == "invitation";

    static string Folder => GameSettings.Current.LetterFolder;

    /// <summary>Otherwise letters come by e-mail.</summary>
    public static bool IsReadHere => GameSettings.Current.IsServerInside;

    /// <summary>The words for that, where a named server has others.</summary>
    public static string Here(string name) => IsReadHere ? $"{name}, here" : name;

    /// <summary>
    /// Those of the family that is logged in, also from before it had this address. While nobody is, only new passwords for
    /// this address, which other families may know. The latest comes first. Of the certificates, of which a child can earn one
    /// a day, only its latest is among them: the older ones follow at the end, and bury no learning plan.
    /// </summary>
    public static List<Letter> Of(string address)
    {
        var family = Household.Service.UserData.UserId;
        var all = Files.List(Folder, "*.txt").Reverse().Select(Read).OfType<Letter>().Where(IsTheirs).ToList();
        var news = all.DistinctBy(letter => letter.Kind == "certificate" ? letter.Subject : (object)letter).ToList();
        return [.. news, .. all.Except(news)];

        bool IsTheirs(Letter letter) =>
            family != ""
                ? letter.Family == family
                : letter.Password != null && letter.To.Equals(address, StringComparison.OrdinalIgnoreCase);
    }

    // None if it has gone meanwhile.
    static Letter? Read(string file)
    {
        if (Files.ReadText(file)?.ReplaceLineEndings("\n").Split("\n\n", 2) is not [var heading, var text])
            return null;
        var lines = heading
            .Split('\n')
            .Select(line => line.Split(": ", 2))
            .Where(line => line.Length == 2)
            .DistinctBy(line => line[0])
            .ToDictionary(line => line[0], line => line[1]);
        var page = lines.GetValueOrDefault(Attachment);
        return new(
            lines.GetValueOrDefault(nameof(To), ""),
            lines.GetValueOrDefault(nameof(Family), ""),
            Path.GetFileName(file).Split('-').ElementAtOrDefault(2),
            lines.GetValueOrDefault(nameof(Subject), ""),
            text.Trim(),
            page == null ? null : Path.Combine(Folder, Path.GetFileName(page))
        );
    }
}
