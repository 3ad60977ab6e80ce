using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// A treat has come to somebody who wished for another one.
public sealed partial class CandyGame
{
    bool hasExplained;

    Story Refuse(Eater eater, Candy candy, Eater? owner)
    {
        // Who has got all of his can be mistaken no more: then the other wish was.
        var isOpen = Due.Any(question => Wants(question, eater.Wish));
        Count((isOpen ? eater : eaters.Find(other => other != eater)!).Wish, Lost);
        OpenAll(false);
        var below = eater.Board.Object.Position.AsVector2() + Places.BelowBoard;
        dark.PoolAt((below + eater.Mouth.Position.AsVector2()) / 2 + Vector2.UnitY, width: 9.5f).ShowDarkBackground();
        yield return candy.Object.MoveTo(below, 0.3f);
        eater.Play("wonder");
        Sounds.Halloween_Candy_CandyWrong.Play();
        yield return candy.Read();
        yield return candy.Wiggle();
        var isClaimed = owner is { Help: Help.PointOut };
        if (!isClaimed)
            yield return Wait.For(Explain(eater));
        dark.HideDarkBackground();
        yield return Wait.For(isClaimed ? Claim(eater, candy, owner!) : BounceOff(candy));
    }

    Story Explain(Eater eater)
    {
        yield return hasExplained ? Guide.Say(Moment.Miss) : eater.Voice.Differs.Play();
        hasExplained = true;
        yield return eater.Voice.WantsStill.Play();
        yield return eater.Read();
    }

    // Whoever it belongs to calls for it. At last there is only one who can take it.
    Story Claim(Eater eater, Candy candy, Eater owner)
    {
        yield return candy.Object.MoveTo(Places.Middle, 0.5f).Eased(Ease.InOutSine);
        if (eater.Help == Help.StepBack)
        {
            Sounds.Halloween_Candy_KidHop.Play();
            Sounds.SFX_SignboardPopOut.Play();
            if (dressing.IsWet)
                Sounds.SFX_HippoDown.Play();
            yield return eater.Leave();
        }
        owner.Open(true);
        yield return Wait.For(CallFor(owner));
        taker = null;
        candy.DropTarget = owner.Mouth;
        yield return candy.Land();
        belt.Pace = Belt.SlowPace;
    }

    static Story CallFor(Eater owner)
    {
        yield return owner.Voice.IsMine.Play();
        yield return owner.Read();
    }

    static Story BounceOff(Candy candy)
    {
        Sounds.SFX_CandyAway.Play();
        candy.TurnBy(-300, 0.7f);
        yield return candy
            .Object.JumpTo(new Vector2(Places.Exit.X + 3, Places.Entrance.Y), 2.4f, 0.7f)
            .Eased(Ease.Linear);
        candy.Object.Destroy();
    }
}
