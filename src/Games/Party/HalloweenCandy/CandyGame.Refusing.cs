using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// A treat has come to somebody who wished for another one.
public sealed partial class CandyGame
{
    bool hasExplained;

    Story Refuse(Eater eater, Candy candy, Eater? owner)
    {
        misses++;
        tallies[eater.Wish.Name].Wrong++;
        eaters.ForEach(each => each.Open(false));
        var below = eater.Board.Object.Position.AsVector2() + Places.BelowBoard;
        dark.PoolAt((below + eater.Mouth.Position.AsVector2()) / 2 + Vector2.UnitY, width: 9.5f).ShowDarkBackground();
        yield return candy.Object.MoveTo(below, 0.3f);
        eater.Play("wonder");
        Sounds.Halloween_Candy_CandyWrong.Play();
        yield return candy.Read();
        yield return candy.Wiggle();
        var isClaimed = owner != null && misses >= MissesBeforeClaim;
        if (!isClaimed)
            yield return Wait.For(Explain(eater));
        dark.HideDarkBackground();
        if (isClaimed)
            yield return Wait.For(Claim(eater, candy, owner!));
    }

    Story Explain(Eater eater)
    {
        if (hasExplained)
        {
            Miss();
            yield return Guide.Finishes();
        }
        else
        {
            Analytics.QuestionInteracted();
            yield return eater.Voice.Differs.Play();
        }
        hasExplained = true;
        yield return eater.Voice.WantsStill.Play();
        yield return eater.Read();
    }

    // Whoever it belongs to calls for it. At last there is only one who can take it.
    Story Claim(Eater eater, Candy candy, Eater owner)
    {
        Analytics.QuestionInteracted();
        yield return candy.Object.MoveTo(Places.Middle, 0.5f).Eased(Ease.InOutSine);
        if (misses >= MissesBeforeLeaving && !eater.IsAway)
        {
            Sounds.Halloween_Candy_KidHop.Play();
            Sounds.SFX_SignboardPopOut.Play();
            if (dressing.IsWet)
                Sounds.SFX_HippoDown.Play();
            yield return eater.Leave();
        }
        owner.Open(true);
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
    }
}
