/*
 * Builds a tower of three friends, sways it and lets it fall. Perform adds the friends from the
 * bottom up, and the rest leans on that order: the index in Friends is the storey, which sets how
 * far each one sways and when and where it falls. Tumble is a story within the story, and Perform
 * waits until it ends.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Hee hee, ha ha, hoo: they climb on each other's heads, sway, and tumble into a heap of leaves.</summary>
sealed class Tower(Troupe troupe) : Show(troupe, ShowPaper.Meadow)
{
    const float Size = 0.68f;
    const float Storey = 262;
    const float Foot = 1110;

    /// <summary>
    /// A changed copy: the shared Leaves kind stays as it is.
    /// </summary>
    static readonly ParticleKind autumn = ParticleKind.Leaves with
    {
        Colours = [Colour.Coral, Colour.Marigold],
        Burst = 22,
    };

    public override Story Perform()
    {
        var pile = PutAt("Leaves", new SpriteRenderer(ShowPaper.LeafPile) { Order = 5 }, 1420, 1190);
        foreach (var storey in new[] { 0, 1, 2 })
        {
            var friend = PutFriend(-260, Size);
            Sounds.fingerUp.Play();
            friend.Play("fly");
            // The higher the storey, the higher the jump: 1, 1.8 and 2.6.
            yield return friend.JumpTo(PlaceIn(storey), 1 + storey * 0.8f, 0.9f).Eased(Ease.Linear);
            Sounds.handTap.Play();
            Friends.ForEach(each => each.PunchScale(new Vector2(0.08f, -0.12f), 0.5f, vibrato: 4));
            Friends.ForEach(each => each.Play("hold"));
            yield return Beats(0.6f);
        }
        var flag = Hand(Friends[^1], "Flag", ShowPaper.Flag, new Vector2(0, 0.94f));
        // Read before the scale is set to zero, or the flag would have no size to grow to.
        var size = flag.Object.LocalScale.Y * 1.4f;
        flag.Object.LocalScale = default;
        Sounds.correct.Play();
        yield return flag.ScaleTo(size, 0.4f).Eased(Ease.OutBack);

        // Each swing is wider than the last.
        foreach (var lean in new[] { -0.35f, 0.5f, -0.7f, 0.95f, -1.15f })
        {
            Sounds.handWave.Play();
            foreach (var (storey, friend) in Friends.Index())
            {
                // The shift grows with the storey, so the foot of the tower stays put: at lean
                // -1.15, storey 1 goes 1.15 to the left, and storey 2 goes 2.3 and turns by 20.7.
                friend.MoveXTo(PlaceIn(storey).X + lean * storey, 1.2f * Beat).Eased(Ease.InOutSine);
                friend.TurnTo(-lean * storey * 9, 1.2f * Beat).Eased(Ease.InOutSine);
            }
            yield return Beats(1.2f);
        }
        flag.ScaleTo(0, 0.3f);
        yield return Wait.For(Tumble(pile));
    }

    /// <summary>
    /// Pixels count downwards, so higher storeys have smaller numbers: 1110, 848 and 586.
    /// </summary>
    static Vector2 PlaceIn(int storey) => Screen.Spot(620, Foot - storey * Storey);

    Story Tumble(SpriteRenderer pile)
    {
        Sounds.handJazz.Play();
        // From the top down, half a beat apart, so nobody falls from under another. They land at
        // 1740, 1410 and 1080.
        for (var i = Friends.Count - 1; i >= 0; i--)
        {
            var (friend, x) = (Friends[i], 1080 + i * 330);
            friend.Play("fly");
            friend.Roll(-360, 0.9f);
            friend.TurnTo(0, 0.5f);
            friend.JumpTo(Screen.Spot(x, 1420), 1.6f, 0.9f).Eased(Ease.Linear).Then(Rustle);
            yield return Beats(0.5f);
        }
        yield return Beats(3);

        // Nobody is to be seen. Then one after the other looks out.
        foreach (var friend in Friends)
        {
            Sounds.fingerUp.Play();
            Rustle();
            friend.MoveBy(new Vector2(0, 3.5f), 0.4f).Eased(Ease.OutBack);
            friend.Play("idle");
            friend.Play("giggle");
            yield return Beats(1.4f);
        }
        Confetti(1300, 560);
        AllPlay("giggle");
        yield return Beats(2);
        AllPlay("twirl");

        // Shakes the pile when a friend lands, through Then, and again when one looks out.
        void Rustle()
        {
            Sounds.leafPoof.Play();
            pile.PunchScale(new Vector2(0.05f, 0.1f), 0.5f, vibrato: 4);
            Particles.Burst(autumn, pile.Object.Position.AsVector2() + Vector2.UnitY);
        }
    }
}
