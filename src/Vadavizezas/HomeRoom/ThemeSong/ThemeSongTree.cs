/*
 * Plays the verse from 11.9 to 20.1 seconds. The first two leaps are awaited one after the other,
 * 2.05 and 1 seconds from 12.4, so Pellix reaches the tree at about 15.45; only then does the bot
 * jump away and the tree shake. Longer leaps would eat into the pause before 16.5.
 */
using Corvanta.Look;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>"Hop, hop, little bird, hide behind a tree."</summary>
[Scene(nameof(ThemeSongTree))]
public sealed class ThemeSongTree() : ThemeSongPicture(Begins, ends: ThemeSongHome.Begins)
{
    public const float Begins = 11.9f;

    const float BehindTheTree = 0.1f;

    Actor pellix = null!;
    Actor bot = null!;
    Springy tree = null!;

    protected override void Cast()
    {
        pellix = PutPellixInTheWings(950).Sized(0.9f);
        pellix.Object.WorldZ(BehindTheTree);
        bot = PutBot("leaf cap", 1400, 950);
        tree = PutProp(ThemeSongScenery.Tree, 1400, 970).Object.Add(new Springy());
    }

    protected override Story Act()
    {
        yield return At(12.4f);
        yield return Leap(pellix, 1000, 950, seconds: 2.05f, hops: 4);
        yield return Leap(pellix, 1400, 950, seconds: 1, height: 0.5f, hops: 2);
        Leap(bot, 1700, 950);
        bot.Play("surprise");
        tree.Nudge(25);
        yield return At(16.5f);
        pellix.FacesLeft = true;
        // Not awaited, so that both leap at once; with the same length they land together.
        Leap(bot, 1100, 960, seconds: 2.05f, hops: 4);
        yield return Leap(pellix, 760, 950, seconds: 2.05f, hops: 4);
        pellix.FacesLeft = false;
        bot.Play("cheer");
        yield return pellix.Play("cheer");
    }
}
