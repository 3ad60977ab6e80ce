/*
 * Lets a growing row of walkers cross the picture: one near, then two far off, then five near, who
 * stop in the middle. Join adds a walker and gives friends a lantern, while Pass places, scales
 * and moves the whole row, so the x of 0 given to a new walker does not last. The first in the row
 * leads.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Doo-bee-doo: they stroll through the night with lanterns. Each time they come by, the row has grown.</summary>
sealed class LanternWalk(Troupe troupe) : Show(troupe, ShowPaper.Moonlight)
{
    const float Size = 0.82f;
    const float SmallSize = 0.9f;
    const float Away = 260;

    // The way over the hill behind.
    const float FarGround = 830;
    const float FarSize = 0.42f;

    readonly List<Performer> row = [];

    // In pixels, from one to the next.
    static float Gap => 345;

    public override Story Perform()
    {
        Join(PutFriend(0, Size));
        yield return Wait.For(Pass(isNear: true, beats: 5));
        Join(PutFriend(0, Size));
        yield return Wait.For(Pass(isNear: false, beats: 5));
        Join(PutFriend(0, Size));
        for (var i = 0; i < 2; i++)
            Join(PutAt("Small one", new Performer(Troupe.Hands), 0, Ground).Sized(SmallSize));
        // Worked out when all five have joined: the leader stops at 960 + 4 * 345 / 2 = 1650 and
        // the last at 270, which centres the row.
        yield return Wait.For(Pass(isNear: true, beats: 7, until: Middle + (row.Count - 1) * Gap / 2));

        // They have arrived, and all stars come out.
        foreach (var walker in row)
        {
            walker.Play("idle");
            walker.Play(IsFriend(walker) ? "happy" : "bow");
            Sounds.hintFinger.Play();
            Stars(walker.Head + 2 * Vector2.UnitY);
            yield return Beats(0.5f);
        }
        Sounds.correct.Play();
        Confetti(Middle, 400);
        yield return Beats(3);
        row.ForEach(walker => walker.Play(IsFriend(walker) ? "twirl" : "cancan"));
    }

    bool IsFriend(Performer walker) => Friends.Contains(walker);

    void Join(Performer walker)
    {
        row.Add(walker);
        // PutFriend has already added him to Friends, so he is known here.
        if (!IsFriend(walker))
            return;
        var lantern = Hand(walker, "Lantern", ShowPaper.Lantern, new Vector2(0.41f, 0.58f));
        lantern.Object.LocalAngle = 5;
        lantern.TurnTo(-5, Beat).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    // Near they go to the right; far away, on the hill, back to the left.
    Story Pass(bool isNear, int beats, float? until = null)
    {
        var (way, size, ground) = isNear ? (1, 1f, Ground) : (-1, FarSize, FarGround);
        var start = isNear ? -Away : Screen.Width + Away * size;
        // The length of the row is added to the default only, as ?? binds more loosely than +.
        // With it the leader goes on until the last walker is out of the picture too.
        var end = until ?? (isNear ? Screen.Width + Away : -Away * size) + way * (row.Count - 1) * Gap * size;
        foreach (var (i, walker) in row.Index())
        {
            var place = start - way * i * Gap * size;
            // Set anew on each pass, since the way over the hill shrinks them to 0.42.
            walker.Sized((IsFriend(walker) ? Troupe.Size * Size : SmallSize) * size);
            walker.Object.Position = new Vector3(Screen.Spot(place, ground), 0);
            walker.Play(IsFriend(walker) ? "stroll" : "march");
            // All go equally far in the same time, so the gaps hold.
            walker.MoveXTo(Screen.Spot(end - way * i * Gap * size, 0).X, beats * Beat).Eased(Ease.Linear);
        }
        // Lasts as long as the walk, so the story goes on when they arrive.
        for (var step = 0; step < beats; step++)
        {
            (step % 2 == 0 ? Sounds.handTap : Sounds.handWave).Play();
            yield return Beats(1);
        }
    }
}
