using Corvanta.Games.Monsters.MonsterFingerGame.Shows;
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

// One of the hands is asked for. Then all leave in a burst of leaves, and one of eight shows begins.
public sealed partial class MonsterFinger
{
    const string SeenShows = "END_INDEX";
    const float MusicFades = 0.6f;
    const int DetoursBeforeHelp = 3;

    int detours;

    /// <summary>For testers: this show in place of whatever is next.</summary>
    public int EndingIndex { get; set; }

    /// <summary>All eight come before one is seen again; only the eighth may be any of them.</summary>
    internal static int NextShow()
    {
        var all = Enumerable.Range(1, Show.Count).Select(show => $"{show}").ToList();
        var seen = Settings.GetText(SeenShows).Split('|').Where(all.Contains).ToList();
        if (seen.Count >= Show.Count - 1)
            seen.Clear();
        var next = GameUtils.ShuffleList(all.Except(seen))[0];
        Settings.SetText(SeenShows, string.Concat(seen.Append(next).Select(show => show + "|")));
        return int.Parse(next);
    }

    // Whichever is tapped counts its fingers once more.
    Story FindAnother()
    {
        var wanted = Chance.Pick(hands.FindAll(hand => hand != chosen));
        chosen = null;
        wanted.Role = CueRole.Wanted;
        Guide.Add(Moment.Paint, $"Find{wanted.Question}", () => chosen == null);
        Guide.Say(Moment.Paint);
        yield return Offer(Wait.Until(() => chosen != null), Tell, () => ShowTap(wanted));
        replaying?.Stop();
        Hand.Hide();
        Sounds.correct.Play();
        Particles.Burst(ParticleKind.Stars, wanted.Palm);
        host.Play("happy");
        yield return Wait.For(Repeat(wanted));

        Beat Tell()
        {
            Guide.Say(Moment.Paint);
            return ShowTap(wanted);
        }
    }

    // It was another that is sought. Who goes on looking is told each time which, and soon shown.
    Story AskAgain()
    {
        if (chosen == null)
            yield return Guide.Say(Moment.Paint);
        if (chosen == null && ++detours >= DetoursBeforeHelp)
            StartRoutine(ShowSought());
    }

    // Meanwhile each hand still answers.
    Story ShowSought()
    {
        yield return ShowTap(hands.Find(hand => hand.Role == CueRole.Wanted)!);
        Hand.Hide();
    }

    Story Celebrate()
    {
        yield return Wait.Seconds(0.6f);
        // The closing words are about the hands, which wave for the last time.
        look.Jazz.Play();
        hands.ForEach(hand => hand.Jazz());
        yield return Guide.Say(Moment.Done);
        Sounds.handPopout.Play();
        Sounds.leafPoof.Play();
        foreach (var hand in hands)
        {
            Particles.Burst(ParticleKind.Leaves with { Burst = 26 }, hand.Palm);
            look.TakeAway(hand);
        }
        host.Play("happy");
        yield return Wait.Seconds(0.9f);

        var next = NextShow();
        var number = EndingIndex is >= 1 and <= Show.Count ? EndingIndex : next;
        look.Music.FadeOut(MusicFades);
        look.Victory.Play();
        var show = Put("Show", Show.Of(number, look.Troupe));
        yield return show.Begin();
        var performing = StartRoutine(show.Perform());
        yield return Wait.Seconds(0.5f);
        Show.SongOf(number).Play();
        yield return performing;
    }
}
