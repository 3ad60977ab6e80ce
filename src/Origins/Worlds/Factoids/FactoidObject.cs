/*
 * Makes one spot in the world that hides a fact and opens its card when tapped. FactoidController
 * calls Hide to give it the fact; a tap then runs Uncover, which clears the glitter the first time
 * and hands the fact to the card. The card reports back through OnFactoidPopupClosed.
 */
using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.WorldScreens;

/// <summary>Glitter on the ground, under which a fact waits. Uncovered, its little card stays there to be read again.</summary>
public sealed class FactoidObject(IWorldScreenController world) : Component
{
    const float SecondsToTheCard = 1;

    static readonly SoundTable _audioClips = SoundTable.Named($"{nameof(FactoidObject)}.{nameof(_audioClips)}");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Tappable touch = new();
    ApplyZorePFXToSprite _applyZorePfxToSprite = null!;
    Routine? _tapRoutine;
    int _audioClipIndex;

    public SelectedFactoid? SelectedFactoidData { get; private set; }

    static IFactoidController Controller => ModuleRegistry.Instance.GetModule<IFactoidController>();

    static IFactoidPopupDialog Card => ModuleRegistry.Instance.GetModule<IFactoidPopupDialog>();

    Flipbook Flipbook => Object.Need<Flipbook>();

    /// <summary>This fact waits here until the child rises a grade.</summary>
    public void Hide(SelectedFactoid fact)
    {
        (SelectedFactoidData, Object.Name) = (fact, fact.Data.Name);
        // A fact read on an earlier visit shows its little card at once, with the turning of the
        // page skipped to its end.
        if (fact.Completed)
            Flipbook.TurnTo(1).Complete();
        else
            _applyZorePfxToSprite.Initialize();
    }

    /// <summary>It calls the child.</summary>
    public void Highlight()
    {
        touch.Role = CueRole.Wanted;
        Controller.PlayFactoidHighlight();
        this.PunchScale(0.25f, 1.2f, vibrato: 3);
    }

    public void OnFactoidPopupClosed()
    {
        // Moves on before playing, so with three sounds the order is 1, 2, 0. The table must have
        // at least one entry, or the remainder fails.
        _audioClipIndex = (_audioClipIndex + 1) % _audioClips.Entries.Count;
        effects.Play(_audioClips.Entries[_audioClipIndex]);
        this.PunchScale(0.15f, 0.5f, vibrato: 3);
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        _applyZorePfxToSprite = Object.Add(new ApplyZorePFXToSprite(Flipbook.Paper) { Density = 0.5f });
        Object.Add(touch).Tapped.Add(OnTapped);
    }

    void OnTapped()
    {
        this.PunchScale(0.1f, 0.4f, vibrato: 4);
        // Its little card is small, and somebody may still be speaking.
        Particles.Burst(ParticleKind.Sparks, Object.Position.AsVector2());
        // Each tap gives sparks, but further taps during the wait in Uncover start no second one.
        if (_tapRoutine is not { IsRunning: true })
            _tapRoutine = StartRoutine(Uncover());
    }

    Story Uncover()
    {
        // A spot that was given no fact, or a world that allows no card just now, answers with
        // sparks alone.
        if (SelectedFactoidData is not { } fact || !world.CanDisplayFactoid)
            yield break;
        AnalyticsSystemManager.LogAnalyticsPropertiesFactoidInteracted?.Invoke(fact.Data.Name);
        // The card sets Completed when it takes the fact, so later taps skip the reveal, its
        // record and its wait.
        if (!fact.Completed)
        {
            _applyZorePfxToSprite.BlowAway();
            Controller.PlayFactoidTapped();
            Flipbook.TurnTo(1);
            ActivityProgressRecorder.RecordFactoidCompletion(fact.Data.Name);
            // Leaves time for the glitter to blow away before the card covers the spot.
            yield return Wait.Seconds(SecondsToTheCard);
        }
        touch.Role = CueRole.Toy;
        Card.DisplayFactoid(fact, this);
        // Stores the fact as read. It remains at this spot all the same, since FactoidOffers picks
        // anew only when the grade changes.
        Controller.SetFactoidStatus(fact.Index, true);
    }
}
