using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Scatterbots.Rurizu;
using Corvanta.Look;
using Corvanta.Look.Screens;
using static Corvanta.Dovodizudud.Homeroom.Rurizu.HRRurizuAudioDB.AudioClip;

namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>Rurizu at hide-and-seek: how it gives itself away in each place, and how it comes out.</summary>
sealed class HiddenRurizu(RurizuEventType type, Actor figure) : Component
{
    const float Size = 0.85f;
    const float SizeOnTheSill = 0.62f;

    static readonly Vector2[] round =
    [
        Screen.Spot(1300, 1040),
        Screen.Spot(1520, 1090),
        Screen.Spot(1340, 1160),
        Screen.Spot(1120, 1100),
    ];
    static readonly Vector2 wings = Screen.Spot(2060, 1150);

    SpriteRenderer? bump;

    RurizuEvent Place => RurizuEvent.All[(int)type];

    public static HiddenRurizu PutIn(StageObject room, RurizuEventType type)
    {
        var place = RurizuEvent.All[(int)type];
        var figure = new Actor(Look.Cast.Rurizu.Front)
        {
            Order = place.Order,
            HasShadow = type != RurizuEventType.SitOnWindowSill,
        };
        room.Put("Hidden Rurizu", figure.SpeaksAs("Rurizu"), place.At).Sized(figure.HasShadow ? Size : SizeOnTheSill);
        figure.With(new CircleCollider(1.5f) { Offset = new(0, 0.8f) }).With(new RurizuInputHandler());
        return figure.Object.Add(new HiddenRurizu(type, figure));
    }

    /// <summary>With a leap of joy if it was found, and shyly if not.</summary>
    public Story ComeOut(bool wasFound)
    {
        StopAllRoutines();
        Tweens.Of(Object).Kill();
        Object.Need<RurizuInputHandler>().Enabled = false;
        bump?.ScaleYTo(0, 0.15f).Then(bump.Object.Destroy);
        figure.Enabled = true;
        figure.Gaze = default;
        figure.FacesLeft = false;
        Object.LocalAngle = 0;
        figure.Play(wasFound ? "surprise" : "hop");
        (wasFound ? SFX_Rurizu_Waa : SFX_Mewling_Beep).Play();
        if (wasFound)
            Particles.Burst(ParticleKind.Stars, figure.Bounds.Centre);
        yield return Object.JumpTo(Place.Out, wasFound ? 1.6f : 0.7f, 0.7f).With(Object.ScaleTo(1, 0.7f));
        (figure.Order, figure.HasShadow) = (Depth.Floor, true);
        figure.Play(wasFound ? "cheer" : "wave");
    }

    public Beat HopAway()
    {
        figure.Play("wave");
        return Object.JumpTo(wings, 0.6f, 1.4f, hops: 4).Eased(Ease.Linear);
    }

    protected override void OnFirstFrame() =>
        StartRoutine(
            type switch
            {
                RurizuEventType.RunAround => RunAround(),
                RurizuEventType.SitOnWindowSill => WatchTheClouds(),
                RurizuEventType.HideUnderCarpet => Shiver(bump = CrawlUnderTheRug()),
                _ => Shiver(figure),
            }
        );

    SpriteRenderer CrawlUnderTheRug()
    {
        figure.Enabled = false;
        return Object.Parent!.PutSprite("Bump", HomeRoomScenery.RugBump, Place.At, Place.Order);
    }

    Story Shiver(Renderer seen)
    {
        while (true)
        {
            Array.ForEach(Place.audios, noise => noise.Play());
            yield return Wait.All(seen.PunchScale(new Vector2(-0.1f, 0.16f), 0.8f, 8), seen.PunchTurn(4, 0.8f, 9));
            yield return Wait.Seconds(0.9f);
            yield return seen.PunchScale(new Vector2(-0.06f, 0.1f), 0.7f, 6);
            yield return Wait.Seconds(1.6f);
        }
    }

    Story WatchTheClouds()
    {
        while (true)
        {
            figure.Gaze = new Vector2(-0.6f, 1);
            yield return Wait.Seconds(5);
            SFX_Rurizu_Sigh.Play();
            figure.Gaze = default;
            yield return figure.PunchScale(new Vector2(0.08f, -0.12f), 1.4f, 1);
        }
    }

    Story RunAround()
    {
        var listener = Object.Add(new RurizuAnimationEventListener());
        for (var next = 0; ; next = (next + 1) % round.Length)
        {
            SFX_Rurizu_Breathing.Stop();
            SFX_Rurizu_Waa.Play();
            listener.RurizuCircleJumpStart();
            figure.FacesLeft = round[next].X < Object.Position.X;
            figure.Play("hop");
            yield return Object.MoveTo(round[next], 0.55f).After(0.2f);
            SFX_Rurizu_Waa.Stop();
            SFX_Rurizu_Breathing.Play();
            listener.RurizuCircleJumpEnd();
            yield return Wait.Seconds(0.8f);
        }
    }
}
