/*
 * Spreads the facts now on offer over the places of a world and guides the child to the first of
 * them. On creation it registers itself as a module, lets FactoidOffers settle the choice for the
 * child's grade, and hides one fact at each place. FactoidObject and FactoidPopupDialog then call
 * back through the module for sounds, for the stored status of facts and to clear the darkness.
 */
namespace Corvanta.WorldScreens.Impl;

/// <inheritdoc cref="IFactoidController"/>
/// <param name="places">Where facts can wait.</param>
public sealed class FactoidController(
    IWorldScreenController world,
    string scene,
    IReadOnlyList<FactoidObject> places,
    WorldPicture picture
) : Component, IFactoidController
{
    const int TurnsInSilence = 3;
    const float SecondsBetweenHands = 4;

    static readonly SoundTable sounds = SoundTable.Named(nameof(FactoidControllerSettings));

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    /// <summary>
    /// One layer below the card's own dusk, so that an opened card darkens this one too.
    /// </summary>
    readonly DarkBackground dusk = new(FactoidPopupDialog.DuskOrder - 1);
    FactoidOffers offers = null!;
    FUEHand? hand;

    public bool IsScreeenCoveredByFactoid { get; set; }

    /// <summary>
    /// Kept for each child but not for each world: once a first card was shown anywhere, the status
    /// holds in all worlds.
    /// </summary>
    static string UncoverKey => $"FactoidUncoveredStatus_{Constants.USER_CHILD_PROFILE_ID}";

    static FactoidControllerSettings Tuning =>
        ModuleRegistry.Instance.GetModule<IGlobalConfigProvider>().GetConfig<FactoidControllerSettings>()!;

    public void SetFactoidStatus(int index, bool isOpened) => offers.SetFactoidStatus(index, isOpened);

    public bool GetFactoidUncoverStatus() => Settings.GetInt(UncoverKey) == 1;

    public void SetFactoidUncoverStatus(bool isUncovered) => Settings.SetInt(UncoverKey, isUncovered ? 1 : 0);

    /// <summary>
    /// Has no end of its own once a fact is found, so whoever starts it must also stop it. The
    /// darkness stays until UncoverFlowFadeOutBackground, which the card calls when it closes.
    /// </summary>
    public Story PlayUncoverFlow(IPellixOnWorld pellix)
    {
        if (places.FirstOrDefault(place => place.SelectedFactoidData != null) is not { } first)
        {
            Log.Error("Factoid for uncover flow not set in FactoidController!");
            yield break;
        }
        dusk.PoolAt(first, width: 4);
        yield return dusk.ShowDarkBackground();
        for (var turn = 0; ; turn++)
        {
            first.Highlight();
            // Pellix speaks at turns 0, 3, 6 and so on, until Patience.Remarks are used up; with 2
            // remarks, only at 0 and 3. The hand goes on tapping after that.
            if (turn % TurnsInSilence == 0 && turn / TurnsInSilence < Patience.Remarks)
                yield return Wait.For(pellix.PlayFactoidMissed());
            hand = FUEHand.Create();
            hand.Speaks = false;
            yield return hand.Tap(first);
            DestroyFueHand();
            yield return Wait.Seconds(SecondsBetweenHands);
        }
    }

    public void UncoverFlowFadeOutBackground() => dusk.HideDarkBackground();

    public void DestroyFueHand()
    {
        hand.OrNone()?.Object.Destroy();
        hand = null;
    }

    public void PlayFactoidHighlight() => effects.Overlay(Clip("FactoidHighlight"), Tuning.VolumeFactoidHighlight);

    public void PlayFactoidTapped()
    {
        // Stays true until the card is closed, where FactoidPopupDialog sets it back.
        IsScreeenCoveredByFactoid = true;
        effects.Overlay(Clip("FactoidRevealSFX"));
    }

    protected override void OnCreated()
    {
        ModuleRegistry.Instance.RegisterModule<IFactoidController>(this);
        Object.Add(effects);
        Object.Put("Dusk", dusk);
        offers = new FactoidOffers(scene, Tuning);
        // Not that of the game played last: some have grades of their own.
        offers.PrepareFor(DataSystem.GetOriginBucketGrading());
        var facts = SoundTable.Named($"Factoids.{world.WorldName}");
        // Zip ends with the shorter list. With two facts and three places the third gets none, and
        // its SelectedFactoidData stays null. Numbers of facts count from 1, entries from 0.
        foreach (var (index, place) in offers.Current.Zip(places))
        {
            var fact = facts.Entries[index - 1];
            place.Hide(
                new SelectedFactoid(index, fact, offers.GetFactoidStatus(index))
                {
                    Picture = fact.Picture is { } name ? PictureOf(name) : null,
                }
            );
        }
    }

    protected override void OnDestroyed() =>
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IFactoidController>(this);

    static SoundClip Clip(string name) => sounds[name].Takes[0].Clip;

    Sprite? PictureOf(string name)
    {
        // Needs a name of at least one character. The sign decides first; a plain name is looked
        // for among the drawings before the words, so a drawing wins where both have it.
        if (name[0] is '#' or '@')
            return name[0] == '#' ? picture.Emblem : picture.SurpriseOf(name[1..]);
        if (FactDrawings.Find(name) is { } drawing)
        {
            Object.Hold(drawing);
            // Each of these sheets holds a single picture, so the first is the one asked for.
            return drawing.Sprites.First();
        }
        if (WordMedia.PictureOf(name) is not { } file)
            return null;
        Object.Hold(file);
        return file;
    }
}
