using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look;
using Corvanta.Look.Screens;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The hammock comes rolled up. A tap, or some patience, opens it.</summary>
/// <param name="HammockParent">Where it will hang.</param>
public sealed class HammockSling(
    OEHammockController Hammock,
    StageObject HammockParent,
    OEMAVariableSettings VariableSettings
) : Component
{
    const float StringLength = 8;

    readonly OEInteractableObject sling = new();
    Springy knot = null!;
    Routine? idle;

    /// <summary>It comes down on its string, and sways.</summary>
    public Story RunHamslingGiveTimeline()
    {
        sling.Object.IsOn = true;
        HammockAudioHandler.Clips.Hammock_Down.Play();
        yield return sling.MoveYTo(-StringLength, 0.7f, local: true).Eased(Ease.OutBack);
        idle = StartRoutine(HammockSlingIdle());
    }

    public Story WaitForTapOnHamsling()
    {
        var isTapped = false;
        sling.OnTapped += OnHammockSlingTapped;
        InputController.EnableInput();
        yield return Wait.Any(
            Wait.Until(() => isTapped),
            Wait.Seconds(VariableSettings.TapOnSlingAutoProgressionDelay)
        );
        sling.OnTapped -= OnHammockSlingTapped;

        void OnHammockSlingTapped(StageObject tapped)
        {
            SpotTheBotAudioDB.NAME.Tap.Play();
            isTapped = true;
        }
    }

    /// <summary>It hops out of sight, and the open hammock comes down in its place.</summary>
    public Story RunHamslingUIAppearTimeline()
    {
        idle?.Stop();
        yield return sling.MoveYTo(0, 0.5f, local: true).Eased(Ease.InBack);
        sling.Object.IsOn = false;
        Hammock.Initialize(HammockParent, isNumbered: false);
        yield return Hammock.ShowHammock();
        yield return Wait.For(Hammock.ShowPouchNumbers());
    }

    protected override void OnCreated()
    {
        knot = Object.Put("Knot", new Springy(), new(0, StringLength));
        var bundle = knot.Object.Put("Sling", new SpriteRenderer(HammockParts.Bundle)).Object;
        bundle.Add(new CircleCollider(1.2f));
        bundle.Add(sling);
        bundle.IsOn = false;
    }

    Story HammockSlingIdle()
    {
        for (var push = 60; ; push = -push)
        {
            knot.Nudge(push);
            yield return Wait.Seconds(1.1f);
        }
    }
}
