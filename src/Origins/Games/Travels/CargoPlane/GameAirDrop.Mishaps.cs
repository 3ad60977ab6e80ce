using Sounds = Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

// No parcel comes down like the one before. The child may pull the train meanwhile: it knows where to.
public sealed partial class GameAirDrop
{
    const float SecondsToTickle = 0.85f;
    const float BesideStage = 9.6f;

    static readonly Vector2 onCloud = new(0, 0.95f);
    static readonly Vector2 onHead = new(0, 0.85f);

    static readonly ParticleKind gust = ParticleKind.Leaves with
    {
        Burst = 30,
        Area = new(1, 6),
        Direction = (-12, 12),
        Speed = (9, 17),
        Gravity = 1,
        Drag = 0.3f,
    };

    readonly List<SpriteRenderer> clouds = [];

    Story Befall(Parcel falling)
    {
        switch (Answered)
        {
            case 1:
                yield return Wait.For(JumpOnClouds(falling));
                break;
            case 2:
                yield return Wait.For(TicklePony(falling));
                break;
            case 3:
                yield return Wait.For(BlowAway(falling));
                break;
            case 4:
                yield return Wait.For(FloatUp(falling));
                break;
            case 5:
                yield return Wait.For(JumpOnClouds(falling));
                yield return Wait.For(TicklePony(falling));
                break;
        }
    }

    Story JumpOnClouds(Parcel falling)
    {
        foreach (var cloud in (SpriteRenderer[])[clouds[0], clouds[2], clouds[0]])
        {
            yield return falling.JumpTo(cloud.Object.Position.AsVector2() + onCloud, 0.9f, 0.6f).Eased(Ease.Linear);
            Sounds.Boing.Play();
            cloud.PunchScale(new Vector2(0.16f, -0.35f), 0.7f, vibrato: 4);
        }
    }

    // It comes down on a nose.
    Story TicklePony(Parcel falling)
    {
        if (Nose().X > BesideStage)
            yield break;
        var from = falling.Place;
        yield return Tween.Over(falling, 0.6f, share => Bring(Vector2.Lerp(from, Nose(), share))).Eased(Ease.InQuad);
        Sounds.Thud.Play();
        falling.Swell(0.4f);
        train.Pony.Play("sneeze");
        yield return Tween.Over(falling, SecondsToTickle, _ => Bring(Nose()));
        Sounds.Sneezes.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 16 }, Nose());
        falling.Spin();
        falling.Swell(1);
        yield return falling.MoveTo(new Vector2(train.Landing, 1.8f), 0.6f).Eased(Ease.OutQuad);

        Vector2 Nose() => train.Pony.PlaceOf("tuft") + onHead;

        void Bring(Vector2 place) => falling.Object.Position = new Vector3(place, 0);
    }

    // Out on one side, and in again on the other.
    Story BlowAway(Parcel falling)
    {
        Sounds.Gust.Play();
        Particles.Burst(gust, new Vector2(-BesideStage, 1));
        foreach (var cloud in clouds)
            cloud.PunchTurn(9, 1.6f, vibrato: 4);
        yield return falling.MoveTo(new Vector2(BesideStage, 2.6f), 0.9f).Eased(Ease.InQuad);
        falling.Object.Position = new Vector3(-BesideStage, 2.4f, 0);
        yield return falling.MoveTo(new Vector2(-4.5f, 1.4f), 0.9f).Eased(Ease.OutQuad);
    }

    // Its parachute is much too good.
    Story FloatUp(Parcel falling)
    {
        falling.Swell(1.6f);
        yield return falling.MoveTo(plane.Hatch - new Vector2(0, 0.5f), 1.3f).Eased(Ease.InOutSine);
        Sounds.Knock.Play();
        plane.PunchScale(0.05f, 0.5f, vibrato: 4);
        falling.Swell(1);
        yield return falling.MoveBy(new Vector2(0, -0.8f), 0.3f).Eased(Ease.OutQuad);
    }
}
