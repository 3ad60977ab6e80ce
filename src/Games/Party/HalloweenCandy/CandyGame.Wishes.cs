using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// What the two ask for, at the beginning and whenever they are touched.
public sealed partial class CandyGame
{
    Routine? repeating;

    Story Introduce()
    {
        Sounds.Halloween_Candy_KidIntro.Play();
        (dressing.IsWet ? Sounds.SFX_HippoUp : Sounds.Halloween_Candy_KidWalking).Play();
        yield return Wait.All([.. eaters.Select(eater => eater.Play("rise"))]);
        foreach (var eater in eaters)
        {
            eater.Play("happy");
            yield return eater.Voice.Hello.Play();
        }

        foreach (var eater in eaters)
        {
            Sounds.SFX_SignboardPopIn.Play();
            eater.Board.PopUp();
            eater.Play("open");
            yield return (eater.Wish.IsWritten ? eater.Voice.WantsWord : eater.Voice.WantsThing).Play();
            yield return eater.Read();
            if (!eater.Wish.IsWritten)
                yield return Wait.For(ShowTreat(eater));
            eater.Play("idle");
        }
    }

    Story ReadBoards()
    {
        foreach (var eater in eaters)
            yield return Wait.All(eater.Read(), Wait.Seconds(1.2f));
    }

    // An outline alone is hard to imagine.
    Story ShowTreat(Eater eater)
    {
        Sounds.SFX_SilhouettesAppear.Play();
        var size = eater.Wish.Size * 0.8f;
        var place = eater.Board.Object.Position.AsVector2();
        var treat = Put("Preview", new SpriteRenderer(eater.Wish.Treats[1]) { Order = Places.Carried }, place);
        treat.Object.LocalScale = default;
        treat.ScaleTo(size, 0.4f).Eased(Ease.OutBack);
        yield return treat.Object.JumpTo(place + new Vector2(0, 1.9f), 0.5f, 0.4f);
        yield return Wait.Seconds(0.7f);
        treat.ScaleTo(0, 0.3f);
        yield return treat.Object.MoveTo(place, 0.3f);
        treat.Object.Destroy();
    }

    void Repeat(Eater eater)
    {
        (dressing.IsWet ? Sounds.SFX_HippoTap : Sounds.Halloween_Candy_BagReady).Play();
        repeating?.Stop();
        repeating = StartRoutine(Repeating(eater));
    }

    static Story Repeating(Eater eater)
    {
        eater.Play("tickled");
        if (!Ducking.IsAnyoneHeard())
            yield return eater.Read();
    }
}
