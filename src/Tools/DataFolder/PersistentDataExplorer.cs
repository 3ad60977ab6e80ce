/*
 * Shows the data folder as a tree, opens files as text and sends files or zipped folders to a chat
 * webhook. Cast lays out the tree, the page, the choice of reader and the hidden name dialogue,
 * then GenerateDirectory and the rows build the tree together. Clicks on rows come back here, to
 * ViewFileContent or UploadZipAsync. Each method that takes a path first calls Demand, which
 * throws if the path leads out of the folder; a new one has to do the same.
 */
using Corvanta.Look.Widgets;
using Corvanta.Tools;
using Mirolune.DiscordUtilities.Runtime.Impl;

namespace Corvanta;

/// <summary>
/// The game's data folder as a tree. A tester can read each file and send it, or a whole folder packed, to the makers'
/// chat. Nothing outside the folder can be reached from here.
/// </summary>
[Scene("PersistentData"), NeedsStartedGame]
public sealed partial class PersistentDataExplorer : Storyboard
{
    public const string UPLOAD_USER = "PDE_UPLOAD_USER";

    const int MostLetters = 20_000;

    readonly Canvas canvas = new();
    /// <summary>
    /// Tags are off, so that markup inside a file is shown as it is written and not acted upon.
    /// </summary>
    readonly TextRenderer ViewFileText = new("", 30)
    {
        Align = Align.Left,
        Level = Level.Top,
        HasTags = false,
        Face = Typeface.Regular,
    };
    ScrollView tree = null!;
    ScrollView ViewFilePanel = null!;
    DropDown SendToDropdown = null!;
    TextField UserInputField = null!;
    StageObject UserDialogue = null!;

    protected override IEnumerable<Asset> Needs => [QAPaper.Sheet, Widget.Kit];

    static string Uploader => Settings.GetText(UPLOAD_USER);

    public void ViewFileContent(string path)
    {
        Demand(path);
        var text = Files.ReadText(path) ?? "";
        // A file of 25,000 letters shows its first 20,000 and an ellipsis.
        ViewFileText.Text = text.Length > MostLetters ? text[..MostLetters] + "…" : text;
        // The height is known once the text is set, so this must come after it. The 40 makes room
        // for the borders of 20 above and below that Cast gives the text.
        ViewFilePanel.Content.Size = ViewFilePanel.Panel().Size with { Y = ViewFileText.Height + 40 };
        // Without this a new file would open as far down as the last one was scrolled.
        ViewFilePanel.Position = default;
    }

    /// <summary>Folders first. Links are left out, because they may lead anywhere.</summary>
    public void GenerateDirectory(string path, StageObject parent, float width)
    {
        Demand(path);
        // The filter runs before a row is made, so a linked folder is never entered and cannot
        // draw the recursion into a circle.
        foreach (var folder in Directory.GetDirectories(path).Order(StringComparer.Ordinal).Where(IsInside))
            PDERow.PutOn(parent, new PDEFolder(this), width).Initialize(folder);
        foreach (var file in Files.List(path).Where(IsInside))
            PDERow.PutOn(parent, new PDEFile(this), width).Initialize(file);
    }

    /// <summary>A file as it is, but for the family's secrets; a folder packed.</summary>
    /// <exception cref="HttpRequestException">It was not taken.</exception>
    /// <exception cref="FileNotFoundException">The folder is empty.</exception>
    public async Task UploadZipAsync(string path)
    {
        Demand(path);
        await UploadUserAvailable();
        // A folder's files are gathered from all levels below it, passing over links. If the
        // zipper returns null there was nothing to pack, and that becomes an exception which the
        // row can report. A single file that gives no bytes counts as empty.
        var bytes = Directory.Exists(path)
            ? await Zipper.Zip(Directory.EnumerateFiles(path, "*", everythingBelow))
                ?? throw new FileNotFoundException("There is nothing in it.")
            : new Blotter().Clean(Files.ReadBytes(path) ?? []);
        // The dropdown was filled from the Keys of the same collection, so the index fits only
        // while both are listed in the same order. Without a reader the message goes out with no
        // mention.
        var reader = GameSettings.Current.ChatUsers.Values.ToList().IndexBounded(SendToDropdown.Index);
        await Discord.SendFile(
            GameSettings.Current.ChatWebhook,
            bytes,
            Path.GetFileName(path) + (Directory.Exists(path) ? ".zip" : ""),
            (reader == null ? "" : $"<@{reader}> ") + $"Sent from {Uploader}.",
            Uploader,
            format: false
        );
    }

    /// <summary>Asks for the tester's name, once for ever.</summary>
    public async Task UploadUserAvailable()
    {
        UserDialogue.IsOn = Uploader == "";
        // RegisterUser ends this wait by storing a name. Uploads begun in the meantime wait here
        // too, and go on with that same name.
        while (Uploader == "")
            await Wait.RealSeconds(.025f);
    }

    public void RegisterUser()
    {
        Settings.SetText(UPLOAD_USER, UserInputField.Text);
        UserDialogue.IsOn = false;
    }

    protected override void Cast()
    {
        Put("Desk", new SpriteRenderer(QAPaper.Desk), Screen.Spot(0, 0));
        Put("Files", canvas);
        tree = canvas.Put("Tree", new Panel(920, 1110), new ScrollView(), Canvas.Spot(504, 600));
        tree.Content.Object.Add(
            new Column
            {
                Hugs = true,
                Gravity = new(0, 1),
                Padding = new Borders(20),
            }
        );
        ViewFilePanel = canvas.Put("Page", new Panel(QAPaper.PageWidth, 930), new ScrollView(), QAPaper.Page);
        ViewFilePanel.Content.Put("Text", Panel.Whole(new Borders(36, 20, 20, 20)), ViewFileText);
        var readers = GameSettings.Current.ChatUsers.Keys.ToList();
        var nobody = readers is [] ? "For nobody in particular" : null;
        SendToDropdown = canvas.PutDropDown("", readers, Canvas.Spot(1440, 1090), 800, nobody);
        PutDialogue();
        // With no data folder yet, the tree stays empty instead of failing. The 880 is the panel's
        // 920 less the padding of 20 on both sides.
        if (Directory.Exists(Folders.Data))
            GenerateDirectory(Folders.Data, tree.Content.Object, 880);
        Object.Add(Cue.End());
    }

    void PutDialogue()
    {
        var paper = canvas.Put("Who", new Panel(900, 460), new Image { Colour = Colour.Marigold });
        UserInputField = paper.PutField("Who is sending this?", new(0, 60), 700).Input;
        paper.PutTextButton("OK", new(0, -130)).Clicked.Add(RegisterUser);
        (UserDialogue = paper.Object).IsOn = false;
    }
}
