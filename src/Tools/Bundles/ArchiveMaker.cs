/*
 * Lets someone type a source and a target folder and packs archives from the one into the other.
 * Cast lays out the card, and its button starts the Pack routine, which hands both trimmed paths
 * to ZipMakerForCurriculum.CreateZips. The status label tells how far it has come, and shows the
 * error's own message if packing fails.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>For the content team: packs the media of new words as the classic half downloads them.</summary>
[Scene(nameof(ZipMakerForCurriculum))]
[NeedsStartedGame]
public sealed class ArchiveMaker : Storyboard
{
    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    protected override void Cast()
    {
        Put("Backdrop", new Canvas()).Put("Paper", Panel.Whole(), new Image { Colour = Colour.Teal });
        var card = NoticeCard.Blank(Put("Archives"), "Archives of words", height: 900).Card;
        var from = card.PutField("Folder with the media, by accent", new(0, 170), width: 900).Input;
        var to = card.PutField("Content folder of the host", new(0, -30), width: 900).Input;
        var status = card.PutLabel("", new(0, -170), 34, width: 900);
        card.PutTextButton("Pack", new(0, -310), width: 520).Clicked.Add(() => StartRoutine(Pack()));
        Object.Add(Cue.End());

        Story Pack()
        {
            status.Text = "At work…";
            // CreateZips holds up the frame until it is done, so the label needs these frames to
            // be drawn first.
            yield return Wait.Frame;
            yield return Wait.Frame;
            try
            {
                ZipMakerForCurriculum.CreateZips(from.Text.Trim(), to.Text.Trim());
                status.Text = "Done.";
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
            {
                status.Text = error.Message;
            }
        }
    }
}
