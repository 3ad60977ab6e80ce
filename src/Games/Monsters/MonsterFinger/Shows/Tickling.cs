/*
 * Plays one show as a story in steps: each yield holds the stage until its wait is over, while
 * moves that are not yielded run on beside it. The feather visits the friends in turn, then all
 * roll away and back together and end in confetti.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Ha, ha, what fun: a feather tickles one after the other, until all roll over the floor.</summary>
sealed class Tickling(Troupe troupe) : Show(troupe, ShowPaper.Chequered)
{
    const float Above = -260;
    const float Near = 760;

    public override Story Perform()
    {
        yield return Wait.For(Gather());
        var feather = PutAt("Feather", new Toy(() => Sounds.handWave.Play()), Left, Above);
        feather.Object.Add(new SpriteRenderer(ShowPaper.Feather) { Order = 1 });
        Friends.ForEach(friend => friend.LookAt(Screen.Spot(Left, 0)));

        foreach (var friend in Friends)
        {
            var x = friend.Object.Position.X;
            // The friend's x is already in units, so only the height is taken from the spot in
            // pixels.
            yield return feather.MoveTo(new Vector2(x + 1.05f, Screen.Spot(0, Near).Y), 0.5f).Eased(Ease.OutBack);
            // Forever has no end to wait for, so the brushing runs beside the three strokes until
            // Kill stops it.
            var brushing = feather.TurnTo(24, 0.16f).Eased(Ease.InOutSine).ThereAndBack().Forever();
            friend.Play("roar");
            for (var i = 0; i < 3; i++)
            {
                Sounds.handWave.Play();
                yield return Beats(0.7f);
            }
            brushing.Kill();
        }

        feather.MoveTo(Screen.Spot(Middle, Above), 0.5f).Eased(Ease.InQuad);
        // Off they roll, and back again.
        foreach (var way in new[] { 1, -1 })
        {
            Sounds.fingerUp.Play();
            foreach (var friend in Friends)
            {
                friend.MoveBy(new Vector2(way * 2.3f, 0), 2 * Beat).Eased(Ease.InOutSine);
                friend.Roll(way * -360, 2 * Beat);
            }
            // The roll takes 2 beats and the wait 2.4, so the way back starts from rest, and +2.3
            // and -2.3 bring each friend home.
            yield return Beats(2.4f);
        }
        Sounds.correct.Play();
        Confetti(Middle, 600);
        AllPlay("idle");
        AllPlay("giggle");
        yield return Beats(2.4f);
        AllPlay("roar");
    }
}
