/*
 * Lays out a card of drop-downs and buttons, and hands the drop-downs to an
 * OEQACheckpointSelectController that carries out the choices. Play asks that controller which of
 * two ways to go, while the other buttons call its static methods. LateUpdate keeps the title at
 * the saved checkpoint.
 */
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The testers' way to any checkpoint. Its title says where the child stands.</summary>
[Scene("OpeningExperienceCheckpoints"), NeedsEntry]
public sealed class CheckpointSelect : Storyboard
{
    NoticeCard card = null!;

    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    protected override void Cast()
    {
        Put("Backdrop", new Canvas()).Put("Paper", Panel.Whole(), new Image { Colour = Colour.Teal });
        card = NoticeCard.Blank(Put("Checkpoints"), "", height: 820);
        // Empty until the controller fills it on its first frame.
        var checkpoints = card.Card.PutDropDown("Checkpoint", [], new(0, 120), width: 900);
        // The controller goes by this order: 0 plays the chosen checkpoint, 1 resets the save
        // first, 2 keeps it.
        string[] ways = ["To the checkpoint", "From the start", "Where it was left"];
        var way = card.Card.PutDropDown("Play", ways, new(-170, -70), width: 560);
        var level = card.Card.PutDropDown("Level", ["1", "2", "3"], new(310, -70), width: 280);
        var desk = Object.Add(new OEQACheckpointSelectController(checkpoints, way, level));
        PutButton("Play", -300, Colour.Coral, Play);
        PutButton("Reset", 0, Colour.Plum, OEQACheckpointSelectController.ResetSaveData);
        PutButton("Past it all", 300, Colour.Plum, OEQACheckpointSelectController.DisableOpeningExperience);
        Object.Add(Cue.End());

        void Play()
        {
            if (desk.ShouldPlayOpeningExperience())
                desk.PlayOpeningExperience(level.Index);
            else
                desk.Play();
        }
    }

    protected override void LateUpdate()
    {
        // Read anew each frame, because the buttons change the save without telling the card.
        var number = OECheckpointController.Instance.GetSavedCheckpoint();
        card.Heading.Text = $"{number}  {(OpeningExperienceEventType)number}";
    }

    void PutButton(string text, float x, string colour, Action act) =>
        card.Card.PutTextButton(text, new(x, -250), colour, width: 280).Clicked.Add(act);
}
