using Sounds = Corvanta.Games.Monsters.FingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.FingerGame.Shows;

/// <summary>Doo-bee-doo: they stroll through the night with a lantern. Each time they come by, the row has grown.</summary>
sealed class LanternWalk(Troupe troupe) : Show(troupe, ShowPaper.Moonlight)
{
    const float Gap = 330;
    const float Away = 420;

    readonly List<Performer> row = [];

    public override Story Perform()
    {
        for (var number = 0; number < Troupe.Folk.Length; number++)
        {
            Join(PutFriend(0, size: 0.72f));
            yield return Wait.For(Pass(toTheRight: number % 2 == 0, beats: 5));
        }
        foreach (var _ in Friends)
            Join(PutAt("Small one", new Performer(Troupe.Hands), 0, Ground).Sized(0.8f));
        yield return Wait.For(Pass(toTheRight: false, beats: 7, until: Middle - (row.Count - 1) * Gap / 2 * 0.9f));

        // They have arrived: up go the lanterns, and all stars come out.
        foreach (var walker in row)
        {
            walker.Play("idle");
            walker.Play(Friends.Contains(walker) ? "happy" : "bow");
            Sounds.hintFinger.Play();
            Stars(walker.Head + 2 * Vector2.UnitY);
            yield return Beats(0.5f);
        }
        Sounds.correct.Play();
        Confetti(Middle, 400);
        yield return Beats(3);
        row.ForEach(walker => walker.Play(Friends.Contains(walker) ? "dance" : "cancan"));
    }

    void Join(Performer walker)
    {
        if (Friends.Contains(walker))
        {
            var lantern = walker.Object.Put(
                "Lantern",
                new SpriteRenderer(ShowPaper.Lantern) { Order = 1 },
                new Vector2(1.5f, 1.6f)
            );
            lantern.Object.LocalAngle = -10;
            lantern.TurnTo(-20, Beat).Eased(Ease.InOutSine).ThereAndBack().Forever();
        }
        row.Add(walker);
    }

    // The first in the row leads, whichever way they go.
    Story Pass(bool toTheRight, int beats, float? until = null)
    {
        var way = toTheRight ? 1 : -1;
        var start = toTheRight ? -Away : Screen.Width + Away;
        var end = until ?? (toTheRight ? Screen.Width + Away + row.Count * Gap : -Away - row.Count * Gap);
        foreach (var (i, walker) in row.Index())
        {
            walker.Object.Position = new Vector3(Screen.Spot(start - way * i * Gap, Ground), 0);
            walker.Play(Friends.Contains(walker) ? "stroll" : "march");
            walker.MoveXTo(Screen.Spot(end - way * i * Gap * 0.9f, 0).X, beats * Beat).Eased(Ease.Linear);
        }
        for (var step = 0; step < beats; step++)
        {
            (step % 2 == 0 ? Sounds.handTap : Sounds.handWave).Play();
            yield return Beats(1);
        }
    }
}
