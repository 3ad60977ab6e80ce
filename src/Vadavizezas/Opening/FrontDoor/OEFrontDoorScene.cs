using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>A new child's first minutes: the song, Pellix out of the sky, and a door to knock at.</summary>
[Scene(OEDataUtility.OE_FRONTDOOR)]
[NeedsNewcomer(OpeningExperienceEventType.Frontdoor)]
public sealed class OEFrontDoorScene : Storyboard
{
    static readonly AudioDB<FrontDoorAudioDB.AudioClips> doorSounds = new();
    static readonly AudioDB<OpeningExperienceCommonAudioDB.Clips> ambience = new();

    protected override IEnumerable<Asset> Needs =>
        [
            FrontDoorScenery.Sheet,
            Pellix.Front,
            Robin.Front,
            Bots.Front,
            Widget.Kit,
            FUEHand.Template,
            doorSounds,
            ambience,
            .. FrontGarden.Sounds,
            .. ClumsyLanding.Needs,
            .. PaperCover.Needs,
        ];

    protected override void Cast()
    {
        Put("Gate", new InputController { AutoEnableInputOnSceneLoad = false });
        Put("Door sounds", new AudioTool.AudioHandler(doorSounds));
        Put("Ambience", new AudioTool.AudioHandler(ambience));
        var garden = new FrontGarden(Put("Garden"));
        garden.Root.IsOn = false;

        var back = garden
            .Root.Put("Buttons", new Canvas())
            .PutRoundButton(Sign.Family, Canvas.Spot(104, 104), Colour.Teal);
        var curtain = Put("Curtain", new PaperCover(ThemeSong.ThemeSongHandler.Paper));
        var story = Object.Add(new OEFrontDoorLoader(garden, curtain, back));
        OEBackButtonController.Await(back, story);
    }
}
