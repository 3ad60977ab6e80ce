/*
 * Plays the hammock's arrival and the collecting of the bots from start to end. Cast sets the
 * stage and makes the controller before the sling and the collection, which both take it. Play
 * then renews the saved pouch, runs the sling's steps in order, hides the hammock and lets the
 * bots in.
 */
using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look.Screens;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The hammock that the opening's own scenes do without: it comes rolled up, and six bots fly into it.</summary>
[Scene("OpeningHammock"), NeedsPlayer]
public sealed class HammockShow : Storyboard
{
    static readonly AudioDB<HammockAudioHandler.Clips> hammockSounds = new();
    static readonly AudioDB<SpotTheBotAudioDB.NAME> botSounds = new();

    HammockSling sling = null!;
    OEHammockController hammock = null!;
    OEBotCollectionController collection = null!;

    protected override IEnumerable<Asset> Needs =>
        [ProfileScenery.Sheet, hammockSounds, botSounds, .. OEBotCollectionController.Needs, .. PaperCover.Needs];

    protected override void Cast()
    {
        Put("Meadow", new SpriteRenderer(ProfileScenery.Valley), Screen.Spot(0, 0));
        Put("Hammock Sounds", new AudioHandler(hammockSounds));
        Put("Bot Sounds", new AudioHandler(botSounds));
        Put("Gate", new InputController());
        // The sling and the collection share this object, so moving it or changing its order
        // affects both.
        var place = Put("Hammock", new SortingGroup { Order = 900 }, new(0, 3.6f)).Object;
        hammock = Put("Controller", new OEHammockController(Put("Cover", new PaperCover(Colour.Teal))));
        sling = Put("Sling", new HammockSling(hammock, place, new()));
        collection = Put("Collection", new OEBotCollectionController(Camera.Main, hammock, new(), place));
    }

    protected override Story Play()
    {
        // Comes before the sling's first step, so that a repeated show doesn't start with the
        // pouch that an earlier run saved.
        VadavizezasProgressionDataUtility.Save(new PouchData());
        VadavizezasProgressionDataUtility.Load<HammockBotsCollectedEventStack>().Reset();
        yield return Wait.For(sling.RunHamslingGiveTimeline());
        yield return Wait.For(sling.WaitForTapOnHamsling());
        yield return Wait.For(sling.RunHamslingUIAppearTimeline());
        yield return hammock.HideHammock();
        // Each sequence is waited for, so one bot is done before the next sets out, and the
        // closing cue comes after the last.
        for (var bot = 0; bot < OpeningExperienceSaveData.Bots; bot++)
            yield return Wait.For(collection.RunBotCollectionSequence(OECollectedBotType.OEHiddenBot));
        Object.Add(Cue.End());
    }
}
