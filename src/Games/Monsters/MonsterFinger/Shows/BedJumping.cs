/*
 * Plays the show on the bed as one story, from the three flying in to their last dance. Friends
 * are put from left to right, so Friends[1] is the one in the middle, whom FlyAway sends off and
 * brings back. Each touch-down goes through Land, which shakes bed and friend and lets feathers
 * fly.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Wa-hoo: three on one bed jump higher and higher. One flies out of the picture, and floats back.</summary>
sealed class BedJumping(Troupe troupe) : Show(troupe, ShowPaper.Bedroom)
{
    /// <summary>
    /// In pixels of the screen. The bed stands at 960 and ShowPaper draws its mattress from 90
    /// higher, so feet sink in by 10.
    /// </summary>
    const float Mattress = 880;

    static readonly ParticleKind feathers = ParticleKind.Leaves with
    {
        Colours = [Colour.Cream, Colour.Rose],
        Burst = 7,
    };

    SpriteRenderer bed = null!;

    public override Story Perform()
    {
        bed = PutAt("Bed", new SpriteRenderer(ShowPaper.Bed), Middle, 960);
        bed.Object.LocalScale = default;
        Sounds.handIntro.Play();
        yield return bed.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        foreach (var x in new[] { 560, 960, 1360 })
        {
            // 960 is not left of Middle, so the second friend comes from the right, like the
            // third.
            var friend = PutFriend(x + (x < Middle ? -1300 : 1300), size: 0.72f);
            Sounds.fingerUp.Play();
            friend.Play("fly");
            yield return friend.JumpTo(Screen.Spot(x, Mattress), 3.5f, 0.8f).Eased(Ease.Linear);
            Land(friend);
        }

        for (var jump = 0; jump < 9; jump++)
        {
            // They take turns. A jump lasts 1.6 beats and the next begins after 0.8, so two are in
            // the air at once. Heights grow from 1.6 to 3.84.
            var friend = Friends[jump % 3];
            var height = 1.6f + jump * 0.28f;
            Sounds.fingerUp.Play();
            friend.JumpUp(height, 1.6f * Beat).Eased(Ease.Linear).Then(() => Land(friend));
            yield return Beats(0.8f);
        }
        // The last jump has had 0.8 of its 1.6 beats, so it lands before the flight begins.
        yield return Beats(1);
        yield return Wait.For(FlyAway(Friends[1]));
        AllPlay("happy");
        Sounds.correct.Play();
        Confetti(Middle, 500);
        yield return Beats(3);
        AllPlay("dance");
    }

    void Land(Performer friend)
    {
        Sounds.handTap.Play();
        bed.PunchScale(new Vector2(0.02f, -0.09f), 0.45f, vibrato: 5);
        friend.PunchScale(new Vector2(0.12f, -0.16f), 0.4f, vibrato: 4);
        Particles.Burst(feathers, friend.Object.Position.AsVector2());
    }

    // Up through the ceiling. The others look for him, until he sails down on an umbrella.
    Story FlyAway(Performer flyer)
    {
        Friends.ForEach(friend => friend.Play(friend == flyer ? "fly" : "idle"));
        Sounds.handJazz.Play();
        yield return flyer.MoveTo(Screen.Spot(Middle, -620), 0.7f).Eased(Ease.OutQuad);
        foreach (var friend in Friends.Where(friend => friend != flyer))
        {
            friend.LookAt(Screen.Spot(Middle, -300));
            friend.Play("puzzled");
        }
        yield return Beats(2.4f);

        // Put one full height above his feet, and as his child it comes down with him.
        var parachute = Hand(flyer, "Parachute", ShowPaper.Parachute, Vector2.UnitY);
        flyer.Play("hold");
        flyer.Object.LocalAngle = -7;
        flyer.TurnTo(7, 2 * Beat).Eased(Ease.InOutSine).ThereAndBack().Times(4);
        yield return flyer.MoveTo(Screen.Spot(Middle, Mattress), 5 * Beat).Eased(Ease.OutSine);
        flyer.TurnTo(0, 0.2f);
        parachute.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        Land(flyer);
    }
}
