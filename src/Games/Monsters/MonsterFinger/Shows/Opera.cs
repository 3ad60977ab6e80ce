/*
 * Sets three singers behind a closed curtain, opens it, and has them sing six phrases and bow to a
 * shower of roses. They need no Gather, as the curtain hides them at first. Notes and roses fly by
 * themselves while the story goes on: a note is destroyed after its flight, and a rose stays where
 * it lands.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Tra-la-la: the curtain opens on three singers, and roses fly onto the stage.</summary>
sealed class Opera(Troupe troupe) : Show(troupe, ShowPaper.Opera)
{
    const int Phrases = 6;

    public override Story Perform()
    {
        foreach (var x in new[] { Left, Middle, Right })
            PutFriend(x);
        var curtains = new[] { -1, 1 }.Select(PutCurtain).ToArray();
        PutAt("Footlights", new SpriteRenderer(ShowPaper.Footlights) { Order = 3 }, 0, 0);
        yield return Beats(1);
        Sounds.cameraZoom.Play();
        foreach (var (i, curtain) in curtains.Index())
            curtain.MoveBy(new Vector2((i * 2 - 1) * 6.9f, 0), 1.2f).Eased(Ease.InOutSine);
        // This is one second and the curtains take 1.2, so the singing starts while they still
        // move.
        yield return Beats(2);

        // Each sings a phrase, and the last two are sung by all.
        for (var phrase = 0; phrase < Phrases; phrase++)
        {
            // Phrases 0 to 3 go to friends 0, 1, 2 and 0 again, and 4 and 5 to all.
            var singers = phrase < Phrases - 2 ? [Friends[phrase % Friends.Count]] : Friends;
            AllPlay("idle");
            foreach (var singer in singers)
                singer.Play("sing");
            for (var note = 0; note < 3; note++)
            {
                singers.ForEach(singer => FlyNote(singer.Head, note));
                yield return Beats(1);
            }
        }

        AllPlay("idle");
        AllPlay("bow");
        for (var rose = 0; rose < 9; rose++)
        {
            Sounds.handWave.Play();
            // Steps of 4 round 9 places reach each place once and out of order: 0, 4, 8, 3, 7, 2,
            // 6, 1, 5. So x runs 260, 960, 1660, 785 and on.
            ThrowRose(260 + rose * 4 % 9 * 175);
            yield return Beats(0.35f);
        }
        Sounds.correct.Play();
        AllPlay("happy");
        Confetti(Middle, 420);
        yield return Beats(3);
        AllPlay("sing");
    }

    SpriteRenderer PutCurtain(int side)
    {
        // Each half reaches 24 pixels past the middle, so no gap shows between the wavy edges. The
        // picture is the right half, and a side of -1 mirrors it.
        var curtain = PutAt("Curtain", new SpriteRenderer(ShowPaper.Curtain) { Order = 4 }, Middle - side * 24, 0);
        curtain.Object.LocalScale = new Vector3(side, 1, 1);
        return curtain;
    }

    void FlyNote(Vector2 from, int number)
    {
        Sounds.hintFinger.Play();
        var note = Object.Put("Note", new SpriteRenderer(ShowPaper.Note) { Order = 2 }, from + new Vector2(0.9f, 0.5f));
        note.Object.LocalScale = default;
        note.ScaleTo(1, 0.2f);
        note.TurnTo(-20 + number * 20, 1.4f);
        // Flies for 1.4 seconds, longer than a beat, so notes overlap. The show sends up 30, which
        // would pile up if they were not destroyed.
        note.MoveBy(new Vector2(0.5f + number * 0.5f, 3 + number * 0.7f), 1.4f)
            .Eased(Ease.OutSine)
            .Then(note.ScaleTo(0, 0.2f))
            .Then(note.Object.Destroy);
    }

    void ThrowRose(float x)
    {
        var rose = PutAt("Rose", new SpriteRenderer(ShowPaper.Rose) { Order = 2 }, x, 1300);
        rose.Sized(1.6f).Object.LocalAngle = Chance.Range(-40f, 40f);
        rose.TurnBy(Chance.Range(60f, 120f), 0.8f);
        rose.JumpTo(Screen.Spot(x + Chance.Range(-70f, 70f), Ground + 30), 3, 0.8f).Eased(Ease.Linear);
    }
}
