using Corvanta.Look.Worlds.Travel;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>
/// In front of everything, the bit of the key that is being earned drops in, and new zore fly into it: as many as the
/// child has collected points. A full bit stays while the key's own scene opens behind it, and is handed over there.
/// </summary>
public sealed class ZoreCollection : Component
{
    const string KeyHangerScene = "LostCompass";
    const string Done = "OnZoreCollectionDone";
    const float Dusk = 0.2f;
    const float Size = 1.3f * KeyAnimator.LargeScale;
    const float Above = 900;
    const float SecondsBetweenZore = 0.14f;
    const float FlyingSeconds = 0.9f;
    const float SecondsOfSunshine = 12;
    const int MostZore = 12;

    // Over the heads of those on the clouds.
    static readonly Vector2 middle = new(0, 190);

    static readonly SoundTable sounds = SoundTable.Named(nameof(ZoreCollectionEventView));

    // Clouds may hide the scene behind it.
    static readonly SortingLayer layer = new("Zore", Cover.Layer.Rank + 1);

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly ZoreFiller filler = new();
    PointCollectionInfo points;
    Action ended = null!;
    Canvas canvas = null!;
    Image tint = null!;
    StageObject rays = null!;
    StageObject bit = null!;
    Image body = null!;
    Image border = null!;

    public static Asset[] Needs => [KeyParts.Sheet, ZoreParts.Sheet, sounds];

    /// <param name="level">The one that the child had before.</param>
    /// <param name="ended">The scene, or the next one, may go on.</param>
    public static ZoreCollection Begin(PointCollectionInfo info, int level, Action ended)
    {
        var made = new StageObject("Zore collection");
        var collection = made.Add(new ZoreCollection { ended = ended });
        collection.CreateKeyBit(info, level);
        return collection;
    }

    public void CreateKeyBit(PointCollectionInfo info, int level)
    {
        points = info;
        if (level < 0 || level >= KeyBitLevelInfo.Usual.TotalBitCount)
        {
            Log.Warning($"The key has no bit for what comes after level {level}.");
            ZoreBitDone();
            return;
        }
        (body.Sprite, border.Sprite) = KeyBitSpriteSet.Usual.GetKeyBitSpriteForLevel(level);
        filler.FillValue = info.CompletionRateBefore;
        StartRoutine(Show());
    }

    /// <summary>The key takes the bit over.</summary>
    public void HandOver()
    {
        bit.IsOn = false;
        ZoreBitDone();
    }

    protected override void OnCreated()
    {
        foreach (var need in Needs)
            Object.Hold(need);
        Object.Add(effects);
        canvas = Object.Put("Canvas", new Canvas { SortingLayer = layer });
        tint = canvas.Put("Tint", Panel.Whole(), new Image { Colour = (Rgba)Colour.Plum with { A = 0 } });
        rays = canvas.Object.Put("Rays", new Image(ZoreParts.Rays) { Catches = false }, middle).Object;
        rays.LocalScale = new Vector3(0, 0, 1);
        bit = canvas.Object.Put("Bit", new Panel(120, 104), new Vector2(0, Above)).Object;
        bit.LocalScale = new Vector3(Size, Size, 1);
        bit.Put("Empty", new Image(KeyParts.Empty) { Catches = false });
        var window = bit.Put("Window", new Panel(108, 88), new Clipping());
        body = window.Put("Zore", new Panel(), new Image { Catches = false });
        body.Object.Add(filler);
        border = bit.Put("Frame", new Image { Catches = false });
    }

    Story Show()
    {
        yield return tint.FadeTo(Dusk, 0.4f);
        yield return bit.MoveYTo(middle.Y, 0.7f, local: true).Eased(Ease.OutBack);
        rays.ScaleTo(0.85f, 0.5f).Eased(Ease.OutBack);
        rays.TurnBy(90, SecondsOfSunshine).Eased(Ease.Linear);
        yield return Wait.For(FillCollectedZore());
        if (points.HasCompletedPointRequirement)
        {
            effects.Play(sounds["_victorySfx"]);
            Particles.Burst(ParticleKind.Stars with { Burst = 30 }, middle / Screen.PixelsPerUnit);
            yield return bit.PunchScale(0.22f, 0.9f, vibrato: 5);
            rays.ScaleTo(0, 0.3f).Eased(Ease.InBack);
            // As the key will show it.
            bit.ScaleTo(KeyAnimator.LargeScale, 0.3f);
            yield return bit.MoveYTo(0, 0.3f, local: true);
            CloudTransitionHandlerInUICanvas.cloudTransitionHandlerInUICanvas?.OpenOnNextScene();
            Object.Survive();
            LoadKeyHangerScene();
            yield break;
        }
        yield return Wait.Seconds(0.5f);
        // The first time, Pellix tells what it is.
        yield return Wait.Until(() => !Ducking.IsAnyoneHeard());
        rays.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        yield return bit.MoveYTo(Above, 0.5f, local: true).Eased(Ease.InBack);
        yield return tint.FadeTo(0, 0.4f);
        ZoreBitDone();
    }

    Story FillCollectedZore()
    {
        var count = Math.Clamp(points.PointsCollected, 1, MostZore);
        effects.Play(sounds["ZoreFly"]);
        for (var zore = 0; zore < count; zore++)
        {
            StartRoutine(Fly(zore % 2 == 0 ? -1 : 1));
            yield return Wait.Seconds(SecondsBetweenZore);
        }
        yield return Wait.Seconds(FlyingSeconds - SecondsBetweenZore);
        yield return filler.InterpolateFill(points.CompletionRateAfter, 0.6f).Eased(Ease.OutBack);
    }

    // Up from the lower edge, where the child is.
    Story Fly(int side)
    {
        var start = new Vector2(side * Chance.Range(240f, 620f), -720);
        var zore = canvas.Object.Put("Zore", new Image(ZoreParts.Zore) { Catches = false }, start).Object;
        zore.TurnBy(side * 300, FlyingSeconds).Eased(Ease.Linear);
        yield return zore.JumpTo(middle, 300, FlyingSeconds, local: true).Eased(Ease.InOutSine);
        zore.Destroy();
        bit.PunchScale(0.04f, 0.12f);
    }

    void LoadKeyHangerScene() =>
        Bundles.SceneManager.LoadScene(
            KeyHangerScene,
            onFailure: () => InternetManager.instance?.ShowInternetConnectionPopup(LoadKeyHangerScene)
        );

    /// <summary>The key's scene has opened behind it.</summary>
    public Beat KeyHangerSceneLoaded()
    {
        // Whoever leaves before it is handed over takes it along no further.
        Object.MoveToScene(Scenes.Active);
        return tint.FadeTo(0, 0.5f);
    }

    void ZoreBitDone()
    {
        EventMessagingBus.SendMessage(new LabeledEvent(Done), SimpleMessage.Instance);
        Object.Destroy();
        ended();
    }
}
