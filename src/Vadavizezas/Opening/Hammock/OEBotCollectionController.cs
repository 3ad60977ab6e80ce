using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea.SpotTheBot;
using static Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Dovodizudud.OpeningExperience;

public enum OECollectedBotType
{
    OEHiddenBot,
    OEPuzzleBot,
}

/// <summary>Collects a bot by script: it cheers before the dimmed stage, and flies into the hammock that comes down.</summary>
public sealed class OEBotCollectionController(
    Camera camera,
    OEHammockController Hammock,
    OEMAVariableSettings OemaVariableSettings,
    StageObject HammockParentDev
) : Component
{
    const float CloseUp = 2.5f;
    const int InFront = 950;

    readonly DarkBackground darkBackground = new(InFront - 1);

    public static IEnumerable<Asset> Needs =>
        [MACollectableBot.Template, MACollectableBot.PuzzleTemplate, .. OEHammockController.Needs];

    /// <summary>Input stays off afterwards.</summary>
    public Story RunBotCollectionSequence(OECollectedBotType type)
    {
        var settings = OemaVariableSettings;
        InputController.DisableInput();
        camera.Size = settings.CameraSizeGeneral - settings.AmountOfCameraZoomInOnBot;
        var bot = CreateCollectedBot(type);
        darkBackground.ShowDarkBackground();
        yield return Wait.For(RunBotCollectionAnimation(bot));
        OEGameDataController.SaveGameData();
        Hammock.HideHammock();
    }

    protected override void OnCreated() => Object.Put("Dark", darkBackground);

    Animator CreateCollectedBot(OECollectedBotType type)
    {
        var isPuzzleBot = type == OECollectedBotType.OEPuzzleBot;
        var bot = (isPuzzleBot ? MACollectableBot.PuzzleTemplate : MACollectableBot.Template).Copy(Object);
        // As it will look in its pouch.
        BotFigure.Paint(bot, HammockController.GetTotalBotsCollected() + 1);
        bot.Position = new(camera.Object.Position.AsVector2() - new Vector2(0, CloseUp / 2), 0);
        bot.LocalScale = new(CloseUp, CloseUp, 1);
        bot.Need<SortingGroup>().Order = InFront;
        return bot.Need<MACollectableBot>().BotAnimator;
    }

    Story RunBotCollectionAnimation(Animator bot)
    {
        var (settings, figure) = (OemaVariableSettings, bot.Object.Parent!);
        Hammock.Initialize(HammockParentDev);
        camera.Size -= settings.AmountOfZoomOutOfBotOnReturn;
        camera.ZoomTo(camera.Size + settings.AmountOfZoomOutOfBotOnReturn, settings.DurationOfZoomOutOfBotOnReturn);
        yield return bot.Play("Bot_ExcitedCelebrated");
        yield return Wait.Seconds(0.25f);

        HammockParentDev.IsOn = true;
        Hammock.ShowHammock();
        darkBackground.HideDarkBackground();
        SpotTheBotAudioDB.NAME.SFX_GameReturnZoomOut.Play();
        Tweens.Of(camera).Kill();
        camera.ZoomTo(settings.CameraSizeGeneral, settings.timeToMoveBotTowardsCam);
        yield return figure.ScaleBy(0.5f, settings.timeToMoveBotTowardsCam);

        PouchData.Rescue(ScatterbotType.Round);
        yield return Wait.For(Hammock.HandleBotCollected(bot));
        var collected = Load<CollectedScatterbotsData>();
        collected.AddBot(ScatterbotType.Round);
        Save(collected);
    }
}
