/*
 * Builds the rows of the file tree, each with a name to click and an upload link. PutOn gives a
 * row its width and puts it on the stage, then the caller runs Initialize with the path; both must
 * happen in that order, since the layout is reckoned from the width. For a folder, Initialize
 * calls back into the explorer's GenerateDirectory, which makes the rows inside, so the whole tree
 * is built in one recursive run.
 */
using Corvanta.Look.Widgets;

namespace Corvanta;

/// <summary>A line of the explorer: a name to click, and a way to send what it names.</summary>
public abstract class PDERow(PersistentDataExplorer explorer) : Component
{
    const float Height = 68;

    TextRenderer UploadButtonText = null!;

    protected PersistentDataExplorer Explorer => explorer;

    protected string _directory { get; private set; } = "";

    protected float Width { get; private set; }

    public static T PutOn<T>(StageObject parent, T row, float width)
        where T : PDERow
    {
        row.Width = width;
        return parent.Put("Row", new Panel(width, Height), new Column { Hugs = true }).Object.Add(row);
    }

    public virtual void Initialize(string path)
    {
        Object.Name = Path.GetFileName(_directory = path);
        var line = Object.Put("Line", new Panel(Width, Height));
        var name = line.PutLink(Object.Name);
        // Offsets count from the row's middle, so this brings the link to the left edge. In a row
        // of 880, a link 200 wide gets (200 - 880) / 2 = -340 and thus begins at -440.
        name.Panel().Offset = new((name.Panel().Size.X - Width) / 2, 0);
        name.Clicked.Add(OnNameClicked);
        var upload = line.PutLink("Upload", new(Width / 2 - 110, 0));
        upload.Clicked.Add(() => Upload().Forget(this));
        UploadButtonText = upload.Face!.Need<TextRenderer>();
    }

    protected abstract void OnNameClicked();

    protected async Task Upload()
    {
        // This also stays up while the explorer waits for the tester to give a name.
        UploadButtonText.Text = "Uploading...";
        try
        {
            await explorer.UploadZipAsync(_directory);
            UploadButtonText.Text = "Uploaded!";
        }
        catch (Exception refusal) when (refusal is HttpRequestException || Files.IsDiskTrouble(refusal))
        {
            // Failures of the request or the disk end here, and the link can be clicked again. Any
            // other exception goes on to the caller.
            UploadButtonText.Text = "Not sent";
            Log.Warning($"{Object.Name} was not sent. {refusal.Message}");
        }
    }
}

/// <summary>A file, which a click shows.</summary>
public sealed class PDEFile(PersistentDataExplorer explorer) : PDERow(explorer)
{
    public void ViewFileContent() => Explorer.ViewFileContent(_directory);

    public Task UploadFileContent() => Upload();

    protected override void OnNameClicked() => ViewFileContent();
}

/// <summary>A folder with all that is in it, which a click folds away.</summary>
public sealed class PDEFolder(PersistentDataExplorer explorer) : PDERow(explorer)
{
    const float Indent = 40;
    const float Gap = 5;

    StageObject RootFilesAndFolders = null!;

    public override void Initialize(string path)
    {
        base.Initialize(path);
        var column = new Column(Gap) { Hugs = true, Padding = new Borders(Indent, Gap, 0, Gap) };
        RootFilesAndFolders = Object.Put("Inside", new Panel(Width, 0), column).Object;
        // Each level is 40 narrower, to make up for the indent: 880, 840, 800. That keeps the
        // upload links in one column.
        Explorer.GenerateDirectory(path, RootFilesAndFolders, Width - Indent);
    }

    /// <summary>
    /// Folding hides the rows but keeps them, so files made since the tree was built do not appear
    /// on unfolding.
    /// </summary>
    public void OnFolderToggle() => RootFilesAndFolders.IsOn = !RootFilesAndFolders.IsOn;

    public Task UploadFolderContent() => Upload();

    protected override void OnNameClicked() => OnFolderToggle();
}
