using Corvanta.Zadarid.MiniMission;
using DataSystem = Corvanta.Zadarid.MiniMission.DataSystem;

namespace Corvanta.Zadarid.Passport;

/// <summary>On a mission's first visit its stamp comes in, is pressed beside the day's date, and goes into the passport.</summary>
public sealed class StampScene : Component
{
    const float Above = 10;
    const float Size = 2.1f;

    static readonly SoundTable sounds = SoundTable.Named(nameof(StampScene));

    readonly SoundSource effects = new() { Group = Mixer.Effects };

    public static Asset[] Needs => [PassportParts.Sheet, .. PassportStamp.Needs, sounds];

    /// <summary>Answers what plays it; none if the mission has given it before.</summary>
    public Story? InitStamp(string world)
    {
        if (DataSystem.HasGivenStamp)
            return null;
        // At once: whoever leaves meanwhile keeps it.
        DataSystem.HasGivenStamp = true;
        DataSystem.SaveNewStamp(new(world, DataSystem.Today));
        return Appear(world);
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Add(new SortingGroup { SortingLayer = SortingLayer.Foreground });
    }

    Story Appear(string world)
    {
        var page = Object.Put("Page", new SpriteRenderer(PassportParts.Certificate), new Vector2(0, Above)).Object;
        effects.Play(sounds["slideSound"]);
        yield return page.MoveYTo(0, 0.8f).Eased(Ease.OutBack);
        var stamp = page.Put("Stamp", new PassportStamp(world, DataSystem.Today), new Vector2(0, 0.3f));
        stamp.Object.LocalScale = new Vector3(2 * Size, 2 * Size, 1);
        yield return stamp.ScaleTo(Size, 0.5f).Eased(Ease.InCubic);
        effects.Play(sounds["stampSound"]);
        Particles.Burst(ParticleKind.Stars with { Burst = 24 }, Vector2.Zero);
        yield return page.PunchScale(0.03f, 0.4f);
        stamp.PlayAnimation();
        yield return Wait.Seconds(1.6f);
        effects.Play(sounds["slideSound"]);
        yield return page.MoveYTo(-Above, 0.7f).Eased(Ease.InBack);
        page.Destroy();
    }
}
