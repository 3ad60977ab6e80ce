/*
 * Reads the download system anew each frame and needs no events. While there is no handle, both
 * images are off, the fill is 0 and the text is empty. With one, the fill follows its fraction and
 * GetLabel shortens the current label.
 */
namespace Corvanta.Bundles;

/// <summary>A small badge that shows, during a download, how far it is and a short code of its label.</summary>
public sealed class DownloadIndicator(Image imageFill, Image imageBG, TextRenderer text) : Component
{
    /// <summary>
    /// Labels are matched by the exact names of the LABEL members, so renaming a member changes
    /// which label matches; any other label, null too, gives "err".
    /// </summary>
    public static string GetLabel() =>
        DownloadSystem.BundleLabel switch
        {
            nameof(LABEL.StageA) => "A",
            nameof(LABEL.StageB) => "B",
            nameof(LABEL.StageC) => "C",
            nameof(LABEL.StageD) => "D",
            nameof(LABEL.StageE) => "E",
            nameof(LABEL.StageF) => "F",
            nameof(LABEL.StageG) => "G",
            nameof(LABEL.PlatformVadavizezas) => "P",
            nameof(LABEL.PlatformVadavizezasOE) => "OE",
            nameof(LABEL.Bucket1) => "B1",
            nameof(LABEL.Bucket2) => "B2",
            nameof(LABEL.Bucket3) => "B3",
            nameof(LABEL.CurriculumJson) => "CJ",
            nameof(LABEL.CurriculumAUS) => "AUS",
            nameof(LABEL.CurriculumUS) => "US",
            nameof(LABEL.CurriculumUK) => "UK",
            nameof(LABEL.CurriculumImages) => "CI",
            nameof(LABEL.CurriculumSounds) => "CS",
            _ => "err",
        };

    protected override void Update()
    {
        var download = DownloadSystem.Handle;
        imageFill.Object.IsOn = imageBG.Object.IsOn = download != null;
        imageFill.Amount = download?.Fraction ?? 0;
        text.Text = download == null ? "" : GetLabel();
    }
}
