using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look.Screens;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Six bots, one after another, fly into the hammock that the opening's own scenes do without.</summary>
[Scene("OpeningHammock"), NeedsPlayer]
public sealed class HammockShow : Storyboard
{
    static readonly AudioDB<HammockAudioHandler.Clips> hammockSounds = new();
    static readonly AudioDB<SpotTheBotAudioDB.NAME> botSounds = new();

    OEBotCollectionController collection = null!;

    protected override IEnumerable<Asset> Needs =>
        [UpdateScenery.Sheet, hammockSounds, botSounds, .. OEBotCollectionController.Needs, .. PaperCover.Needs];

    protected override void Cast()
    {
        Put("Meadow", new SpriteRenderer(UpdateScenery.Meadow), Screen.Spot(0, 0));
        Put("Hammock Sounds", new AudioHandler(hammockSounds));
        Put("Bot Sounds", new AudioHandler(botSounds));
        Put("Gate", new InputController());
        var place = Put("Hammock", new SortingGroup { Order = 900 }, new(0, 3.6f)).Object;
        var hammock = Put("Controller", new OEHammockController(Put("Cover", new PaperCover(Colour.Teal))));
        collection = Put("Collection", new OEBotCollectionController(Camera.Main, hammock, new(), place));
    }

    protected override Story Play()
    {
        VadavizezasProgressionDataUtility.Save(new PouchData());
        VadavizezasProgressionDataUtility.Load<HammockBotsCollectedEventStack>().Reset();
        for (var bot = 0; bot < OpeningExperienceSaveData.Bots; bot++)
            yield return Wait.For(collection.RunBotCollectionSequence(OECollectedBotType.OEHiddenBot));
        Object.Add(Cue.End());
    }
}
