using Sounds = Corvanta.Games.Toybox.ShapeBoxGame.ShapeBoxAudioDB;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

// The box is full, and its friend is called for.
public sealed partial class ShapeBox
{
    // From her feet, behind the wings.
    static readonly Vector2 saddle = new(0.25f, 0.6f);

    // The box shows off everything that it has eaten.
    Story ShowAllSides()
    {
        Sounds.ShapeSparkle_Loop.Stop();
        friend.Play("cheer");
        Sounds.EndingBoxSpin.Play();
        foreach (var shape in shapes)
        {
            yield return Turn(() => box.Keep(shape));
            Particles.Burst(ParticleKind.Stars, box.Mouth);
            yield return tags[(int)shape].Read(NameOf(shape));
        }
        friend.Play("cheer");
        yield return Burst(Sounds.Explosion, shapes);
        box.Play("cheer");
    }

    // On the back of a winged horse.
    Story FlyHome()
    {
        Guide.Say(Moment.Done);
        feather.Play("fly");
        Sounds.ShapeMoveTowardsBox.Play();
        yield return feather.MoveTo(Nursery.Stop, 1.3f).Eased(Ease.OutCubic);
        var back = feather.Pin("body");
        yield return friend.JumpTo(back.ToWorld(new Vector3(saddle, 0)).AsVector2(), 0.8f, 0.5f);
        friend.Object.SetParent(back);
        friend.Play("cheer");
        Particles.Burst(ParticleKind.Stars, feather.Object.Position.AsVector2() + 2 * Vector2.UnitY);
        Sounds.BGMusic.FadeOut(2);
        Sounds.ShapeMoveTowardsBox.Play();
        yield return feather.MoveTo(Nursery.Away, 1.8f).Eased(Ease.InCubic);
    }
}
