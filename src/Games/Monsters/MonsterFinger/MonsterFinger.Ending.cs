using Corvanta.Games.Monsters.MonsterFingerGame.Shows;
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

// All hands leave in a burst of leaves, and one of eight shows begins.
public sealed partial class MonsterFinger
{
    const string SeenShows = "END_INDEX";
    const float MusicFades = 0.6f;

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
