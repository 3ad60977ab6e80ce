using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// The cat on the roof would like to fly, too.
public sealed partial class GameEventManager
{
    const float TailLength = 2.5f;
    const float Swing = 9;
    const float FreedSize = 1.5f;
    const float Apart = 1.6f;
    const float DropSpeed = 12;

    // Round after round it jumps higher.
    void Jump(int round) => cat.JumpTo(Places.CatsRoof, 0.6f * (round + 1), 0.4f + 0.1f * round).Times(2);

    // In the last round it gets hold of the tail, and is swung round all the sounds. Whatever was freed before comes
    // back, and hangs on the cat.
    Story HangOn(int question)
    {
        yield return Wait.Until(() => EnergyGirl.IsFlying || GameElements.InTransition);
        Sounds.SFX_Cat.Play();
        cat.Order = Depth.Ribbon;
        var freed = CurrentData.Take(question).Select(DropIn).ToList();
        for (var held = 0f; !GameElements.InTransition; held += Clock.Delta)
        {
            var tail = EnergyGirl.Place + Vector2.Normalize(EnergyGirl.Place - Places.Sun) * TailLength;
            var grip = 1 - MathF.Exp(-Clock.Delta * Math.Min(14, 5 + 12 * held));
            var place = Vector2.Lerp(cat.Object.Position.AsVector2(), tail, grip);
            cat.Object.Position = new Vector3(place, 0);
            var upright = Angles.Of(EnergyGirl.Place - place) - 90;
            cat.Object.LocalAngle = upright + Swing * float.SinPi(held * 3 % 2);
            Tow(place, freed);
            yield return Wait.Frame;
        }
        Sounds.SFX_Cat.Play();
        freed.ForEach(thing => thing.MoveBy(new Vector2(0, 12), 1.1f).Eased(Ease.InCubic).Then(thing.Destroy));
        cat.TurnTo(0, 0.7f);
        yield return cat.JumpTo(Places.CatsRoof, 2.4f, 0.9f);
        cat.Order = Depth.Toys;
        yield return cat.ScaleXTo(1.2f, 0.1f).ThereAndBack();
    }

    StageObject DropIn(StandardCurriculumData word)
    {
        var thing = Put("Freed", Places.CatsRoof + new Vector2(0, 10));
        thing.PutPicture(word.Image, FreedSize, Depth.Ribbon);
        return thing;
    }

    // Each holds on to the one before it, and swings out.
    static void Tow(Vector2 front, List<StageObject> freed)
    {
        foreach (var thing in freed)
        {
            var behind = thing.Position.AsVector2() - front;
            var length = Math.Max(behind.Length(), 0.01f);
            front += behind / length * Math.Max(Apart, length - DropSpeed * Clock.Delta);
            thing.Position = new Vector3(front, 0);
        }
    }

    // She has not forgotten it, and takes it along.
    Story FetchCat()
    {
        EnergyGirl.ShowFlying(true);
        Sounds.SFX_FlyOut.Play();
        yield return EnergyGirl.Pivot.JumpTo(Places.CatsRoof + new Vector2(-0.6f, 3), 0.8f, 0.8f);
        Tweens.Of(cat.Object).Kill();
        yield return cat.ScaleTo(new Vector2(1.15f, 0.75f), 0.15f).Eased(Ease.OutQuad);
        Sounds.SFX_Cat.Play();
        cat.ScaleTo(1, 0.2f);
        cat.Order = Depth.Girl + 1;
        yield return cat.JumpTo(EnergyGirl.Place - new Vector2(-0.2f, 2.6f), 1, 0.45f);
        cat.Object.SetParent(EnergyGirl.Pivot);
        cat.TurnTo(-16, 0.4f).Then(() => cat.TurnBy(32, 0.45f).Eased(Ease.InOutSine).ThereAndBack().Forever());
        yield return EnergyGirl.Pivot.MoveBy(new Vector2(0, -0.5f), 0.2f).ThereAndBack();
        EnergyGirl.SetTrigger("Happy");
        Vector2[] farewell = [Screen.Spot(1300, 660), Screen.Spot(800, 740), Places.Side];
        yield return EnergyGirl.Pivot.MoveAlong(farewell, 2.2f).Eased(Ease.InOutSine);
    }
}
